/*
 * Tests main and daily missions from their rules up to their rows on the screens. Progress is
 * mostly fed in through the repositories' UpdateListMissionsByType, claims go through
 * MissionLogic, and the results are read from the wallet, the preferences and the visible texts.
 * Main missions move on step by step with each claim, while daily ones are claimed once and their
 * points open the chests. Further cases check where each Go leads, how notices are timed, whether
 * captions fit, and what midnight changes.
 */
#include "account/LoadDataFromServerProgress.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/missions/MissionMainIncreaseRository.h"
#include "data/tables/InLanguage.h"
#include "rewards/missions/MissionItem.h"
#include "rewards/missions/MissionItemHome.h"
#include "rewards/missions/MissionPanels.h"
#include "rewards/missions/MissionRoutes.h"
#include "rewards/missions/MissionScreen.h"
#include "rewards/missions/NoticeMissionPanel.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"

namespace {
using enum MissionKind;
using enum MissionState;

// A list shorter than count is filled up with 0, which is also the id of a daily mission, so count
// should not exceed the length of the list.
std::vector<int> FirstIds(MissionKind kind, std::size_t count) {
    std::vector<int> ids;
    for (const Mission& mission : MissionLogic::List(kind)) ids.push_back(mission.id);
    ids.resize(count);
    return ids;
}
// Sets just the status and leaves the progress as it is, so a step can be claimed whatever its
// count says.
void Finish(int id) { Database::Execute("UPDATE MAINMISSION SET STATUS = 1 WHERE ID = ?", id); }
// A claim moves the mission on to its next step, which may be ready at once. The loop ends at the
// first step that isn't, and the result includes the step that was ready at the start.
int ClaimWhileReady(int id) {
    int steps = 0;
    while (MissionLogic::Claim(Main, id)) steps++;
    return steps;
}
}  // namespace

TEST_CASE("Missions: those to be claimed come first, then the nearest, and claimed ones last") {
    StartOnTheHub();
    Database::Execute("UPDATE MAINMISSION SET COMPLETED = 0, STATUS = 0");  // two of them are 0 of 0
    Finish(20);
    MainMissionRepository::UpdateListMissionsByType(MainMissions::MatchesWon, 2);
    MainMissionRepository::UpdateListMissionsByType(MainMissions::Halves, 9);
    // Mission 20 is finished and leads. Mission 10 has 2 of 5 wins, and 16 with its 9 halves must
    // count as nearer.
    CHECK(FirstIds(Main, 3) == std::vector{20, 16, 10});

    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Goals, 2);       // of 8 goals
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MatchesWon, 1);  // of 3 wins
    // Mission 0 can be claimed already. After it 1 of 3 wins (0.33) is nearer than 2 of 8 goals
    // (0.25), although the goals were counted first.
    CHECK(FirstIds(Daily, 3) == std::vector{0, 2, 5});
    MissionLogic::Claim(Daily, 0);
    const std::vector ids = FirstIds(Daily, 12);
    CHECK(ids.back() == 0);
    CHECK(std::ranges::find(ids, 1) > std::ranges::find(ids, 6));  // ranked matches are closed yet, substitutions never
}

TEST_CASE("Missions: a whole day pays 120 points and each chest once") {
    StartOnTheHub();
    RewardPreferences::SetRewardDailyMission({0, 0});  // a short one
    // Neither a mission without progress nor a chest without points may pay.
    CHECK_FALSE(MissionLogic::Claim(Daily, 1));
    CHECK_FALSE(MissionLogic::ClaimChest(0));
    // There are thirteen types but twelve missions; a count of 10 finishes whichever of them the
    // day holds.
    for (int type = 1; type <= 13; type++) DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Type(type), 10);
    const Gains gains;
    // The second round must add nothing, neither points nor rewards.
    for (int twice = 0; twice < 2; twice++) {
        for (int id = 0; id < 12; id++) MissionLogic::Claim(Daily, id);
        for (int chest = 0; chest < 5; chest++) MissionLogic::ClaimChest(chest);
    }
    CHECK(RewardPreferences::GetPointDailyMission() == 120);
    CHECK(gains.Amounts() == Reward{.coins = 2500, .standard = 3, .silver = 1, .energy = 55});
    CHECK(LocalCachingHome::ListMissionDone.size() == 12);
}

