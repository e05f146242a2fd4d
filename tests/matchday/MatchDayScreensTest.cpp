/*
 * Walks through the screens before and after a match, mostly by recorded journeys, and checks
 * between them the energy, coins and match choice that lie behind the pages. A test starts the
 * game with StartWith, sets the preferences and the kind of match, and only then opens the screen,
 * which reads them. For the pages after a match, EndPage prepares a finished match by hand and
 * shows its result, so no match has to be played. The earlier versions of both screens are covered
 * too, and the last test presses on at random.
 */
#include <doctest/doctest.h>

#include "gameplan/style/TeamStyleCtrl.h"
#include "match/rules/MatchDeck.h"
#include "matchday/EndMatchScreen.h"
#include "matchday/older/EndMatchFinal.h"
#include "matchday/older/PrepareMatchScreen.h"
#include "matchday/prepare/PrepareScreen.h"
#include "matchday/result/CoachDivisionPanel.h"
#include "matchday/result/GoalItem.h"
#include "matchday/result/PlayerLevelUpEndMatch.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/StartedGame.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Button.h"
#include "ui/Canvas.h"
#include "ui/Layout.h"
#include "ui/script/Seen.h"

namespace {
// Stores all the steps in one go, so that hints for beginners stay out of the way; tests that want
// a beginner save an empty set instead.
void FinishTutorial() { TutorialPlayerPrefef::SaveTutorialData({1, 1, 1, 1, 1, 1, 3, 1, 3, 1, 2}); }

void SetNations(const char* nation) { Database::Execute("UPDATE Information SET NATIONAL = ?", std::string(nation)); }

// The page as the match screen holds it, after a match against the campaign's second club.
struct EndPage {
    Ref<EndMatchScreen> page;
    // Counts how often the page asked to leave, and holds the last shortcut taken; -1 means none.
    int left = 0, shortcut = -1;

    // The order matters: the choice of the match feeds its preparation, the kick-off needs the
    // prepared deck, and the page is built last, on the finished score, figures and goals.
    EndPage(MatchKind kind, int myScore, int opponentScore) {
        MatchSource::Choose(kind, 2);
        MatchPreparation::SetPreDataMatch();
        MatchDeck::KickOff();
        EndMatchAt(myScore, opponentScore);
        MatchFigures::Current() = UsualFigures();
        const int rival = LocalCachingMatch::listOpFootballer.back()->id;
        // Goals come in minutes 12, 42, 72 and so on, each by another player from the end of the
        // eleven, so myScore can't go above 11.
        for (int goal = 0; goal < myScore; goal++)
            LocalCachingMatch::ListGoals.push_back(
                {std::to_string(12 + 30 * goal) + "'", LocalCachingMatch::listMainFootballer.at(10 - goal)->id, true});
        // The opponent's last footballer scores the first goal, and further ones carry the id -1
        // instead of a player. The goals are appended, so a test that builds a second page has to
        // clear the list.
        for (int goal = 0; goal < opponentScore; goal++) LocalCachingMatch::ListGoals.push_back({"90 + 3'", goal ? -1 : rival, false});

        // Created inactive and switched on only when the page has its listeners and the full-time
        // call behind it.
        const Ref<Object> holder = Object::Create("match", &Object::Root(), false);
        holder->rect.Stretch();
        page = Layout::Instantiate("matchday/EndMatchScreen", holder.Get())->Find<EndMatchScreen>();
        // Both listeners hold the address of this EndPage, so it must stay where it is and outlive
        // the page's calls.
        page->onLeave.Add([this] { left++; });
        page->onShortcut.Add([this](int screen) { shortcut = screen; });
        page->OnFullTime("93:12");
        holder->SetActive(true);
    }
};

}  // namespace

