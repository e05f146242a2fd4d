// How the season's manager settles and records matches.
#include "data/lineup/ERole.h"
#include "leagues/season/rules/GenerateResuiltMatchSeasonLeague.h"
#include "leagues/season/rules/MacthDaySeasonLeagueLogic.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "leagues/season/rules/SeasonTables.h"

namespace {

using Side = FormationPickedForMatchSeasonLeague;
using Goals = std::vector<Season::ScoreInformation>;

// Place 8, which scores most, is the foremost player's; 9 and 10 stand behind him, and place 3 far back. A forward by trade comes before
// somebody who only stands there.
Goals GenerateScoreInformationFromResult(const std::vector<ScoreInformationOnCalculate>& drawn, DeckPlayers eleven) {
    constexpr int foremost = 8;
    // Sorts by trade plus role on the pitch, highest first. Of two players standing in role 9, one
    // with trade 9 has 18 and one with trade 3 only 12. A negative roleInPitch means no role, and
    // the trade counts twice.
    std::ranges::stable_sort(eleven, std::greater(), [](const auto& player) {
        const int trade = RoleOf(player->_position);
        return trade + (player->roleInPitch >= 0 ? player->roleInPitch : trade);
    });
    Goals goals;
    // Without players the drawn goals are dropped; size() - 1 below would wrap around.
    if (eleven.empty()) return goals;
    for (const auto& [minutes, place] : drawn) {
        // Places 8, 9 and 10 give 0, 1 and 2, then 7 gives 3 and so on back to place 3 with 7. In
        // a short side the last player takes what lies beyond him: of five players, place 3 goes
        // to index 4.
        const int fromFront = place >= foremost ? place - foremost : 10 - place;
        goals.push_back({minutes, eleven[std::min<std::size_t>(fromFront, eleven.size() - 1)]->_id});
    }
    return goals;
}

int DivisionOf(int experience) { return static_cast<int>(SeasonLeagueCoeffiction::GetDivisionForExperience(experience)); }

}  // namespace

// Plays matches, and picks each club's side only once for all of them.
class SeasonLeagueDataManager::Matches {
public:
    // The user's side is put in beforehand, because SideOf would look for club 1 at index -1 of
    // the squads.
    Matches(SeasonLeagueDataManager& season, Side user) : season(season), sides{{Season::userClub, std::move(user)}} {}

    // Adds both clubs' entries to the day, and the statistics of a match of the user's to the season's.
    void Play(const Season::MatchDaySeasonLeague& match, bool isForfeit, Season::DayResults& day) {
        // The second call may insert into the map, which leaves the first reference valid.
        const Side &home = SideOf(match.Home), &away = SideOf(match.Away);
        const auto result = GenerateResuiltMatchSeasonLeague::CalculateAllSituationsMatchSeasonLeague(home.Cs, away.Cs);
        Goals homeGoals = GenerateScoreInformationFromResult(result.ListHomeScore, home.ListMain);
        Goals awayGoals = GenerateScoreInformationFromResult(result.ListAwayScore, away.ListMain);
        // Only the user's goals are struck out, after the whole match was simulated: his 3:1
        // becomes 0:1, and a 2:0 becomes 0:0 and still brings a point. The statistics keep the
        // simulated figures.
        if (isForfeit) (match.Home == Season::userClub ? homeGoals : awayGoals).clear();
        const auto add = [&](int club, const Goals& goals, const Goals& against) {
            const int points = goals.size() > against.size() ? 3 : goals.size() == against.size() ? 1 : 0;
            day.push_back({club, SeasonLeagueCoeffiction::listCoaches.at(club - 1), goals, points});
        };
        add(match.Home, homeGoals, awayGoals);
        add(match.Away, awayGoals, homeGoals);
        if (match.HasUser())
            season.statistics.StatisticSeasonLeagueSaveLoads.push_back(
                Season::StatisticSeasonLeagueSaveLoad::Of(result.StatisticMatchSeasonLeague, result.MinutesMatch, result.SecondsMatch));
    }

private:
    const Side& SideOf(int club) {
        const auto [side, isNew] = sides.try_emplace(club);
        // The squads begin with club 2, hence club - 2.
        if (isNew)
            side->second =
                MacthDaySeasonLeagueLogic::SelectPlayerSeasonLeagueForTeam(season.LIST_FORMATION_CLUB_SEASON_LEAGUE().at(club - 2));
        return side->second;
    }

