/*
 * Plays matches through the real screens, frame by frame, and compares what the pages show with
 * what the match has stored. A test usually opens the screen with ShowMatch, kicks off with GoLive
 * and then steps frames until the clock reaches a phase or a minute. The screens, the match cache,
 * the preferences and the database are shared state, so whatever a match should find there has to
 * be set before ShowMatch. Longer courses are scripts run by PlayJourney or Played, whose empty
 * answer counts as success.
 */
#include <doctest/doctest.h>

#include "base/Numbers.h"
#include "base/Random.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/lineup/ERole.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "match/board/ControlBoardManager.h"
#include "match/board/TacticalElementInMatch.h"
#include "match/live/NewInMatchScreen.h"
#include "match/live/PlayerDot.h"
#include "match/live/PlayerGoal.h"
#include "match/plan/DeckInstruction.h"
#include "match/plan/PlayerPitch.h"
#include "match/plan/PopupGamePlanController.h"
#include "match/popups/BreakTimeScreen.h"
#include "match/popups/LineupInMatch.h"
#include "match/popups/PopupMatchController.h"
#include "match/popups/SkipMatchScreen.h"
#include "match/popups/Statistics.h"
#include "match/rules/MatchDeck.h"
#include "matchday/prepare/PrepareScreen.h"
#include "matchday/rules/MatchLogicManager.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/notices/PopupEffectPanel.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/Played.h"
#include "tests/fixtures/Ratings.h"
#include "tests/match/Goals.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Canvas.h"

namespace {

using Phase = MatchClock::Phase;

// The constructor runs before the body of each test that uses it, so such a test begins on the hub
// with the match lessons behind it. Tests of the lessons do without it and save an empty tutorial
// record instead.
struct Experienced {
    Experienced() {
        StartOnTheHub();
        PassMatchTutorials();
    }
};

// To the beginning of its clip. False if there is none in half an hour.
bool PlayUpToEarlyGoal() {
    ShowMatch();
    GoLive();
    // A reference, so the loop sees the clock move on. It stops at minute 30 or at a goal's clip
    // that is running, whichever comes first.
    const MatchClock& clock = MatchTimer::Instance->Clock();
    while (clock.Now().Minute() < 30 && !(clock.IsRunning() && clock.Current().IsGoal())) Frame::Step(0.1);
    // Tells which of the two ended the loop: a goal's clip that is only reached in minute 30
    // counts as none.
    return clock.Now().Minute() < 30;
}

// Somebody who opens and closes popups at any moment, puts the phone away, and perhaps skips.
void PlayImpatiently(int framesPerSecond, bool skips) {
    // The rate is the seed, so each rate has its own sequence of taps, and a failure comes back
    // when the same rate is played again.
    RandomStream user(static_cast<std::uint64_t>(framesPerSecond));
    const double frame = 1.0 / framesPerSecond;
    int booked = 0, breaks = 0, cards = 0, skippedGoals = 0;
    // Counts in a local variable by reference, so the subscription has to end before this function
    // returns.
    Subscription booking = MatchLogicManager::OnBooked.Add([&](const auto&) { booked++; });
    ShowMatch();
    GoLive();
    MatchTimer::Instance->ClickSpeedUp();
    const auto popups = PopupMatchController::Instance;
    const auto card = MatchScreen::Instance->FindBelow<PlayerGoal>();
    const auto breakTime = MatchScreen::Instance->FindBelow<BreakTimeScreen>();
    const int skipFrom = user.Between(30, 80);
    const std::array names{"Pause", "SkipMatchPopUp", "PopupStatistics", "PopupSubs", "GamePlanMatch", "PopupFormations"};

    while (MatchPhase() != Phase::Done) {
        // Taken before the frame, so that a card or a break counts once when it appears and not in
        // each frame it stays.
        const bool hadCard = card->IsActive(), hadBreak = breakTime->IsActive();
        const std::string time = MatchTimer::GetCurrentTime(), popup = popups->GetPopup();
        Frame::Step(frame);
        cards += card->IsActive() && !hadCard;
        breaks += breakTime->IsActive() && !hadBreak;
        // Both values date from before the frame: a popup that was open then must have kept the
        // clock where it was. One that opens during the frame isn't held against it.
        if (!popup.empty() && MatchTimer::GetCurrentTime() != time) FAIL("the clock ran behind ", popup);

        // The chances are scaled by the length of a frame, so the habits are the same at each
        // rate. At 30 frames a second this is 1 in 120, a popup about every four seconds; the
        // closing below has 1 in 10, about three times a second.
        if (user.Chance(frame / 4)) popups->OpenPopup(user.Pick(names));
        if (user.Chance(frame * 3)) popups->ClosePopup();
        if (user.Chance(frame / 20)) App::Pause(true), App::Pause(false);
        // Closed twice within one frame, as by a double tap. The second call must not start
        // anything again, which the counts after the loop would show.
        if (breakTime->IsActive() && user.Chance(frame)) breakTime->OnCloseBreakTimePopup(), breakTime->OnCloseBreakTimePopup();
        if (skips && MatchTimer::GetTimeMin() >= skipFrom && user.Chance(frame)) {
            // Goals that a skip adds are booked without a card, so they are counted apart. The
            // difference is 0 where the skip adds none.
            const int before = Goals();
            MatchScreen::Instance->FindBelow<SkipMatchScreen>()->SkipMatchEvent();
            skippedGoals += Goals() - before;
        }
    }
    booking.End();
    CHECK(booked == 1);
    // A skip may pass over the break, but even then it can't show twice.
    CHECK((breaks == 1 || (skips && breaks == 0)));
    CHECK(MatchScreen::Instance->object().FindChild("endMatch")->IsActive());
    // Every goal was either announced by a card or added by a skip: at 3 - 1 with two skipped
    // goals, exactly two cards must have appeared.
    CHECK(cards + skippedGoals == Goals());
    CHECK(std::ssize(LocalCachingMatch::ListGoals) == Goals());
    for (const auto& goal : LocalCachingMatch::ListGoals) {
        // The goal's own flag chooses the list, so a scorer booked for the wrong side isn't found,
        // and one listed twice is noticed as well.
        const MatchPlayers& side = goal.home ? LocalCachingMatch::listMainFootballer : LocalCachingMatch::listOpFootballer;
        CHECK(std::ranges::count(side, goal.player, &PlayerMatch::id) == 1);
    }
}

}  // namespace

