/*
 * Plays the season league through its screens, from the hub to the results, mostly with the clock
 * set near an edge of the match window. Taps are scripted through Played and PlayJourney, whose
 * empty answer means that all went as written. Frame::Step then lets time jump, and the tests
 * compare what is shown with the days that SeasonLeagueDataManager holds. Where a test sets the
 * clock, it does so before the season's screen is opened.
 */
#include <doctest/doctest.h>

#include "base/Figures.h"
#include "leagues/season/older/PromoteDivisionElement.h"
#include "leagues/season/rules/SeasonTables.h"
#include "leagues/season/screen/MainPanelUi.h"
#include "leagues/season/screen/MatchesPanelUi.h"
#include "leagues/season/screen/SeasonLeagueScreen.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/ClubLabel.h"
#include "state/preferences/ProfilePreferences.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/Played.h"
#include "tests/fixtures/Ratings.h"
#include "tests/leagues/Season.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Layout.h"

// A club that is far the strongest, one point before a promotion.
static void PlayFirstMatchAt(DateTime time) {
    StartOnTheHub();
    SetRandomSeed(1);  // even he loses one match in fifty
    SetDeviceTo(time);
    RateEverybody(300);
    // 54 is the first value of the next division, so a single point from this match is enough.
    SaveExperience(0, 53);
    CHECK(PlayJourney("leagues/season-league") == "");
    CHECK(SeasonLeagueDataManager::Instance->LIST_STATISTIC_MATCH_SEASON_LEAGUES().size() == 1);
}

TEST_CASE("Season: from the window through the match to a promotion") { PlayFirstMatchAt(OnDay(1, 13, 59, 55)); }

TEST_CASE("Season: the same on the first day of a year") { PlayFirstMatchAt(DateTime(2026, 1, 1, 13, 59, 55, DateTime::Kind::Utc)); }