TEST_CASE("Match day: the screen before a match compares, refuses without energy, and takes it once") {
    StartWith(0);
    TutorialPlayerPrefef::SaveTutorialData({});
    // One short of the 5 that the match costs, so the journey ends in a refusal and the 4 are
    // still there.
    ProfilePreferences::SetEnergy(4, true);
    MatchSource::Open(MatchKind::Campaign, 1);
    CHECK(PlayJourney("matchday/before-the-match") == "");
    CHECK(ProfilePreferences::GetEnergy() == 4);

    ProfilePreferences::SetEnergy(12, true);
    PrepareScreen::Instance->GoToMatch();
    // The second tap comes before the screen has changed and must not pay again: 12 - 5 = 7.
    PrepareScreen::Instance->GoToMatch();
    Pass(1);
    CHECK(ProfilePreferences::GetEnergy() == 7);
    CHECK(ScreenManager::Instance->Current()->object().name == "MatchScreen");
    CHECK_FALSE(PrepareScreen::Instance);
}

// The chosen match has to survive two other screens, and a style changed on the way has to reach
// the copy that the match uses.
TEST_CASE("Match day: a visit to the game plan and the hub keeps the match, and its play style is played") {
    StartWith(0);
    FinishTutorial();
    MatchSource::Open(MatchKind::Replay, 1);
    Pass(0.5);
    PrepareScreen::Instance->EditClub();
    Pass(0.5);
    const Ints before = CompetitionPreferences::GetTeamPlayStyle();
    const auto style = ScreenManager::Instance->Current()->FindBelow<TeamStyleCtrl>();
    style->object().SetActive(true);
    style->Click(-before.at(0));
    style->UpdateTeamStyle();
    ScreenManager::Instance->Hide("GamePlanScreen");
    // Back to the hub in full before the kick-off, so the kind and the opponent can't come from a
    // page that simply stayed open.
    NewHomeScreen::Instance->Load();
    Pass(0.5);
    PrepareScreen::Instance->KickOff();
    CHECK(CompetitionPreferences::GetMatchTeamPlayStyle().at(0) != before[0]);
    CHECK(std::pair{MatchSource::Played(), LocalCachingMatch::otherTeamId} == std::pair{MatchKind::Replay, 1});
}

TEST_CASE("Match day: the daily match's condition is tested at the tap") {
    StartWith(0);
    FinishTutorial();
    LocalCachingHome::DailyMatch = {.TeamId = 7, .Condition = 1};
    // No footballer meets condition 1 now, so the match is refused and the energy stays at 30.
    SetNations("Peru");
    MatchSource::Open(MatchKind::Daily);
    CHECK(PlayJourney("matchday/daily-match-refused") == "");
    CHECK(ProfilePreferences::GetEnergy() == 30);

    // The page isn't opened again. The squad changes beneath it, and the same button now lets the
    // match begin and takes 5 of the 30.
    SetNations("Brazil");
    NewHomeScreen::Instance->LoadData();
    PrepareScreen::Instance->KickOff();
    PrepareScreen::Instance->GoToMatch();
    CHECK(ProfilePreferences::GetEnergy() == 25);
    CHECK(MatchSource::Played() == MatchKind::Daily);
    CHECK(LocalCachingMatch::otherTeamId == 7);
}

TEST_CASE("Match day: a daily match that was won shows its score") {
    StartWith(0);
    FinishTutorial();
    LocalCachingHome::DailyMatch = {7, 3, 1, 2, 6, 1, 1};
    MatchSource::Open(MatchKind::Daily);
    CHECK(PlayJourney("matchday/daily-match-played") == "");
    // A daily match that has been won isn't paid for again.
    CHECK(ProfilePreferences::GetEnergy() == 30);
}

TEST_CASE("Match day: leaving a ranked match is asked for") {
    StartWith(0);
    FinishTutorial();
    // The ranked match needs its opponent stored before the screen opens.
    SaveRankedOpponent();
    MatchSource::Open(MatchKind::Ranking);
    CHECK(PlayJourney("matchday/before-a-ranked-match") == "");
}

TEST_CASE("Match day: the result shows every goal of a high win") {
    StartWith(0);
    const EndPage end(MatchKind::Replay, 9, 4);
    Pass(5);
    // A picture is taken only if SHOTS names a folder; the test doesn't depend on it.
    if (const char* folder = std::getenv("SHOTS")) Canvas::Shot(std::filesystem::path(folder) / "high-win.png");
    std::vector<Ref<GoalItem>> goals;
    end.page->object().FindAll(goals);
    // Counts the rows that have a visible height, not just those that exist: 9 + 4 = 13, so a row
    // cut off by the list would be missed.
    CHECK(std::ranges::count_if(goals, [](const auto& goal) { return Seen::VisiblePart(goal->object()).size.y > 0; }) == 13);
}

