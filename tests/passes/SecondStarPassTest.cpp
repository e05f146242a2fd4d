/*
 * Tests the second star pass, whose missions are repository rows found by tab, period and kind,
 * and whose standard and premium tabs gather experience separately. The first test moves the clock
 * and watches the rows start again, the second plays a recorded journey and then reads the claim
 * history, and the third checks the hub button. They start from the same club in May, and the
 * clock or the wallet is set before the step that should react to it.
 */
#include "data/missions/StarPassMissionRepository.h"
#include "passes/older/ButtonStarPassNewHome.h"
#include "passes/older/StagedMissions.h"
#include "passes/older/StarPassDataManagerNew.h"
#include "shell/screens/ScreenManager.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/passes/StarPass.h"

namespace {
using Second = StarPassDataManagerNew;
MissionStarPass Row(int tab, int period, int kind) { return StarPassMissionRepository::GetMissionByInformation(tab, period, kind).value(); }
// The row is looked up again on each call, so the ID is right even if a new period has replaced
// the row.
void Advance(int tab, int period, int kind, int by) { StarPassMissionRepository::UpdateProgressMission(Row(tab, period, kind).ID, by); }
}  // namespace

TEST_CASE("Passes: the second star pass renews each period's missions with it") {
    StartInMay();
    ScreenManager::Instance->Show("StarPassScreenNew");
    // The progress is added before the clock moves, so it belongs to the old period. On 2 May the
    // daily mission is back at 0 while the others reach 2. Monday 27 May clears the weekly one as
    // well. On 1 June the season's clears, but the weekly keeps the 1 it gained since Monday.
    const std::pair<DateTime, std::array<int, 3>> steps[]{{DateTime(2024, 5, 1, 23), {1, 1, 1}},
                                                          {DateTime(2024, 5, 2, 1), {0, 2, 2}},
                                                          {DateTime(2024, 5, 27, 1), {0, 0, 3}},
                                                          {DateTime(2024, 6, 1, 1), {0, 1, 0}}};
    for (const auto& [time, progress] : steps) {
        for (int period = 0; period < 3; period++) Advance(2, period, 1, 1);
        WakeAt(time);
        for (int period = 0; period < 3; period++) CHECK(Row(2, period, 1).Progress == progress.at(period));
    }
    CHECK(Second::Instance->dateChecker->REMAIN_TIME_WEEK().Days() == 1);  // on a Saturday
    for (const MissionStarPass& mission : StarPassMissionRepository::GetAllMission())
        CHECK(Texts::Has(StagedMissions::CurrentStage(mission).name));
}

TEST_CASE("Passes: the second star pass is played, one tab at a time") {
    StartInMay();
    Second::Instance->InitDataOnStart();
    Reward{.gems = 100 * 43}.Pay();
    // 99 levels at 43 gems use 4257 of the 4300, which leaves the price of one more level for the
    // journey.
    REQUIRE(Second::BuyLevels(Second::Premium, 99));
    Advance(1, StagedMissions::Daily, 1, 7);
    // Counting starts after the purchase above, so the 43 gems missing below were spent within the
    // journey.
    const Gains gains;
    ScreenManager::Instance->Show("StarPassScreenNew");
    REQUIRE(PlayJourney("passes/second-star-pass") == "");

    const auto history = Second::HISTORY_CLAIM_STAR_PASS_SEASON();
    CHECK(history.totalExpStandard == 75);
    // 100 levels of 125 points: the 99 bought beforehand and the one bought in the journey.
    CHECK(history.totalExpPremium == 12500);
    CHECK(history.PremiumHistory.ListClaim[0] == 1);
    CHECK(history.defaultPremium.ListClaim[0] == 0);
    CHECK(gains.Amounts() == Reward{.gems = -43, .gold = 1});
    // The journey has already claimed this mission, so a second claim pays 0 and the mission sorts
    // to the end of its list as finished.
    CHECK(Second::ClaimMission(Row(1, StagedMissions::Daily, 1).ID) == 0);
    CHECK(StagedMissions::GetListStarPassDataSorted(1, StagedMissions::Daily).back().state == PassMission::Finished);
    CHECK_FALSE(Second::Instance->ClaimLevel(Second::Standard, Second::Default, 0));
    CHECK(Second::Instance->ClaimLevel(Second::Premium, Second::Special, 99).reward.players == Ints{8404});
    // PassExp reads the first star pass, which must gain nothing from playing the second.
    CHECK(PassExp() == 0);
}

TEST_CASE("Passes: the second star pass's button brings the hub up to date") {
    StartInMay();
    const auto button = Template::Load("passes/older/HubButton").Make<ButtonStarPassNewHome>(&Object::Root());
    const Ref<Object> dot = button->object().FindChild("dot");
    // The dot is lit by hand, so finding it dark at the end shows that CheckDot put it out.
    dot->SetActive(true);
    FinancePreferConfig::SetGemBudget(777, false);  // which tells nobody
    Pass(2);
    // If the new sum were on show already, the check after CheckDot would prove nothing.
    REQUIRE_FALSE(Sees(" 777"));
    button->CheckDot();
    Pass(2);
    CHECK(Sees(" 777"));
    CHECK(LookAt("older-pass-button", button->object()) == "");
    CHECK_FALSE(dot->IsActive());
}
