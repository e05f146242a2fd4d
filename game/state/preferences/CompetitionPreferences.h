/*
 * Keeps the user's place in the campaign, daily league, exhibitions, ranking mode and tactics as
 * stored values. A PREFERENCE line ties a getter and a setter to a type, a key text and the value
 * read before anything is stored; PREFERENCE_AS spells out the names of the two accessors. Callers
 * need no object, since everything goes through static functions to one shared store. The quest
 * chapters are the layered part: public methods stand in front of private stored records. A key
 * text names data in existing saves, so changing one leaves the old value unread.
 */
#pragma once
#include "state/preferences/ItemCampaignQuest.h"
#include "storage/Preference.h"

// Includers do not instantiate the template's non-inline members themselves, so exactly one source
// file must hold the matching explicit instantiation, or the program will not link.
extern template class Preference<ItemCampaignQuest>;  // compiled once, in the source file

// The user's progress through the match modes.
struct CompetitionPreferences {
    // Campaign.
    PREFERENCE(IndexInLeague, int, "Football_IndexCurrent", 1)
    PREFERENCE(LeagueCampaign, int, "Football_LeagueCurrent", 1)
    PREFERENCE(TypeCampaign, int, "Football_TypeCurrent", 1)
    static void SetCampaignDefault();
    // Once stored, their claim and target lists have at least an entry for each quest of the chapter.
    static ItemCampaignQuest GetIncreaseCampaignQuestChapter1();
    static ItemCampaignQuest GetIncreaseCampaignQuestChapter2();
    static ItemCampaignQuest GetIncreaseCampaignQuestChapter3();
    // The record is written whole. To change one list, read the chapter, edit the returned copy
    // and set all of it back; the other lists are then kept.
    static void SetIncreaseCampaignQuestChapter1(const ItemCampaignQuest& value) { SetStoredChapter1(value); }
    static void SetIncreaseCampaignQuestChapter2(const ItemCampaignQuest& value) { SetStoredChapter2(value); }
    static void SetIncreaseCampaignQuestChapter3(const ItemCampaignQuest& value) { SetStoredChapter3(value); }
    // Works on the caller's own list through the reference and returns nothing. When that list
    // belongs to a copy of a chapter, the copy must still be stored.
    static void EnsureListSize(std::vector<int>& list, int size);
    PREFERENCE(ListRewardTypeCampaign, Ints, "listnumberRewardTypeCampaign", Zeros(5), padded)

    // Daily league.
    PREFERENCE(MatchDayInLeague, int, "MatchDayInLeague", 1)
    PREFERENCE_AS(IDInLeague, GetIDInLeague, StoreIDInLeague, int, "IDInLeague", 0)
    static void SetIDInLeague(int idx);  // the last of the 90 matches also ends the season
    PREFERENCE(EndMatchResultMatch, int, "EndMatchResultMatch", 0)
    PREFERENCE(KickedLeague, int, "KickedLeague", 0)
    PREFERENCE_AS(ClaimedLeague, GetClaimedLeague, SetClaimLeague, int, "ClaimedLeague", 0)
    PREFERENCE(NumberExponentLeague, int, "numberExponentLeague", 0)

    // Exhibitions, daily match, chapter event.
    PREFERENCE(DiffExhibition, int, "DiffExhibition", 0)
    PREFERENCE(DailyMatch, Ints, "Football_DailyMatch", Zeros(7), emptyIsAbsent, padded)
    PREFERENCE(EventMatch, int, "EventMatch", 2)
    PREFERENCE(DayEventMatch, int, "DayEventMatch", 2)
    PREFERENCE(RewardEvent, Ints, "RewardEvent", Zeros(9), emptyIsAbsent, padded)

    // Ranking mode and the older ladder.
    PREFERENCE(TicketRankingMode, int, "TicketRankingMode", 0)
    PREFERENCE(DateTimeRankingMode, std::string, "DateTimeRankingMode", "")
    PREFERENCE(TotalBuyTicketOneDay, int, "TotalBuyTicketOneDay", 0)
    PREFERENCE(EloRanking, int, "eloRanking", 0)
    PREFERENCE(FistRankingElo, int, "setFistRankingElo", 0)
    PREFERENCE(NumberRanking, int, "numberRanking", 0)
    PREFERENCE_AS(MatchDayRanking, GetMatchDayRanking, SetMatchDayRankingFist, Ints, "matchDayRanking", Zeros(3), emptyIsAbsent, padded)
    PREFERENCE(CountRankingInDay, int, "countRankingInDay", 3)
    PREFERENCE(OpenRankingPack, int, "OpenRankingPack", 0)

    // Team style and tactics.
    PREFERENCE(TeamPlayStyle, Ints, "TeamPlayStyle", IntsOf(-1, -1, -1, -1, -1, -1, -1, 0), emptyIsAbsent, padded)
    PREFERENCE(MatchTeamPlayStyle, Ints, "MatchTeamPlayStyle", IntsOf(-1, -1, -1, -1, -1, -1, -1, 0), emptyIsAbsent, padded)
    PREFERENCE(LevelAllTactical, Ints, "LevelAllTactical", Zeros(6), padded)
    PREFERENCE_AS(NumberMatchAllTactical, GetNumberMatchAllTactical, SetNumberMatchAllTacticall, Ints, "NumberMatchAllTactical", Zeros(6),
                  padded)
    PREFERENCE(ListTacticalValue, std::string, "ListTacticalValue", "")

private:
    // Private, so that other code reads chapters through the GetIncrease methods. The default
    // record has empty claim and target lists, so indexing them straight from here could run past
    // the end.
    PREFERENCE(StoredChapter1, ItemCampaignQuest, "IncreaseCampaignQuestChapter1", ItemCampaignQuest(), flush)
    PREFERENCE(StoredChapter2, ItemCampaignQuest, "IncreaseCampaignQuestChapter2", ItemCampaignQuest(), flush)
    PREFERENCE(StoredChapter3, ItemCampaignQuest, "IncreaseCampaignQuestChapter3", ItemCampaignQuest(), flush)
};