TEST_CASE("Season: who goes home right after the match hears of his promotion at the next visit") {
    StartOnTheHub();
    SetRandomSeed(1);
    SetDeviceTo(OnDay(1, 14, 5));
    RateEverybody(300);
    SaveExperience(0, 53);
    CHECK(Played(R"(tap "League"
        tap "Play"
        tap "Confirm"
        wait 1
        tap home
        screen NewHomeScreen
        tap "League"
        see "Promoted!"
        tap "Continue"
        tap "Last match"
        wait 1)") == "");
    // Keeps the figures of the last match's page, to show below that a second look reads the same
    // record and does not play the match anew.
    const auto figures = Shown();
    CHECK(Played("back\ntap \"Last match\"\nwait 1") == "");
    CHECK(Shown() == figures);
}

TEST_CASE("Season: a look round in the middle of it, and a window that shuts under the question") {
    StartOnTheHub();
    JsonDataManager::Instance->SaveDataJsonFileByType(Season::TimeLifeSeasonLeague{.LastDayFight = "0"},
                                                      TypeJsonData::TimeLifeSeasonLeague);
    SetDeviceTo(OnDay(12, 14, 29, 0));
    CHECK(PlayJourney("leagues/season-midway") == "");
    // Two minutes from 14:29 shut the window while the question stands open. Going on with it then
    // must not play day 13 early: that day is there, but with 18 entries, the user's match still
    // to come.
    Frame::Step(120);
    Object::Root().FindBelow<SeasonLeagueScreen>()->EnableMatchSeasonLeague();
    const auto& days = SeasonLeagueDataManager::Instance->LIST_MATCH_LEAGUE();
    REQUIRE(days.size() == 13);
    CHECK(days.back().size() == 18);
}

TEST_CASE("Season: the results that stand open when the window shuts are the new ones") {
    StartOnTheHub();
    JsonDataManager::Instance->SaveDataJsonFileByType(Season::TimeLifeSeasonLeague{.LastDayFight = "0"},
                                                      TypeJsonData::TimeLifeSeasonLeague);
    // The minute under way counts whole, so from 14:29:50 the window lasts until about 14:30:50
    // and not just to half past. The step of 70 s below goes beyond that.
    SetDeviceTo(OnDay(12, 14, 29, 50));
    Pass(0.5);  // the game's clock follows
    ScreenManager::Instance->Show("SeasonLeagueScreen");
    Pass(0.5);
    const auto screen = Object::Root().FindBelow<SeasonLeagueScreen>();
    screen->OnOpenAllMatchResultScorePanel();
    const auto day = [&] { return Shown("matchDayText", Object::Root().FindBelow<EndMatchResultScorePanel>()->object()); };
    const auto before = day();
    Frame::Step(70);  // a minute that has begun is left to the player
    Pass(0.1);
    CHECK(day() != before);
}

TEST_CASE("Season: when it is over, its page says how it ended") {
    StartOnTheHub();
    for (const int day : {1, 39}) {
        // In the second round 38 days pass in one step, so the whole season goes by unplayed. Only
        // then has the club a place; on day 1 there is none yet.
        if (day > 1) Frame::Step((day - 1) * 24 * 3600);
        ScreenManager::Instance->Show("SeasonLeagueScreen");
        Pass(0.5);
        const auto place = SeasonTables::PlaceOf(Season::userClub, SeasonLeagueDataManager::Instance->LIST_MATCH_LEAGUE());
        const auto texts = Shown();
        CHECK(std::ranges::count(texts, Texts::Format("Matchday {0}", 1)) == (day == 1));
        CHECK(place.has_value() == (day == 39));
        if (place) CHECK(std::ranges::count(texts, Texts::Format("Season over: you finished in place {0}", *place)) == 1);
        CHECK(LookAt("season-day-" + std::to_string(day)) == "");
        ScreenManager::Instance->HideAll();
        Pass(0.5);
    }
}

TEST_CASE_FIXTURE(SeasonClub, "Season: the user never meets his own club") {
    // Tries both ends of the season's own numbers, 1 to 20, and two beyond them. Twenty different
    // crests with the user's among them mean that no other club bears his.
    for (const int own : {1, 2, 20, 21, 230}) {
        ProfilePreferences::SaveTeamID(own);
        std::set<int> crests;
        for (int club = 1; club <= Season::clubCount; club++) crests.insert(ClubLabel::CrestOf(SeasonLooks::LabelOf(club)));
        CHECK(std::pair{crests.size(), crests.contains(own)} == std::pair<std::size_t, bool>{20, true});
    }
}

TEST_CASE("Season: effects are whole percents, and a promotion has its row") {
    // The colour follows the rounded value: 6.999999 reads 7, and a hair below zero is a grey 0
    // and not a red one.
    CHECK(ExternalAtributeUi::CheckValueImpactAttribute(6.999999f) == "<color=#7cff5d>" + Percent(7) + "</color>");
    CHECK(ExternalAtributeUi::CheckValueImpactAttribute(-0.000001f) == "<color=#99999f>" + Percent(0) + "</color>");
    CHECK(ExternalAtributeUi::CheckValueImpactAttribute(-5) == "<color=#ff5d5d>" + Percent(-5) + "</color>");
    const auto row = Template::Load("leagues/season/older/PromotionRow").Make<PromoteDivisionElement>(&Object::Root());
    row->SetUi(3);
    CHECK(row->FindBelow<Text>()->GetText() == "<color=#78787f>" + Texts::Find("Club promoted to ") + "</color>" + Texts::Find("Semi-pro"));
    CHECK(LookAt("older-promotion-row", row->object()) == "");
}

TEST_CASE("Season: the random player finds no fault") {
    const auto enter = [] {
        // Goes to 14:00 on the following day, so the window is open on entering and the clock
        // moves only forward.
        SetDeviceTo(DateTime::UtcNow().Date().AddDays(1).AddHours(14));
        ScreenManager::Instance->Show("SeasonLeagueScreen");
    };
    CHECK(RandomPlayer::Play({.steps = 120, .enter = enter}) == "");
}
