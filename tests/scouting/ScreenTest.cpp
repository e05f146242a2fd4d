/*
 * Plays scouting on the started hub: the lesson, the tabs, the exchange, advertisements, taps and
 * the wishlist picker. The clock is set before the hub starts, and the screen is opened through
 * the hub as a manager would do it. Results are read partly from the texts on the screen and
 * partly from wallet, squad and saved counters, so both sides have to agree.
 */
#include <doctest/doctest.h>

#include "players/cards/CardList.h"
#include "scouting/favorite/Candidates.h"
#include "scouting/favorite/LeftUiController.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "scouting/screen/GachaTexts.h"
#include "shell/frames/ExchangePanel.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "strength/Chemistry.h"
#include "strength/ChemistryGroups.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/SentEvents.h"
#include "tests/scouting/Scouts.h"

namespace {
using enum RewardKind;

void Start() {
    // A fixed zone and hour make the remaining times in the checks the same on every machine.
    Clock::SetZone("+00:00");
    Clock::Set(DateTime(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc));
    StartOnTheHub();
}

void UnlearnScouting() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // Makes the lesson count as not yet done; it has to be saved before the screen is opened,
    // which would otherwise skip it.
    steps.Gacha_1 = 0;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

GachaPlayerScreen& Open(int tab) {
    // Closes what is left of an earlier visit, also the screen that reveals new cards, and gives
    // both time to go. Take the returned reference anew after each call, since the earlier screen
    // may no longer exist.
    if (GachaPlayerScreen::Instance) GachaPlayerScreen::Instance->HideScreen();
    if (OpenCardBattlePassScreen::Instance) OpenCardBattlePassScreen::Instance->HideScreen();
    Pass(0.4);
    NewHomeScreen::Instance->OnOpenGachaScreen(tab);
    Pass(0.4);
    return *GachaPlayerScreen::Instance;
}

Ref<Object> Part(const char* name) { return GachaPlayerScreen::Instance->object().FindChild(name); }
std::string Shown(const char* name) { return Part(name)->Find<Text>()->GetText(); }
void Tap(const char* name) { Part(name)->Find<Button>()->Click(); }
}  // namespace

TEST_CASE("Scouting: the lesson, an advertisement, ten Silver by exchange, the wishlist and the history") {
    Start();
    UnlearnScouting();
    // The difference may be negative, so the manager holds exactly 1100 gems whatever he started
    // with. The journey spends 1080 of them.
    Reward{.gems = 1100 - Wallet::Held(Gems)}.Pay();
    const int cards = SquadSize();
    Analytics::Use(std::make_unique<SentEvents>());
    CHECK(PlayJourney("market/scouting") == "");
    // One player from the lesson, one from the advertisement and ten from Silver.
    CHECK(SquadSize() == cards + 12);
    CHECK(Wallet::Held(Gems) == 20);
    CHECK(SentEvents::all == std::vector<std::string>{"Gacha_Standard_Open_X1", "Show_Admob_Gacha_Standard", "Gacha_Standard_Open_X1",
                                                      "Gacha_Silver_Open_X10"});
}

TEST_CASE("Scouting: every contract's ticket and pages, and the picker's filters") {
    Start();
    Wishlist::ResetListFavorite();
    // With 30 draws the third place of the wishlist is still locked, as it opens at 50.
    Used().FavoritePlayer.TotalTicketUse = 30;
    CHECK(PlayJourney("market/scouting-pages") == "");
    CHECK(Wishlist::Players().empty());
}

TEST_CASE("Scouting: the lesson gives one ticket, however often it is broken off") {
    Start();
    UnlearnScouting();
    const int cards = SquadSize();
    // The lesson is broken off here, and the next visit uses its ticket. A second ticket from the
    // second visit would show up as one held at the end.
    Open(5);
    Open(5).OnScoutX1();
    Open(0);
    CHECK(SquadSize() == cards + 1);
    CHECK(Wallet::Held(Standard) == 0);
    CHECK_FALSE(Part("tutorialController")->IsActive());
}

