/*
 * Plays the club's ground and its pages the way a user meets them, and checks the stored state
 * behind them. A test usually starts a game with a given number of coins, bends the database or
 * the preferences to the wanted moment, opens the ground or a page and lets time go by.
 * Frame::Step and Pass run time on while the page stays open; Clock::Set and ComeBackAfter make it
 * jump, as if the game had been away. PlayJourney and LookAt return a text that has to be empty.
 * REQUIRE ends a test where the later lines depend on the result, while CHECK lets it go on.
 */
#include <doctest/doctest.h>

#include "base/Numbers.h"
#include "buildings/BuildingLogic.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/camps/Camp.h"
#include "buildings/ground/BuildingItem.h"
#include "buildings/ground/BuildingMidPanel.h"
#include "buildings/ground/GroundView.h"
#include "buildings/house/ItemSlotTraining.h"
#include "buildings/house/TrainingHouseLogic.h"
#include "buildings/older/PopupUpgrade.h"
#include "buildings/pages/PopupIforBuildingCtrl.h"
#include "buildings/tactics/TacticSlots.h"
#include "media/Window.h"
#include "players/sale/SellLogic.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/DeckPrefers.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "strength/Chemistry.h"
#include "tests/buildings/Club.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/random/RandomPlayer.h"
#include "training/tactics/TacticTraining.h"

TEST_CASE("Club: from the hub through the ground's pages") {
    StartWithClub(3000);
    DatetimePreferConfig::SetTimeforBuilding(CustomTimeManager::GetCurrentTime().AddHours(-9));
    const int experience = Wallet::Held(RewardKind::AllExp);
    CHECK(PlayJourney("club/club") == "");
    // The gain is measured against the amount read before the journey, so whatever experience a
    // started game holds doesn't matter.
    CHECK(Wallet::Held(RewardKind::AllExp) == experience + 16);
    CHECK(TacticSlots::TacticIn(0) == 2);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 1600 + 1000);

    // The phone sleeps through the upgrade with its page open; the button that was there can't give a second level.
    Pass(0.5);
    UpgradeBuilding::Instance->OpenPage(TypeBuilding::Stadium, PopupIforBuildingCtrl::Upgrade);
    const auto page = Object::Root().FindBelow<PopuBuildingUpgrade>();
    const int gems = FinancePreferConfig::LoadGemBudget();
    CHECK(page->object().FindChild("btnSpeedUp")->IsActive());
    // A single frame of 302 seconds leaps over the end of the upgrade, and the short Pass after it
    // lets the open page hide its button.
    Frame::Step(302);
    Pass(0.1);
    CHECK_FALSE(page->object().FindChild("btnSpeedUp")->IsActive());
    // The hidden button can't be tapped any more, so its handler is called directly, like a tap
    // that arrives too late. The level has to stay at 1 instead of reaching 2, and the gems must
    // equal those counted before.
    page->SpeedUp();
    Pass(1.5);
    CHECK(BuildingLogic::Level(TypeBuilding::Stadium) == 1);
    CHECK(FinancePreferConfig::LoadGemBudget() == gems);
}

TEST_CASE("Club: an open page follows a full hour, energy that comes back, and a house that rises") {
    StartWithClub(100000);
    // The last full hour is still ten seconds away, so the page has nothing to offer and shows x0.
    // The 12 seconds stepped below cross that hour, and the same open page must then show the
    // yield of exactly one hour.
    DatetimePreferConfig::SetTimeforBuilding(CustomTimeManager::GetCurrentTime().AddHours(-1).AddSeconds(10));
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 3 WHERE ID = ?", TypeBuilding::Stadium);
    OpenGround();
    const Ref<Object> ground = ScreenManager::Instance->Current()->object();
    UpgradeBuilding& pages = *UpgradeBuilding::Instance;
    pages.OpenPage(TypeBuilding::EntertaimentCenter, PopupIforBuildingCtrl::Enter);
    CHECK(TextOf(*ground, "txtNumberCash") == "x0");
    Frame::Step(12);
    Pass(0.1);
    CHECK(TextOf(*ground, "txtNumberCash") == "x" + N0(Camp::Find(TypeBuilding::EntertaimentCenter)->PerHour()));

    // The energy is one short of the price, so the button is dead at first. One recovery period
    // and a second later the missing unit is back, and the button must wake without the popup
    // being opened again.
    ProfilePreferences::SetEnergy(QuickEarn::energy - 1, false);
    Pass(0.1);
    pages.ShowPopupQuickEarn();
    const auto forEnergy = ground->FindChild("btnQuickNormal")->Find<Button>();
    CHECK_FALSE(forEnergy->IsResponsive());
    Frame::Step(EnergyRecovery::period + 1);
    Pass(0.1);
    CHECK(forEnergy->IsResponsive());

    REQUIRE(BuildingLogic::Start(TypeBuilding::TrainingHouse) == BuildingLogic::Refusal::None);
    BuildingMidPanel::Instance->Item(TypeBuilding::TrainingHouse).SetInfoBuilding();
    pages.ShowPopupPlayers();
    // Counts the places that aren't locked, whether a player trains there or not. It is a lambda
    // because the same count is taken before and after the upgrade ends.
    const auto openPlaces = [] {
        return std::ranges::count_if(AllOf<ItemSlotTraining>(),
                                     [](const auto& slot) { return slot->typeSlot != ItemSlotTraining::lockCard; });
    };
    const auto before = openPlaces();
    // The step ends one second after the upgrade does, with the players' popup open all the while.
    // The new level must unlock exactly one more place in it.
    Frame::Step(static_cast<double>(BuildingLogic::Length(TypeBuilding::TrainingHouse).TotalSeconds()) + 1);
    Pass(0.2);
    CHECK(openPlaces() == before + 1);
}

