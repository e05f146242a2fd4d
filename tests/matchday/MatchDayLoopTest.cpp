// The whole loop, with a live match.
#include <doctest/doctest.h>

#include "campaign/ladder/CampaignPosition.h"
#include "data/competitions/CampaignResultRepository.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LiveMatch.h"

namespace {
// Read straight from the table, so the count is what was stored and not what a screen holds.
int DailyMissionOfType(int type) { return Database::Scalar<int>("SELECT COMPLETED FROM DAILYMISSION WHERE TYPE = ?", type); }

void StartToWin() {
    StartOnTheHub();
    PassMatchTutorials();
    Object::Create("impatient", &Object::Root())->Add<Impatient>();
    // The same rewards for every club let the tests name exact sums, whichever opponent comes up.
    Database::Execute("UPDATE Teams SET RWCOIN = '500-500', RWXPUSERS = 30, RWRANK = '0-1-2-3'");
}
}  // namespace

TEST_CASE("Match day: no page before a match shows the user's own club as the opponent") {
    StartToWin();
    // Saved after the start, so the screen has to be reloaded before the hub knows the club.
    ProfilePreferences::SaveTeamID(1);
    ScreenManager::Instance->ReloadScreen();
    Pass(0.5);  // the hub opens its banners then
    CloseBanners();
    CHECK(PlayJourney("matchday/own-club") == "");
}

TEST_CASE("Match day: from the hub through a campaign match and back") {
    StartToWin();
    CHECK(PlayJourney("matchday/match-day") == "");
    // The rewards of level 2 are read from the table, so the checks hold when its values change.
    const auto level = Database::First<RewardLevelPlayer>("SELECT * FROM RewardLevelPlayer WHERE LEVEL = 2").value();
    // The 30 points of the match carry the player to level 2 with 5 left; the level's energy and
    // coins then come on top of those of the match.
    CHECK(ProfilePreferences::GetPlayerLevel() == Ints{2, 5});
    CHECK(ProfilePreferences::GetEnergy() == 25 + level.ENERGY);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 500 + level.COIN);
    // The score comes from a live match and isn't fixed, so the goals mission is compared with the
    // score itself.
    CHECK(DailyMissionOfType(9) == LocalCachingMatch::scoreMatch.homeScore);
    CHECK(DailyMissionOfType(2) == 1);
    CHECK(DailyMissionOfType(12) == 1);
    CHECK(CampaignPosition::Now().opponent.ID == 2);
}

TEST_CASE("Match day: from the hub through the daily match and back") {
    StartToWin();
    // The condition is met by making every footballer a Brazilian in the next line.
    LocalCachingHome::DailyMatch = {.TeamId = 7, .Condition = 1};
    Database::Execute("UPDATE Information SET NATIONAL = 'Brazil'");
    CHECK(PlayJourney("matchday/daily-match") == "");
    // The daily match pays by its own rules: the 500 coins and 30 points that StartToWin gave the
    // clubs don't show up here.
    CHECK(FinancePreferConfig::LoadCoinBuget() == 2010);
    CHECK(ProfilePreferences::GetPlayerLevel() == Ints{1, 10});
    CHECK(CompetitionPreferences::GetDailyMatch().back() == 1);
    // A daily match leaves no row among the campaign's results.
    CHECK(CampaignResultRepository::ResultCount() == 0);
}
