// The whole loop, with a live match. Who wins it is left to the match; the figures follow its score.
#include <doctest/doctest.h>

#include "data/competitions/CampaignResultRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LiveMatch.h"

namespace {
bool HasWon() { return LocalCachingMatch::scoreMatch.homeScore > LocalCachingMatch::scoreMatch.awayScore; }
int DailyMissionOfType(int type) { return Database::Scalar<int>("SELECT COMPLETED FROM DAILYMISSION WHERE TYPE = ?", type); }

// Ends the match as soon as the ball rolls, as the skip button does half an hour later.
struct Impatient : Component {
    void OnUpdate() override {
        if (MatchTimer::Instance && MatchPhase() == MatchClock::Phase::Playing) MatchTimer::Instance->SkipMatch();
    }
};

void StartAgainstWeakClubs() {
    StartOnTheHub();
    PassMatchTutorials();
    Object::Create("impatient", &Object::Root())->Add<Impatient>();
    Database::Execute("UPDATE Teams SET COEFFICIENTTP = 0.3, COEFFICIENTCS = 0.3, RWCOIN = '500-500', RWXPUSERS = 30, RWRANK = '0-1-2-3'");
}
}  // namespace

TEST_CASE("Match day: from the hub through a campaign match and back") {
    StartAgainstWeakClubs();
    CHECK(PlayJourney("match-day") == "");
    const auto level = Database::First<RewardLevelPlayer>("SELECT * FROM RewardLevelPlayer WHERE LEVEL = 2").value();
    CHECK(ProfilePreferences::GetPlayerLevel() == Ints{2, 5});
    CHECK(ProfilePreferences::GetEnergy() == 25 + level.ENERGY);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 500 + level.COIN);
    CHECK(DailyMissionOfType(9) == LocalCachingMatch::scoreMatch.homeScore);
    CHECK(DailyMissionOfType(2) == HasWon());
    CHECK(DailyMissionOfType(12) == 1);
    CHECK(LocalCachingHome::OpponentTeamId == 1 + HasWon());
}

TEST_CASE("Match day: from the hub through the daily match and back") {
    StartAgainstWeakClubs();
    LocalCachingHome::DailyMatch = {.TeamId = 7, .Condition = 1};
    Database::Execute("UPDATE Information SET NATIONAL = 'Brazil'");
    CHECK(PlayJourney("daily-match") == "");
    CHECK(FinancePreferConfig::LoadCoinBuget() == (HasWon() ? 2010 : 10));
    CHECK(ProfilePreferences::GetPlayerLevel() == Ints{1, 10});
    CHECK(CompetitionPreferences::GetDailyMatch().back() == HasWon());
    CHECK(CampaignResultRepository::Instance->ResultCount() == 0);
}
