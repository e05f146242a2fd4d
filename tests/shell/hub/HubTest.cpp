/*
 * Opens the real hub on a prepared save and checks how it leads to other screens, reacts to
 * payments, levels and passing time, and begins a new day. OpenHub fixes zone, clock and save
 * first, so those cases start from the same morning of 1 May 2024. The tests then change
 * preferences or the clock and let frames pass; where no reload is called, the open hub has to
 * notice the change by itself. The last cases need no hub and check the drawing of the live
 * transfer list and the steps in which strength and spirit are shown.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/players/PlayerRepository.h"
#include "data/pools/TransferPool8Repository.h"
#include "gameplan/PitchHomePanel.h"
#include "matchday/MatchKind.h"
#include "onboarding/overlay/TutorialController.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/StrengthStars.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Reward.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/Pass.h"
#include "tests/fixtures/PreparedSave.h"
#include "transfer/live/LiveTransferLogic.h"
#include "ui/Button.h"

// The clock is set before the save is opened and the scene is loaded, so both see the same day.
// The pause afterwards lets the hub finish appearing before a test touches it.
static NewHomeScreen& OpenHub() {
    Clock::SetZone("+00:00");
    Clock::Set(DateTime(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc));
    OpenPreparedSave(Pass);
    Scenes::Load("Home");
    Pass(1.5);
    return *NewHomeScreen::Instance;
}

TEST_CASE("Each button of the hub opens its screen") {
    OpenHub();
    // Looks for the button on whatever screen is current and returns the name of the one that is
    // current half a second later. A button that refuses to open anything therefore yields the
    // name of the screen it is on.
    const auto tap = [](const char* button) {
        ScreenManager::Instance->Current()->object().FindChild(button)->Find<Button>()->Click();
        Pass(0.5);
        return ScreenManager::Instance->Current()->object().name;
    };
    for (const auto& [button, screen] : {std::pair("StoreScreen", "StoreScreen"),
                                         {"ProfileScreen", "ProfileScreen"},
                                         {"btnPlay", "CampaignScreen"},
                                         {"tileGamePlan", "GamePlanScreen"}}) {
        CHECK(tap(button) == screen);
        // Back to the hub, where the next button of the list is to be found.
        ScreenManager::Instance->HideCurrent();
        Pass(0.5);
    }
    CHECK(tap("OnlineRewardScreen") == "NewHomeScreen");  // not before level 6
    CHECK(tap("CareerScreen") == "CareerScreen");
    // Career was left open by the line above, and this button is looked for there, not on the hub.
    CHECK(tap("btnDaily") == "PrepareScreen");
    CHECK(MatchSource::Next() == MatchKind::Daily);
}

TEST_CASE("Career: the daily league opens when its level is reached, also for whoever comes back from a match") {
    OpenHub();
    const auto show = [](const char* screen) {
        ScreenManager::Instance->Show(screen);
        Pass(0.5);
        return ScreenManager::Instance->Current();
    };
    // One level below the demand, the highest at which the lock must still be shown.
    ProfilePreferences::StorePlayerLevel({HubGates::levels[HubGates::DailyLeague] - 1, 0});
    const auto career = show("CareerScreen");
    const auto lock = career->object().FindChild("panelLockLeague");
    CHECK(lock->IsActiveInTree());
    lock->Find<Button>()->Click();
    Pass(0.5);
    // Tapping the lock may explain itself, but it must not lead away from the career screen.
    CHECK(ScreenManager::Instance->Current() == career);
    show("CampaignScreen");
    // The level rises while another screen lies over the career. Going back must refresh the lock,
    // although the career screen is not opened anew.
    ProfilePreferences::StorePlayerLevel({HubGates::levels[HubGates::DailyLeague], 0});
    ScreenManager::Instance->HideCurrent();
    Pass(0.5);
    CHECK_FALSE(lock->IsActive());
}

TEST_CASE("Career: the hint at the next opponent goes with the lessons, whichever match was the last of them") {
    OpenHub();
    // The fields that are not named keep their defaults, so the third lesson counts as not yet
    // done.
    TutorialPlayerPrefef::SaveTutorialData({.MatchStep_1 = 1, .MatchStep_2 = 1});
    const auto career = ScreenManager::Instance->Show("CareerScreen");
    Pass(0.5);
    const auto hint = career->object().FindBelow<TutorialController>();
    CHECK(hint->IsActive());
    for (const int played : {0, 1}) {
        TutorialPlayerPrefef::SaveTutorialData({.MatchStep_1 = 1, .MatchStep_2 = 1, .MatchStep_3 = played});
        // The lessons are stored behind the screen's back, so it has to be told to read them
        // again. The hint stays at 0 and goes at 1.
        career->Reload();
        CHECK(hint->IsActive() == (played == 0));
    }
}

TEST_CASE("A reward for time online shows on the open hub when it is reached") {
    const Ref<Object> dot = OpenHub().object().FindChild("dot:OnlineRewardScreen");
    // Level 6 opens the online rewards. Below it the dot would stay dark however long the club had
    // played.
    ProfilePreferences::StorePlayerLevel({6, 0});
    RewardPreferences::ResetOnlineReward();
    // Two seconds short of the 300 that the first reward asks for. After 0.1 seconds the count is
    // near 298, and after 2.2 more it has passed 300, with no reload in between.
    RewardPreferences::SetTimeOnlineReward(298);
    Pass(0.1);
    CHECK_FALSE(dot->IsActive());
    Pass(2.2);
    CHECK(dot->IsActive());
}

TEST_CASE("Coins that are paid on the open hub light the squad's dot") {
    NewHomeScreen& hub = OpenHub();
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.SquadlistStep_1 = 3;  // the squad list is open
    TutorialPlayerPrefef::SaveTutorialData(steps);
    ProfilePreferences::SetTrainingXp({500, 500, 500, 500});
    // Experience is plentiful and the list is open, so coins are the only thing missing for the
    // dot.
    FinancePreferConfig::StoreCoins(0);
    hub.Load();
    Pass(0.1);
    const Ref<Object> dot = hub.object().FindChild("dot:SquadListScreen");
    // Must be dark here, or the check after the payment would pass without the payment having done
    // anything.
    REQUIRE_FALSE(dot->IsActive());
    // The hub is not loaded again after this. The dot has to follow from the payment within a
    // tenth of a second.
    Reward{.coins = 5000}.Pay();
    Pass(0.1);
    CHECK(dot->IsActive());
}

TEST_CASE("A new day begins once, before anything counts for it") {
    OpenHub();
    // Puts in two values that a new day clears. As long as they survive, no day has begun since
    // the last call.
    const auto spoil = [] {
        Preferences::SetInt("ElitePack", 1);
        RewardPreferences::SetPointDailyMission(50);
    };
    const auto isReset = [] { return Preferences::GetInt("ElitePack") == 0 && RewardPreferences::GetPointDailyMission() == 0; };
    // Sets the clock, has the game take over the new time, and lets two frames run so that the hub
    // can act on it.
    const auto wakeAt = [](DateTime time) {
        Clock::Set(time);
        CustomTimeManager::Instance->UpdateServerTime();
        Frame::Step(0.05);
        Frame::Step(0.05);
    };
    // 23:59 belongs to the same day and clears nothing, while 0:01 does. The values are then
    // spoiled again, and 23:00 of that second day must leave them alone, since its beginning was
    // already handled.
    spoil();
    wakeAt(DateTime(2024, 5, 1, 23, 59));
    CHECK_FALSE(isReset());
    wakeAt(DateTime(2024, 5, 2, 0, 1));
    CHECK(isReset());
    CHECK(DatetimePreferConfig::GetDailyMatch().Date() == DateTime(2024, 5, 2));
    spoil();
    wakeAt(DateTime(2024, 5, 2, 23));
    CHECK_FALSE(isReset());

    // A stored day that cannot be read must not block the days to come. The first wake-up has to
    // get over the broken text, and the next midnight must clear the values as usual.
    Preferences::SetText("Football_Time_MissionDay", "x{");
    wakeAt(DateTime(2024, 5, 3));
    spoil();
    wakeAt(DateTime(2024, 5, 4));
    CHECK(isReset());
}

TEST_CASE("The next campaign opponent follows the user's progress") {
    NewHomeScreen& hub = OpenHub();
    CompetitionPreferences::SetIndexInLeague(7);
    // A cup match is chosen before the hub is loaded. Showing the campaign's progress must not
    // replace that choice.
    MatchSource::Choose(MatchKind::Cup, 215);
    hub.Load();
    CHECK(hub.object().FindChild("progressCampaign")->Find<Text>()->ShownText() == "Match 7/20");
    CHECK(std::pair(MatchSource::Next(), MatchSource::NextClub()) == std::pair(MatchKind::Cup, 215));  // being seen changes nothing
    // The last club of a type was beaten: the next type begins.
    CompetitionPreferences::SetLeagueCampaign(33);
    // Positions count from 1, so the number of opponents is also the position of the last one.
    CompetitionPreferences::SetIndexInLeague(static_cast<int>(CampaignLogic::OpponentsOf(33).size()));
    hub.Load();
    // Standing at the last opponent is not enough: without a result against that club the type
    // stays at 33. The row inserted below is that result, and it moves the user on to 34, position
    // 1.
    CHECK(CompetitionPreferences::GetLeagueCampaign() == 33);
    Database::Execute("INSERT INTO CampaignResult (ID, CHAPTER, LEAGUEID, OPPONENTID) VALUES (900, 3, 33, 673)");
    hub.Load();
    CHECK(CompetitionPreferences::GetLeagueCampaign() == 34);
    CHECK(CompetitionPreferences::GetIndexInLeague() == 1);
}

TEST_CASE("No text of the hub is cut in any language") {
    NewHomeScreen& hub = OpenHub();
    const auto check = [&] {
        std::vector<Ref<Text>> texts;
        hub.object().FindAll(texts);
        for (const auto& text : texts) {
            // Names may be of any length.
            const std::string& name = text->object().name;
            // Hidden texts are skipped because nobody sees them in this state; the two passes over
            // the levels show different ones.
            if (!text->IsActive() || name == "tmpNamePlayer" || name == "txtNamePlayer") continue;
            CAPTURE(text->GetText());
            CHECK_FALSE(text->IsCut());
        }
    };
    for (const int level : {1, 30}) {  // with everything locked, and open
        CAPTURE(level);
        ProfilePreferences::StorePlayerLevel({level, 0});
        TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
        // At level 1 the lessons are at 0, which keeps the features locked, and at level 30 they
        // are far enough to open them. Locked and open buttons show different texts.
        steps.SquadlistStep_1 = steps.ClubStep_1 = level == 1 ? 0 : 3;
        steps.Transfer_1 = level == 1 ? 0 : 2;
        TutorialPlayerPrefef::SaveTutorialData(steps);
        for (int language = 0; language < static_cast<int>(Texts::languages.size()); language++) {
            Texts::Select(language);
            CAPTURE(Texts::Code());
            // The texts are filled in anew after the language has changed; otherwise those of the
            // previous language would be measured.
            hub.Load();
            Pass(0.1);
            check();
        }
    }
}

TEST_CASE("The live list is drawn at ten and at twenty-two") {
    struct Case {
        DateTime now, next;
    };
    // A draw that is only seconds away is passed over: at 9:59:49, eleven seconds before, ten
    // o'clock is still the next, but at 9:59:55 it is already 22:00. The last row passes over
    // 22:00 nine seconds before and lands on the next month.
    for (const Case& c : {Case{{2024, 5, 1, 9, 59, 49}, {2024, 5, 1, 10}},
                          {{2024, 5, 1, 9, 59, 55}, {2024, 5, 1, 22}},
                          {{2024, 5, 1, 21, 59, 49}, {2024, 5, 1, 22}},
                          {{2024, 5, 31, 21, 59, 51}, {2024, 6, 1, 10}}})
        CHECK(LiveTransferLogic::GetNextTimeToReset(c.now).ToText() == c.next.ToText());
}

TEST_CASE("The live list holds 38 players by position and rating") {
    GameData data;
    const auto pool = TransferPool8Repository::GetListTransferPlayerPool8();
    const std::vector<int> ids = LiveTransferLogic::Draw(pool);
    CHECK(ids.size() == 38);
    // A set drops duplicates, so equal sizes mean that no player was drawn twice.
    CHECK(std::set(ids.begin(), ids.end()).size() == 38);
    // Counts the drawn players for each position, not only the goalkeepers. A position that was
    // not drawn reads as 0.
    std::map<std::string, int> keepers;
    for (const int id : ids) keepers[PlayerRepository::GetPlayerWithID(id)->POSITION]++;
    CHECK(keepers["GK"] == 5);
    CHECK(keepers["CB"] + keepers["LB"] + keepers["RB"] == 11);

    // Few players: a band that ran dry takes others, and the list ends with the pool.
    std::vector<TransferPool8Use> small;
    // Twelve equal defenders fill no more than the 11 places for their position, so one is left
    // over and no other position takes him.
    for (int id = 1; id <= 12; id++) small.push_back({id, "", "CB", 60, 0});
    CHECK(LiveTransferLogic::Draw(small).size() == 11);
    // With four players the pool is smaller than the places, and the draw must end after taking
    // them all.
    small.resize(4);
    CHECK(LiveTransferLogic::Draw(small).size() == 4);
}

TEST_CASE("Strength and spirit are shown in steps") {
    struct Case {
        int strength;
        std::array<int, 5> stars;
    };
    // A star goes from 0 over 1 to 2 before the next one begins, and upper limits are inclusive:
    // 1500 leaves the second star empty, 1501 starts it, 1800 still shows it full alone, and 1801
    // starts the third.
    for (const Case& c : {Case{1500, {2, 0, 0, 0, 0}},
                          {1501, {2, 1, 0, 0, 0}},
                          {1800, {2, 2, 0, 0, 0}},
                          {1801, {2, 2, 1, 0, 0}},
                          {2200, {2, 2, 2, 1, 0}},
                          {2800, {2, 2, 2, 2, 1}},
                          {2801, {2, 2, 2, 2, 2}}})
        CHECK(StrengthStars::Of(c.strength) == c.stars);
    // The limits include their own value: 60 keeps the first picture and 60.5 takes the second, 79
    // keeps the third and 79.5 takes the fourth.
    for (const auto& [spirit, picture] : {std::pair(60.0f, 0), {60.5f, 1}, {79.0f, 2}, {79.5f, 3}})
        CHECK(PitchHomePanel::SpiritPicture(spirit) == picture);
}
