/*
 * Drives the pages of the market as a player would: finds objects by name in the tree, clicks
 * them, lets time pass, and compares what is shown with the purse, squad and preferences. A case
 * sets up the club and its stored state first and opens the market afterwards, so that the page
 * starts from that state. Longer paths are played from journey files, and the checks after them
 * look at the outcome. Several cases hold on to a button or popup while the page changes, to see
 * that late clicks do no harm.
 */
#include <doctest/doctest.h>

#include <set>

#include "base/Numbers.h"
#include "shell/widgets/Countdown.h"
#include "shop/ads/AdmobAdsScript.h"
#include "state/session/DeckPrefers.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/Played.h"
#include "tests/fixtures/WaitingClock.h"
#include "tests/random/RandomPlayer.h"
#include "tests/transfer/Market.h"
#include "transfer/MarketLogic.h"
#include "transfer/cards/TabPosCtrl.h"
#include "transfer/live/DetailTranfers.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/live/LiveTransferMgr.h"
#include "transfer/live/RedrawPanel.h"
#include "transfer/offers/BidLogic.h"
#include "transfer/older/DeviceClocks.h"
#include "transfer/pack/TransferPackLogic.h"
#include "transfer/popups/PopupAcceptOffer.h"
#include "transfer/popups/PopupTransferMarketCtrler.h"
#include "ui/Button.h"
#include "ui/Layout.h"
#include "ui/Text.h"

namespace {
// The first one of that name that is shown.
Ref<Object> Shown(Object& below, std::string_view name) {
    // An inactive object hides everything below it, so the search stops here and a hidden page
    // with the same names is never picked. The result is empty when nothing fits.
    if (!below.IsActiveInTree()) return {};
    if (below.name == name) return below;
    for (const auto& child : below.Children())
        if (const auto found = Shown(*child, name)) return found;
    return {};
}
Ref<Object> Shown(std::string_view name) { return Shown(Object::Root(), name); }
// The object has to be on show: the result of the search is used without a check, here and in
// Read.
void Click(std::string_view name) { Shown(name)->Find<Button>()->Click(); }
std::string Read(std::string_view name) { return Shown(name)->FindBelow<Text>()->GetText(); }

void ShowTab(const char* name) {
    // The wait lets the new tab take over; until then the search could still find objects of the
    // old one.
    Click(name);
    Pass(0.6);
}

// An offer for a reserve and one for a starter; no further one is due.
void PrepareOffers() {
    const auto deck = DeckPrefers::GetDeckData(1).value();
    // Signed as a reward, so the purse stays as the case set it.
    const int reserve = Reward{.players = {LiveTransferLogic::ForSale().back().ID}}.Pay().at(0);
    // Three slots of player, club and price, with -1 for the empty third. The second offer is for
    // a player of the main list, which makes it the one that cannot simply be accepted.
    MarketPreferences::SetInformationNegotiate({reserve, 12, 7000, deck.ListMain.at(3)->_id, 40, 12500, -1, -1, -1});
    MarketPreferences::SetNumberTimeOffer(0);
}

// MAX turns the missions of this type into one figure. The cases use it to see that a change of
// the list is counted, and counted once.
int Resets() { return Database::Scalar<int>("SELECT MAX(COMPLETED) FROM DailyMission WHERE TYPE = 5"); }
}  // namespace

TEST_CASE("Market: the tutorial, a purchase from the live list, and a redraw") {
    StartForTheMarket(false);
    const std::vector<PlayersUse> list = LiveTransferLogic::ForSale();
    // Has to be picked before the journey, which buys him and so takes him off the list.
    const PlayersUse keeper = *std::ranges::find(list, "GK", &PlayersUse::POSITION);
    const int squad = SquadSize();
    CHECK(PlayJourney("market/market") == "");
    CHECK(ProfilePreferences::GetCountTransferTut() == 1);
    CHECK(SquadSize() == squad + 1);
    CHECK(FootballerRepository::IsFootballerIDExist(keeper.ID));
    CHECK(Coins() == 2'000'000 - MarketLogic::GetMarketValue(keeper.ID, keeper.OVR));
    // The redraw costs 50 of the 5000 gems, while the player is paid in coins alone.
    CHECK(Gems() == 4950);
}

TEST_CASE("Market: a comparison finds the market's player, also after a look at others in the store") {
    StartForTheMarket();
    OpenMarket();
    ShowTab("Transfer");
    REQUIRE(Played("tap \"Details\"\nsee \"Market value\"") == "");
    // Another copy of the popup comes and goes, as when players are viewed elsewhere. The
    // comparison must not be left pointing to the destroyed copy.
    Layout::Instantiate("players/details/PlayerInfoPopup", &Object::Root())->Destroy();
    CHECK(Played("tap \"Compare\"\ntap ClickCard 1 in objRoot\nsee objAttributesCompare") == "");
}

