// What the screens of the home side hand each other during a run. Nothing here is saved.
#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/lineup/LineUp.h"
#include "scene/Component.h"
#include "state/wallet/LevelLogic.h"

class LocalCachingHome : public Component {
public:
    static inline Ref<LocalCachingHome> Instance;

    // Deck 1 as it is laid out now.
    static inline DeckPlayers ListMainFootballer, ListSubFootballer, ListReverseFootballer, ListRoleFootballer;
    static inline int FormationPicked = 0;

    static inline std::vector<int> EffectTeamRole;  // the best level of each team-role effect
    static inline int FbIdCondition = 0;            // who brings the best condition effect
    static inline DailyMatchResult DailyMatch;
    // The next match, as MatchSource chose it: its kind and the opponent's club.
    static inline int PlayNewMatch = 0, OpponentTeamId = 0;
    static inline int IdLeagueMatch = 0;  // its fixture in the daily league

    static inline std::vector<std::pair<int, std::string>> ListMissionDone;      // notices waiting for the hub
    static inline std::vector<int> PlayerLevel{1, 0};                            // the manager's level and the experience within it
    static inline const std::array<int, 251>& Exp = LevelLogic::xpValueByLevel;  // needed to leave each level
    static inline bool CheckUpLv = false;                                        // a level-up waits to be shown
    static inline int CurrentLevel = 0;                                          // the level before it
    static inline int CardDaily = -1;                                            // a card waiting to be revealed
    static inline int Count = 0;                                                 // 1 once the database was opened in this run
    static inline int MissionType = 0;                                           // the missions' tab to open
    static inline int NumberDeleteDataOneSession = 0, DeleteDataState = 0;
    static inline std::vector<int> ListTacticalValue{55, 52, 53, 56, 47};

    // The stored level and daily match, and an empty deck: for each new scene, and after the save was replaced.
    void LoadSaveData();
    void LoadInitData();
    void GetDailyMatch();
    void PrepareData();  // lays deck 1 out
    void PrepareTime();  // the dates of a new game, and its first daily match
    void RandomDailyMatch();
    // Manager experience. Outside a match the top bars are told.
    void UpLevel(int exp, bool match);
    void UpdateProgressTutorial(int previousLevel, int currentLevel);   // opens the tutorials of what a level unlocks
    static std::pair<int, int> ConvertNumeral(const std::string& num);  // "3-5"

protected:
    void OnCreate() override;
    void OnStart() override;
    REFLECTED
};