TEST_CASE("Club: an upgrade that ended while the ground was closed is completed at the next visit") {
    StartWithClub(3000);
    REQUIRE(BuildingLogic::Start(TypeBuilding::Stadium) == BuildingLogic::Refusal::None);
    ComeBackAfter(7200);
    // The jump of the clock alone doesn't complete the upgrade here: the level is still 0 until
    // the ground is shown.
    CHECK(BuildingLogic::Level(TypeBuilding::Stadium) == 0);
    const auto ground = ScreenManager::Instance->Show("BuildingScreen");
    // Three single frames, a twentieth of a second in all, show that the screen is up at once and
    // isn't held back by the completion. The new level may take the 1.5 seconds that follow to
    // appear on the Stadium.
    for (int frame = 0; frame < 3; frame++) Frame::Step(1 / 60.0);
    CHECK(ground->IsShowing);
    Pass(1.5);
    CHECK(BuildingMidPanel::Instance->Item(0).object().FindChild("tmpLevel")->Find<Text>()->GetText() == "1");
}

TEST_CASE("Club: an upgrade that is too dear points to the store") {
    StartWithClub(0);
    OpenGround();
    UpgradeBuilding::Instance->OpenPage(TypeBuilding::Stadium, PopupIforBuildingCtrl::Upgrade);
    Pass(0.5);
    TapOn(Object::Root().FindBelow<PopuBuildingUpgrade>()->object().FindChild("btnUpgrade"));
    Pass(0.5);
    CHECK(Object::Root().FindChild("popupAnnouncement")->IsActiveInTree());
    CHECK(LookAt("club-too-dear") == "");
}

TEST_CASE("Club: the first visit is guided") {
    // Step 2 is where the guide begins, and its end stores step 3. That is the default of
    // StartWithClub, so the other tests start with the guide behind them.
    StartWithClub(0, 2);
    OpenGround();
    CHECK(PlayJourney("club/club-tutorial") == "");
    CHECK(TutorialPlayerPrefef::GetTutorialData().ClubStep_1 == 3);
}

TEST_CASE("Club: the Training House raises a tactic to the top and trains a player through a night") {
    StartWithClub(89000);
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 1");
    CompetitionPreferences::SetLevelAllTactical({9, 0, 0, 0, 0, 0});
    CompetitionPreferences::SetNumberMatchAllTacticall({144, 0, 0, 0, 0, 0});
    TacticSlots::Start(0, 0);
    // This is a copy of the player from before the training. The last check reads his row again
    // and compares it with the level kept here.
    const Footballer best = TrainingHouseLogic::Candidates().at(0);
    CHECK(PlayJourney("club/club-house") == "");
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashSpendModelTracking.UpgradeBuilding == 89000);
    REQUIRE(TrainingHouseLogic::Running().size() == 1);
    // Only the clock moves here, without the request to the server that ComeBackAfter makes. The
    // training has to end all the same.
    Clock::Set(DateTime::UtcNow().AddHours(12));
    Pass(0.2);
    CHECK(TrainingHouseLogic::Running().empty());
    CHECK(FootballerRepository::GetFootballerInDbByID(best.ID)->LEVEL == best.LEVEL + 1);
}

