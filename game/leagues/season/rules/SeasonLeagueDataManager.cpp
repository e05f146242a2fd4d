// The season's files and its clock. Its matches are in SeasonMatches.cpp.
#include "leagues/season/rules/SeasonLeagueDataManager.h"

#include "base/Assets.h"
#include "data/competitions/PlayerSeasonLeagueRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/store/JsonDataManager.h"
#include "leagues/season/rules/ExternalConditionLogic.h"
#include "leagues/season/rules/MacthDaySeasonLeagueLogic.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "leagues/season/rules/SeasonTables.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/Dots.h"
#include "storage/Json.h"
#include "storage/JsonFromOutside.h"
#include "storage/SavedFiles.h"
#include "storage/Storage.h"

COMPONENT(SeasonLeagueDataManager, Component)

namespace {

// Has no fallback, unlike Saved: the value is taken as it comes, so the season can't be read
// without these files.
template <class T>
T Shipped(const char* name) {
    return *Json::Read<T>(Assets::Read(Assets::Folder().parent_path() / "made/leagues" / name).value());
}

// None where the file is missing, or was moved aside because it can't be read.
template <class T>
std::optional<T> Saved(TypeJsonData type) try {
    if (!JsonDataManager::Instance->CheckExistFile(type)) return {};
    return *JsonDataManager::Instance->LoadDataJsonFileByType<T>(type);
} catch (const JsonError&) {
    return {};
}

void Save(const auto& record, TypeJsonData type) { JsonDataManager::Instance->SaveDataJsonFileByType(record, type); }

}  // namespace

// The device's, unless its date was set and the game's clock doesn't know it yet.
static DateTime Now() {
    // Until the game's clock is synchronised there is nothing to hold the device against, so the
    // device counts. Later, a device far from the game's time is passed over, and the game's ticks
    // are taken as local time.
    const DateTime game = CustomTimeManager::GetCurrentTime(), device = DateTime::Now();
    const bool isKnown = !CustomTimeManager::IsSynchronised() || !CustomTimeManager::IsFar(game, device);
    return isKnown ? device : DateTime(game.Ticks(), DateTime::Kind::Local);
}

void SeasonLeagueDataManager::OnCreate() {
    // Before Load there is nothing to renew. After it the records are read again, because the
    // files may have been written while the clock jumped.
    ClockEvents::OnFirstSynchronised.Add(*this, [this] {
        if (_dictionaryMatchDay.empty()) return;
        ReadSeason();
        // CheckTimeMatchDay shuts a window that is open. With the flag cleared first, the new time
        // alone and the results read above decide.
        clock.isOpen = false;
        CheckTimeMatchDay();
        onPhaseEnd.Raise();
    });
}

void SeasonLeagueDataManager::ReadFiles() {
    InitDataFormationClub();
    InitDivisionPlayer();
    ReadSeason();
    // Comes last, because a filled _dictionaryMatchDay is the sign that everything has been read.
    // If a step before it raises, the next Load starts over.
    InitDataFromJsonFile();
}

void SeasonLeagueDataManager::ReadSeason() {
    life = Saved<Season::TimeLifeSeasonLeague>(TypeJsonData::TimeLifeSeasonLeague).value_or(Season::TimeLifeSeasonLeague());
    statistics = Saved<Season::StatisticMatchDay>(TypeJsonData::StatisticMatchDay).value_or(Season::StatisticMatchDay());
    results = Saved<Season::HistoryInSeasonLeague>(TypeJsonData::LeagueResult).value_or(Season::HistoryInSeasonLeague());
    if (std::ssize(LIST_MATCH_LEAGUE()) > Season::matchDayCount) results.ListHistorySeasonLeague.resize(Season::matchDayCount);
}

void SeasonLeagueDataManager::Load() {
    if (_dictionaryMatchDay.empty()) ReadFiles();  // once: others write them only while the clock jumps
    // The device's clock may have been set since the window opened.
    clock.isOpen = clock.isOpen && SECOND_REMAIN() > 0 && SECOND_REMAIN() <= SeasonClock::window.TotalSeconds();
    // The call would shut an open window, so it is made only for a shut one. A device that was set
    // back shows more than a whole window remaining, and so lands here too. The results come
    // afterwards, as they are brought up to clock.matchDay.
    if (!clock.isOpen) CheckTimeMatchDay();
    CalculateResultMatchDay();
}

void SeasonLeagueDataManager::InitDataFromJsonFile() {
    _weatherMatchDay = Shipped<Season::WeatherMatchDay>("WeatherMatchDay.json");
    for (const auto& match : Shipped<Season::MatchesSchedule>("MatchesSchedule.json").Matches)
        _dictionaryMatchDay[match.Matchday].push_back(match);
}