TEST_CASE_FIXTURE(Experienced, "Live match: watched and managed from the game plan on") {
    ProfilePreferences::SetPlayerLevel({15, 0}, true);
    ShowMatch();
    CHECK(PlayJourney("match/match") == "");
    // Read anew after the journey: the checks go by what the match has stored, not by what its
    // pages showed.
    const DeckDataMatch deck = MatchDeck::Get();
    CHECK(deck.ListTactical[2] == 1);
    CHECK(deck.formation == 1);
    // The flag marks men in the list of substitutes, so two of them stand for two changes made
    // during the journey.
    CHECK(std::ranges::count(deck.listSub, true, &PlayerMatch::wasSwap) == 2);
}

TEST_CASE_FIXTURE(Experienced, "Live match: watched from half-time to the result") {
    ShowMatch();
    GoLive();
    const auto live = NewInMatchScreen::Instance;
    CHECK(live->object().FindChild("logoLeftPitchImage")->Find<Image>()->GetPicture() == live->Crest(true));  // where the user defends
    MatchTimer::Instance->ClickSpeedUp();
    while (MatchPhase() != Phase::HalfTime) Frame::Step(0.1);
    CHECK(PlayJourney("match/match-second-half") == "");
}

TEST_CASE_FIXTURE(Experienced, "Live match: every page rates an opponent's men as the catalogue does, and the whole bench learns") {
    // Makes the user's copies differ from the catalogue. A page that took an opponent's rating
    // from those copies would otherwise show the right figure by chance.
    RateEverybody(120);                            // in the user's copies alone
    MatchSource::Open(MatchKind::Campaign, 1100);  // who plays far above his ratings
    Pass(0.5);
    PrepareScreen::Instance->CompareTeam();
    Pass(0.5);
    using Ratings = std::multiset<std::string>;
    // Gathers the ratings as a multiset, because pages may list the men in different orders and
    // two men can share a rating. A plain set would hide a man who is missing beside his equal.
    const auto shown = [](const Object& page) {
        std::vector<Ref<PlayerCardPitchHome>> cards;
        page.FindAll(cards);
        Ratings ratings;
        for (const auto& card : cards) ratings.insert(TextOf(card->object(), "tmpOvr"));
        return ratings;
    };
    // Kept as texts before GoToMatch leaves this screen; the comparison waits until the opponent's
    // eleven can be read from the match.
    const Ratings compared = shown(*PrepareScreen::Instance->object().FindChild("rightTeam"));
    PrepareScreen::Instance->GoToMatch();
    Pass(1);
    GoLive();
    while (MatchPhase() != Phase::Playing) Frame::Step(0.1);
    Ratings catalogue;
    for (const auto& player : LocalCachingMatch::listOpFootballer) catalogue.insert(std::to_string(CatalogueRating(*player)));
    CHECK(compared == catalogue);

    PopupMatchController::Instance->OpenPopup("PopupStatistics");
    const auto panel = MatchScreen::Instance->FindBelow<MidPanelInMatch>();
    panel->Click(2);
    CHECK(shown(*panel->FindBelow<LineupInMatch>()->object().Children().back()) == catalogue);
    PopupMatchController::Instance->ClosePopup();

    // Puts in a goal of the last opponent by hand, so that the result page surely has a scorer on
    // the right. The score is raised with it, since list and score have to agree.
    LocalCachingMatch::ListGoals.push_back({"1'", LocalCachingMatch::listOpFootballer.back()->id, false});
    LocalCachingMatch::scoreMatch.awayScore++;
    MatchTimer::Instance->SkipMatch();
    while (MatchPhase() != Phase::Done) Frame::Step(0.1);
    const Ratings scorers = shown(*MatchScreen::Instance->object().FindChild("goalsRight"));
    // Asks only whether his rating is among them, because the skipped match may have brought the
    // opponent further goals.
    CHECK(scorers.contains(std::to_string(CatalogueRating(*LocalCachingMatch::listOpFootballer.back()))));
    // Goes through the list of substitutes after the end, without asking who of them came on.
    for (const auto& player : MatchDeck::Get().listSub)
        CHECK(FootballerTeamRoleRepository::GetFootballerTeamRoleByID(player->id)->LEVEL == 3);
}