TEST_CASE("Scouting: a ticket tells the guarantees and the time that is left") {
    Start();
    // Three draws since the last star leave 7 of 10, and 17 since the last super star leave 33 of
    // 50.
    Used().GoldContact = {3, 17};
    Open(2);
    CHECK(Shown("detail10Text") == "<color=#ffffff>Player rated 80-82</color> - Within <color=#ffffff>7 pulls</color>");
    CHECK(Shown("detail80_100Text") == "<color=#ffffff>Player rated 83-85</color> - Within <color=#ffffff>33 pulls</color>");
    // Opening took a little of the hour after 10:00, so 13h 59m are left until midnight. The loop
    // ends on tabLegend2, which the checks below go on reading.
    for (const auto& [tab, left] : {std::pair{"tabSilver", "13h 59m"}, {"tabLegend1", "456d 13h 59m"}, {"tabLegend2", "440d 13h 59m"}}) {
        Tap(tab);
        CHECK(Shown("timeRemainText") == left);
    }
    Frame::Step(60);
    CHECK(Shown("timeRemainText") == "440d 13h 58m");
    const std::string lowest = std::to_string(GachaDataManager::SortedBanner(ContactTypeEnum::Banner_Legend_2).back().OVR);
    CHECK(Shown("detail80_100Text").starts_with("<color=#ffffff>Player rated " + lowest + "-94<"));
    // Up to two decimals are shown, and zeros at the end are dropped.
    for (const auto& [rate, text] : {std::pair{0.9585, "95.85%"}, {0.028, "2.8%"}, {0.03, "3%"}, {0.0, "0%"}})
        CHECK(GachaTexts::Percent(rate) == text);
}

TEST_CASE("Scouting: midnight leaves the player on his tab") {
    Start();
    Open(2);
    const ContactTypeEnum chosen = GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN;
    // If the first tab had been chosen, a jump back to it at midnight would go unnoticed.
    REQUIRE(chosen != ContactTypeEnum::Standard_Contact);
    Clock::Set(DateTime(2024, 5, 2, 0, 0, 0, DateTime::Kind::Utc));
    Pass(1);
    CHECK(GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN == chosen);
}

TEST_CASE("Scouting: the exchange scouts only when all that was missing is bought") {
    Start();
    // Exactly the price of nine tickets at 240 gems each.
    Reward{.gems = 2160 - Wallet::Held(Gems)}.Pay();
    const int cards = SquadSize();
    GachaPlayerScreen& screen = Open(4);
    const auto exchange = screen.object().FindBelow<ExchangePanel>();
    screen.OnScoutX10();
    CHECK(exchange->Total().amount == 2160);
    Tap("minus");
    Tap("confirm");
    // One ticket less was bought: eight for 1920 gems. They are kept, but as one is still missing
    // nobody is scouted. The second attempt then needs only that one, for the last 240 gems.
    CHECK(std::vector{Wallet::Held(Gems), Wallet::Held(Gold), SquadSize()} == std::vector{240, 8, cards});
    CHECK_FALSE(exchange->IsActive());

    screen.OnScoutX10();
    Tap("confirm");
    CHECK(std::vector{Wallet::Held(Gems), Wallet::Held(Gold), SquadSize()} == std::vector{0, 0, cards + 10});
    CHECK_FALSE(exchange->IsActive());
}