TEST_CASE("Market: a price beyond one's coins is red, until there are more") {
    StartForTheMarket();
    SetPurse(100'000, 0);
    OpenMarket();
    ShowTab("Transfer");
    const auto isRed = [](Object& below) {
        // Looks below the given object only, so the row and the details can be judged apart. Red
        // means at least 61 more red than green, which a white or grey price cannot reach.
        const Color color = Shown(below, "txtPrice")->Find<Text>()->Color();
        return color.r > color.g + 60;
    };
    Object &row = *Shown("tabPosCtrl"), &chosen = *Shown("objleft");
    CHECK(LookAt("market-red-prices") == "");
    CHECK((isRed(row) && isRed(chosen)));
    // No time passes and nothing is reopened before the next check, so both prices have to follow
    // the purse at once.
    FinancePreferConfig::AddSubCoinBudget(2'000'000);
    CHECK_FALSE((isRed(row) || isRed(chosen)));
}

TEST_CASE("Market: a scouting run from the conditions to a signing") {
    StartForTheMarket();
    const int squad = SquadSize();
    OpenMarket();
    CHECK(PlayJourney("market/market-scouting") == "");
    CHECK(MarketPreferences::GetConditionScout() == Ints{2, 14, 11, 1});
    // Two players join, yet the run costs 50 gems only once.
    CHECK(SquadSize() == squad + 2);
    CHECK(Gems() == 4950);
    CHECK(ScoutRunLogic::GetState() == ScoutRunLogic::State::Shop);
}

TEST_CASE("Market: an agent, a pack, and two offers") {
    StartForTheMarket();
    PrepareOffers();
    // Enough for one agent at 50 and one pack at 999, with 251 left over. No coins at the start
    // means that every coin at the end comes from an offer.
    SetPurse(0, 1300);
    const int squad = SquadSize();
    OpenMarket();
    CHECK(PlayJourney("market/market-deals") == "");
    CHECK(SquadSize() == squad + 2 - 1);
    CHECK(Gems() == 1300 - 50 - 999);
    // The price of the reserve alone; the 12500 for the starter must not be paid, though his offer
    // is gone as well.
    CHECK(Coins() == 7000);
    CHECK(BidLogic::Pending().empty());
}

TEST_CASE("Market: each way to buy refuses one too few, and charges a double tap once though the tab is switched") {
    StartForTheMarket();
    REQUIRE(ScoutRunLogic::Start(anyDefender));
    // Ends the run at once with a blank price, so finds are ready for the second way.
    REQUIRE(Buy(ScoutRunLogic::FinishOffer({})));
    const PlayersUse listed = LiveTransferLogic::ForSale().at(0), found = ScoutRunLogic::Finds().at(0);
    OpenMarket();
    const auto popups = PopupTransferMarketCtrler::Instance;
    // One way to buy: how to open it, which button confirms it, and the tab to switch to
    // afterwards. That tab is also where the next way begins, so the order of the rows matters and
    // two of them have nothing to open. A player of 0 means that nobody can say beforehand who
    // will come.
    const struct Way {
        std::function<void()> open;
        const char *button, *nextTab;
        int coins, gems, player;
    } ways[]{{[] { LiveTransferMgr::instance->ClickBuy(); }, "btnOke", "Scouting", MarketLogic::GetMarketValue(listed.ID, listed.OVR), 0,
              listed.ID},
             {[] {}, "btnHandle", "Agent", FinancePreferConfig::GetIntPricePlayerByOvr(found.OVR), 0, found.ID},
             {[] {}, "btnHandle", "Transfer", 0, 50, 0},
             {[&] { popups->ActiveTransferPackage(); }, "btnBuy", "Agent", 0, 999, 0}};
    for (const Way& way : ways) {
        CAPTURE(way.coins + way.gems);
        // Is 1 for a price in coins and 0 for one in gems, and so decides which purse falls one
        // short: at 50 gems the purse is 0 coins and 49 gems.
        const int squad = SquadSize(), lack = way.coins > 0;
        SetPurse(way.coins - lack, way.gems - !lack);
        way.open();
        const auto button = Shown(way.button)->Find<Button>();
        button->Click();
        CHECK(Shown("popupBuyAnnoucement"));
        CHECK(SquadSize() == squad);
        CHECK(Coins() + Gems() == way.coins + way.gems - 1);
        popups->ClickToBgToClose();
        // After the notice is closed, the purchase has to be possible again without opening the
        // page anew.
        CHECK(button->IsActive());
        Pass(0.5);

        // Three times the price, so a second charge would go through and show: one purchase leaves
        // twice the price, two would leave it once.
        SetPurse(3 * way.coins, 3 * way.gems);
        button->Click();
        button->Click();
        // The tab changes before a frame has passed since the clicks, so the purchase has to
        // finish although its page is gone.
        ShowTab(way.nextTab);
        CHECK(SquadSize() == squad + 1);
        CHECK(Coins() == 2 * way.coins);
        CHECK(Gems() == 2 * way.gems);
        if (way.player) CHECK(FootballerRepository::IsFootballerIDExist(way.player));
        popups->ClickToBgToClose();
    }
}

TEST_CASE("Market: a second tap on one of the scout's finds signs nobody else") {
    StartForTheMarket();
    REQUIRE(ScoutRunLogic::Start(anyDefender));
    REQUIRE(Buy(ScoutRunLogic::FinishOffer({})));
    OpenMarket();
    ShowTab("Scouting");
    Pass(1);
    const int squad = SquadSize();
    // Kept from before the purchase, because the next find may move up to the very spot that was
    // tapped. A tap by name would not test this.
    const Vec2 button = Shown("btnHandle")->rect.WorldPosition();
    for (int tap = 0; tap < 2; tap++) {
        Swipe(button);
        Pass(0.6);
    }
    CHECK(SquadSize() == squad + 1);
}

TEST_CASE("Market: a tap beside the popups closes the topmost, and an offer confirmed twice pays once") {
    StartForTheMarket();
    PrepareOffers();
    OpenMarket();
    PopupTransferMarketCtrler::Instance->ShowOffers();
    Click("btnAccept");
    Pass(0.5);
    Swipe({700, 0});
    Pass(0.3);
    // One tap closes the question and leaves the list of offers beneath it open.
    CHECK((Shown("popupOffers") && !Shown("popupOffer")));

    const int squad = SquadSize();
    Click("btnAccept");
    // Held on to, so that it can be confirmed again after the tab has changed and the popup can no
    // longer be found by name.
    const auto question = Shown("popupOffer")->Find<PopupAcceptOffer>();
    question->ClickOke();
    ShowTab("Agent");
    question->ClickOke();
    CHECK(SquadSize() == squad - 1);
    CHECK(Coins() == 2'007'000);
}

TEST_CASE("Market: whoever looks at the offers before the date is known sees the new one come, and the others stay") {
    // Has to come before the club is set up, so that the market starts without a date. The clock
    // works only once it is made active below.
    Object& clock = MakeWaitingClock();
    StartForTheMarket();
    PrepareOffers();
    // With attempts left, a new offer falls due as soon as the date is known.
    MarketPreferences::SetNumberTimeOffer(6);
    OpenMarket();
    PopupTransferMarketCtrler::Instance->ShowOffers();
    Click("btnReject");
    Shown("popupReject")->Find<PopupAcceptOffer>()->ClickOke();
    // The first offer has just been rejected, so the first price on show is that of the second. It
    // is kept to prove below that another offer has come before it.
    const std::string second = Read("txtNumberCoin");
    CHECK(Shown("objEmpty"));
    REQUIRE(BidLogic::Pending().size() == 1);
    clock.SetActive(true);
    CustomTimeManager::Instance->UpdateServerTime();
    Pass(1);
    REQUIRE(BidLogic::Pending().size() == 2);
    // The new offer has to take the first place in the record and on the page alike, without the
    // popup being reopened.
    CHECK(Read("txtNumberCoin") == N0(BidLogic::Pending().front().price));
    CHECK(Read("txtNumberCoin") != second);
}

TEST_CASE("Market: each tab has a ground of its own, and only scouting has the ball") {
    StartForTheMarket();
    OpenMarket();
    std::set<std::string> grounds;
    for (const std::string tab : {"Agent", "Transfer", "Scouting"}) {
        ShowTab(tab.c_str());
        // The names go into a set, so a ground used by two tabs would leave fewer than three.
        grounds.insert(Shown("imageBg")->Find<Image>()->GetPicture().Name());
        CHECK(static_cast<bool>(Shown("objBall")) == (tab == "Scouting"));
    }
    CHECK(grounds.size() == 3);
}

TEST_CASE("Market: the pack gives each of its ten players once") {
    StartForTheMarket();
    // Money for eleven packs, though only ten can be had; the eleventh click must leave its 999
    // gems in the purse.
    SetPurse(0, 11 * 999);
    OpenMarket();
    PopupTransferMarketCtrler::Instance->ActiveTransferPackage();
    const auto button = Shown("btnBuy")->Find<Button>();
    for (int i = 0; i < 11; i++) {
        if (i == 9) CHECK(TransferPackLogic::PlayersLeft() == Ints{7173});  // the last of the catalogue
        button->Click();
        // Time between the clicks makes them separate purchases. Two clicks without it are charged
        // as one.
        Pass(0.45);
    }
    CHECK(Gems() == 999);
    for (const int id : MarketPreferences::GetPlayerPackTransferOriginal()) CHECK(FootballerRepository::IsFootballerIDExist(id));
    CHECK(TransferPackLogic::PlayersLeft().empty());
    CHECK(Shown("bgBlackLimit"));
}

TEST_CASE("Market: three redraws a day, one of them for an advertisement") {
    StartForTheMarket();
    const auto panel = OpenMarket()->FindBelow<RedrawPanel>();
    // One attempt at a redraw: how it is paid, whether the list changes, what it costs, and the
    // turns and the next price shown afterwards. A redraw for an advertisement uses a turn but
    // leaves the price at 50, while those for gems raise it to 100 and 200, where it stays. The
    // first day spends its advertisement and is refused a second; the other day has used all three
    // turns before trying one.
    const struct Step {
        bool byAdvertisement, isRedrawn;
        int gems;
        const char *left, *price;
    } days[][4]{
        {{true, true, 0, "2", "50"}, {true, false, 0, "2", "50"}, {false, true, 50, "1", "100"}, {false, true, 100, "0", "200"}},
        {{false, true, 50, "2", "100"}, {false, true, 100, "1", "200"}, {false, true, 200, "0", "200"}, {true, false, 0, "0", "200"}}};
    for (const auto& day : days) {
        for (const Step& step : day) {
            const Ints list = MarketPreferences::GetTransferLiveCanBuy();
            const int gems = Gems();
            // Each button is tapped twice, and the expected cost and turns are those of a single
            // tap.
            for (int tap = 0; tap < 2; tap++) step.byAdvertisement ? panel->OnClickResetByAdsButton() : panel->OnClickResetByGoldButton();
            while (AdmobAdsScript::IsRunning() || Shown("waiting")) Frame::Step(0.1);
            CHECK((MarketPreferences::GetTransferLiveCanBuy() != list) == step.isRedrawn);
            CHECK(gems - Gems() == step.gems);
            CHECK(Read("quantityTurnResetText") == "Refresh list (" + std::string(step.left) + "/3)");
            CHECK(Read("costResetText") == step.price);
        }
        // The logic has to refuse a fourth redraw by itself, not just the page by covering its
        // buttons.
        CHECK(!Buy(LiveTransferLogic::RedrawOffer()));
        CHECK((Shown("hideAdsResetObject") && Shown("hideGoldResetObject")));
        // A full day later the turns and the price start anew, which the first step of the next
        // row relies on.
        Frame::Step(24 * 3600);
        Pass(0.2);
        CHECK(!Shown("hideGoldResetObject"));
    }
}

TEST_CASE("Market: the list changes once at its hour, also after a sleep, and closes what was being confirmed") {
    StartForTheMarket();
    const auto screen = OpenMarket();
    const DateTime evening(2024, 5, 1, 22);
    const auto list = [] { return MarketPreferences::GetTransferLiveCanBuy(); };
    Ints before = list();
    // Opens the question for a player of the old list. It has to close when the list changes, or
    // he could be bought after he is gone.
    LiveTransferMgr::instance->ClickBuy();
    SleepUntil(evening.AddSeconds(-3.5));
    CHECK(Read("timeCountRemaining") == "0h 00m 03s");
    CHECK((list() == before && Shown("btnOke")));
    Frame::Step(2);
    CHECK((list() != before && !Shown("btnOke")));
    CHECK(screen->FindBelow<DetailTranfers>()->Player().ID == list().at(0));
    CHECK(LiveTransferLogic::NextReset() == evening.AddHours(12));
    // The change at the hour is counted once, and the frames that follow must not draw yet another
    // list.
    CHECK(Resets() == 1);
    before = list();
    Pass(2);
    CHECK(list() == before);

    ShowTab("Agent");
    SleepUntil(evening.AddHours(12).AddMinutes(20));
    ShowTab("Transfer");
    // Twenty minutes late and with another tab open, the next change still falls at 22:00. Twelve
    // hours from the moment of return would make it 22:20.
    CHECK(LiveTransferLogic::NextReset() == evening.AddHours(24));
    CHECK(screen->FindBelow<DetailTranfers>()->Player().ID == LiveTransferLogic::ForSale().at(0).ID);
}

TEST_CASE("Market: a position tab lists all of its group, and an empty one leaves nobody to buy") {
    StartForTheMarket();
    const auto tabs = OpenMarket()->FindBelow<TabPosCtrl>();
    tabs->CLickTab(1);
    REQUIRE(tabs->Listed().size() == 5);
    for (int i = 0; i < 5; i++) {
        // Always buys the player chosen at that moment, so after each purchase the choice has to
        // move on to one who is still for sale.
        LiveTransferMgr::instance->ClickBuy();
        Click("btnOke");
        Pass(0.5);
        PopupTransferMarketCtrler::Instance->ClickToBgToClose();
    }
    CHECK(MarketPreferences::GetTransferLiveDeActive().size() == 5);
    // With the group sold out, the details must vanish too, or their button would still offer the
    // last player.
    CHECK((!Shown("objleft") && Shown("objEmpty")));
    tabs->CLickTab(0);
    // Going back to a tab with players brings the details back.
    CHECK((tabs->Listed().size() == 33 && Shown("objleft")));
}

TEST_CASE("Market: the scout comes back while his page is open, though it is left during the search") {
    StartForTheMarket();
    REQUIRE(ScoutRunLogic::Start(anyDefender));
    OpenMarket();
    ShowTab("Scouting");
    Frame::Step(8 * 3600);
    Pass(0.2);
    CHECK(Shown("loading"));
    // The finds are already stored while the page still shows the search, so leaving it now can
    // neither lose them nor draw others.
    const Ints finds = MarketPreferences::GetPlayerScoutingWaitTime();
    ShowTab("Agent");
    ShowTab("Scouting");
    CHECK((Shown("openScouting") && !Shown("loading")));
    CHECK(MarketPreferences::GetPlayerScoutingWaitTime() == finds);
    // The finds stay for four hours; after that the open page has to return to its start without a
    // click.
    Frame::Step(4 * 3600);
    Pass(0.2);
    CHECK((Shown("btnScout") && ScoutRunLogic::Finds().empty()));
}

TEST_CASE("Market: the older page, and its clocks on the device") {
    StartForTheMarket();
    REQUIRE(ScoutRunLogic::Start(anyDefender));
    // Both moments are taken from the clock of the device, by which this page counts, not from
    // that of the game.
    MarketLogic::SetMoment("DateQuitLiveTrans", DateTime::Now());
    MarketLogic::SetMoment("DateQuit", DateTime::Now());
    ScreenManager::Instance->Show("OlderMarket");
    CHECK(PlayJourney("market/market-older") == "");
    CHECK(MarketPreferences::GetTransferLiveDeActive().size() == 1);
    CHECK(MarketPreferences::GetOpenPackLegendScouting() == 1);
    CHECK(Gems() == 4900);
    for (const char* name : {"OTHERTEAM", "SCOUTING"}) CHECK(!Shown(name)->Find<Button>()->IsResponsive());

    // Past the four hours of the scout but short of the six hours of the list, so only the first
    // has run out.
    Frame::Step(5 * 3600);
    CHECK(ScoutRunLogic::GetState() == ScoutRunLogic::State::Shop);
    CHECK(Resets() == 0);
    Frame::Step(3600);
    Pass(0.2);
    CHECK(MarketPreferences::GetTransferLiveDeActive().empty());
    // A new period has begun by itself. The fraction of a second already gone shows as a whole
    // one, so the text reads 5h59m59s.
    CHECK(Read("sixHours") == Countdown::TextOf(TimeSpan::FromSeconds(6 * 3600 - 1), "Time Remaining: {h}h{mm}m{ss}s"));

    // Starts the four hours afresh, which shows as 3h59m59s for the same reason.
    Shown("fourHours")->Find<LifeTransferScouting>()->ResetClick();
    Pass(0.2);
    CHECK(Read("fourHours") == Countdown::TextOf(TimeSpan::FromSeconds(4 * 3600 - 1), "{h}h{mm}m{ss}s"));
}

TEST_CASE("Market: the random player") {
    // Enters straight through the screen, without setting up a club first.
    CHECK(RandomPlayer::Play({.steps = 120, .enter = [] { ScreenManager::Instance->Show("TransferMarketScreen"); }}) == "");
}