TEST_CASE_FIXTURE(Experienced, "Live match: the game plan before the kick-off") {
    ProfilePreferences::SetPlayerLevel({8, 0}, true);
    ShowMatch();
    // The state before the plan is opened. It tells below which man led the bench by rating and
    // which formation was saved.
    const DeckDataMatch before = MatchDeck::Get();
    CHECK(PlayJourney("match/match-plan") == "");
    const DeckDataMatch deck = MatchDeck::Get();
    // Exactly once: the man from the bench has to be in the eleven, and the exchange must not have
    // doubled him.
    CHECK(std::ranges::count(deck.listMain, MatchDeck::ByRating(before.listSub)[0]->id, &PlayerMatch::id) == 1);
    CHECK(deck.listRole[0]->id == deck.listMain[0]->id);
    CHECK(deck.formation == 2);
    // The plan changes the deck of this match to formation 2, while the club's saved deck keeps
    // the one it had.
    CHECK(DeckPrefers::GetDeckData()->formationIndex == before.formation);
    CHECK_FALSE(MatchScreen::Instance);
}

TEST_CASE("Live match: the first one is taught") {
    StartOnTheHub();
    // An empty record makes the lessons begin at the first one. It has to be saved before the
    // match is shown.
    TutorialPlayerPrefef::SaveTutorialData({});
    ShowMatch();
    const DeckDataMatch before = MatchDeck::Get();
    CHECK(PlayJourney("match/match-tutorial") == "");
    CHECK(ProfilePreferences::GetTutorialMatch() == 1);
    const DeckDataMatch after = MatchDeck::Get();
    CHECK(std::ranges::count(after.listSub, true, &PlayerMatch::wasSwap) == 1);
    // A tired man has left for a fresh one of his own position, and the team plays better for it.
    CHECK(RoleName(before.listMain[10]->role) == PlayerRepository::GetPlayerByIdx(after.listMain[10]->id)->POSITION);
    // Rates both decks for the same minute, so a difference comes from the decks themselves and
    // not from the time that has passed.
    const auto late = [](const DeckDataMatch& deck) {
        return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, true, {75, true});
    };
    // Asks for a clear gain: 1,020 after 1,000 would not be enough.
    CHECK(late(after) > late(before) + 20);
}