TEST_CASE("Missions: the last chest opens without what a late career can't do every day") {
    StartOnTheHub();
    int points = 0;
    using namespace DailyMissions;
    // Adds up the points of the missions that remain without tactic levels, rank-ups and ranked
    // matches. If the sum fell below fullPoints, a club with nothing left to level could not open
    // the last chest.
    for (const DailyMission& mission : DailyMissionRepository::GetAllDailyMissions())
        if (mission.TYPE != TacticLevels && mission.TYPE != RankUps && mission.TYPE != RankedMatches) points += mission.POINT;
    CHECK(points >= MissionConfig::fullPoints);
}

TEST_CASE("Missions: every step of every main mission can be finished, and pays what its table says") {
    StartOnTheHub();
    Reward expected;
    const Gains gains;
    for (const Mission& first : MissionLogic::List(Main)) {
        CAPTURE(first.id);
        // A main mission's id is also its type here: the same number picks the steps, the progress
        // and the claim. Adding the step's whole target finishes it whatever progress it starts
        // with.
        for (const MissionMainIncrease& step : MissionMainIncreaseRository::GetListByType(first.id)) {
            MainMissionRepository::UpdateListMissionsByType(MainMissions::Id(first.id), step.TARGET);
            REQUIRE(MissionLogic::Claim(Main, first.id));
            expected += {.coins = step.COIN, .gems = step.GOLD};
        }
        // Once the last step is claimed there is nothing left to pay.
        CHECK_FALSE(MissionLogic::Claim(Main, first.id));
    }
    CHECK(gains.Amounts() == expected);
    MissionScreen::Open(Main);
    Pass(0.5);
    CHECK(Sees("You have finished every mission."));
}

TEST_CASE("Missions: steps that the club has passed already count") {
    StartOnTheHub();
    CompetitionPreferences::SetLeagueCampaign(9);
    CompetitionPreferences::SetIndexInLeague(6);
    // Just the open step is finished by hand. The claims after it must find the later steps
    // finished by what the club has reached.
    for (const int id : {5, 7}) Finish(id);
    // With league 9 set, eight steps can be claimed. The next one doesn't start from nothing: with
    // the index at 6, it stands at 5.
    CHECK(ClaimWhileReady(5) == 8);
    CHECK(MissionLogic::Find(Main, 5)->completed == 5);
    CHECK(ClaimWhileReady(7) == 2);

    CompetitionPreferences::SetLeagueCampaign(55);
    CampaignResultRepository::AddDataToTable(1, 1, 55, 1133, "S", 2, 0);
    Finish(5);
    // With league 55 set and a result stored in it, 47 more steps are ready, 8 + 47 = 55 in all.
    CHECK(ClaimWhileReady(5) == 47);

    Database::Execute("UPDATE Footballer SET LEVEL = 29");
    // Two footballers reach 30 and all others stay at 29. Four steps can then be claimed, and the
    // step after them stands at 2, the number of those at 30.
    Database::Execute("UPDATE Footballer SET LEVEL = 30 WHERE ID IN (SELECT ID FROM Footballer LIMIT 2)");
    MissionLogic::CheckMissionMainType11();
    CHECK(ClaimWhileReady(11) == 4);
    CHECK(MissionLogic::Find(Main, 11)->completed == 2);
}

