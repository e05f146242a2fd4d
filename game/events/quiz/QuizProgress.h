// The quiz's record of the day, and everything that changes it. Each change tests, marks and pays in one go, and does nothing a second
// time. A position is a question's number within the day, from 1.
#pragma once
#include <optional>
#include <string>
#include <vector>

#include "events/quiz/QuizCalendar.h"
#include "state/wallet/Reward.h"
#include "storage/Preference.h"

struct MiniGameEventDataModel {
    static constexpr int unanswered = -1, wrong = 0, right = 1;
    static constexpr int steps = 5;

    std::string LastLoginDay;  // the day's first opening
    int TodayProgress = 0;     // the next position; 11 after the last
    int TotalWinterPoint = 0;  // of the whole winter: the score on the leaderboard
    int NumberWatchAds = 0;    // replays left today
    Ints ListResultAnswer = Ints(QuizCalendar::questionsADay, unanswered);
    Ints ListStateClaim = Zeros(steps);
    RECORD(MiniGameEventDataModel, LastLoginDay, TodayProgress, TotalWinterPoint, NumberWatchAds, ListResultAnswer, ListStateClaim)

    bool IsDone() const { return TodayProgress > QuizCalendar::questionsADay; }
    int RightAnswers() const;
    bool IsWrong(int position) const;
};

struct StateOpenTutorialMiniGame {
    Ints ListOpen = Zeros(4);  // by kind of question: 1 once its tutorial was shown
    RECORD(StateOpenTutorialMiniGame, ListOpen)
};

// They follow the wallet into the cloud, or a second device would pay the same day again.
struct PlayerPrefMiniGameChristmas {
    PREFERENCE(ChristmasEventData, std::shared_ptr<MiniGameEventDataModel>, "christmasEventData", nullptr)
    PREFERENCE(PointTutorialMiniGame, std::shared_ptr<StateOpenTutorialMiniGame>, "pointTutorialMiniGame", nullptr)
};

namespace QuizProgress {
constexpr int pointsForAnswer = 10, replaysADay = 3;

// None if there is none, or if it makes no sense.
std::optional<MiniGameEventDataModel> Stored();
int Points();
int PointsAt(DateTime now);  // none of a past winter, though its record is still stored
// Begins a new day if one has come, and a new total with a new winter. Returns the date of the record: that of `now`, unless the clock
// was set back over midnight.
DateTime Open(DateTime now);

// False if it isn't that position's turn.
bool Book(int position, bool isRight);
bool IsReplayLeft();    // of a wrong answer, both of the quiz's and of the day's advertisements
bool IsAnythingLeft();  // of the answered questions: a reward, or a wrong answer to replay
// Uses one of each up. False if there is none, or nothing to mend at that position.
bool SpendReplay(int position);
// False unless that position was answered wrong.
bool BookReplay(int position, bool isRight);

// The reward track.
struct Step {
    int answers;  // right ones of the day
    Reward reward;
};
enum class StepState { NotReached, Claimable, Claimed };
const Step& StepAt(int index);
StepState StateOf(const MiniGameEventDataModel& record, int step);
bool HasClaimable(const MiniGameEventDataModel& record);
bool Claim(int step);

// True the first time that it is asked for a kind.
bool TakeTutorial(TypeQuestionEnum kind);
// New questions, a replay at the end of the day's, or a reward.
bool IsSomethingWaiting(DateTime now, int adsLeft);
}  // namespace QuizProgress