TEST_CASE("Live match: whoever has the figures open when the first one teaches him isn't held by its substitutions") {
    StartOnTheHub();
    TutorialPlayerPrefef::SaveTutorialData({});
    ShowMatch();
    GoLive();
    const auto popups = PopupMatchController::Instance;
    // Has no other way out than the minute itself, so it would run on forever with a held clock.
    // That is why the steps before it are REQUIRE and end the test when they fail.
    const auto comeTo = [](int minute) {
        while (MatchTimer::GetTimeMin() < minute) Frame::Step(0.1);
    };
    const auto tapTwice = [](const std::string& name) {
        Pass(4);  // longer than the coach waits for what can't be reached
        // The object is looked up again for each tap, with half a second between them for the page
        // to answer.
        for (int tap = 0; tap < 2; tap++) {
            TapOn(MatchScreen::Instance->object().FindChild(name));
            Pass(0.5);
        }
    };
    REQUIRE(Played("see \"Kick-off! Let's jump to the second half, where you take over.\"\nwait 2\ntap \"Continue\"") == "");
    comeTo(50);
    // The figures are opened at minute 50 and again at 65, ahead of the steps at 55 and 70, so
    // both lessons find them in the way.
    REQUIRE(Played("tap btnFigures") == "");
    comeTo(55);
    tapTwice("areaAttack");
    REQUIRE(Played("tap \"Wide\"") == "");
    comeTo(65);
    REQUIRE(Played("tap btnFigures") == "");
    comeTo(70);
    tapTwice("btnSubs");
    CHECK(popups->GetPopup() == "PopupSubs");
    CHECK(Played("see \"Drag the substitute onto the tired player.\"") == "");

    // However he gets out of the lessons, nothing is held for them any more.
    popups->ClosePopup();
    // Ends the lessons by the direct call instead of playing them out. If a hold were left behind,
    // the popup opened next would not close at the back key.
    MatchScreen::Instance->TurnOffTutorialMatchAndSaveTutorial();
    popups->OpenPopup("PopupSubs");
    Pass(1);
    Touches::Back();
    Pass(0.5);
    CHECK(popups->GetPopup() == "");
}

TEST_CASE_FIXTURE(Experienced, "Live match: whoever leaves is told what this kind of match costs") {
    ShowMatch();
    MatchScreen& screen = *MatchScreen::Instance;
    const std::pair<MatchKind, const char*> costs[]{{MatchKind::Replay, "If you leave, you will lose 8 energy."},
                                                    {MatchKind::Campaign, "If you leave, you will lose 5 energy."},
                                                    {MatchKind::DailyLeague, "If you leave, you will lose this match."},
                                                    {MatchKind::Ranking, "If you leave, you will lose 1 ticket."}};
    for (const auto& [kind, warning] : costs) {
        // The kind is changed under the screen that is already there. CheckQuitGame has to go by
        // the present value, so one match serves for all four warnings.
        LocalCachingMatch::NewMatch = static_cast<int>(kind);
        screen.CheckQuitGame();
        const Ref<Object> question = screen.object().FindChild("objCheckQuitGame");
        CHECK(question->FindChild("tmpWarning")->Find<Text>()->GetText() == warning);
        // Hidden again, so that each round opens the question from the same state.
        question->SetActive(false);
    }
}

TEST_CASE_FIXTURE(Experienced, "Live match: played impatiently at 30 frames a second") { PlayImpatiently(30, false); }
TEST_CASE_FIXTURE(Experienced, "Live match: played impatiently and skipped at 60 frames a second") { PlayImpatiently(60, true); }
// Left out of an ordinary run. It plays six matches one after the other, three rates with and
// without a skip, on the same screens.
TEST_CASE_FIXTURE(Experienced, "Live match: played impatiently at every rate" * doctest::skip()) {
    for (const int rate : {30, 60, 120})
        for (const bool skips : {false, true}) {
            PlayImpatiently(rate, skips);
            MatchScreen::Instance->ShowScreen();
            Pass(2);
        }
}