TEST_CASE("Missions: every Go leads to its screen, or says what is missing") {
    StartOnTheHub();
    // Starts from the mission screen each time, as a player would. A result of "MissionScreen"
    // therefore means that the route led nowhere and left at most a notice.
    const auto go = [](MissionKind kind, int type) {
        ScreenManager::Instance->HideAll();
        MissionScreen::Open(kind);
        Pass(0.3);
        MissionRoutes::GoTo(kind, type);
        Pass(0.4);
        return CurrentScreen();
    };
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // Saves the tutorial steps that decide which screens are open. The same steps object is
    // reused, so values that aren't set here stay as they were read.
    const auto setSteps = [&](int transfers, int others) {
        steps.Transfer_1 = transfers;
        steps.SquadlistStep_1 = steps.ClubStep_1 = others;
        steps.Gacha_1 = 1;
        TutorialPlayerPrefef::SaveTutorialData(steps);
    };
    // Both states must refuse in the same way, so each notice is asked for twice.
    for (const auto& [transfers, others] : {std::pair(0, 0), {1, 2}}) {  // locked, and open with a lesson to come
        setSteps(transfers, others);
        for (const auto& [type, notice] : std::map<int, std::string>{{2, "Transfers is unlock at level 3"},
                                                                     {3, "Play 1 more Campaign Match to unlock Squadlist"},
                                                                     {4, "Club is unlock at level 5"},
                                                                     {24, "You need to login"}}) {
            CHECK(go(Main, type) == "MissionScreen");
            CHECK(Sees(notice));
        }
    }

    setSteps(2, 3);
    // No frame passes, so the screens are made but never loaded.
    const auto leadsTo = [](MissionKind kind, int type) {
        // The sign of success is a new last child below the ScreenManager. A route that makes no
        // screen gives an empty name.
        const int before = ScreenManager::Instance->object().ChildCount();
        MissionRoutes::GoTo(kind, type);
        const Object& screens = ScreenManager::Instance->object();
        return screens.ChildCount() > before ? screens.Children().back()->name : "";
    };
    CHECK(go(Main, 8) == "NewHomeScreen");
    CHECK(go(Daily, 13) == "SquadListScreen");
    // The standard contract is asked for again after the gold one, to show that each Go sets its
    // own choice and doesn't keep that of the visit before.
    for (const auto& [kind, type, contract] : {std::tuple{Main, 17, ContactTypeEnum::Standard_Contact},
                                               {Daily, 3, ContactTypeEnum::Gold_Contact},
                                               {Main, 17, ContactTypeEnum::Standard_Contact}}) {
        CHECK(go(kind, type) == "GachaScreen");
        CHECK(GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN == contract);
    }
    CHECK(go(Daily, DailyMissions::RankedMatches) == "MissionScreen");
    CHECK(Sees("Sign in and reach level 20 to play ranked matches"));
    // The mission screen must be gone before the routes are tried without it, and hiding takes a
    // moment. The user and the level 20 set next are what the notice above asked for.
    ScreenManager::Instance->HideAll();
    Pass(0.3);
    ProfilePreferences::SetUserIdPlayer("somebody");
    ProfilePreferences::SetPlayerLevel({20, 0}, false);
    CHECK_FALSE(MissionScreen::Instance);
    for (const MissionKind kind : {Main, Daily})
        for (const Mission& mission : MissionLogic::List(kind)) {
            // The same number means another mission in the other table, so each kind has its own
            // exceptions. Main type 8 was checked by name above.
            if (kind == Main ? mission.type == 8 || mission.type == 9 : mission.type == 11) continue;
            CAPTURE(mission.caption);
            CHECK(leadsTo(kind, mission.type) != "");
        }
}

TEST_CASE("Missions: two taps on a row claim one step") {
    StartOnTheHub();
    // Far more wins than the 5 of the first step, so the row is ready to be claimed.
    MainMissionRepository::UpdateListMissionsByType(MainMissions::MatchesWon, 100);
    MissionScreen::Open(Main);
    Pass(0.6);
    const auto row = AllOf<MissionItem>().at(0);
    row->ClickButton();
    row->ClickButton();
    // The counter of claimed steps for mission 10 has gone up once, not twice.
    CHECK(PlayerPreferConfigNew::GetIncreaseMission().at(10) == 1);
    Pass(0.5);
    CHECK(Shown("tmpMission").at(0) == "Win 10 matches");
    // The same row now shows the next step, and must be fully visible again after the claim.
    CHECK(row->Find<Group>()->Opacity() == 1);
}

TEST_CASE("Missions: notices are told once, and an older check doesn't cut newer ones off") {
    StartOnTheHub();
    Pass(1);
    NoticeMissionPanel& panel = *Object::Root().FindBelow<NoticeMissionPanel>();
    const auto captions = [&] { return Shown("tmpMissionName", panel.object()); };
    LocalCachingHome::ListMissionDone = {{1, "first"}};
    panel.CheckNoticeMission();
    Pass(3);
    // The entries b and c share the id 2, and both must be told.
    LocalCachingHome::ListMissionDone = {{1, "a"}, {2, "b"}, {2, "c"}};
    panel.CheckNoticeMission();
    Pass(1);
    panel.CheckNoticeMission();
    Pass(3.6);
    // The captions still stand 4.6 seconds after the second check, though the first began 7.6
    // seconds ago and a third came in between.
    CHECK(captions() == std::vector<std::string>{"a", "b", "c"});
    Pass(0.3);
    // Another check must not bring back what has been told.
    panel.CheckNoticeMission();
    CHECK(captions().empty());
}

