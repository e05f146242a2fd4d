// The season league: twenty clubs, 38 match days, every match simulated. It holds the season's records and runs its clock.
// It lives with the home scene, so that it can't outlive a reset of the save, and does nothing until Load is called.
#pragma once
#include "base/Event.h"
#include "leagues/season/rules/SeasonClock.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "scene/Component.h"

struct PlayersUse;

class SeasonLeagueDataManager : public Component {
public:
    static inline Ref<SeasonLeagueDataManager> Instance;
    Event<> onPhaseEnd;  // the window has opened or shut by itself

    // Reads the files and the clock, and brings the results up to the current match day. An open window stays as it is.
    void Load();
    // Works out season, match day and window anew; a new season begins when the last one is over. An open window is shut by it.
    void CheckTimeMatchDay();
    void ResetSecondRemain();  // ends the phase at once

    // Records every match day up to the current one, whose match of the user stays open. Those that he missed are forfeited.
    void CalculateResultMatchDay();
    // The user's match of a recorded day, unless it has a result. If he doesn't play it himself his goals don't count.
    void ActiveMatch(int currentMatchDay, bool isProactive);
    bool PlayMatchOfToday();    // false outside the window
    bool TakePromotion();       // true once after the division has risen, also in an earlier run
    static bool HasMatchNow();  // the window is open, and he hasn't played yet; also before the first visit of a run

    // In the stored results, which name the user's cards: after a restore they have other numbers.
    static void RenumberCards(const std::function<void(int&)>& renumber);

    int CURRENT_MATCH_DAY() const { return clock.matchDay; }
    int NextToPlay() const { return clock.nextToPlay; }
    int DaysLeft() const { return clock.DaysLeft(); }
    bool IsOver() const { return clock.isOver; }
    bool IN_TIME_VALID() const { return clock.isOpen; }
    bool IsMissed(int matchDay) const;  // of the last recorded one
    double SECOND_REMAIN() const;
    DateTime PhaseEnd() const { return clock.phaseEnd; }
    const auto& DICTIONARY_MATCH_DAY() const { return _dictionaryMatchDay; }
    const auto& EXTERNAL_CONDITION_MATCH_DAY() const { return _externalConditionMatchDay; }
    const auto& LIST_MATCH_LEAGUE() const { return results.ListHistorySeasonLeague; }
    const auto& LIST_FORMATION_CLUB_SEASON_LEAGUE() const { return squads.ListFormationClubSeasonLeague; }
    const auto& LIST_STATISTIC_MATCH_SEASON_LEAGUES() const { return statistics.StatisticSeasonLeagueSaveLoads; }
    const Season::DivisionPlayer& DIVISION_PLAYER() const { return _divisionPlayer; }

    const Season::MatchDaySeasonLeague& FixtureOfUser(int matchDay) const;
    // As lists of goals show him; none for a card of the user's that is gone.
    std::optional<PlayersUse> Scorer(int id, int club) const;

private:
    class Matches;

    void OnCreate() override;
    void OnUpdate() override;
    void ReadFiles();
    void ReadSeason();
    void InitDataFromJsonFile();
    void InitDataFormationClub();
    void InitDivisionPlayer();
    void InitExternalConditionMatchDay();
    DateTime StartOfSeason(DateTime now);
    bool HasUserPlayed(int matchDay) const;
    bool SettleMatchOfUser(int matchDay, bool isProactive);  // in memory; false if there was nothing to settle
    void SaveResults() const;

    std::map<int, std::vector<Season::MatchDaySeasonLeague>> _dictionaryMatchDay;
    Season::WeatherMatchDay _weatherMatchDay;
    Season::ExternalConditionMatchDay _externalConditionMatchDay;
    Season::FormationClubSaveLoad squads;
    Season::TimeLifeSeasonLeague life;
    Season::HistoryInSeasonLeague results;
    Season::StatisticMatchDay statistics;
    Season::DivisionPlayer _divisionPlayer;
    SeasonClock clock;
    REFLECTED
};