    SeasonLeagueDataManager& season;
    std::map<int, Side> sides;
};

void SeasonLeagueDataManager::CalculateResultMatchDay() {
    auto& days = results.ListHistorySeasonLeague;
    const int recorded = static_cast<int>(days.size());
    if (recorded < clock.matchDay) {
        // Without a side of the user's nothing is recorded, and the next call tries the same days
        // again.
        const auto user = MacthDaySeasonLeagueLogic::SideOfUser();
        if (!user) return;
        // The last recorded day may still lack the user's match, which is now too late to play.
        // Nothing happens if it has its result, or if no day is recorded.
        SettleMatchOfUser(recorded, false);
        // Forfeits of days that were never begun earn no experience.
        Matches matches(*this, *user);
        // With 5 days recorded and day 8 current, days 6 and 7 are recorded whole, the user's
        // matches as forfeits. Day 8 gets the other nine matches, so 18 entries.
        for (int matchDay = recorded + 1; matchDay <= clock.matchDay; matchDay++) {
            Season::DayResults day;
            for (const auto& match : _dictionaryMatchDay.at(matchDay))
                if (!match.HasUser() || matchDay < clock.matchDay) matches.Play(match, match.HasUser(), day);
            days.push_back(std::move(day));
        }
        SaveResults();
    }
    if (clock.isOver) ActiveMatch(Season::matchDayCount, false);  // no later day will settle it
}

void SeasonLeagueDataManager::ActiveMatch(int currentMatchDay, bool isProactive) {
    // Writes the files only if a match was really settled.
    if (SettleMatchOfUser(currentMatchDay, isProactive)) SaveResults();
}

bool SeasonLeagueDataManager::SettleMatchOfUser(int matchDay, bool isProactive) {
    // A match that has its result is refused, so its points can't be added to the experience
    // twice.
    if (matchDay < 1 || matchDay > std::ssize(LIST_MATCH_LEAGUE()) || HasUserPlayed(matchDay)) return false;
    const auto user = MacthDaySeasonLeagueLogic::SideOfUser();
    if (!user) return false;
    Season::DayResults& day = results.ListHistorySeasonLeague[matchDay - 1];
    Matches(*this, *user).Play(FixtureOfUser(matchDay), !isProactive, day);

    // Left alone for a match he didn't play himself, so that IsMissed can tell the two apart.
    if (isProactive) life.LastDayFight = std::to_string(matchDay);
    int& experience = _divisionPlayer.CurrentExpDivision;
    // Play has just added the entry, so it is there. The cap keeps the experience within the
    // divisions: 1511 and a win give 1512, not 1514.
    experience = std::min(experience + SeasonTables::EntryOf(day, Season::userClub)->Resuilt, SeasonLeagueCoeffiction::mostExperience);
    return true;
}

bool SeasonLeagueDataManager::PlayMatchOfToday() {
    if (!clock.isOpen || SECOND_REMAIN() <= 0) return false;
    // The day must be recorded before ActiveMatch can settle it. CheckTimeMatchDay comes last and,
    // as isOpen is still set, shuts the window.
    CalculateResultMatchDay();
    ActiveMatch(clock.matchDay, true);
    CheckTimeMatchDay();
    return true;
}

// The stored division is the last that the player was told of.
bool SeasonLeagueDataManager::TakePromotion() {
    const int reached = DivisionOf(_divisionPlayer.CurrentExpDivision);
    // A rise over several divisions is told once, with the highest. It is saved at once, so that a
    // later run doesn't tell it again.
    if (reached <= _divisionPlayer.CurrentDivision) return false;
    _divisionPlayer.CurrentDivision = reached;
    SaveResults();
    return true;
}
