#pragma once
#include "storage/Preference.h"

// Saved progress of the timeline event, the exhibition cups, the main missions and chemistry.
struct PlayerPreferConfigNew {
    // The timeline event's paths. Far enough on a main path, its side paths open.
    PREFERENCE_AS(ChrismasMAIN, GetChrismasMAIN, StoreChrismasMAIN, int, "ChrismasMAIN", 1)
    static void SetChrismasMAIN(int number);
    PREFERENCE(ChrismasSIDE1, int, "ChrismasSIDE1", 0)
    PREFERENCE(ChrismasSIDE2, int, "ChrismasSIDE2", 0)
    PREFERENCE_AS(NewYearMAIN1, GetNewYearMAIN1, StoreNewYearMAIN1, int, "NewYearMAIN1", 1)
    static void SetNewYearMAIN1(int number);
    PREFERENCE_AS(NewYearMAIN2, GetNewYearMAIN2, StoreNewYearMAIN2, int, "NewYearMAIN2", 1)
    static void SetNewYearMAIN2(int number);
    PREFERENCE(NewYearSIDE, int, "NewYearSIDE", 0)

    // What is left of the event shop's offers.
    PREFERENCE(LimitPlayer_Event, Ints, "LimitPlayer_Event", IntsOf(1, 1), emptyIsAbsent, padded)
    PREFERENCE(LimitResource_Event, Ints, "LimitResource_Event", IntsOf(50, 50, 50, 50, 50), emptyIsAbsent, padded)
    PREFERENCE(LimitContact_Event, Ints, "LimitContact_Event", IntsOf(30, 20, 10), emptyIsAbsent, padded)
    PREFERENCE(LimitWinterPoint_Exchange_Event, Ints, "LimitWinterPoint_Exchange_Event", IntsOf(10, 20), emptyIsAbsent, padded)
    PREFERENCE(LimitFree_Event, Ints, "LimitFree_Event", IntsOf(1, 3, 1), emptyIsAbsent, padded)
    static void ResetNewDayEvent();
    PREFERENCE_AS(ClaimRewardEndMatch, GetClaimRewardEndMatch, SeClaimRewardEndMatch, Ints, "ClaimRewardEndMatch", Zeros(2), emptyIsAbsent,
                  padded)

    // Exhibition cups.
    PREFERENCE(IndexMatchExhibition, int, "IndexMatchExhibition", 0)
    PREFERENCE(LeagueExhibition, int, "LeagueExhibition", 0)
    PREFERENCE(IndexRewardExhibition, Ints, "IndexRewardExhibition", Zeros(5), emptyIsAbsent, padded)
    PREFERENCE(TimeExhibition, DateTime, "TimeExhibition", DateTime())  // the end of the cup period

    // The current step of each main mission.
    PREFERENCE(IncreaseMission, Ints, "IncreaseMission", Zeros(25), emptyIsAbsent, padded)

    // Chemistry levels by id, and what stands in the slots (0: nothing).
    PREFERENCE(ClubChemistry, Ints, "ClubChemistry", Zeros(231), emptyIsAbsent, padded)
    PREFERENCE(NationalChemistry, Ints, "NationalChemistry", Zeros(208), emptyIsAbsent, padded)
    PREFERENCE(LeagueChemistry, Ints, "LeagueChemistry", Zeros(12), emptyIsAbsent, padded)
    PREFERENCE(ClubChemistryUse, Ints, "ClubChemistryUse", Zeros(5), emptyIsAbsent, padded)
    PREFERENCE(NationalChemistryUse, Ints, "NationalChemistryUse", Zeros(4), emptyIsAbsent, padded)
    PREFERENCE(LeagueChemistryUse, Ints, "LeagueChemistryUse", Zeros(3), emptyIsAbsent, padded)
    PREFERENCE(IsFirstTimeChemistry, int, "IsFirstTimeChemistry", 0)

    // Which of the six quick-exhibition levels are open. The text is what the cloud save holds.
    static Ints GetListUnlockQuickExhibition();
    static void SaveUnlockQuickExhibition(const Ints& listUnlock);
    static std::string GetListUnlockQuickExhibitionSave();
    static void SaveUnlockQuickExhibitionByString(const std::string& dataString);

private:
    PREFERENCE(UnlockQuickExhibition, std::string, "UnlockQuickExhibition", "")
};
