// The records of the season league: its two shipped files, the five files of the user's season, and the day's conditions.
#pragma once
#include <string>
#include <vector>

#include "storage/Record.h"

struct MatchFigures;

enum class EDivision { Beginner, Amatuer, Debutant, SemiPro, Professional, RisingStar, WorldStar, Icon, Boss, Legend, None };

namespace SeasonLeagueDataModel {

constexpr int userClub = 1, clubCount = 20, matchDayCount = 38;

struct MatchDaySeasonLeague {
    int Matchday = 0, Home = 0, Away = 0;
    bool HasUser() const { return Home == userClub || Away == userClub; }
    RECORD(MatchDaySeasonLeague, Matchday, Home, Away)
};

struct MatchesSchedule {
    std::vector<MatchDaySeasonLeague> Matches;
    RECORD(MatchesSchedule, Matches)
};

struct WeatherCondition {
    int Day = 0;
    std::string Weather;  // one or more words, of which one is drawn
    RECORD(WeatherCondition, Day, Weather)
};

struct WeatherMatchDay {
    std::vector<WeatherCondition> WeatherConditions;
    RECORD(WeatherMatchDay, WeatherConditions)
};

struct TimeLifeSeasonLeague {
    std::string StartDay = "08/28/2024 14:00:00";  // local
    std::string LastDayFight = "NONE";             // the last match day that the user has played himself; older saves don't know it
    RECORD(TimeLifeSeasonLeague, StartDay, LastDayFight)
};

// The numbers are the kinds of GroundConditions.
struct ExternalCondition {
    int Time = 0, Grass = 0, Attendance = 0, Weather = 0;
};

struct ExternalImpactAttribute {
    float Attacking = 0, Defending = 0, Creativity = 0, Stamina = 0, Technique = 0;  // 0.05 is 5 %
};

struct ExternalConditionMatchDay {
    ExternalImpactAttribute impact;
    ExternalCondition condition;
};

struct ScoreInformation {
    int Minutes = 0;
    int Id = 0;  // a card of the user's, or a player of the catalogue
    RECORD(ScoreInformation, Minutes, Id)
};

// One club's side of a match.
struct HistoryInMatchDay {
    int Id = 0;
    std::string NameCoach;
    std::vector<ScoreInformation> ScoreInformations;
    int Resuilt = 0;  // its points: 3, 1 or 0
    int Goals() const { return static_cast<int>(ScoreInformations.size()); }
    RECORD(HistoryInMatchDay, Id, NameCoach, ScoreInformations, Resuilt)
};

// 20 entries, or 18 while the user's match is still to come.
using DayResults = std::vector<HistoryInMatchDay>;

struct HistoryInSeasonLeague {
    std::vector<DayResults> ListHistorySeasonLeague;
    RECORD(HistoryInSeasonLeague, ListHistorySeasonLeague)
};

struct PlayerInClub {
    int Id = 0;  // of a PlayerSeasonLeague row
    int Level = 0;
    RECORD(PlayerInClub, Id, Level)
};

struct FormationClubModel {
    int Id = 0, Formation = 6;
    std::vector<PlayerInClub> ListPlayerInClubs;
    RECORD(FormationClubModel, Id, Formation, ListPlayerInClubs)
};

struct FormationClubSaveLoad {
    std::vector<FormationClubModel> ListFormationClubSeasonLeague;
    RECORD(FormationClubSaveLoad, ListFormationClubSeasonLeague)
};

struct DivisionPlayer {
    int CurrentDivision = 0, CurrentExpDivision = 0;
    RECORD(DivisionPlayer, CurrentDivision, CurrentExpDivision)
};

struct StatisticSeasonLeagueSaveLoad {
    int cntHomePossession = 0, cntAwayPossession = 0, cntHomeShots = 0, cntAwayShots = 0, cntHomeShotsOnTarget = 0,
        cntAwayShotsOnTarget = 0, cntHomeCornerKicks = 0, cntAwayCornerKicks = 0, cntHomePasses = 0, cntAwayPasses = 0,
        cntHomeSuccessfulPasses = 0, cntAwaySuccessfulPasses = 0, cntHomeInterceptions = 0, cntAwayInterceptions = 0, cntHomeTackles = 0,
        cntAwayTackles = 0, cntHomeSaves = 0, cntAwaySaves = 0;
    float MinutesMatch = 0, SecondsMatch = 0;

    static StatisticSeasonLeagueSaveLoad Of(const MatchFigures& figures, int minutes, int seconds);
    MatchFigures Figures() const;
    RECORD(StatisticSeasonLeagueSaveLoad, cntHomePossession, cntAwayPossession, cntHomeShots, cntAwayShots, cntHomeShotsOnTarget,
           cntAwayShotsOnTarget, cntHomeCornerKicks, cntAwayCornerKicks, cntHomePasses, cntAwayPasses, cntHomeSuccessfulPasses,
           cntAwaySuccessfulPasses, cntHomeInterceptions, cntAwayInterceptions, cntHomeTackles, cntAwayTackles, cntHomeSaves, cntAwaySaves,
           MinutesMatch, SecondsMatch)
};

struct StatisticMatchDay {
    std::vector<StatisticSeasonLeagueSaveLoad> StatisticSeasonLeagueSaveLoads;
    RECORD(StatisticMatchDay, StatisticSeasonLeagueSaveLoads)
};

}  // namespace SeasonLeagueDataModel

namespace Season = SeasonLeagueDataModel;
