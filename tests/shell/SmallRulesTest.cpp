/*
 * Checks unrelated rules through one table: each function plays its rule and returns what came of
 * it as a string, which the test compares with the expected one. All of them share a single
 * started game and run in the table's order, and nothing here undoes what they change in the
 * wallet, the preferences or the database. Between two rules only the screens are hidden.
 */
#include "data/missions/DailyMissionRepository.h"
#include "events/timeline/TimeLineEventController.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "leagues/season/rules/SeasonClock.h"
#include "onboarding/FirstRun.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/OnScreen.h"
#include "ui/Layout.h"

namespace {
// The question before he leaves, and what is left of 100 winter points: after that, and after a defeat.
std::string PlayMatchesOfHardRoad() {
    const auto nodes = TimelineLogic::NodesOf(TimelineLogic::NewYear);
    // The result is dereferenced unchecked, so the New Year road must contain at least one match
    // of the hard road.
    const EventNew node = *std::ranges::find_if(nodes, [](const EventNew& n) { return n.ISMATCH && TimelineLogic::IsHardRoad(n); });
    PlayerPreferConfigNew::SetNewYearMAIN2(node.INDEX);
    // Adds the difference, which may be negative: with 130 held it adds -30. The count thus starts
    // at exactly 100.
    Wallet::Add(RewardKind::WinterPoints, 100 - Wallet::Held(RewardKind::WinterPoints));
    std::string result;
    // Leaving comes first and must cost nothing, so the defeat starts from 100 too. The expected
    // "100 92" means that only the defeat takes 8 points.
    for (const bool isLost : {false, true}) {
        ShowMatch(MatchKind::TimelineEvent, node.TEAMID);
        if (isLost) {
            EndMatchAt(0, 1);
            MatchScreen::Instance->FullTime("90:00");
        } else {
            MatchScreen::Instance->CheckQuitGame();
            // The question has to be read before QuitGame.
            result = Shown("tmpWarning").at(0);
        }
        MatchScreen::Instance->QuitGame();
        Pass(1);
        result += " " + std::to_string(Wallet::Held(RewardKind::WinterPoints));
    }
    return result;
}

// The rating of a captain who had the armband, and of him who gets it.
std::string PickCaptain() {
    const auto pick = [] { IPitchFormationHandleImpl::AutoPickDeckRole(FormationLogic::GetDefaultFormation()); };
    pick();
    const DeckPlayers starters = LocalCachingHome::ListMainFootballer;
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TEAMROLEID = 0");
    // The comparison counts as 1 or 0, so each player gets 60 and only the starter at index 4 gets
    // 61.
    Database::Execute("UPDATE PlayersUse SET OVR = 60 + (ID = ?)", starters.at(4)->_id);
    // The armband goes to a player rated 60, so a pick that merely kept the present captain would
    // give "60 60".
    LocalCachingHome::ListRoleFootballer.at(0) = starters.at(7);
    // Looks the captain up at each call, so the second call sees whom the pick has chosen.
    const auto rating = [] {
        return std::to_string(PlayerRepository::GetPlayerByIdx(LocalCachingHome::ListRoleFootballer.at(0)->_id)->OVR);
    };
    const std::string before = rating();
    pick();
    return before + " " + rating();
}

// What the notice ends with, if it was a shorter number in between.
std::string CountStrength() {
    const auto notice = Layout::Instantiate("shell/widgets/Notice", &Object::Root());
    notice->Find<PopupAnimCS>()->StartDeactivation(2300, true, 100, 2400);
    Pass(0.1);
    const std::string early = TextOf(*notice, "txtCs");
    Pass(0.5);
    const std::string late = TextOf(*notice, "txtCs");
    notice->Destroy();
    // Counting from 0, the early text is still below 1,000 and shorter, so the late one is
    // returned. Had the count begun at 2,300, both would be equally long and the early one, not
    // yet 2,400, would fail the comparison.
    return early.size() < late.size() ? late : early;
}

std::string StoreNames() {
    // Blanks at the start, inside and at the end must all survive; the bar makes those at the ends
    // visible.
    FirstRun::StoreNames(" Al  Bo ", "Lions  ");
    return ProfilePreferences::GetPlayerName() + "|" + ProfilePreferences::GetTeamName();
}

std::string PointsOfDailyMissions() {
    std::string points;
    // Ids 0 to 11 must all exist, as each result is dereferenced unchecked.
    for (int id = 0; id < 12; id++) points += std::to_string(DailyMissionRepository::GetDailyMissionById(id)->POINT) + " ";
    return points;
}

std::string DaysLeft() {
    std::string days;
    // The first day, one in between and the last: 38 less the match day gives 37, 33 and 0.
    for (const int matchDay : {1, 5, 38}) days += std::to_string(SeasonClock{.matchDay = matchDay}.DaysLeft()) + " ";
    return days;
}

// The tab at first, and back from another page.
std::string OpenWinterEvent() {
    PlayerPreferConfigNew::SeClaimRewardEndMatch({1, 0});  // nothing is left on the Christmas road
    ScreenManager::Instance->Show("EventNewScreen");
    Pass(0.5);
    // The fireworks are active only on the New Year tab, which tells the two apart.
    const auto tab = [] { return std::string(Object::Root().FindChild("objFireworks")->IsActive() ? "New Year " : "Christmas "); };
    const std::string first = tab();
    TimeLineEventController::Instance->CLickButtonTab(1);
    // Another screen is laid over the event and hidden again. The tab chosen before must still be
    // open, not the one of the first opening.
    const auto above = ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    above->HideScreen();
    Pass(0.5);
    return first + tab();
}
}  // namespace

TEST_CASE("Small rules of many features") {
    // The date is fixed before the game starts, so the rules don't depend on the day of the test
    // run.
    Clock::Set(DateTime(2025, 1, 2, 12));
    StartOnTheHub();
    PassMatchTutorials();
    const struct {
        std::string rule;
        std::string (*play)();
        const char* expected;
    } rules[]{
        {"only who loses a match of the hard road pays for it", PlayMatchesOfHardRoad, "The match will not count. 100 92"},
        {"an automatic pick looks for the best captain, whoever it was", PickCaptain, "60 61"},
        {"a new strength is counted from 0", CountStrength, "Strength: 2,400"},
        {"names are kept as they were typed", StoreNames, " Al  Bo |Lions  "},
        {"each daily mission has its points", PointsOfDailyMissions, "10 5 15 10 15 10 15 15 5 10 5 5 "},
        {"a season's days after the match day", DaysLeft, "37 33 0 "},
        {"the winter event opens on Christmas, and keeps its tab", OpenWinterEvent, "Christmas New Year "},
    };
    for (const auto& [rule, play, expected] : rules) {
        CAPTURE(rule);
        CHECK(play() == expected);
        // Takes away the screens a rule has opened, so the next one starts from the hub.
        ScreenManager::Instance->HideAll();
        Pass(0.5);
    }
}
