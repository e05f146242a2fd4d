/*
 * Plays the quiz through its screen and proves that the questions of a winter can be solved in one
 * way only. The solvers find the answer from the player catalogue and give it as a player would,
 * then SolveWinter submits it and compares the running total of points. The two tests at the end
 * cover the handling of cards: dragging, exchanging, a second finger and the end of the time. Each
 * test starts with a fresh screen, and the questions have to be solved in order because the total
 * is checked after each one.
 */
#include "art/Drawing.h"
#include "data/competitions/TeamRepository.h"
#include "data/events/EventChristmasRepository.h"
#include "data/players/InformationRepository.h"
#include "data/tables/NameNational.h"
#include "tests/events/quiz/Quiz.h"
#include "ui/layout/LayoutPass.h"

// The players are judged by the catalogue, not by the quiz's own tables.
static int ClubOfPlayer(int id) { return PlayerRepository::GetPlayerWithID(id).value().TEAMID; }
// Turns the stored name of the nation into its index, the form in which the questions give it. A
// player without a row makes at(0) throw, which fails the test.
static int NationOfPlayer(int id) {
    return NameNational::IndexOf(Database::Query<Information>("SELECT * FROM Information WHERE ID = ?", id).at(0).NATIONAL);
}

static void SolveLettered(const std::function<bool(int player)>& fits) {
    auto answers = AllOf<AnswerElement>(QuestionArea());
    const auto names = Shown("answerText", QuestionArea());
    // Four different names must be shown, since two equal ones couldn't be told apart.
    REQUIRE(std::set(names.begin(), names.end()).size() == 4);
    // Removes the answers that don't fit. Exactly one must remain, or the question has no answer
    // or several.
    std::erase_if(answers, [&](const auto& answer) { return !fits(answer->ValueAnswer); });
    REQUIRE(answers.size() == 1);
    answers[0]->OnOpenPopupGuessNation();
}

static void SolveCards() {
    // The positions read below are only right once the layout has been run.
    LayoutPass::Run();
    const auto slots = AllOf<TargetCardEvent>(QuestionArea());
    std::set<int> clubs;
    std::set<std::string_view> shirts;
    for (const auto& slot : slots) {
        clubs.insert(slot->club);
        shirts.insert(Drawing::KitOf(slot->club).main);
    }
    // Two clubs with the same main colour would make the set of shirts smaller than the set of
    // clubs.
    REQUIRE(shirts.size() == clubs.size());  // a card shows no more of the club
    for (const auto& card : AllOf<CardPlayerEvent>(QuestionArea())) {
        const int club = ClubOfPlayer(card->PLAYER_EVENT.ID), nation = NationOfPlayer(card->PLAYER_EVENT.ID);
        // A negative country means that the slot asks for the club alone.
        const auto fits = [&](const auto& slot) { return slot->club == club && (slot->country < 0 || slot->country == nation); };
        // One fitting slot for each card leaves no second way to place it.
        REQUIRE(std::ranges::count_if(slots, fits) == 1);
        // The touch starts at the card and already lies on the slot, so the three drag steps can
        // be called directly, without frames between them.
        const Touch touch{
            .position = (*std::ranges::find_if(slots, fits))->rect().WorldPosition(), .start = card->rect().WorldPosition(), .moved = {}};
        TouchHandler& hand = *card;
        hand.OnBeginDrag(touch);
        hand.OnDrag(touch);
        hand.OnEndDrag(touch);
    }
}

// Plays the twelve days of a kind.
static void SolveWinter(int christmasDay, int newYearDay, const std::function<void(int id)>& solve) {
    PlayQuizOn(christmasDay);
    for (int days = 0; days < 12; days++) {
        // The first day was already opened by PlayQuizOn.
        if (days > 0) {
            MiniGameScreen::Instance->HideScreen();
            // Seven days follow from the first date and five from the second. For the flags these
            // are days 21 to 27 and 43 to 47.
            WakeAt(QuizMorning(days < 7 ? christmasDay + days : newYearDay + days - 7));
            ShowQuiz().ClickStartButton();
            AwaitQuestion();
        }
        // Each day has ten questions, numbered on through the winter: the third day asks 21 to 30,
        // the last 111 to 120.
        for (int id = 10 * days + 1; id <= 10 * days + 10; id++) {
            CAPTURE(id);
            solve(id);
            MiniGameScreen::Instance->OnValidateAnswer();
            // Every right answer is worth 10 and the total carries over from day to day, so
            // question 25 must bring it to 250.
            REQUIRE(QuizProgress::Points() == 10 * id);
            MiniGameScreen::Instance->MoveToNextQuestion();
            AwaitQuestion();
        }
        CHECK(Sees("That's all for today!"));
    }
}