void SeasonLeagueDataManager::InitDataFormationClub() {
    squads = Saved<Season::FormationClubSaveLoad>(TypeJsonData::FormationClub).value_or(Season::FormationClubSaveLoad());
    auto& clubs = squads.ListFormationClubSeasonLeague;
    // The user's club has no squad here, so a whole file holds 19, for clubs 2 to 20 in this
    // order: Matches looks for club n at n - 2. With any other number all of them are drawn anew.
    if (std::ssize(clubs) == Season::clubCount - 1) return;
    const std::vector<PlayerSeasonLeague> pool = PlayerSeasonLeagueRepository::GetListPlayerSeasonLeague();
    clubs.clear();
    for (int club = Season::userClub + 1; club <= Season::clubCount; club++)
        clubs.push_back({.Id = club, .ListPlayerInClubs = MacthDaySeasonLeagueLogic::SelectFormationForClubOnStart(pool)});
    Save(squads, TypeJsonData::FormationClub);
}

void SeasonLeagueDataManager::InitDivisionPlayer() {
    const auto saved = Saved<Season::DivisionPlayer>(TypeJsonData::DivisionPlayer);
    _divisionPlayer = {};
    if (!saved) return Save(_divisionPlayer, TypeJsonData::DivisionPlayer);
    // Experience outside 0 to 1512 has no division, and GetDivisionForExperience would raise for
    // it.
    _divisionPlayer = {std::clamp(saved->CurrentDivision, 0, static_cast<int>(EDivision::Legend)),
                       std::clamp(saved->CurrentExpDivision, 0, SeasonLeagueCoeffiction::mostExperience)};
}

void SeasonLeagueDataManager::InitExternalConditionMatchDay() {
    const auto& days = _weatherMatchDay.WeatherConditions;
    const auto day = std::ranges::find(days, clock.nextToPlay, &Season::WeatherCondition::Day);
    // Reads nextToPlay and phaseEnd, so the clock must have been set before.
    _externalConditionMatchDay = ExternalConditionLogic::Draw(day == days.end() ? "" : day->Weather, clock.phaseEnd);
}

void SeasonLeagueDataManager::SaveResults() const {
    // Settling one match can change all four records: its statistics, the experience, the result
    // and the last day played. They are therefore committed together. The squads are missing
    // because they change only when they are drawn.
    Transaction transaction;
    Save(statistics, TypeJsonData::StatisticMatchDay);
    Save(_divisionPlayer, TypeJsonData::DivisionPlayer);
    Save(results, TypeJsonData::LeagueResult);
    Save(life, TypeJsonData::TimeLifeSeasonLeague);
    transaction.Commit();
}

void SeasonLeagueDataManager::RenumberCards(const std::function<void(int&)>& renumber) {
    // Works on the file alone, as it is static. A manager that has already read the season keeps
    // the old numbers until ReadSeason runs again.
    auto season = Saved<Season::HistoryInSeasonLeague>(TypeJsonData::LeagueResult);
    if (!season) return;
    for (Season::DayResults& day : season->ListHistorySeasonLeague)
        for (Season::HistoryInMatchDay& side : day)
            for (Season::ScoreInformation& goal : side.ScoreInformations) renumber(goal.Id);
    Save(*season, TypeJsonData::LeagueResult);
}

// The division and the other clubs' squads stay from one season to the next. A season's final table can be seen until somebody is there for
// a window after its end, which opens the next one.
DateTime SeasonLeagueDataManager::StartOfSeason(DateTime now) {
    std::optional<DateTime> start = DateTime::Parse(life.StartDay);
    // The last recorded day counts as settled only with the user's match in it: with 12 days
    // recorded and the 12th still open, settled is 11, and a season begun too early in the future
    // is moved to 11 days before the next start.
    const int days = static_cast<int>(std::ssize(LIST_MATCH_LEAGUE())), settled = HasUserPlayed(days) ? days : std::max(days - 1, 0);
    // It was begun by a clock that was ahead, and goes on after its last settled match.
    if (start && SeasonClock::MatchDayOfDate(now, *start) < 0) start = SeasonClock::NextStart(now).AddDays(-settled);
    // Outside a window, recorded results are enough to keep the season, even after day 38. Inside
    // one it goes on only up to day 38, so the first window after that begins a new season.
    const bool hasTable = days > 0 && !SeasonClock::IsWindow(now);
    const bool goesOn = start && (hasTable || SeasonClock::MatchDayOfDate(now, *start) <= Season::matchDayCount);
    if (goesOn && start->ToText() == life.StartDay) return *start;

    // A start that can't be parsed ends here as well. The "0" is neither the default "NONE" nor
    // the number of a match day, so IsMissed holds for each day until the user plays one himself.
    if (!goesOn) {
        start = SeasonClock::NextStart(now);
        results = {};
        statistics = {};
        life.LastDayFight = "0";
    }
    // A season that was only moved keeps its results; just its new start is stored.
    life.StartDay = start->ToText();
    SaveResults();
    return *start;
}

