// The quiz's screen on a day of the winter of 2024, and a player's hand.
#pragma once
#include <doctest/doctest.h>

#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/QuizProgress.h"
#include "events/quiz/questions/AnswerElement.h"
#include "events/quiz/questions/CardPlayerEvent.h"
#include "events/quiz/questions/TargetCardEvent.h"
#include "shell/screens/ScreenManager.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"

// The first day of each kind.
constexpr int clubsDay = 0, transferDay = 7, gridDay = 14, flagDay = 21;

// Day 0 is the twelfth of December, so day 7 is the nineteenth and day 21 the second of January.
inline DateTime QuizMorning(int day) { return DateTime(2024, 12, 12, 10, 0, 0, DateTime::Kind::Utc).AddDays(day); }

inline MiniGameScreen& ShowQuiz() {
    ScreenManager::Instance->Show("MiniGameScreen");
    Pass(0.6);
    return *MiniGameScreen::Instance;
}

// The clock is set before the game starts, so that the hub already opens on the wanted day.
inline MiniGameScreen& StartQuizOn(int day) {
    WakeAt(QuizMorning(day));
    StartOnTheHub();
    return ShowQuiz();
}

inline void AwaitQuestion() {
    for (int frame = 0; frame < 3; frame++) Frame::Step(0.1);
}

// With the day's first question on it.
inline MiniGameScreen& PlayQuizOn(int day) {
    MiniGameScreen& quiz = StartQuizOn(day);
    // The tutorials of all four kinds are marked as taken before the start, so that none comes
    // before the question.
    for (int kind = 1; kind <= 4; kind++) QuizProgress::TakeTutorial(TypeQuestionEnum(kind));
    quiz.ClickStartButton();
    AwaitQuestion();
    return quiz;
}

inline Object& QuestionArea() { return *MiniGameScreen::Instance->object().FindChild("parentQuestion"); }

// Gives an empty reference when no answer stands for the player.
inline Ref<AnswerElement> AnswerOf(int player) {
    for (const auto& answer : AllOf<AnswerElement>(QuestionArea()))
        if (answer->ValueAnswer == player) return answer;
    return {};
}

// Leaves the card in the hand. A frame passes after the touch and after the move, so each is
// handled on its own.
inline void Lift(const Component& card, Vec2 to, int finger = 0) {
    Touches::Begin(finger, card.rect().WorldPosition());
    Frame::Step(0.01);
    Touches::Move(finger, to);
    Frame::Step(0.01);
}

inline void LetGo(Vec2 at, int finger = 0) {
    Touches::End(finger, at);
    Frame::Step(0.01);
}

// The target's place is read before the lift, as the target may be a card that moves itself.
inline void DragOnto(const Component& card, const Component& target) {
    const Vec2 to = target.rect().WorldPosition();
    Lift(card, to);
    LetGo(to);
}
