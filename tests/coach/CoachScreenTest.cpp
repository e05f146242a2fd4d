/*
 * Plays the coach's screens in a running club and then checks the stored numbers. One test follows
 * a whole journey from the hub, the other taps a price twice in quick succession. Both set the
 * coins, books and other means first, so that the outcome depends on the taps alone.
 */
#include <doctest/doctest.h>

#include "coach/CoachManagerScreen.h"
#include "coach/negotiation/NegotiateLogic.h"
#include "coach/style/RightUpgradeStrategyPanel.h"
#include "coach/style/StyleLogic.h"
#include "strength/Chemistry.h"
#include "strength/PopupChemistryManageCtrl.h"
#include "tests/buildings/Club.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"

TEST_CASE("Coach: from the hub through his tabs") {
    StartWithClub(10000);
    FinancePreferConfig::SetTacticBook(160);
    FinancePreferConfig::SetTome(100);
    CHECK(PlayJourney("club/coach") == "");
    // Each of the ten nodes has gained one level, worth 5; the three tens have a base of 5 as
    // well.
    CHECK(CoachManagerDataManager::GetListStrategy() == Ints{5, 10, 5, 5, 5, 5, 10, 5, 5, 10});
    CHECK(StyleLogic::Level(3) == 1);
    CHECK(NegotiateLogic::Level(NegotiatePositionEnum::Gk) == 2);
}

TEST_CASE("Coach: a double tap pays no price that nobody has read") {
    StartWithClub(100'000);
    FinancePreferConfig::SetTacticBook(100'000);
    FinancePreferConfig::SetBondChemistry(100'000);
    ScreenManager::Instance->Show("CoachManagerScreen");
    Pass(1);
    const auto tapTwice = [](const Ref<Object>& button) {
        for (int tap = 0; tap < 2; tap++) {
            TapOn(button);
            // Short enough for the second tap to fall right after the first purchase.
            Pass(0.12);
        }
    };

    while (StyleLogic::NextStep().node < StyleLogic::nodes - 1) REQUIRE(StyleLogic::Upgrade());
    // Only the last node is still missing by now, so the first tap buys it and the price shown
    // changes from a node's to the level's.
    CoachManagerScreen::Instance->OnOpenUpgradePanel();
    Pass(1);
    tapTwice(CoachManagerScreen::Instance->FindBelow<RightUpgradeStrategyPanel>()->object().FindChild("price"));
    CHECK(StyleLogic::NextStep().kind == StyleLogic::Step::Level);
    // Untouched coins show that the second tap didn't buy the level, though he could have paid for
    // it.
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100'000);

    constexpr int nation = 24;
    CoachManagerScreen::Instance->OnOpenChemistryPanel(Chemistry::National, nation, 0);
    PopupChemistryManageCtrl::Instance->OpenPanelUpgrade(Chemistry::National, nation);
    Pass(1);
    tapTwice(PopupChemistryManageCtrl::Instance->object().FindChild("txtNumberNeedResources"));
    // The same rule for chemistry: two taps, but only one level.
    CHECK(Chemistry::GetLevel(Chemistry::National, nation) == 1);
}