TEST_CASE_FIXTURE(Experienced, "Live match: nobody jumps where it can be seen") {
    ShowMatch();
    GoLive();
    // Collected once and compared by index, so before[i] and dots[i] are the same dot in each
    // frame.
    std::vector<Ref<PlayerDot>> dots;
    MatchScreen::Instance->object().FindAll(dots);
    const Ref<Object> wipe = MatchScreen::Instance->object().FindChild("endSituationsAnimation");
    float longest = 0;
    while (MatchPhase() != Phase::HalfTime) {
        std::vector<Vec2> before;
        for (const auto& dot : dots) before.push_back(dot->rect().Position());
        Frame::Step(1 / 30.0);
        // While the wipe covers the pitch the dots may be set anywhere, so such frames don't
        // count. It is asked after the step, which leaves out the frame in which the wipe appears
        // too.
        for (std::size_t i = 0; i < dots.size() && !wipe->IsActive(); i++) {
            const Vec2 step = dots[i]->rect().Position() - before[i];
            longest = std::max(longest, std::hypot(step.x, step.y));
        }
    }
    // Guards the next check: if the dots stood still, or the wipe hid each frame, the longest step
    // would be 0 and pass as smooth.
    CHECK(longest > 5);
    CHECK(longest < 64);  // a glide across the whole pitch
}

// With SHOTS: a goal from its first pass on, a picture every half second.
TEST_CASE_FIXTURE(Experienced, "Live match: a goal is shown with its scorer, and whoever conceded kicks off") {
    // Each try plays a new match, because PlayUpToEarlyGoal opens one itself; the old one has to
    // be left first.
    while (!PlayUpToEarlyGoal()) {
        MatchScreen::Instance->QuitGame();
        Pass(1);
    }
    const MatchClock& clock = MatchTimer::Instance->Clock();
    // A copy, since Current moves on to the kick-off while the loop runs, and the goal's side and
    // scorer are needed after it.
    const Situation goal = clock.Current();
    const auto card = MatchScreen::Instance->FindBelow<PlayerGoal>();
    std::set<std::string> seen;
    for (int i = 0, halfSeconds = 0; clock.Current().IsGoal(); i++) {
        Pass(0.5);
        if (const char* folder = std::getenv("SHOTS"))
            Canvas::Shot(std::filesystem::path(folder) / ("match-goal-" + Padded(i, 2) + ".png"));
        if (!card->IsActive()) continue;
        // A set keeps each name that was shown, so a wrong one for even a single half second would
        // make it differ from the scorer alone.
        seen.insert(card->object().FindChild("tmpPlayerName")->Find<Text>()->GetText());
        // Compared at the fourth look at which the card is there, so it has been up for at least a
        // second and a half.
        if (++halfSeconds == 4) CHECK(LookAt("match-scorer") == "");
    }
    const auto& eleven = clock.IsUsers(goal) ? LocalCachingMatch::listMainFootballer : LocalCachingMatch::listOpFootballer;
    // IsScore is used as a role here: ByRole arranges the eleven of the side that scored, and the
    // man in that role has to be the one on the card and in the list of goals.
    const auto scorer = MatchDeck::ByRole(eleven).at(goal.IsScore);
    CHECK(seen == std::set{scorer->playerName});
    CHECK(LocalCachingMatch::ListGoals.at(0).player == scorer->id);
    CHECK(clock._timeScale == MatchClock::fullRate);
    // Situations::Draw gives Ids from 3 on, so one below 3 wasn't drawn: it is the kick-off. The
    // other Type below says that the other side has it.
    CHECK(clock.Current().Id < 3);
    CHECK(clock.Current().Type != goal.Type);
}

TEST_CASE_FIXTURE(Experienced, "Live match: it is loud but never unmutes, and every way out gives the volumes back") {
    SoundMaster& sound = *SoundMaster::Instance;
    sound.SetMusic(0.0f);
    // A value between mute and full, so that both the raising during the match and the return to
    // it can be told.
    sound.SetVolume(0.3f);
    for (const bool direct : {false, true}) {
        ShowMatch();
        CHECK(sound.MusicValue == 0);
        CHECK(sound.SoundValue == 1);
        // The louder sound is for the match alone. The saved preference has to stay at 0.3
        // meanwhile, or there would be nothing to return to.
        CHECK(SoundPreferences::GetSoundVolume() == 0.3f);
        direct ? MatchScreen::Instance->DirectScreen(0) : MatchScreen::Instance->QuitGame();
        Pass(1);
        CHECK(sound.SoundValue == 0.3f);
        // Only the direct way leads to the squad list, which shows that the two rounds really left
        // by different doors.
        CHECK(ScreenManager::Instance->IsShowingScreen("SquadListScreen") == direct);
        CHECK_FALSE(MatchScreen::Instance);
    }
}