TEST_CASE("Scouting: an advertisement pays for the contract that was tapped, and only when it was watched") {
    struct Network : Advertisements {
        // Keeps the callback instead of answering, so the test decides when the advertisement ends
        // and whether it was watched.
        void Show(const std::string&, std::function<void(bool)> done) override { answer = std::move(done); }
        bool IsReady(const std::string&) override { return true; }
        std::function<void(bool)> answer;
    };
    Start();
    Advertisements::Use(std::make_unique<Network>());
    // Refers into the network that was just installed, so it holds the newest callback and is
    // valid as long as that network stays in use.
    const auto& answer = static_cast<Network&>(Advertisements::Get()).answer;
    const int cards = SquadSize();

    Open(1).OnClickScoutAdsButton();
    CHECK(Part("adCover")->IsActive());
    answer(false);
    Pass(0.1);
    CHECK_FALSE(Part("adCover")->IsActive());
    // An advertisement that was broken off doesn't use up any of the day's quota.
    CHECK(AdQuotas::Today().Quantity == 6);

    GachaPlayerScreen::Instance->OnClickScoutAdsButton();
    // The tab is changed while the advertisement runs; the reward still has to be a Silver player.
    Tap("tabLegend1");
    answer(true);
    CHECK(Data().HISTORY_GACHA().ListHistorySilver.size() == 1);
    CHECK(std::vector{AdQuotas::Today().Quantity, AdQuotas::Today().GachaSilver, Wallet::Held(Silver)} == std::vector{5, 0, 0});

    Open(2).OnClickScoutAdsButton();
    Open(0);
    answer(true);  // its screen is gone
    // Without its screen the ticket is paid but not used, so one Gold is held and the only new
    // card is the Silver one from before.
    CHECK(std::vector{Wallet::Held(Gold), SquadSize()} == std::vector{1, cards + 1});
}

TEST_CASE("Scouting: a double tap scouts once") {
    Start();
    Reward{.standard = 5}.Pay();
    Open(0);
    Pass(0.5);
    const Vec2 button = Part("btnScoutOne")->rect.WorldPosition();
    for (int tap = 0; tap < 3; tap++) {
        Touches::Begin(0, button);
        Touches::End(0, button);
        // The first two taps come in the same moment and the third 0.1 seconds later, so both a
        // tap before the next frame and one shortly after it have to be ignored.
        if (tap > 0) Pass(0.1);
    }
    CHECK(Wallet::Held(Standard) == 4);
}

TEST_CASE("Scouting: the picker's candidates, and the wishlist on the next day") {
    Start();
    const PoolPlayerSilverContact today = Open(1).POOL_PLAYER_SILVER_CONTACT;
    const PlayerPool all = Candidates::OfTheDay(today);
    CHECK(all.size() == 72);
    CHECK(std::ranges::is_sorted(all, std::greater{}, &PlayersUse::OVR));
    // Everybody can be found under one club, one nation and one league.
    for (const int type : {0, 1, 2}) {
        std::size_t found = 0;
        // The twelve best are counted over all groups of a type. A sum of 12 means that nobody is
        // left out or found twice.
        for (const int id : ChemistryGroups::Members(type)) found += Candidates::Of({all.begin(), all.begin() + 12}, type, id).size();
        CHECK(found == 12);
    }
    Used().FavoritePlayer.TotalTicketUse = 12;
    Wishlist::Set(0, all[0].ID);
    // Whoever is on the wishlist is no longer offered, so the second best moves up and 71 remain.
    CHECK(Candidates::OfTheDay(today).front().ID == all[1].ID);

    Open(1);
    CHECK(Wishlist::Players().size() == 1);
    // The positions that have players stand first; one of them narrows the cards, and tapped again shows them all.
    Tap("slot1");
    const auto bar = Part("topUiPosition")->Children();
    CHECK(std::ranges::is_partitioned(bar, [](const auto& button) { return FindOn<Button>(*button)->IsResponsive(); }));
    const auto first = bar.front()->Find<Button>();
    const auto& list = *Part("listCard")->Find<CardList>();
    first->Click();
    CHECK(list.Count() ==
          std::count_if(all.begin() + 1, all.end(), [&](const auto& p) { return p.POSITION == first->Label()->GetText(); }));
    first->Click();
    CHECK(list.Count() == 71);

    // A club narrows them too, but no longer than it can be seen.
    const auto kinds = GachaPlayerScreen::Instance->FindBelow<LeftUiController>();
    kinds->OnSelectType(kinds->FindBelow<TypeItemSelect>());
    CHECK(list.Count() == 0);  // the legends
    // Choosing another type drops the group chosen before, so all 71 are back.
    kinds->OnChosenType(Chemistry::League);
    CHECK(list.Count() == 71);

    // A full day later the wishlist is emptied, but the draws that open its places are kept.
    Frame::Step(24 * 3600);
    Open(1);
    Data().InitTotalContactUsed();
    CHECK(Wishlist::Players().empty());
    CHECK(Used().FavoritePlayer.TotalTicketUse == 12);
}