TEST_CASE("Missions: a row of the hub shows its mission, and opens its tab until it is claimed") {
    StartOnTheHub();
    const auto row = AllOf<MissionItemHome>().at(0);
    // The row gets a mission that is already claimed, so a click on it must open nothing.
    MissionLogic::Claim(Daily, 0);
    row->SetDataMission(Daily, 0);
    row->ClickToMission();
    CHECK_FALSE(MissionScreen::Instance);

    MainMissionRepository::UpdateListMissionsByType(MainMissions::MatchesWon, 3);
    // Language 6 reads the VIETNAMESE column, so the row and the mission screen are both compared
    // with that caption.
    ProfilePreferences::SetLanguageGame(6);
    row->SetDataMission(Main, 10);
    const std::string caption = MainMissionRepository::GetMainMissionByID(MainMissions::MatchesWon)->VIETNAMESE;
    CHECK(Shown({}, row->object()) == std::vector<std::string>{caption, "(3/5)", "x500"});
    row->ClickToMission();
    Pass(0.5);
    CHECK(std::ranges::count(Shown("tmpMission"), caption) == 1);

    MainMissionRepository::UpdateListMissionsByType(MainMissions::MatchesWon, 4);  // two more than it asks for
    row->SetDataMission(Main, 10);
    // The 3 + 4 = 7 wins are shown as no more than the 5 that the step asks for.
    CHECK(Shown({}, row->object()).at(1) == "(5/5)");
}

TEST_CASE("Missions: each has room on the narrowest phone's hub, in every language and at every step") {
    StartOnTheHub();
    const auto daily = DailyMissionRepository::GetAllDailyMissions();
    const auto steps = Database::Query<MissionMainIncrease>("SELECT * FROM MissionMainIncrease");
    for (int language = 0; language < std::ssize(Texts::languages); language++) {
        Texts::Select(language);
        Pass(0.1);
        // The row is looked up again for each language, after a moment in which the hub can take
        // the new texts on.
        const auto name = AllOf<MissionItemHome>().at(0)->object().FindChild("tmpMissionName")->Find<Text>();
        // The check means something only at this width; on a wider row a caption that is too long
        // could pass.
        REQUIRE(name->rect().Width() == 332);
        // Takes daily missions and main steps alike, as InLanguage reads the caption of either.
        const auto check = [&](const auto& mission) {
            name->SetText(InLanguage(mission, language));
            CHECK_MESSAGE(!name->IsCut(), Texts::Code(), ": ", name->GetText());
        };
        std::ranges::for_each(daily, check);
        std::ranges::for_each(steps, check);
    }
}

TEST_CASE("Missions: missions and chests are claimed on their screen") {
    StartOnTheHub();
    // The points are set without any claims behind them, and 5 of 8 goals leave that mission
    // unfinished.
    RewardPreferences::SetPointDailyMission(35);
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Goals, 5);
    const Gains gains;
    CHECK(PlayJourney("rewards/missions") == "");
    CHECK(gains.Amounts() == Reward{.coins = 1100, .gems = 10, .energy = 10});
}

TEST_CASE("Missions: whoever stands on them over midnight sees the new day's") {
    StartOnTheHub();
    // That is 23:59:35 on the fixture's own day, so midnight falls within the journey.
    WakeAt(CustomTimeManager::GetCurrentTime().Date().AddDays(1).AddSeconds(-25));
    for (int type = 1; type <= 13; type++) DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Type(type), 10);
    CHECK(PlayJourney("rewards/missions-midnight") == "");
    // All missions of the old day were finished, so a row that was claimed or faded out then must
    // be back, visible and whole.
    const auto rows = AllOf<MissionItem>(Object::Root().FindBelow<DailyMissionPanel>()->object());
    REQUIRE(rows.size() == 12);
    for (const auto& row : rows) CHECK((row->IsActive() && row->Find<Group>()->Opacity() == 1));
}