TEST_CASE_FIXTURE(Experienced, "Live match: a fixture of the daily league counts from the moment its screen is there") {
    // Has to be set before the match is shown, because the fixture is looked up by this id.
    LocalCachingHome::IdLeagueMatch = NewLeagueReporitory::GetAllLeague().at(0).ID;
    ShowMatch(MatchKind::DailyLeague);
    // GoLive isn't called in this test, so the fixture is counted without a kick-off by the user.
    CHECK(NewLeagueReporitory::GetMatchForPlayer(LocalCachingHome::IdLeagueMatch)->KICKED == 1);
    CHECK(CompetitionPreferences::GetIDInLeague() == 5);
    CHECK(CompetitionPreferences::GetKickedLeague() == 1);
}

TEST_CASE_FIXTURE(Experienced, "Live match: the older course begins with the presentation, and the older pitch shows the eleven") {
    ShowMatch(MatchKind::Replay, 2, "MatchManager");
    std::vector<Ref<PlayerPitch>> cards;
    // The test puts this panel onto the match screen itself and so has to destroy it again before
    // the question about leaving is looked at.
    const Ref<Object> pitch = Layout::Instantiate("match/older/LoadingConditionPanel", &MatchScreen::Instance->object());
    pitch->FindAll(cards);
    REQUIRE(cards.size() == 11);
    // The cards don't come in the order of the list: the second card belongs to the last of the
    // eleven.
    CHECK(cards[1]->player.id == LocalCachingMatch::listMainFootballer[10]->id);
    Pass(0.5);
    CHECK(LookAt("older-form") == "");
    // Nobody presses anything in these 15 seconds; the presentation has to pass into play by
    // itself.
    Pass(15);
    CHECK(MatchPhase() == Phase::Playing);
    pitch->Destroy();
    MatchScreen::Instance->CheckQuitGame();
    Pass(0.5);
    CHECK(LookAt("match-leave") == "");
    MatchScreen::Instance->QuitGame();
    Pass(1);
    CHECK_FALSE(MatchScreen::Instance);
}

TEST_CASE_FIXTURE(Experienced, "Live match: a lesson can close the area of attack") {
    ShowMatch();
    GoLive();
    Pass(1);
    const Ref<Object> area = MatchScreen::Instance->object().FindChild("areaAttack");
    // Closed comes first: options opened by an earlier round could still be showing and would
    // spoil that check.
    for (const bool isOpen : {false, true}) {
        ControlBoardManager::Instance->ChangeAreaAttackButtonStateTutorial(isOpen);
        area->FindChild("button")->Find<Button>()->Click();
        CHECK(area->FindChild("optionObject")->IsActive() == isOpen);
    }
}

TEST_CASE_FIXTURE(Experienced, "Live match: the board names what a choice is worth in this match") {
    SaveRankedOpponent();
    for (const MatchKind kind : {MatchKind::Replay, MatchKind::Ranking}) {
        ShowMatch(kind);
        // Sets the choices and their levels to known values before the kick-off, since the
        // expected bonuses below depend on them.
        MatchDeck::Change([](DeckDataMatch& deck) {
            deck.tactic = 3;  // possession, which a counter attack doesn't suit
            deck.ListTactical = {0, 0, 0, 0, 0};
            deck.ListValueStrategy = {30, 35, 30, 35, 30, 35, 30, 35, 30, 35};
        });
        GoLive();
        while (MatchPhase() != Phase::Playing) Frame::Step(0.1);
        Pass(20);  // the choices at the kick-off are told
        ControlBoardManager::Instance->Choose(0, 1);
        Pass(1);
        std::vector<Ref<TacticalElementInMatch>> strips;  // the strength and two announcements of either side
        MatchScreen::Instance->object().FindAll(strips);
        std::set<std::string> told;
        // Index 0 is the strength, so these are the two announcements of the first side. An
        // element that is ready again is passed over.
        for (const auto& element : {strips.at(1), strips.at(2)})
            if (!element->IsReady())
                told.insert(TextOf(element->object(), "nameTacticalText") + " " + TextOf(element->object(), "bonusText2"));
        // A ranked match tells no bonus: the name, the joining space and an empty text leave
        // "Counter-attack " with the space at its end. Elsewhere the figures follow, and the
        // tactic that suits the new choice badly is told with its loss.
        CHECK(told == (kind == MatchKind::Ranking ? std::set<std::string>{"Counter-attack "}
                                                  : std::set<std::string>{"Counter-attack 0", "Possession game -30"}));
        MatchScreen::Instance->QuitGame();
        Pass(1);
    }
}