TEST_CASE("Club: dots lead to a player whose training is over, also beyond the limit of his stars") {
    StartWithClub(0);
    const int best = TrainingHouseLogic::Candidates().at(0).ID;
    // The rows are changed directly and before the training starts, so that the player already
    // stands at level 80 when it begins.
    Database::Execute("UPDATE Footballer SET LEVEL = 80 WHERE ID = ?", best);
    Database::Execute("UPDATE FootballerTeamRole SET TYPE = 5 WHERE ID = ?", best);
    TrainingHouseLogic::Start(best, 0);
    ComeBackAfter(12 * 3600.0);
    NewHomeScreen::Instance->Reload();
    CHECK(PlayJourney("club/club-trained") == "");
}

TEST_CASE("Club: at the top no page shows a next step") {
    StartWithClub(0);
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 30");
    CompetitionPreferences::SetLevelAllTactical(Ints(6, TacticTraining::topLevel));
    // The list keeps the length it has in the preferences, and only its values are raised to the
    // limit.
    PlayerPreferConfigNew::SetClubChemistry(Ints(PlayerPreferConfigNew::GetClubChemistry().size(), Chemistry::maxLevel));
    CHECK(PlayJourney("club/club-top") == "");
}

TEST_CASE("Club: the Training House frees the place of a player who is sold in a squad list above it") {
    StartWithClub(0);
    OpenGround();
    const int player = DeckPrefers::GetDeckData()->ListReserves.at(0)->_id;
    TrainingHouseLogic::Start(player, 0);
    UpgradeBuilding::Instance->ShowPopupPlayers();
    Pass(0.3);
    // The slot is held from here to the end, as the ground stays beneath the squad list. The last
    // check therefore asks whether this very slot lets go of the sold player once the list is
    // hidden, not whether a newly built page would.
    const auto slot = BuildingScreen::Instance->FindBelow<ItemSlotTraining>();
    REQUIRE(slot->typeSlot == ItemSlotTraining::training);
    slot->ClickSLot();
    const auto squad = ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    REQUIRE(SellLogic::Sell({FootballerRepository::GetFootballerInDbByID(player).value()}));
    squad->HideScreen();
    Pass(0.5);
    CHECK(slot->typeSlot == ItemSlotTraining::notTrain);
}

TEST_CASE("Club: the training screen leads to the tactic training, whose choice outlasts the end of an upgrade") {
    StartWithClub(3000);
    // The steps are read, changed and stored as a whole, so ClubStep_1 keeps the 3 that
    // StartWithClub wrote.
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.TrainingStep_1 = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    REQUIRE(BuildingLogic::Start(TypeBuilding::Stadium) == BuildingLogic::Refusal::None);
    ScreenManager::Instance->Show("TrainingScreen");
    CHECK(PlayJourney("club/club-from-training") == "");
    ComeBackAfter(600);
    REQUIRE(BuildingLogic::Level(TypeBuilding::Stadium) == 1);
    CHECK(PlayJourney("club/club-back-to-training") == "");
    CHECK(TacticSlots::TacticIn(0) == 2);
}

TEST_CASE("Club: the Training House locks the tactics that the game plan doesn't have yet") {
    StartWithClub(0);
    // Replaces the level 25 from StartWithClub, at which no tactic is locked.
    ProfilePreferences::StorePlayerLevel({10, 0});
    TacticTraining::Open();
    Pass(1);
    std::vector<std::string> expected;
    for (const int level : {25, 20, 15}) expected.push_back(Texts::Format("Unlock at Level {0}", level));
    // Whole lists are compared, so there must be exactly three locks, and in this order from the
    // highest level down.
    CHECK(Shown("txtLock") == expected);
    CHECK(LookAt("tactics-locked") == "");
}

