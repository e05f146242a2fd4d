/*
 * Tests the store, its offers, passes and advertisements, and some older popups that sell packs.
 * Most tests fix the date and the balances first, then buy through a journey, taps or direct
 * calls, and compare what was gained, what was stored or what can be seen. Whether a pack is still
 * to be had is kept in its key. Several tests write these keys themselves, and then have to make
 * the store load again before they look at it.
 */
#include <doctest/doctest.h>

#include "services/Attribution.h"
#include "services/Settings.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shop/ads/AdmobRewardPopup.h"
#include "shop/ads/AdsReward.h"
#include "shop/allstars/LogicOpenTeamOfTheSeason.h"
#include "shop/offers/ExpPacks.h"
#include "shop/offers/OfferLines.h"
#include "shop/older/IntersitialAdmobManager.h"
#include "shop/older/PackLimit.h"
#include "shop/packs/OfferKeys.h"
#include "shop/packs/PackLogic.h"
#include "shop/starter/StarterPackScreen.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/AdQuotas.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/random/RandomPlayer.h"
#include "tests/shop/Shopper.h"
#include "ui/lists/Pager.h"

using enum RewardKind;

// The balances are set before the caller makes its Gains, so they don't count as gained.
static void OpenStoreWith(int gems, int coins, StoreScreen::Tab tab) {
    OpenShop();
    Hold(Gems, gems);
    Hold(Coins, coins);
    StoreScreen::Open(tab);
    Pass(0.5);
}

