/*
 * Plays the event screens as a player would, with a set clock and saved progress, and checks both
 * what is shown and what is stored. StartAtLevel25 comes first in every test, since it sets the
 * date and starts on the hub; further preferences are written after it and before the screen or
 * journey that reads them. Longer ways through the screens are named journeys, while shorter ones
 * call the screens' own methods. Pass lets time go by, so that screens can open, close and refresh
 * before the next look.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/EventChapterTicket.h"
#include "events/chapter/PopupEventCtrl.h"
#include "events/timeline/EventNewScreen.h"
#include "events/timeline/ItemEvent.h"
#include "events/timeline/popups/PopupTimelineEventController.h"
#include "events/timeline/quests/EventQuestLogic.h"
#include "events/timeline/shop/PopupShopEventNew.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/ButtonSwitch.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/AdQuotas.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/Played.h"
#include "ui/layout/Theme.h"

// The clock is set before the hub starts, so that the hub already sees the chosen day. The year
// decides which side of the New Year the test is on: 20 December 2024 comes before the opening on
// 1 January 2025, and 20 December 2025 long after it.
static void StartAtLevel25(int year) {
    Clock::Set(DateTime(year, 12, 20, 12));
    StartOnTheHub();
    PassMatchTutorials();
    ProfilePreferences::SetPlayerLevel({25, 0}, false);
    ScreenManager::Instance->HideAll();
    EndMatchesAt({3});
    Pass(0.5);
}

static void PassTutorialsOfShortcuts() {
    // The stored steps are read first and written back whole, so that those not named here keep
    // their values.
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.SquadlistStep_1 = steps.ClubStep_1 = 3;
    steps.Transfer_1 = 2;
    steps.TrainingStep_1 = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    ProfilePreferences::SetCountTransferTut(1);
}

static void PlayFormation(int index) {
    // Changes a copy of deck 1, which does nothing until it is saved. The deck must exist already,
    // or value() throws.
    DeckData deck = DeckPrefers::GetDeckData(1).value();
    deck.formationIndex = index;
    DeckPrefers::SaveDeckData(deck, 1);
}

TEST_CASE("Events: the Christmas road, its quests and its shop") {
    StartAtLevel25(2024);
    PlayerPreferConfigNew::SetChrismasMAIN(4);
    PlayFormation(1);
    CHECK(PlayJourney("events/events") == "");
}

TEST_CASE("Events: the video pack's Watch is gray once the day's advertisements are used") {
    StartAtLevel25(2024);
    ScreenManager::Instance->Show("EventNewScreen");
    Pass(0.5);
    const auto shop = Object::Root().FindBelow<PopupShopEventNew>();
    const auto colorOfWatch = [&] {
        // The pack is opened anew for each look, so the color is the one given for the
        // advertisements left at that moment.
        shop->Open(EventShop::PackOf(EventShop::AdPack));
        return shop->object().FindChild("btnAds")->Find<ButtonSwitch>()->Label()->Color();
    };
    CHECK(colorOfWatch() == Theme::ReadColor("#D44F12"));
    CHECK(Dots::IsLit("EventVideoPack"));
    while (AdQuotas::Allow()) AdQuotas::Spend();
    // With the day's advertisements spent, the button turns gray and the pack's dot goes out too,
    // as there is nothing left to watch.
    CHECK(colorOfWatch() == Theme::ReadColor("#4C4C4C"));
    CHECK_FALSE(Dots::IsLit("EventVideoPack"));
}

TEST_CASE("Events: what was taken yesterday is back in the open shop") {
    StartAtLevel25(2024);
    ScreenManager::Instance->Show("EventNewScreen");
    Pass(0.5);
    const Ref<Object> shop = Object::Root().FindChild("eventShop");
    shop->SetActive(true);
    const auto soldOut = [&] { return shop->FindChild("Claim_Daily_Free_Pack")->FindChild("objSold")->IsActive(); };
    REQUIRE(EventShop::Take(EventShop::PackOf(EventShop::DailyPack)));
    // Take changes only what is stored, so the open screen is told to load again before the pack
    // is looked at.
    EventNewScreen::Instance->LoadData();
    CHECK(soldOut());
    // This time nobody calls LoadData: waking on the next day has to refresh the open shop by
    // itself.
    WakeAt({2024, 12, 21});
    Pass(0.5);
    CHECK_FALSE(soldOut());
}

TEST_CASE("Events: a match of the road, the gift after it, and a player of the shop") {
    StartAtLevel25(2024);
    PlayerPreferConfigNew::SetChrismasMAIN(4);
    // Pays 7620 for the exchange, and the 180 and 200 of the two nodes bring it to 8000. The same
    // two nodes take the road from 4 to 6.
    Reward{.winterPoints = 23, .winterExchange = 8000 - 180 - 200}.Pay();  // the two nodes pay the rest
    PlayFormation(0);
    CHECK(PlayJourney("events/events-match") == "");
    CHECK(PlayerPreferConfigNew::GetChrismasMAIN() == 6);
    CHECK(PlayerPreferConfigNew::GetLimitPlayer_Event() == Ints{0, 1});
}

TEST_CASE("Events: the New Year roads open under the player's eyes") {
    StartAtLevel25(2024);
    ScreenManager::Instance->Show("EventNewScreen");
    Pass(0.5);
    const auto lock = Object::Root().FindChild("objButtonLockNewYear");
    CHECK(lock->IsActive());
    // The screen stays open over the change of date, so the lock must go without the player
    // leaving and coming back.
    WakeAt({2025, 1, 1});
    Pass(0.5);
    CHECK_FALSE(lock->IsActive());
    CHECK(Played("tap \"New Year\"\nwait 1") == "");
    CHECK(LookAt("events-roads") == "");
}

TEST_CASE("Events: the shortcuts, and the end of the New Year roads") {
    StartAtLevel25(2025);
    PassTutorialsOfShortcuts();
    PlayerPreferConfigNew::SetNewYearMAIN1(21);
    PlayerPreferConfigNew::SetNewYearMAIN2(18);
    PlayerPreferConfigNew::SetNewYearSIDE(4);
    CHECK(PlayJourney("events/events-new-year") == "");
    CHECK(PlayerPreferConfigNew::GetClaimRewardEndMatch() == Ints{0, 1});
}

TEST_CASE("Events: the bar and the dots follow what was done on a screen above them") {
    StartAtLevel25(2024);
    PassTutorialsOfShortcuts();
    // The log-in quest is claimed first so that the dot starts dark; otherwise its light at the
    // end would prove nothing.
    REQUIRE(EventQuestLogic::Claim(DailyEventMissions::LogIn));
    const auto event = ScreenManager::Instance->Show("EventNewScreen");
    const auto above = ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    const auto questDot = event->object().FindChild("dot:EventQuests");
    REQUIRE_FALSE(questDot->IsActiveInTree());
    // Both changes are made while the other screen covers the event, which has to catch up when
    // that screen is hidden. One of six advertisements is spent, hence 5/6.
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Sales, 1);
    AdQuotas::Spend();
    above->HideScreen();
    Pass(0.5);
    CHECK(questDot->IsActiveInTree());
    CHECK(Shown("quantityAdsRemainText", event->object()) == std::vector<std::string>{"5/6"});
}

TEST_CASE("Events: the chances of a match follow a line-up that was changed on a screen above the road") {
    StartAtLevel25(2024);
    PassTutorialsOfShortcuts();
    const auto event = ScreenManager::Instance->Show("EventNewScreen");
    // Opens the first match and its analysis again for each look and returns the texts shown
    // there. It waits first, so that a screen hidden just before is gone.
    const auto chances = [&] {
        Pass(0.5);
        AllOf<ItemEvent>(event->object()).at(0)->CLickMatch();
        PopupTimelineEventController::Instance->OpenAlalyseTimeLine();
        return Shown("listtextWinDrawRate", event->object());
    };
    const std::vector<std::string> before = chances();
    REQUIRE(std::stoi(before.at(0)) < 30);
    // Two looks at the same line-up must agree; only then can a later difference be put down to
    // the changed players.
    CHECK(chances() == before);

    const auto above = ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    // Each role is a column, and without a WHERE the 99 goes into all rows. It is written straight
    // to the database, so no screen is told, and the event must read the line-up anew when it is
    // uncovered.
    for (const std::string_view role : RoleNames) Database::Execute("UPDATE PositionAttributeUse SET " + std::string(role) + " = 99");
    above->HideScreen();
    CHECK(std::stoi(chances().at(0)) > 70);
}

TEST_CASE("Events: a chapter match and its reward") {
    StartAtLevel25(2024);
    CHECK(PlayJourney("events/events-chapter") == "");
    CHECK(ChapterEventLogic::MatchAt(0).CLAIM == 1);
}

TEST_CASE("Events: a covered chapter says what to win first") {
    StartAtLevel25(2024);
    ScreenManager::Instance->ShowScreen("EventScreen");
    Pass(1);
    Object& screen = ScreenManager::Instance->Current()->object();
    std::vector<Ref<EventChapterTicket>> tickets;
    screen.FindAll(tickets);
    // Tickets count from zero, so ticket 1 is the second chapter and its notice names chapter 1.
    // Just one notice may be showing, so the second has to replace the first.
    for (const int chapter : {1, 2}) {
        tickets.at(chapter)->Open();
        Pass(0.5);
        CHECK(Shown("tmpNotice", Object::Root()) == std::vector{"Win all matches of chapter " + std::to_string(chapter) + " first"});
    }

    screen.Find<PopupEventCtrl>()->DeActiveNotPopup(&tickets.at(0)->object());
    // The ticket is hidden only after a delay: it is still there after 1.8 seconds and gone after
    // 2.2.
    Pass(1.8);
    CHECK(tickets.at(0)->IsActive());
    Pass(0.4);
    CHECK_FALSE(tickets.at(0)->IsActive());
}

TEST_CASE("Events: a European card") {
    StartAtLevel25(2024);
    // Adds just the difference, so that exactly 250 are held whatever the start gave. The journey
    // then has to spend 200.
    Wallet::Add(RewardKind::Gems, 250 - Wallet::Held(RewardKind::Gems));
    CHECK(PlayJourney("events/events-european") == "");
    CHECK(Wallet::Held(RewardKind::Gems) == 50);

    // With the list of cards emptied, the screen is closed and shown again to read it anew; all
    // three places must then say that they are sold out.
    MarketPreferences::SetListCardEuroPack({});
    ScreenManager::Instance->HideAll();
    Pass(0.5);
    ScreenManager::Instance->Show("EuroPackScreen");
    Pass(0.5);
    CHECK(std::ranges::count(Shown(), Texts::Find("Sold Out")) == 3);
    CHECK(LookAt("european-sold-out") == "");
}
