/*
 * Maps a date to a day of the winter, the day to the block that holds it, and both to the first of
 * its ten questions. Nothing is stored, so only replays differ from one call to the next.
 */
#include "events/quiz/QuizCalendar.h"

#include "base/Random.h"

// A pool needs ten questions for each day of its block: seven days use 1 to 70, five days 71 to
// 120.
static constexpr QuestionDailyStruct quizSchedule[] = {
    {1, 0, 6, TypeQuestionEnum::SelectPlayer, 1, 70},     {1, 7, 13, TypeQuestionEnum::GuessTransfer, 1, 70},
    {1, 14, 20, TypeQuestionEnum::TicTacToe, 1, 70},      {1, 21, 27, TypeQuestionEnum::GuessNation, 1, 70},
    {2, 28, 32, TypeQuestionEnum::SelectPlayer, 71, 120}, {2, 33, 37, TypeQuestionEnum::GuessTransfer, 71, 120},
    {2, 38, 42, TypeQuestionEnum::TicTacToe, 71, 120},    {2, 43, 47, TypeQuestionEnum::GuessNation, 71, 120}};

// 5 January counts from 12 December of the year before, as day 24.
DateTime QuizCalendar::DayZero(DateTime date) { return DateTime(std::max(date.Year() - (date.Month() < 7), 1), 12, 12); }

int QuizCalendar::DayIndex(DateTime date) {
    const int days = (date.Date() - DayZero(date)).Days();
    // 11 December moves from -1 to 0, and 10 December from -2 to -1, which no block holds.
    return days < 0 ? days + 1 : days;
}

std::optional<QuestionDailyStruct> QuizCalendar::GetTodayStructQuestion(int todayIndex) {
    for (const QuestionDailyStruct& block : quizSchedule)
        if (block.StartDay <= todayIndex && todayIndex <= block.FinishDay) return block;
    return {};
}

int QuizCalendar::FirstQuestion(const QuestionDailyStruct& block, int day) {
    return block.StartQuestion + questionsADay * (day - block.StartDay);
}

int QuizCalendar::DrawReplayQuestion(const QuestionDailyStruct& block) {
    // Needs two stages in the schedule. Blocks of one stage share a range, so the first match will
    // do.
    const auto other = std::ranges::find_if(quizSchedule, [&](const QuestionDailyStruct& each) { return each.Stage != block.Stage; });
    return Random("quiz replay").Between(other->StartQuestion, other->FinishQuestion);
}
