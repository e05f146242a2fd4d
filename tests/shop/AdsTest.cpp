/*
 * Follows rewarded ads from the request to the payment, and with them the energy popup, the daily
 * quotas and the price button. Some tests install a Network and call its answer by hand, others
 * let time pass until the ad ends by itself. What happened is read from the wallet, the quotas,
 * the mission counter and the callbacks. StartWith comes first in most tests, because quotas need
 * a known day.
 */
#include <doctest/doctest.h>

#include "data/missions/MainMissionRepository.h"
#include "services/Services.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/ads/RecoveryPopup.h"
#include "shop/older/AdsRewardGenerateData.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Holdings.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnTheHub.h"
#include "ui/Button.h"
#include "ui/Layout.h"
#include "ui/layout/Theme.h"

namespace {
// A network that answers when the test says so.
struct Network : Advertisements {
    bool IsReady(const std::string&) override { return ready; }
    void Show(const std::string&, std::function<void(bool)> done) override { answer = std::move(done); }
    bool ready = true;
    // Holds the callback of the latest Show until the test calls it. It stays after the call, so a
    // test can answer the same ad twice.
    std::function<void(bool)> answer;
};
// Ownership goes to Advertisements, so the reference is good only until another network is put in
// use. The cast relies on Get returning the one just installed.
Network& UseNetwork() {
    Advertisements::Use(std::make_unique<Network>());
    return static_cast<Network&>(Advertisements::Get());
}

// Asks for an ad on behalf of a screen of its own and counts the outcomes. The payment holds its
// reward by value, but the two counters are reached through this, so an Asker must outlive the ads
// it asked for.
struct Asker {
    Ref<Component> screen = Object::Create("screen", &Object::Root())->Add<Component>();
    int shown = 0, failed = 0;
    void Ask(Reward reward = {.gems = 10}) {
        const auto pay = [reward] {
            AdQuotas::Spend(&QuantityDailyAds::Home);
            reward.Pay();
        };
        AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Home, {pay, screen, [this] { shown++; }, [this] { failed++; }});
    }
};

int Counted() { return MainMissionRepository::GetMainMissionByID(MainMissions::Ads)->COMPLETED; }
}  // namespace

TEST_CASE("Ads: one whose screen is closed before it ends still pays, once") {
    StartWith(0);
    const int gems = Gems();
    Asker asker;
    asker.Ask();
    // The first ad is still running, so this request fails at once.
    asker.Ask();
    CHECK(asker.failed == 1);
    Pass(1);
    CHECK(Gems() == gems);
    // With its screen gone the ad still pays, spends one of the day's six and counts for the
    // mission, but the shown callback is no longer called.
    asker.screen->object().Destroy();
    Scenes::Load("Home");
    Pass(3);
    CHECK(Gems() == gems + 10);
    CHECK(Counted() == 1);
    CHECK(AdQuotas::Today().Quantity == 5);
    CHECK(asker.shown == 0);
    CHECK_FALSE(AdmobAdsScript::IsRunning());
}

TEST_CASE("Ads: only one that was watched and could be paid counts") {
    StartWith(0);
    Network& network = UseNetwork();
    const int gems = Gems();
    Asker asker;
    // Three failures in a row: no ad ready, an ad broken off, and a reward with a player who can't
    // be paid. The payment spends its Home quota before it pays, so the 3 still left afterwards
    // show that a failed payment costs none.
    network.ready = false;
    asker.Ask();
    network.ready = true;
    asker.Ask();
    network.answer(false);
    asker.Ask({.gems = 10, .players = {987654}});
    network.answer(true);
    asker.Ask();
    network.answer = nullptr;  // never answers
    CHECK(asker.failed == 3);
    CHECK(Counted() == 0);
    CHECK(AdQuotas::Today().Home == 3);

    // The request before this one never got its answer, and that must not block a new one. The
    // second answer to this ad must neither pay nor report again.
    asker.Ask();
    network.answer(true);
    network.answer(true);
    CHECK(asker.shown == 1);
    CHECK(Gems() == gems + 10);
    CHECK_THROWS_AS(AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::FreePackEvent, {}), std::out_of_range);
}

TEST_CASE("Ads: the free gift comes three times, and is what was shown") {
    StartWith(0);
    Network& network = UseNetwork();
    // Covers coins, gems and energy only, so a gift of another kind would make the comparison
    // below fail.
    const auto held = [] {
        return Reward{.coins = Wallet::Held(RewardKind::Coins), .gems = Gems(), .energy = ProfilePreferences::GetEnergy()};
    };
    Reward expected = held();
    Asker asker;
    // The fourth round must end in the failed callback. The answer is called there too, and may
    // add nothing to what is held or counted.
    for (int i = 0; i < 4; i++) {
        AdmobAdsScript::ShowRewardedAdButton(
            *asker.screen, [&](const Reward& gift) { expected += gift; }, [&] { asker.failed++; });
        network.answer(true);
    }
    CHECK(held() == expected);
    CHECK(Counted() == 3);
    CHECK(asker.failed == 1);
}