TEST_CASE("Quiz: each flag has one right answer") {
    SolveWinter(flagDay, 43, [](int id) {
        const int nation = EventChristmasRepository::GetGuessNationById(id)->Country;
        SolveLettered([&](int player) { return NationOfPlayer(player) == nation; });
    });
}

TEST_CASE("Quiz: each career ends at the club of one of its four players") {
    SolveWinter(transferDay, 33, [](int id) {
        const GuessTransfer career = EventChristmasRepository::GetGuessTransferById(id).value();
        // A career can't begin before the player was about fifteen: someone aged 30 gives 2009 as
        // the earliest year.
        CHECK(career.Year1 >= 2024 + 15 - InformationRepository::GetInformationByID(career.PlayerID1)->AGE);
        const auto clubs = Shown("nameClubText", QuestionArea());
        REQUIRE(clubs.size() >= 2);
        // The last club shown is the present one, so the catalogue's club of the right player must
        // bear that name.
        SolveLettered([&](int player) { return TeamRepository::GetTeamInDbByIndex(ClubOfPlayer(player))->NAME == clubs.back(); });
    });
}

TEST_CASE("Quiz: each four players fit their clubs in one way") {
    SolveWinter(clubsDay, 28, [](int) { SolveCards(); });
}

TEST_CASE("Quiz: each grid has one solution") {
    SolveWinter(gridDay, 38, [](int) { SolveCards(); });
}

TEST_CASE("Quiz: cards are placed, moved, sent back and exchanged") {
    PlayQuizOn(gridDay);
    const auto cards = AllOf<CardPlayerEvent>(QuestionArea());
    const auto slots = AllOf<TargetCardEvent>(QuestionArea());
    std::vector<std::string> name;
    for (const auto& card : cards) name.push_back(card->PLAYER_EVENT.DisplayName);
    const auto placed = [&] {
        std::vector<std::string> names;
        for (const auto& slot : slots) names.push_back(Shown("namePlayerText", slot->object()).at(0));
        return names;
    };
    const std::string none = "---";
    // Kept before the first drag, to tell later whether the card went back to where it was dealt.
    const Vec2 dealt = cards[1]->rect().WorldPosition();

    DragOnto(*cards[0], *slots[2]);
    // Moving a placed card must also empty the slot it leaves.
    DragOnto(*cards[0], *slots[0]);
    CHECK(placed() == std::vector{name[0], none, none, none});

    // A card that isn't placed yet can't push another out of its slot, so it returns and keeps its
    // player.
    DragOnto(*cards[1], *slots[0]);
    CHECK(cards[1]->rect().WorldPosition() == dealt);
    CHECK(Shown("namePlayerText", cards[1]->object()) == std::vector{name[1]});

    DragOnto(*cards[1], *slots[1]);
    // Between two placed cards the players are exchanged, not the cards: cards[0] stays in slot 0
    // and now shows name[1].
    DragOnto(*cards[1], *slots[0]);
    CHECK(placed() == std::vector{name[1], name[0], none, none});

    // So this drag starts from slot 0 with name[1] in hand. It swaps with the unplaced cards[3],
    // which takes name[1] and gives name[3].
    DragOnto(*cards[0], *cards[3]);
    CHECK(placed() == std::vector{name[3], name[0], none, none});
    CHECK(cards[3]->PLAYER_EVENT.DisplayName == name[1]);

    // A second finger lifts nothing, also after the first has let go.
    const Vec2 nowhere{0, 500}, free = slots[3]->rect().WorldPosition();
    Lift(*cards[0], nowhere);
    Lift(*cards[2], free, 1);
    // The first finger lets go over no slot, so its card returns to slot 0. The second then
    // releases over a free slot, which must stay empty.
    LetGo(nowhere);
    LetGo(free, 1);
    CHECK(placed() == std::vector{name[3], name[0], none, none});
    CHECK(slots[0]->Card().Get() == cards[0].Get());
}

TEST_CASE("Quiz: a card in the hand can't be submitted, and is missing when the time is up") {
    PlayQuizOn(clubsDay);
    SolveCards();
    const auto slots = AllOf<TargetCardEvent>(QuestionArea());
    const auto card = slots[0]->Card();
    const Vec2 other = slots[1]->rect().WorldPosition();
    Lift(*card, other);
    QuestionArea().FindChild("submitButton")->Find<Button>()->Click();
    // The progress still stands at the first question, so the click was ignored although all cards
    // had been placed.
    CHECK(QuizProgress::Stored()->TodayProgress == 1);
    // Long enough for the question's time to run out while the card is held.
    Pass(16);
    CHECK(QuizProgress::Stored()->IsWrong(1));
    // Once the question is judged, neither letting go nor a new drag may move the card or exchange
    // its player.
    LetGo(other);
    DragOnto(*card, *slots[2]);
    CHECK(slots[0]->Card().Get() == card.Get());
    CHECK(card->PLAYER_EVENT.TeamID == slots[0]->club);
}
