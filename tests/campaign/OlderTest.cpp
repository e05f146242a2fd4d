/*
 * Covers the older ways through the campaign: the stadium level a league asks for, the rewards of
 * single leagues, the chapter map and the list of three-match cups. The first two are tested on
 * the logic and the database alone, the others by a journey through the screen after progress has
 * been booked.
 */
#include <doctest/doctest.h>

#include "campaign/older/RewardCampaignsLogic.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Journey.h"

TEST_CASE("Campaign: the stadium that the chapter map asks for") {
    PlayingClub club;
    PlayerBuildingRepository::SetNewData();
    // The pairs sit around the steps of the rule: league 6 still asks for level 2 and league 7 for
    // 3, and from 14 to 55 it stays at 10.
    for (const auto& [league, level] : {std::pair{2, 0}, {3, 1}, {6, 2}, {7, 3}, {13, 9}, {14, 10}, {55, 10}}) {
        CHECK(CampaignLogic::GetLevelToUpgrade(league) == level);
        // One level too low, just enough and far more.
        for (const int built : {level - 1, level, 30}) {
            Database::Execute("UPDATE PlayerBuilding SET LEVEL = ? WHERE ID = 0", built);
            CHECK(CampaignLogic::CheckUnLockBuilding(league) == (built >= level));
        }
    }
}

TEST_CASE("Campaign: a league's reward is paid once, and never without its player") {
    PlayingClub club;
    using Rewards = RewardCampaignsLogic;
    BeatUpTo(2, 28);
    CHECK(Rewards::Of(33)->coins == 3750);
    CHECK_FALSE(Rewards::Of(34));
    CHECK_FALSE(Rewards::Claim(3));
    Purchase claim = Rewards::Claim(1);
    // The player is drawn at random, so only his rating can be bounded. He is then taken out of
    // the reward, and the rest can be compared exactly.
    const int rating = PlayerRepository::GetPlayerWithID(claim.reward.players.at(0))->OVR;
    CHECK((rating >= 79 && rating <= 81));
    claim.reward.players.clear();
    CHECK(claim.reward == Reward{.coins = 500, .gk = 500, .df = 1500, .mf = 1500, .fw = 1500, .exp = 50});
    CHECK_FALSE(Rewards::Claim(1));
    // With the pool empty there is no player to give. The claim must fail as a whole and leave the
    // league unclaimed, so that it can be repeated later.
    Database::Execute("DELETE FROM TransferPool8Use");
    CHECK_FALSE(Rewards::Claim(2));
    CHECK_FALSE(Rewards::IsClaimed(2));
}

TEST_CASE("Campaign: the chapter map is played") {
    StartOnTheHub();
    BeatUpTo(3, 4);
    ScreenManager::Instance->Show("ChapterMapScreen");
    CHECK(PlayJourney("campaign/older-chapter-map") == "");
    CHECK(RewardCampaignsLogic::IsClaimed(1));
}

TEST_CASE("Cups: the list of three-match cups is played") {
    StartOnTheHub();
    // Every match of cup 1 is booked as a 4-2 win, which leaves the journey a prize to fetch.
    for (const Exhibition& match : ExhibitionRepository::GetExhibitionByID(1)) ExhibitionRepository::UpdateScore(match.OPPONENTID, 4, 2);
    const int tickets = Wallet::Held(RewardKind::Standard);
    ScreenManager::Instance->Show("CupListScreen");
    CHECK(PlayJourney("campaign/older-cup-list") == "");
    CHECK(Wallet::Held(RewardKind::Standard) == tickets + 1);
    CHECK(std::pair{MatchSource::Next(), MatchSource::NextClub()} == std::pair{MatchKind::Cup, 215});
}