TEST_CASE("Match day: the pages after a win only show what was paid at full time") {
    StartWith(0);
    FixRewards();
    const int striker = DeckPrefers::GetDeckData()->ListMain.at(1)->_id;
    // The striker is one point short of a level, so the match surely lifts him, while the others
    // start with 2 points.
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET LEVEL = CASE ID WHEN ? THEN ? ELSE 2 END", striker,
                      MatchExperience::GetRequirement(0) - 1);
    Database::Execute("UPDATE Footballer SET LEVEL = 90 WHERE ID = ?", DeckPrefers::GetDeckData()->ListMain.at(2)->_id);
    const int before = FinancePreferConfig::LoadCoinBuget();
    EndPage end(MatchKind::Campaign, 3, 1);
    // Building the page has already paid the 800, since EndPage makes the full-time call.
    CHECK(FinancePreferConfig::LoadCoinBuget() == before + 800);
    // A second full-time call must not pay again; the sum is checked once more at the end.
    end.page->OnFullTime("93:12");
    CHECK(PlayJourney("matchday/after-a-win") == "");
    std::vector<Ref<PlayerLevelUpEndMatch>> players;
    end.page->object().FindAll(players);
    const auto gainOf = [&](int place) { return players.at(place)->object().FindChild("bonusText")->Find<Text>()->ShownText(); };
    CHECK(gainOf(1) == "+9");
    CHECK(gainOf(2) == "");  // he can't rise any more
    // The goal on the right was scored by the opponent's last footballer, as EndPage sets it, so
    // his rating is the one to expect.
    CHECK(TextOf(*end.page->object().FindChild("goalsRight"), "tmpOvr") ==
          std::to_string(LocalCachingMatch::listOpFootballer.back()->attribute));
    end.page->NextStep();
    CHECK(end.left == 1);
    CHECK(FinancePreferConfig::LoadCoinBuget() == before + 800);
}

// The panel names what is still missing for the next division: first the level, 210 of 225, then,
// once 225 is reached, the wins, 640 of 650. In the last division only the level is left.
TEST_CASE("Match day: a coach who has reached the top hears of no next division") {
    StartWith(0);
    const EndPage end(MatchKind::Campaign, 3, 1);
    const auto panel = end.page->object().FindBelow<CoachDivisionPanel>();
    const auto shows = [&](const char* field) { return panel->object().FindChild(field)->Find<Text>()->ShownText(); };
    panel->Show({.division = CoachDivision::Last - 1, .level = 210, .exp = 60, .need = 150});
    CHECK(shows("currentLevelText") == "Lv 210/225");
    CHECK(panel->object().FindChild("nextDivisionImage")->IsActive());
    CHECK_FALSE(panel->object().FindChild("promoted")->IsActive());
    // The sign for a promotion follows isPromoted alone, and the next call without it takes it
    // away again.
    panel->Show({.division = 2, .level = 5, .need = 150, .isPromoted = true});
    CHECK(panel->object().FindChild("promoted")->IsActive());
    panel->Show({.division = CoachDivision::Last - 1, .level = 225, .wins = 640, .exp = 60, .need = 150});
    CHECK(shows("currentLevelText") == "Wins 640/650");
    panel->Show({.division = CoachDivision::Last, .level = 300});
    CHECK(shows("currentLevelText") == "Lv 300");
    CHECK(shows("increaseExpText") == "");
    CHECK_FALSE(panel->object().FindChild("nextDivisionImage")->IsActive());
}

TEST_CASE("Match day: a defeat leads to the squad, and a beginner gets a hint instead") {
    StartWith(0);
    FixRewards();
    FinishTutorial();
    EndPage end(MatchKind::Campaign, 0, 2);
    CHECK(PlayJourney("matchday/after-a-defeat") == "");
    // The defeat ends by the shortcut and not by leaving, so left is still 0.
    CHECK(std::pair(end.shortcut, end.left) == std::pair(1, 0));
    // The parent is the holder that EndPage made; it goes before the second page is put up.
    end.page->object().Parent()->Destroy();

    TutorialPlayerPrefef::SaveTutorialData({});
    // The two goals conceded above would otherwise be listed with the 0-0.
    LocalCachingMatch::ListGoals.clear();
    SaveRankedOpponent();
    const EndPage beginner(MatchKind::Ranking, 0, 0);
    CHECK(PlayJourney("matchday/after-a-first-draw") == "");
}