TEST_CASE("Shop: an exchange, a bundle, experience, and a weekly pack until it is sold out") {
    OpenStoreWith(3049, 48'000, StoreScreen::Cash);
    // Gains counts from the moment it is made. Here 3049 gems are held, and -2550 means that 499
    // are left. The amounts are net: coins that one purchase brings are set against those another
    // costs.
    const Gains gains;
    CHECK(PlayJourney("shop/shop-purchases") == "");
    CHECK(gains.Amounts() == Reward{.coins = -6800, .gems = -2550, .gk = 6800, .df = 6800, .mf = 6800, .fw = 6800, .gold = 30});
    CHECK(gains.Cards() == 5);
}

TEST_CASE("Shop: a starter pack and all-stars") {
    OpenStoreWith(999, 0, StoreScreen::Limited);
    const Gains gains;
    CHECK(PlayJourney("shop/shop-stars") == "");
    CHECK(gains.Amounts() == Reward{.coins = 5000, .gems = -800, .mf = 250});
    CHECK(gains.Cards() == 2);
    // A key of 1 marks the pack as opened.
    CHECK(OfferKeys::QuenzelPack.Get() == 1);
    CHECK(LogicOpenTeamOfTheSeason(1).Left().size() == 19);
}

TEST_CASE("Shop: the passes are taken, and claimed on the next days in the store and on the hub") {
    OpenStoreWith(0, 300'000, StoreScreen::MonthlyPasses);
    CHECK(PlayJourney("shop/shop-passes") == "");
    // Made after the first journey, so whatever was paid for the passes stays out and the next
    // day's claims are seen alone.
    const Gains gains;
    WakeAt(shopDay.AddDays(1));
    CHECK(PlayJourney("shop/shop-passes-next-day") == "");
    CHECK(gains.Amounts().gems == 60);
    CHECK(gains.Amounts().gold == 2);
}

TEST_CASE("Shop: the hub advertises the passes until both are taken, and a plus opens what gives coins or gems") {
    OpenShop();
    // The scene is loaded anew for each question, so that the banner decides again from the stored
    // times.
    const auto isAdvertised = [] {
        Scenes::Load("Home");
        Pass(1);
        return Object::Root().FindBelow<PopupBannerMonthlyPass>()->IsActive();
    };
    RewardPreferences::SetTimeClaimMonthlyPass1(shopDay);
    // One pass taken isn't enough to silence the banner, as the other can still be had.
    CHECK(isAdvertised());
    RewardPreferences::SetTimeClaimMonthlyPass2(shopDay);
    CHECK_FALSE(isAdvertised());
    CloseBanners();
    for (const auto& [sum, tab] : {std::pair{"tmpCoinBudget", StoreScreen::Cash}, {"tmpGemBudget", StoreScreen::Ads}}) {
        // The plus has no name to go by here: it is the button found below the parent of the sum
        // it belongs to.
        TapOn(NewHomeScreen::Instance->object().FindChild(sum)->Parent()->FindBelow<Button>()->object());
        Pass(0.5);
        CHECK(StoreScreen::Instance->Panel() == tab);
        // The store has to go before the next round, which taps on the hub again.
        ScreenManager::Instance->HideAll();
        Pass(0.5);
    }
}

TEST_CASE("Shop: the hub's gifts and refill, and the store's advertisements, last for a day") {
    OpenShop();
    Hold(Energy, 3);
    CHECK(PlayJourney("shop/shop-ads") == "");
    CHECK(AdQuotas::Today().Quantity == 3);
    // The two numbers run in opposite directions. The first is what is left of the three gifts,
    // the second is how many refills were used. So 2 and 1 become 3 and 0 on the next day.
    CHECK((RewardPreferences::GetNumberAds() == 2 && RewardPreferences::GetEnergyAds() == 1));
    WakeAt(shopDay.AddDays(1));
    ScreenManager::Instance->ShowScreen("FreeRewardScreen");
    CHECK((RewardPreferences::GetNumberAds() == 3 && RewardPreferences::GetEnergyAds() == 0));
}

TEST_CASE("Shop: an advertisement without a row counts for the day's six alone, and pays nothing") {
    OpenStoreWith(0, 0, StoreScreen::Ads);
    const Gains gains;
    using enum RewardAdsEnum;
    // None takes nothing from the day's six. The three others take one each, which gives 6, 5, 4,
    // 3.
    for (const auto& [type, left] : {std::pair{None, 6}, {Transfer, 5}, {Gacha, 4}, {Character, 3}}) {
        PopupStore::Instance->ActivePopupAds(type);
        StoreScreen::Instance->FindBelow<AdmobRewardPopup>()->ShowAds();
        Pass(2);
        CHECK(AdQuotas::Today().Quantity == left);
    }
    // The count for transfers is untouched, though an advertisement of that type has just run.
    CHECK(AdQuotas::Today().Transfer == 1);
    CHECK(gains.Amounts() == Reward{});
    // The lookup itself throws for a type without a row and doesn't make up an empty reward.
    CHECK_THROWS_AS(AdsReward::Of(FreePackEvent), std::out_of_range);
}

TEST_CASE("Shop: a double tap buys once") {
    OpenStoreWith(5000, 500'000, StoreScreen::Experience);
    // The button is looked up once and the same object is tapped twice, a tenth of a second apart,
    // even if the first tap has already changed the screen.
    const auto tapTwice = [](const char* name, const Object& below) {
        const auto button = below.FindChild(name);
        for (int i = 0; i < 2; i++) {
            TapOn(*button);
            Pass(0.1);
        }
    };
    const Gains gains;
    tapTwice("btnPrice", StoreScreen::Instance->object());
    // Exactly one price is gone. A second purchase would double the sum.
    CHECK(gains.Amounts().coins == -ExpPack::All()[0].ForCoins().price.amount);
    ScreenManager::Instance->HideAll();
    const auto allStars = ScreenManager::Instance->Show("TeamOfTheSeasonScreen");
    Pass(1);
    // The first double tap only brings up the question, so no card may have come yet. The second
    // one, on btnBuy, must bring a single card.
    tapTwice("buttons", *allStars->object().FindChild("offers")->Child(2));
    CHECK(gains.Cards() == 0);  // it asks
    tapTwice("btnBuy", allStars->object());
    CHECK(gains.Cards() == 1);
}

TEST_CASE("Shop: other offers take the places of featured packs that are gone") {
    OpenStoreWith(0, 0, StoreScreen::Featured);
    // Marks the packs as gone with -1, presses the tab so that the shelf is filled anew, and gives
    // the names of the visible cards in their order. Without ids it only refreshes.
    const auto sellOut = [](std::initializer_list<int> ids) {
        for (const int id : ids) PackConfig::Get(id).key->Set(-1);
        StoreScreen::Instance->ButtonFuntionCall(StoreScreen::Featured);
        Pass(0.5);
        std::string names;
        for (const auto& card : StoreScreen::Instance->object().FindChild("shelf")->Children())
            if (card->IsActive()) names += card->name + ";";
        return names;
    };
    // The shelf keeps six cards as long as there are offers to move up. With 8 and 10 gone there
    // are six, with six more gone still six, and after the last four ids just four are left.
    CHECK(sellOut({8, 10}) == "Starter pack 2;Welcome pack 5;Bundle 3;Elite pack;Welcome pack 4;Welcome pack 3;");
    CHECK(sellOut({9, 11, 12, 13, 14, 15}) == "Bundle 3;Elite pack;Bundle 2;Bundle 1;A handful;A purse;");
    CHECK(sellOut({4, 16, 18, 20}) == "A handful;A purse;A pile;A chest;");
    CHECK(Sees("Five packs with the stars to build a team around."));
    // The index runs up to and including the last pack. Once each has been opened, the line that
    // advertises them has to go.
    for (int pack = 0; pack <= StarterPacks::last; pack++) StarterPacks::At(pack).key->Set(1);
    sellOut({});
    CHECK_FALSE(Sees("Five packs with the stars to build a team around."));
}

TEST_CASE("Shop: the starters' tab leads to those that aren't opened, until none is left") {
    OpenStoreWith(0, 0, StoreScreen::Limited);
    const auto refresh = [](std::initializer_list<int> states) {
        // The states go to the packs in their order, beginning with pack 0.
        for (int pack = 0; const int state : states) StarterPacks::At(pack++).key->Set(state);
        StoreScreen::Instance->LoadAfterPurchase();
        Pass(0.1);
    };
    const auto way = StoreScreen::Instance->object().FindChild("unopened");
    // A fresh store doesn't show the way. It appears once some packs are opened and others aren't,
    // and goes again when the fifth is opened, where the sold-out sign takes over.
    CHECK_FALSE(way->IsActive());
    refresh({1, 1, -1, 0, 0});
    CHECK(way->IsActive());
    CHECK(LookAt("starter-packs-left") == "");
    refresh({1, 1, 1, 1, 1});
    CHECK_FALSE(way->IsActive());
    CHECK(StoreScreen::Instance->object().FindChild("soldOut")->IsActive());
    refresh({1, 1, 1, -1, 0});
    TapOn(way->FindBelow<Button>()->object());
    Pass(0.5);
    const auto screen = ScreenManager::Instance->Current();
    // The next line looks for a button of this screen, so the test stops here if another one came
    // up.
    REQUIRE(screen->object().name == "StarterScreen");
    CHECK(screen->object().FindChild("btnOpen")->IsActive());
}

TEST_CASE("Shop: the last starter pack marks whom one has, and says what a second card is for") {
    OpenStoreWith(0, 0, StoreScreen::Limited);
    // The loop stops before the last pack, which has to stay unopened for this screen.
    for (int pack = 0; pack < StarterPacks::last; pack++) StarterPacks::At(pack).key->Set(1);
    // One footballer of the pack is in the team beforehand. The loop below walks through the cards
    // on the screen, so a wrong second mark would make the text longer than "7643;".
    FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(7643).value(), 1, false);
    StarterPackScreen::Open(StarterPacks::last);
    Pass(0.5);
    std::string owned;
    for (const auto& card : AllOf<PlayerCardSquadlistScript>())
        if (card->object().FindChild("imgSelection")->IsActive()) owned += std::to_string(card->_Footballer().ID) + ";";
    CHECK(owned == "7643;");
    CHECK(Sees("A second card of each, for rank-ups."));
    CHECK(LookAt("starter-pack-5") == "");
}

TEST_CASE("Shop: tabs fold and keep their panel, and the banners go round") {
    OpenStoreWith(0, 0, StoreScreen::Featured);
    StoreScreen& store = *StoreScreen::Instance;
    const auto strip = store.FindBelow<Pager>();
    // There are three banners. Each wait of 5.3 seconds has to see one turn, and the third goes
    // from page 2 back to 0.
    for (const int page : {1, 2, 0}) {
        Pass(5.3);
        CHECK(strip->Page() == page);
    }
    const auto children = store.object().FindChild("childLists");
    // The first press unfolds the tab's list, the call for 2 chooses panel 12 from it, and the
    // second press folds the list. The panel has to survive that.
    store.ButtonFuntionCall(StoreScreen::Limited);
    store.ButtonFuntionCallLimit(2);
    store.ButtonFuntionCall(StoreScreen::Limited);
    CHECK((store.Panel() == 12 && !children->IsActive()));
    // The third press unfolds the list again. Going to another tab then changes the panel but
    // leaves the list open.
    store.ButtonFuntionCall(StoreScreen::Limited);
    store.ButtonFuntionCall(StoreScreen::Daily);
    CHECK((store.Panel() == 2 && children->IsActive()));

    // From Wednesday 10:00 to Monday's midnight it is 4 days and 14 hours, and to the first of
    // June 30 days and 14 hours. Some seconds have run since the shop opened, and the rest is cut
    // to whole hours, hence 13.
    for (const auto& [tab, left] : {std::pair{StoreScreen::Weekly, "4d 13h"}, {StoreScreen::Monthly, "30d 13h"}}) {
        store.ButtonFuntionCall(tab);
        CHECK(Shown("timeRemainText") == std::vector{"Time remaining: <color=#69ffe5>" + std::string(left) + "</color>"});
    }

    // Both packs are marked as taken. The next day brings back the elite pack but not the free
    // one.
    OfferKeys::FreePack.Set(1);
    OfferKeys::ElitePack.Set(1);
    store.ButtonFuntionCall(StoreScreen::Daily);
    CHECK(Sees("Come back tomorrow for the next elite pack."));
    WakeAt(shopDay.AddDays(1));
    // The hub and the store are told one after the other, so that what the store then shows
    // belongs to the new day.
    NewHomeScreen::Instance->Reload();
    store.LoadAfterPurchase();
    CHECK((Sees("Elite pack") && !Sees("Free pack")));
}

TEST_CASE("Shop: the last of three resources on a small ticket stands in the middle below the others") {
    OpenStoreWith(0, 0, StoreScreen::Monthly);
    const auto tickets = AllOf<OfferLines>();
    // The ticket is chosen by its number of buttons, three, and not by its name. It has to be
    // found before it is dereferenced below.
    const auto three = std::ranges::find_if(tickets, [](const auto& lines) { return AllOf<Button>(lines->object()).size() == 3; });
    REQUIRE(three != tickets.end());
    std::vector<Vec2> places;
    for (const auto& button : AllOf<Button>((*three)->object())) places.push_back(button->rect().WorldPosition());
    // The first two stand at one height and the third lower. If they stood at x 100 and 200, it
    // would have to be at 150.
    CHECK(places[0].y == doctest::Approx(places[1].y));
    CHECK(places[2].y < places[0].y);
    CHECK(places[2].x == doctest::Approx((places[0].x + places[1].x) / 2));
}

TEST_CASE("Shop: a random player") {
    CHECK(RandomPlayer::Play({.steps = 120, .enter = [] { StoreScreen::Open(StoreScreen::Featured); }}) == "");
}

TEST_CASE("Shop: a league's pack shows who was drawn") {
    OpenShop();
    // What is stored is who is still left in the pack, not who was drawn. One left of seven means
    // six drawn, and an empty list means seven and sold out.
    for (const auto& [left, drawn] : {std::pair{Ints{6828}, 6}, {Ints{}, 7}}) {
        MarketPreferences::SetPlayerPackLimit(1, left);
        const auto popup = Layout::Instantiate("shop/older/LeaguePack", &Object::Root());
        Pass(0.5);
        CHECK(Shown("txtLimit", *popup) == std::vector{Texts::Format("Limit :{0}/{1}", drawn, 7)});
        CHECK(Sees("Sold Out") == left.empty());
        CHECK(std::ranges::count_if(AllOf<PlayerCardSquadlistScript>(*popup),
                                    [](const auto& card) { return card->object().FindChild("imgSelection")->IsActive(); }) == drawn);
        CHECK(LookAt("older-league-pack") == "");
        // Sees is given no popup to look in, so the old one has to go before the next round.
        popup->Destroy();
    }
}

TEST_CASE("Shop: the banner of the starter packs leads to the pack of the star that was tapped") {
    OpenShop();
    const auto banner = Layout::Instantiate("shop/older/StarterBanner", &Object::Root());
    CHECK(PlayJourney("shop/starter-banner") == "");
    CHECK_FALSE(banner->IsActive());
}

TEST_CASE("Shop: the services of other companies get their keys and units from the settings") {
    // Static, because the member functions of the local classes below can't use the function's
    // automatic variables.
    static std::vector<std::string> heard;
    struct Network : Advertisements {
        void Start(const std::string& key) override { heard.push_back(key); }
        void Load(const std::string& unit) override { heard.push_back(unit); }
        // The callback is never called, so these tests hear that an advertisement was asked for,
        // but no outcome of it.
        void Show(const std::string& unit, std::function<void(bool)>) override { heard.push_back("show " + unit); }
    };
    struct Counter : Attribution {
        void Start(const Setup& setup) override { heard.push_back(setup.developerKey + (setup.isDebug ? " debug" : "")); }
    };
    Advertisements::Use(std::make_unique<Network>());
    Attribution::Use(std::make_unique<Counter>());
    const std::vector<std::string> names{"sdkKey", "attributionKey", "goldRewardId", "freePackEventId", "adUnitId", "adRewardId"};
    // Each setting gets its own name as its value, so whatever is heard tells which setting it
    // came from.
    for (const std::string& name : names) Settings::Set(name, name);
    OpenShop();
    const auto second = Object::Create("ads", &Object::Root())->Add<IntersitialAdmobManager>();
    second->ShowInterstitialAd();  // before it has loaded any
    Pass(0.1);
    // Asks only whether a value was heard at all, as it may well be sent more than once.
    for (const std::string& name : names) CHECK(std::ranges::count(heard, name) > 0);
    second->ShowInterstitialAd();
    second->ShowRewardedAd();
    std::erase_if(heard, [](const std::string& line) { return !line.starts_with("show"); });
    // One line for each kind. The call made before anything was loaded must have shown nothing, or
    // "show adUnitId" would stand here twice.
    CHECK(heard == std::vector<std::string>{"show adUnitId", "show adRewardId"});
}