// True for a forfeit too, since that also leaves an entry of the user's club. Days not recorded
// yet, and day 0, give false.
bool SeasonLeagueDataManager::HasUserPlayed(int matchDay) const {
    const auto& days = LIST_MATCH_LEAGUE();
    return matchDay >= 1 && matchDay <= std::ssize(days) && SeasonTables::EntryOf(days[matchDay - 1], Season::userClub);
}

bool SeasonLeagueDataManager::IsMissed(int matchDay) const {
    // With the default still in place it isn't known what he played, so no day is called missed.
    return life.LastDayFight != Season::TimeLifeSeasonLeague().LastDayFight && life.LastDayFight != std::to_string(matchDay);
}

void SeasonLeagueDataManager::CheckTimeMatchDay() {
    const DateTime now = Now(), start = StartOfSeason(now);
    const int before = clock.nextToPlay;
    // The last argument says that the window of this day is used up: it was open until now, or the
    // user's match has its result.
    clock = SeasonClock::At(now, start, clock.isOpen || HasUserPlayed(SeasonClock::MatchDayOfDate(now, start)));
    // Opening or shutting a window for the same match must not draw other conditions for it, so
    // only a new day does.
    if (clock.nextToPlay != before) InitExternalConditionMatchDay();
}

void SeasonLeagueDataManager::OnUpdate() {
    if (clock.matchDay == 0 || SECOND_REMAIN() > 0) return;
    clock.isOpen = false;  // a phone may have slept from one window into the next
    CheckTimeMatchDay();
    onPhaseEnd.Raise();
}

// Taken in UTC, because a change between summer and winter time would put a difference of local
// times off by an hour. Negative once the phase is over.
double SeasonLeagueDataManager::SECOND_REMAIN() const { return (clock.phaseEnd.ToUtc() - Now().ToUtc()).TotalSeconds(); }

void SeasonLeagueDataManager::ResetSecondRemain() {
    // An open window is shut by CheckTimeMatchDay. A shut one is opened by hand for a full window
    // from now, and what isn't named here, such as isOver, falls back to its default.
    if (clock.isOpen)
        CheckTimeMatchDay();
    else
        clock = {.matchDay = clock.matchDay, .nextToPlay = clock.matchDay, .isOpen = true, .phaseEnd = Now() + SeasonClock::window};
    onPhaseEnd.Raise();
}

bool SeasonLeagueDataManager::HasMatchNow() {
    // A manager that was never loaded still has match day 0, and says nothing about the window;
    // then the saved file has to answer.
    if (Instance && Instance->clock.matchDay > 0) return Instance->clock.isOpen && Instance->SECOND_REMAIN() > 0;
    const DateTime now = Now();
    if (!SeasonClock::IsWindow(now)) return false;
    const auto life = Json::TryRead<Season::TimeLifeSeasonLeague>(
        SavedFiles::Read(JsonDataManager::NameOf(TypeJsonData::TimeLifeSeasonLeague)).value_or(""));
    const auto start = DateTime::Parse(life ? life->StartDay : "");
    // Without a readable start today counts as day 1, so somebody who has no season yet is told of
    // a match in every window.
    const int today = start ? SeasonClock::MatchDayOfDate(now, *start) : 1;
    return today != 0 && (!life || life->LastDayFight != std::to_string(today));  // 0: the season begins tomorrow
}
// Registered while the program starts, before there is a manager, which is why HasMatchNow is
// static and can do without Instance.
static const bool hasSeasonDot = Dots::Add("SeasonLeagueScreen", SeasonLeagueDataManager::HasMatchNow);

// Raises std::out_of_range as well for a day that the schedule doesn't have. The reference points
// into _dictionaryMatchDay.
const Season::MatchDaySeasonLeague& SeasonLeagueDataManager::FixtureOfUser(int matchDay) const {
    for (const auto& match : _dictionaryMatchDay.at(matchDay))
        if (match.HasUser()) return match;
    throw std::out_of_range("the schedule has no match of the user's club on that day");
}

std::optional<PlayersUse> SeasonLeagueDataManager::Scorer(int id, int club) const {
    // A goal holds the player's INDEX, but a squad holds ids of PlayerSeasonLeague rows, so each
    // member's row is looked up to compare. Members without a row are passed over. The user's club
    // has no squad in this list and goes on below.
    for (const Season::FormationClubModel& squad : LIST_FORMATION_CLUB_SEASON_LEAGUE())
        if (squad.Id == club)
            for (const Season::PlayerInClub& member : squad.ListPlayerInClubs)
                if (const auto row = PlayerSeasonLeagueRepository::GetPlayerSeasonLeagueByID(member.Id); row && row->INDEX == id)
                    return MacthDaySeasonLeagueLogic::RaisedPlayer(member);
    // The working copy has his own players as they are now. A duplicate card is only there, and only until it is sold.
    const auto trained = club == Season::userClub ? PlayerRepository::GetPlayerUseWithID(id) : std::nullopt;
    return trained ? trained : PlayerRepository::GetPlayerWithID(id);
}