TEST_CASE_FIXTURE(Experienced, "Live match: the opponent of a daily match has three quarters of the user's strength from the start") {
    LocalCachingHome::DailyMatch = {.TeamId = 7, .Condition = 1};
    ShowMatch(MatchKind::Daily);
    GoLive();
    Pass(0.5);
    std::vector<Ref<StrengthPanel>> sides;
    MatchScreen::Instance->object().FindAll(sides);
    REQUIRE(sides.size() == 2);
    for (const char* figure : {"csCurrentText", "csDefaultText"}) {
        const auto strengthOf = [&](const Ref<StrengthPanel>& side) {
            std::string digits = TextOf(side->object(), figure);
            // Keeps the digits alone, so "1,234" is read as 1234. A text without a digit would
            // make stoi throw and fail the test.
            std::erase_if(digits, [](char sign) { return sign < '0' || sign > '9'; });
            return std::stoi(digits);
        };
        // The cast cuts the fraction off: 1,001 for the user gives 750.75 and so 750 for the
        // opponent. The user's panel is the first of the two.
        CHECK(strengthOf(sides[1]) == static_cast<int>(0.75 * strengthOf(sides[0])));
    }
}

TEST_CASE_FIXTURE(Experienced, "Live match: the plan shows the captain at his own position") {
    ShowMatch();
    MatchScreen::Instance->FindBelow<PlayerConditionSummaryPanel>()->ClosePanel();
    Pass(1);
    const PlayerMatch captain = *LocalCachingMatch::listRoleFootballer.front();
    REQUIRE(captain.position != "GK");
    // Each underscore stands for exactly one character, so this picks a role whose EFFECT has
    // three of them and ends in 3.
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TEAMROLEID = (SELECT ID FROM TeamRole WHERE EFFECT LIKE '__3') WHERE ID = ?",
                      captain.id);
    // The role went straight into the table, past the screen, so the plan has to reckon again
    // before the effect is opened.
    MatchScreen::Instance->FindBelow<DeckInstruction>()->SetTotalPower();
    MatchScreen::Instance->FindBelow<PopupGamePlanController>()->ShowEffect(2);
    const auto popup = MatchScreen::Instance->FindBelow<PopupEffectPanel>();
    CHECK(TextOf(popup->object(), "tmpPosition") == captain.position);
    CHECK(TextOf(popup->object(), "tmpOvr") == std::to_string(PlayerRepository::GetPlayerByIdx(captain.id)->OVR));
}

TEST_CASE("Live match: the random player finds nothing") {
    // Handed over as a function, because the random player itself decides when to go into the
    // match. With the fixed seed a failure can be repeated.
    const auto enter = [] {
        PassMatchTutorials();
        ShowMatch();
        GoLive();
    };
    CHECK(RandomPlayer::Play({.seed = 2, .steps = 120, .enter = enter}) == "");
}

TEST_CASE("Live match: the random player gets through the lessons of the first one" * doctest::skip()) {
    const auto enter = [] {
        TutorialPlayerPrefef::SaveTutorialData({});
        ShowMatch();
    };
    CHECK(RandomPlayer::Play({.seed = 1, .steps = 20, .enter = enter}) == "");
}

TEST_CASE_FIXTURE(Experienced, "Live match: a red card is saved from the cache, and curtains its row of the line-ups") {
    ShowMatch();
    GoLive();
    // Changes the cached player alone; only SaveDeckData brings the card into the deck that
    // MatchDeck::Get reads.
    LocalCachingMatch::listMainFootballer[0]->card = 2;
    IDeckMatchSaveLoadImpl::SaveDeckData();
    CHECK(MatchDeck::Get().listMain[0]->card == 2);
    PopupMatchController::Instance->OpenPopup("PopupStatistics");
    MatchScreen::Instance->FindBelow<MidPanelInMatch>()->Click(2);
    const Ref<Object> rows = MatchScreen::Instance->object().FindChild("listPlayerInMatch");
    CHECK(rows->Child(0)->FindChild("opaqueCurtain")->IsActive());
    // The counter-check: a curtain drawn over each row would satisfy the check before it.
    CHECK_FALSE(rows->Child(1)->FindChild("opaqueCurtain")->IsActive());
}