TEST_CASE("Ads: the recovery popup fills the energy up once a day, and not for somebody who is full") {
    StartWith(0);
    struct Case {
        int before, after;
        const char *told, *left;
    };
    // Both cases try twice. From 4 the first ad fills the energy to 30 and closes the popup, and
    // the second finds no use left. At 45 both tries are refused, and the day's use isn't spent.
    for (const auto& [before, after, expected, left] :
         {Case{4, 30, "closed No ads remain!", "(0 uses left)"}, {45, 45, "Your energy is full.Your energy is full.", "(1 use left)"}}) {
        RewardPreferences::SetEnergyAds(0);
        ProfilePreferences::SetEnergy(before, true);
        const auto popup = Template::Load("shop/ads/RecoveryPopup").Make<RecoveryPopup>(&Object::Root());
        std::string told;
        // The handler only takes a note, so the popup is still there for the second try.
        popup->closeEvent = [&] { told += "closed "; };
        popup->noAdsRemain = [&](const std::string& text) { told += text; };
        popup->ShowAds();
        Pass(2);
        popup->ShowAds();
        popup->SetUi();
        CHECK(ProfilePreferences::GetEnergy() == after);
        CHECK(told == expected);
        CHECK(popup->object().FindChild("remainAdsText")->Find<Text>()->GetText() == left);
        CHECK(popup->object().FindBelow<ButtonSwitch>()->Label()->Color() == Theme::ReadColor("#4C4C4C"));  // of a gray one
    }
}

TEST_CASE("Ads: the built-in cover shows for a moment, and the popup goes with it") {
    StartOnTheHub();
    ProfilePreferences::SetEnergy(4, true);
    Template::Load("shop/ads/RecoveryPopup").Make<RecoveryPopup>(&Object::Root())->SetUi();
    CHECK(PlayJourney("shell/recovery") == "");
}

TEST_CASE("Ads: a reason without a row in the store can pay its tickets") {
    StartWith(0);
    const int before = Wallet::Held(RewardKind::Silver);
    AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Character,
                                         {.pay = [] { AdsRewardGenerateData::GetCharacterReward().reward.Pay(); }});
    Pass(2);
    CHECK(Wallet::Held(RewardKind::Silver) == before + 1);
}

TEST_CASE("Ads: quotas end with the day's six, and are new the next day") {
    using Quotas = QuantityDailyAds;
    CHECK_FALSE(AdQuotas::Allow());  // nobody knows the day yet
    StartWith(0);
    // Gold allows one a day and takes one of the six. ResetTransferByGold has its own count and
    // leaves the total at 5.
    AdQuotas::Spend(&Quotas::Gold);
    CHECK_FALSE(AdQuotas::Allow(&Quotas::Gold));
    AdQuotas::Spend(&Quotas::ResetTransferByGold);
    CHECK(AdQuotas::Today().Quantity == 5);
    // The other five go without a named reason. Home is then refused by the total alone, while the
    // reset isn't bound by it.
    for (int i = 0; i < 5; i++) AdQuotas::Spend();
    CHECK_FALSE(AdQuotas::Allow(&Quotas::Home));
    CHECK(AdQuotas::Allow(&Quotas::ResetTransferByGold));
    Frame::Step(24 * 3600);
    CHECK(AdQuotas::Allow(&Quotas::Gold));
    CHECK(AdQuotas::Today().Quantity == 6);
}

TEST_CASE("Price button: a double tap buys once, and a refusal is told") {
    StartWith(0);
    FinancePreferConfig::StoreCoins(4499);
    const auto button = MakeLayout(R"(<PriceButton component="IButtonToFinanceImpl" width="280" click="SubtractGemOrCoinWhenClick"/>)")
                            ->Find<IButtonToFinanceImpl>();
    int bought = 0;
    button->SetOffer({.price = Price::Coins(1500), .reward = {.tacticBooks = 1}}, [&](const Purchase&) { bought++; });
    const auto tap = [&](double wait) {
        button->Find<Button>()->Click();
        Pass(wait);
    };
    // The second tap comes 0.15 seconds after the first, while that purchase is still under way,
    // and is dropped.
    tap(0.15);
    tap(1);
    CHECK(bought == 1);
    // The second purchase leaves 4499 - 3000 = 1499 coins, one too few for a third. The short wait
    // after the last tap keeps the refusal on the screen for the check below.
    tap(1);
    tap(0.5);
    CHECK(bought == 2);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 1499);
    CHECK(FinancePreferConfig::GetTacticBook() == 2);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashSpendModelTracking.Transfer == 3000);
    CHECK(Sees("Not enough coins"));

    FinancePreferConfig::StoreGems(2000);
    // The 1001 gems left after the first purchase would pay for another at 999; the limit of 1 is
    // what stops it.
    MarketPreferences::SetLimitPackTransfer(1);
    button->SetOffer({.price = Price::Gems(999)});
    for (int i = 0; i < 2; i++) {
        button->SubtactGemWhenClickTut();
        Pass(1);
    }
    CHECK(Gems() == 1001);
    CHECK(MarketPreferences::GetCountPackTransfer() == 9);

    // The quiet payment counts for no day's record, and ends with the purse; the giving one hands the price out.
    button->SetOffer({.price = Price::Coins(1000)});
    // 1499 - 1000 leaves 499, so the second round can't pay.
    for (int i = 0; i < 2; i++) {
        button->SubtractGemOrCoinWhenClick2();
        Pass(1);
    }
    CHECK(FinancePreferConfig::LoadCoinBuget() == 499);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashSpendModelTracking.Transfer == 3000);
    button->AddGemOrCoinWhenClick();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 1499);
}
