// Which questions the quiz asks on which day. It runs each winter from 12 December to 28 January.
#pragma once
#include <optional>

#include "base/time/DateTime.h"

enum class TypeQuestionEnum : int { None, SelectPlayer, GuessTransfer, TicTacToe, GuessNation };

// A run of days that ask one kind of question, ten a day from the pool of their stage.
struct QuestionDailyStruct {
    int Stage;  // 1 Christmas, 2 New Year
    int StartDay, FinishDay;
    TypeQuestionEnum TypeQuestion;
    int StartQuestion, FinishQuestion;
};

namespace QuizCalendar {
constexpr int questionsADay = 10, days = 48;

// 12 December of the winter that the date belongs to; from July on that is the coming one.
DateTime DayZero(DateTime date);
// Days since then. The eve counts as day 0 too.
int DayIndex(DateTime date);
std::optional<QuestionDailyStruct> GetTodayStructQuestion(int todayIndex);
inline bool HasQuestions(DateTime date) { return GetTodayStructQuestion(DayIndex(date)).has_value(); }
int FirstQuestion(const QuestionDailyStruct& block, int day);
// One of the other stage's pool, so that it is none of the day's own.
int DrawReplayQuestion(const QuestionDailyStruct& block);
}  // namespace QuizCalendar
