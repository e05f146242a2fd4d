#pragma once
#include "storage/Preference.h"

// Who the user is, his progress as a manager, and how far he has come with start-up and tutorials.
struct ProfilePreferences {
    // Profile and club.
    PREFERENCE(TeamName, std::string, "Football_TeamName", "MyTeam")
    PREFERENCE(PlayerName, std::string, "Football_PlayerName", "Player")
    PREFERENCE(CommentProfile, std::string, "Football_CommentProfile", "Nice to meet you!")
    PREFERENCE_AS(TeamID, LoadTeamIDPrefers, SaveTeamID, int, "Football_TeamId", 1)
    PREFERENCE_AS(LeagueID, LoadLeagueIDPrefers, SaveLeagueID, int, "Football_LeagueId", -1)
    PREFERENCE(NationFlag, int, "NationFlag", 0)
    PREFERENCE(UserIdPlayer, std::string, "UserIdPlayer", "")

    // Manager level and the experience gathered inside it. Outside a match the top bars are told.
    PREFERENCE_AS(PlayerLevel, LoadPlayerLevel, StorePlayerLevel, Ints, "Football_PlayerLevel", IntsOf(1, 0), emptyIsAbsent, padded)
    static Ints GetPlayerLevel();  // a level that exists, whatever is stored
    static void SetPlayerLevel(const Ints& playerLevel, bool match);
    PREFERENCE(HasLevelUp, int, "HasLevelUp", 0)
    PREFERENCE(PreviousLevel, int, "PreviousLevel", 0)
    // The level before a rise whose rewards are still owed; absent when nothing is.
    PREFERENCE(LevelUpOwed, int, "LevelUpOwed", 0)

    // With `update` the top bars are told.
    PREFERENCE_AS(Energy, GetEnergy, StoreEnergy, int, "Football_Energy", 30)
    static void SetEnergy(int energy, bool update);
    static void SetNewEnergy(int energy, bool update);  // never lowers it
    static void AddEnergy(int add, bool update);
    PREFERENCE(TimeRecovered, float, "Football_TimeRecovered", 0)

    // Training experience for goalkeepers, defenders, midfielders and forwards.
    PREFERENCE(TrainingXp, Ints, "Football_TrainingXp", IntsOf(0, 0, 50, 0), emptyIsAbsent, padded)
    static int GetTrainingXpById(int id) { return GetTrainingXp().at(id); }
    static void AddTrainingXp(int i, int cnt);
    static void SubTrainingXp(int i, int xp) { AddTrainingXp(i, -xp); }
    PREFERENCE_AS(WinningStreak, GetWinningStreakKey, SetWinningStreakKey, int, "winningStreakKey", 0)
    PREFERENCE(TotalTimePlay, std::string, "TotalTimePlay", "")

    // Start-up, account and settings.
    PREFERENCE_AS(FirstTime, IsFirstTime, SetFirstTime, int, "Football_FirstTime", 0)
    PREFERENCE(HasPickTeamFirstTime, int, "HasPickTeamFirstTime", 0)
    PREFERENCE(AgreeTermOfUse, int, "AgreeTermOfUse", 0)
    PREFERENCE(HasLogin, int, "HasLogin", 0)  // 0 no choice yet, 1 playing without signing in, 2 signed in
    PREFERENCE(CurrentTypeLogin, int, "TypeLogin", 0)
    PREFERENCE(CurrentIndexServer, int, "CurrentIndexServer", 0)
    PREFERENCE(StateLoginPlayer, int, "StateLogin", 0)
    PREFERENCE_AS(LanguageGame, LoadLanguageGame, SetLanguageGame, int, "LanguageGame", 1)
    static int GetLanguageGame(bool getToSet = false);  // English for one the game has no texts in, unless it is read to be set again
    PREFERENCE(RatingState, int, "ratingState", 0)
    PREFERENCE(StateEffectSnow, int, "StateEffectSnow", 1)
    PREFERENCE(SaveData, int, "SaveData", 0)
    PREFERENCE(LoadData, int, "LoadData", 0)
    PREFERENCE(StateMatch, int, "State_Match", 1, flush)

    // Tutorials.
    PREFERENCE(Tutorial, int, "IsTutorial", 0, flush)
    PREFERENCE(TutorialHome, int, "TutorialHomeIdx", 0, flush)
    static void NextTutorialHome() { SetTutorialHome(GetTutorialHome() + 1); }
    PREFERENCE(TutorialGamePlan, int, "TutorialGamePlan", 0, flush)
    PREFERENCE(TutorialMatch, int, "TutorialMatch", 0)
    PREFERENCE(CountTransferTut, int, "CountTutTransfer", 0, flush)
    PREFERENCE(CountOpenCard, int, "CountOpenCard", 0, flush)
    PREFERENCE(Hours, int, "HoursCount", 0, flush)
    PREFERENCE(HoursScouting, int, "HoursScoutingCount", 0, flush)
};
