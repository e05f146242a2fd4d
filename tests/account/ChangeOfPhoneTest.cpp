// What the cloud keeps of a game, and another phone finds there.
#include "account/StartOver.h"
#include "account/save/CloudSave.h"
#include "base/time/TimeSpanText.h"
#include "data/missions/DailyMissionRepository.h"
#include "ranking/rules/RankingRewards.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "state/wallet/EnergyRecovery.h"
#include "tests/account/Devices.h"

TEST_CASE("Account: a ranked reward is there after a change of phone, before the next start and after it") {
    const std::string file = RankingFolders::FileOf(RankingFolders::seasonalReward, UploadGameWith(100));
    // The leading 0 stands for a reward not yet claimed; the read further down finds a 1 there
    // once the claim has gone up.
    const auto put = [&](int day) { Backend::Write(1, {{file, Json::Write(RewardDataServer{0, 5, 1, day})}}); };  // 80,000 coins
    const auto claim = [] {
        const auto reward = RankingRewards::WaitingReward(Awaited(RankingRewards::ReadReward(RankingRewardConfig::SeasonReward)));
        return reward && RankingRewards::Claim(RankingRewardConfig::SeasonReward, *reward);
    };
    const auto changePhone = [] {
        Pass(0.2);
        BecomeNewDevice();
        StartAgain();
        return FinancePreferConfig::LoadCoinBuget();
    };
    put(1);
    CHECK(claim());
    CHECK_FALSE(claim());
    // The phone was changed before the claim went up, so the cloud still has the 100 coins and the
    // open reward. Coins and mark have to arrive together, or the reward would be lost or paid
    // twice.
    CHECK(changePhone() == 100);
    CHECK(claim());
    StartAgain();
    Pass(0.2);
    CHECK(Backend::Read(1, file) == Json::Write(RewardDataServer{1, 5, 1, 1}));
    // This time a start came in between and sent both up: 100 and 80,000 coins, and no second
    // claim.
    CHECK(changePhone() == 80100);
    CHECK_FALSE(claim());

    put(2);
    CHECK(claim());
    // The next reward takes the place of the one just claimed before that claim's mark has gone
    // up.
    put(3);
    StartAgain();
    CHECK(changePhone() == 160100);
    CHECK(claim());  // the mark of the one before hasn't swallowed it
}

TEST_CASE("Account: tickets that were bought without a network are in the cloud as soon as the save that paid for them") {
    const std::string file = RankingFolders::FileOf(RankingFolders::tickets, UploadGameWith(100));
    // Gems to pay for the tickets.
    FinancePreferConfig::StoreGems(100);
    { const BackendProgram gone; }
    RankingTicketLogic::CheckDay();
    CHECK(RankingTicketLogic::BuyTickets(3));
    Pass(0.2);
    // From here on calls are answered again, so the next start can send up what had to wait.
    Settings::Set("functions", "");
    StartAgain();
    Pass(0.2);
    // The 3 bought tickets on top of the 5 that were there before.
    CHECK(Json::TryRead<DataTicketRankingMode>(Backend::Read(1, file).value_or(""))->totalTicket == 8);
}

TEST_CASE("Account: to load one's own game plays none of the day's missions") {
    UploadGameWith(100);
    // Gives a mission some progress, so that the comparison has more than untouched rows to go by.
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MatchesWon, 1);
    StartAgain();
    const std::string missions = RowsOf("SELECT ID, COMPLETED, STATUS FROM DAILYMISSION");
    // Loads three times, because progress that a load adds by mistake might add up from one to the
    // next.
    for (int load = 0; load < 3; load++) {
        BecomeNewDevice();
        StartAgain();
        CHECK(Difference(RowsOf("SELECT ID, COMPLETED, STATUS FROM DAILYMISSION"), missions) == "");
    }
}

TEST_CASE("Account: a club that is loaded in another's place has the energy of all its hours away") {
    UploadGameWith(100);
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 10");
    // The cap has to lie above the expected 42, or it would cut the sum off and hide a wrong one.
    REQUIRE(EnergyRecovery::Cap() > 42);
    ProfilePreferences::SetEnergy(2, false);
    EnergyRecovery::Settle();
    StartAgain();
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 0");
    // Now the phone holds a different club, with 20 energy and its buildings at level 0. Neither
    // may enter into what the loaded club gets.
    ProfilePreferences::SetEnergy(20, false);
    EnergyRecovery::Settle();
    Clock::Step(4 * 3600);
    BecomeNewDevice();
    StartAgain();
    EnergyRecovery::Settle();
    // The loaded club was left with 2, and four hours away bring 40.
    CHECK(ProfilePreferences::GetEnergy() == 42);
}

TEST_CASE("Account: the time in front of the game adds up") {
    OpenPreparedSave(Pass);
    App::Focus(false);
    // 6 and 3 seconds in front make the 9 that are added, here also across midnight into a full
    // day. The 5 seconds in the background don't count, and an unreadable total counts as zero.
    for (const auto& [before, after] : {std::pair("", "00:00:09"), {"23:59:55", "1.00:00:04"}, {"nonsense", "00:00:09"}}) {
        ProfilePreferences::SetTotalTimePlay(before);
        App::Focus(true);
        Pass(6);
        CHECK(CloudSave::Gather().dataDeck.playTime != before);  // an upload doesn't wait for the end
        Clock::Step(72 * 3600);                                  // it is put right
        Pass(3);
        App::Focus(false);
        Pass(5);
        // A second loss of focus without a return in between must add nothing.
        App::Focus(false);
        const TimeSpan played = ParseTimeSpan(ProfilePreferences::GetTotalTimePlay()).value();
        CHECK(std::abs((played - ParseTimeSpan(after).value()).TotalSeconds()) < 0.01);
    }

    App::Focus(true);
    Pass(5);
    // The 5 seconds before belong to the deleted game and must not be credited when the focus
    // goes.
    StartOver::DeleteAndInitializeData();
    App::Focus(false);
    CHECK(ProfilePreferences::GetTotalTimePlay() == "00:00:00");  // the new game's
}