TEST_CASE("Club: the ground follows a finger, two fingers and the wheel, and always fills the window") {
    StartWithClub(0);
    OpenGround();
    BuildingMidPanel& ground = *BuildingMidPanel::Instance;
    GroundView& view = ground.View();
    CHECK(ground.Item(0).rect().WorldPosition() == Vec2{0, 0});
    Swipe({0, 0}, {-300, 100}, 4);
    CHECK(ground.Item(0).rect().WorldPosition() == Vec2{-300, 100});
    // The swipe pulls further than the ground reaches. World positions count from the middle of
    // the window, so minus half its width is the left edge, where the ground's own edge has to
    // stop.
    Swipe({-600, 0}, {1500, 0}, 4);
    CHECK(view.rect().World().Apply(view.rect().Bounds().corner).x == doctest::Approx(-Window::Visible().size.x / 2));

    // One finger rests on the Stadium, and taps nothing when it leaves.
    const Vec2 stadium = ground.Item(0).rect().WorldPosition();
    Touches::Begin(0, stadium);
    Touches::Begin(1, stadium - Vec2{50, 0});
    for (int frame = 0; frame <= 10; frame++) {
        // The second finger moves away in steps of 10, so the gap grows from 50 at frame 0, which
        // moves nothing yet, to 150 at frame 10.
        Touches::Move(1, stadium - Vec2{50 + 10 * static_cast<float>(frame), 0});
        Frame::Step(0.02);
    }
    Touches::End(0, stadium);
    Touches::End(1, stadium - Vec2{150, 0});
    Pass(0.1);
    CHECK(view.Scale() == doctest::Approx(1.6));
    CHECK_FALSE(BuildingScreen::Instance->object().FindChild("popupButton")->IsActive());

    // The cases build on each other. The first two turn far past the limits and stop at 1 and 5.
    // The third starts from that 5: a turn multiplies the scale by e^(turn / 800), so -800 * ln
    // 2.5 divides it by 2.5 and gives 2.
    for (const auto& [turned, scale] : {std::pair(-9000.0f, 1.0f), {9000, 5}, {-800 * std::log(2.5f), 2}}) {
        Touches::Wheel({0, 0}, {0, turned});
        Pass(0.05);
        CHECK(view.Scale() == doctest::Approx(scale));
    }
    ground.Item(TypeBuilding::ClubAward).ClickToBuilding();
    Pass(2);
    // Near zero, Approx adds a scale of 1 to its relative tolerance, so this allows about 0.01 to
    // either side.
    CHECK(ground.Item(TypeBuilding::ClubAward).rect().WorldPosition().x == doctest::Approx(0).epsilon(0.01));
    CHECK(PlayJourney("club/club-zoomed") == "");
}

// Opens each tab of each building's page in the given languages and reports every fault that the
// proofreader finds. FAIL_CHECK doesn't stop the run, so one pass gathers them all, and CAPTURE
// names the language beside each.
static void OpenEveryPageAtTheTop(const std::vector<std::string_view>& languages) {
    StartWithClub(0);
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 30");
    TacticSlots::Start(0, 0);
    CompetitionPreferences::SetLevelAllTactical(Ints(6, 10));
    for (const std::string_view language : languages) {
        CAPTURE(language);
        // The language has to change before the hub is reloaded and the ground opened, so that
        // both are filled with the new texts. Going back to the hub at the end of the loop lets
        // the next language open the ground afresh.
        Script::speak(language);
        NewHomeScreen::Instance->Reload();
        OpenGround();
        for (int id = 0; id < BuildingConfig::count; id++)
            for (int tab = 0; tab < (PopupIforBuildingCtrl::CanBeEntered(id) ? 3 : 2); tab++) {
                UpgradeBuilding::Instance->OpenPage(id, tab);
                // Only the first page after the ground opens gets the longer wait; its id and tab
                // are both 0.
                Pass(id + tab == 0 ? 0.4 : 0.05);
                for (const Proofreader::Fault& fault : Proofreader().Read()) FAIL_CHECK(fault.text);
            }
        BuildingScreen::Instance->BackToHome();
        Pass(0.4);
    }
}
TEST_CASE("Club: at the top levels every page opens in Arabic") { OpenEveryPageAtTheTop({"ar"}); }
// Skipped in a normal run; doctest runs it when started with --no-skip.
TEST_CASE("Club: at the top levels every page opens in all languages" * doctest::skip()) {
    OpenEveryPageAtTheTop({Texts::languages.begin(), Texts::languages.end()});
}

TEST_CASE("Club: the older popup upgrades past the Stadium and books its coins") {
    StartWithClub(1500);
    OpenGround();
    const auto popups = BuildingScreen::Instance->object().FindChild("popupButton")->Parent();
    const auto popup = Template::Load("buildings/older/PopupUpgrade").Make<PopupUpgrade>(popups);
    popup->SetUpgradeInfo(TypeBuilding::Energy);
    CHECK(PlayJourney("club/club-older") == "");
    CHECK(BuildingLogic::StatusOf(TypeBuilding::Energy) == BuildingLogic::Status::Running);
    // The 1500 coins of the start are booked in full as spent on upgrades.
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashSpendModelTracking.UpgradeBuilding == 1500);
}

TEST_CASE("Club: the random player breaks nothing on the ground") {
    CHECK(RandomPlayer::Play({.steps = 120, .enter = [] { ScreenManager::Instance->Show("BuildingScreen"); }}) == "");
}