TEST_CASE("Match day: a draw is called one, and a cup tie that isn't won is replayed unless new cups have begun") {
    StartWith(0);
    FinishTutorial();
    struct Case {
        MatchKind kind;
        int hoursLeft, conceded;
        const char* key;
    };
    // The user scores 1 each time, so 1 conceded is a draw and 2 a defeat. An hour left means the
    // cup is still on and its tie is replayed; -1 means its time has passed, and the plain words
    // for a draw or a defeat are used. A draw in the daily league has no replay to announce.
    for (const auto& [kind, hoursLeft, conceded, key] :
         {Case{MatchKind::Cup, 1, 1, "A draw: the tie is replayed."}, Case{MatchKind::Cup, -1, 1, "Draw"},
          Case{MatchKind::DailyLeague, 1, 1, "Draw"}, Case{MatchKind::Cup, 1, 2, "The tie is replayed."},
          Case{MatchKind::Cup, -1, 2, "Not this time"}}) {
        PlayerPreferConfigNew::SetTimeExhibition(CustomTimeManager::GetCurrentTime().AddHours(hoursLeft));
        const EndPage end(kind, 1, conceded);
        end.page->NextStep();
        // The key is compared and not the shown text, so the language doesn't matter.
        CHECK(end.page->object().FindChild("txtLose")->Find<Text>()->Key() == key);
        end.page->object().Parent()->Destroy();
        LocalCachingMatch::ListGoals.clear();
    }
}

// This screen takes 8 energy where the newer one takes 5, so the 7 set here are one too few and
// the 8 set further down are just enough.
TEST_CASE("Match day: the earlier screen before a match") {
    StartWith(0);
    CampaignResultRepository::AddDataToTable(0, 0, 1, 1, "A", 2, 0);
    CompetitionPreferences::SetDiffExhibition(-1);
    ProfilePreferences::SetEnergy(7, true);
    RewardPreferences::SetEnergyAds(1);
    MatchSource::Choose(MatchKind::Replay, 1);
    ScreenManager::Instance->Show("PrepareMatchScreen");
    CHECK(PlayJourney("matchday/older-before-the-match") == "");

    PrepareMatchScreen::Instance->PlayerTut();
    const Ref<Object> hint = Object::Root().FindChild("Tut1");
    REQUIRE(hint);
    // Asked of the whole tree, since the hint can also be hidden by switching off an object above
    // it.
    CHECK(hint->IsActiveInTree());
    // The button that closes the hint sits on its parent.
    hint->Parent()->Find<Button>()->Click();
    CHECK_FALSE(hint->IsActiveInTree());

    ProfilePreferences::SetEnergy(8, true);
    Object::Root().FindChild("btnKickOff")->Find<Button>()->Click();
    Pass(1);
    CHECK(ProfilePreferences::GetEnergy() == 0);
    CHECK(ScreenManager::Instance->Current()->object().name == "MatchScreen");
}

TEST_CASE("Match day: the earlier summary runs through a level and pays nothing") {
    StartWith(0);
    FixRewards();
    LocalCachingHome::PlayerLevel = {1, 20};
    MatchSource::Choose(MatchKind::Campaign, 2);
    const MatchOutcome outcome = PlayMatch(2, 0);
    // Read after the match has been paid, so anything the summary itself added would show.
    const int coins = FinancePreferConfig::LoadCoinBuget();
    Layout::Instantiate("matchday/older/EndMatchFinal", &Object::Root())->Find<EndMatchFinal>()->RunFinal(outcome);
    CHECK(PlayJourney("matchday/older-after-the-match") == "");
    CHECK(FinancePreferConfig::LoadCoinBuget() == coins);
}

TEST_CASE("Match day: a random player before the match") {
    // 150 random steps that set out from the daily match's screen.
    CHECK(RandomPlayer::Play({.steps = 150, .enter = [] { MatchSource::Open(MatchKind::Daily); }}) == "");
}
