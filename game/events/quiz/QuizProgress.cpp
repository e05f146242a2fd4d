/*
 * Keeps the record of the quiz day: the next position, the verdicts, the claimed steps, the points
 * and the replays left. A change reads the record through Stored, tests it, alters a copy and
 * writes that back with StoreQuiz, together with any reward. Open has to come first, as it starts
 * the day's record and carries the points over. Book then fills the positions in order, replays
 * can mend wrong ones, and Claim pays the steps that the right answers have reached.
 */
#include "events/quiz/QuizProgress.h"

#include "base/Saturate.h"
#include "services/Services.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/Dots.h"
#include "state/wallet/AdQuotas.h"
#include "storage/Storage.h"

using QuizRecord = MiniGameEventDataModel;

int MiniGameEventDataModel::RightAnswers() const { return static_cast<int>(std::ranges::count(ListResultAnswer, right)); }

bool MiniGameEventDataModel::IsWrong(int position) const {
    // Only positions below TodayProgress have been answered; the bounds also keep the index inside
    // the list.
    return position >= 1 && position < TodayProgress && ListResultAnswer.at(position - 1) == wrong;
}

static void StoreQuiz(const QuizRecord& record, const Reward& reward = {}) {
    // Holds the record and its reward together, so that a step isn't marked as claimed without its
    // pay.
    Transaction transaction;
    PlayerPrefMiniGameChristmas::SetChristmasEventData(std::make_shared<QuizRecord>(record));
    if (!reward.IsEmpty()) reward.Pay();
    transaction.Commit();
}

// The record's date while its day lasts.
static std::optional<DateTime> RunningQuizDay(const std::optional<QuizRecord>& record, DateTime now) {
    const auto opened = record ? DateTime::Parse(record->LastLoginDay) : std::nullopt;
    // A date that can't be read counts as no running day, and Open then starts a new record.
    if (!opened || CustomTimeManager::IsNewDay(*opened, now)) return {};
    return opened->Date();
}

static bool IsOfPastWinter(const QuizRecord& record, DateTime now) {
    const auto opened = DateTime::Parse(record.LastLoginDay);
    // One day early, because the eve already counts as day 0. From July on DayZero is the coming
    // December, so the second test fails until 11 December and last winter's points stand until
    // then.
    const DateTime eve = QuizCalendar::DayZero(now).AddDays(-1);
    return opened && *opened < eve && eve <= now;
}

static void StoreVerdict(QuizRecord record, int position, bool isRight) {
    const int points = isRight ? QuizProgress::pointsForAnswer : 0;
    record.ListResultAnswer.at(position - 1) = isRight ? QuizRecord::right : QuizRecord::wrong;
    record.TotalWinterPoint = SaturatedSum(record.TotalWinterPoint, points);
    StoreQuiz(record, {.winterPoints = points});
}

std::optional<QuizRecord> QuizProgress::Stored() {
    const auto record = PlayerPrefMiniGameChristmas::GetChristmasEventData();
    // A record of the wrong shape is treated as absent, so the other methods can index its lists.
    // Progress goes up to 11, which means that all ten are answered.
    if (!record || record->ListResultAnswer.size() != QuizCalendar::questionsADay || record->ListStateClaim.size() != QuizRecord::steps ||
        record->TodayProgress < 1 || record->TodayProgress > QuizCalendar::questionsADay + 1)
        return {};
    return *record;
}

int QuizProgress::Points() { return Stored().value_or(QuizRecord{}).TotalWinterPoint; }

int QuizProgress::PointsAt(DateTime now) {
    const auto record = Stored();
    return record && !IsOfPastWinter(*record, now) ? record->TotalWinterPoint : 0;
}

DateTime QuizProgress::Open(DateTime now) {
    if (const auto day = RunningQuizDay(Stored(), now)) return *day;
    // Points survive the change of day unless they are from a past winter; what isn't named here
    // falls back to its default.
    StoreQuiz({.LastLoginDay = now.ToText(), .TodayProgress = 1, .TotalWinterPoint = PointsAt(now), .NumberWatchAds = replaysADay});
    return now.Date();
}

bool QuizProgress::Book(int position, bool isRight) {
    auto record = Stored();
    // Accepts only the next position, so no answer is booked twice or out of turn.
    if (!record || record->IsDone() || record->TodayProgress != position) return false;
    record->TodayProgress++;
    StoreVerdict(*record, position, isRight);
    return true;
}

static bool HasReplay(const QuizRecord& record) {
    // Leaves out the ad quota, because IsSomethingWaiting is handed its own number of ads.
    return record.NumberWatchAds > 0 && std::ranges::count(record.ListResultAnswer, QuizRecord::wrong) > 0;
}

bool QuizProgress::IsReplayLeft() {
    const auto record = Stored();
    return record && HasReplay(*record) && AdQuotas::Allow();
}

bool QuizProgress::IsAnythingLeft() {
    const auto record = Stored();
    return record && (HasClaimable(*record) || IsReplayLeft());
}

bool QuizProgress::SpendReplay(int position) {
    auto record = Stored();
    // IsReplayLeft is false without a record, so the dereference after it is valid.
    if (!IsReplayLeft() || !record->IsWrong(position)) return false;
    Transaction transaction;
    // Taken before the question is asked, so breaking off a replay doesn't give it back.
    record->NumberWatchAds--;
    StoreQuiz(*record);
    AdQuotas::Spend();
    transaction.Commit();
    Analytics::Get().Send("Event_Daily_Challenge_Watch_Ads_Replay_Wrong_Question");
    return true;
}

bool QuizProgress::BookReplay(int position, bool isRight) {
    const auto record = Stored();
    // A position that is already right is refused, so each one earns its points once.
    if (!record || !record->IsWrong(position)) return false;
    StoreVerdict(*record, position, isRight);
    return true;
}

const QuizProgress::Step& QuizProgress::StepAt(int index) {
    static const std::array<Step, QuizRecord::steps> track{{{1, {.coins = 200, .winterPoints = 5, .winterExchange = 10}},
                                                            {3, {.coins = 300, .winterPoints = 5, .winterExchange = 15}},
                                                            {5, {.coins = 500, .silver = 1, .winterPoints = 10, .winterExchange = 20}},
                                                            {7, {.coins = 700, .silver = 1, .winterPoints = 10, .winterExchange = 25}},
                                                            {10, {.coins = 1000, .silver = 1, .winterPoints = 20, .winterExchange = 30}}}};
    return track.at(index);
}

QuizProgress::StepState QuizProgress::StateOf(const QuizRecord& record, int step) {
    // Counts right answers, not answered questions: 5 right out of 8 reach the first three steps.
    if (record.RightAnswers() < StepAt(step).answers) return StepState::NotReached;
    return record.ListStateClaim.at(step) ? StepState::Claimed : StepState::Claimable;
}

bool QuizProgress::HasClaimable(const QuizRecord& record) {
    for (int step = 0; step < QuizRecord::steps; step++)
        if (StateOf(record, step) == StepState::Claimable) return true;
    return false;
}

bool QuizProgress::Claim(int step) {
    auto record = Stored();
    if (!record || StateOf(*record, step) != StepState::Claimable) return false;
    // Stored along with the reward, so a second call finds the step claimed and pays nothing.
    record->ListStateClaim.at(step) = 1;
    StoreQuiz(*record, StepAt(step).reward);
    Analytics::Get().Send("Event_Daily_Challenge_Claim_" + std::to_string(StepAt(step).answers) + "th_Process");
    return true;
}

bool QuizProgress::TakeTutorial(TypeQuestionEnum kind) {
    auto shown = PlayerPrefMiniGameChristmas::GetPointTutorialMiniGame();
    // A list of another length doesn't fit the kinds and is replaced, after which the tutorials
    // show again.
    if (!shown || shown->ListOpen.size() != StateOpenTutorialMiniGame().ListOpen.size())
        shown = std::make_shared<StateOpenTutorialMiniGame>();
    // Sets the flag and reads its old value at once; if it was set already, there is nothing to
    // store.
    if (std::exchange(shown->ListOpen.at(static_cast<int>(kind) - 1), 1)) return false;
    PlayerPrefMiniGameChristmas::SetPointTutorialMiniGame(shown);
    return true;
}

bool QuizProgress::IsSomethingWaiting(DateTime now, int adsLeft) {
    const auto record = Stored();
    const auto day = RunningQuizDay(record, now);
    // A running day is judged by its own date, otherwise by the one it would open with.
    if (!QuizCalendar::HasQuestions(day.value_or(now))) return false;
    // A day not yet opened is reason enough for a dot. Past that test a day exists, and so does
    // the record; replays count only once the day is done.
    return !day || HasClaimable(*record) || (record->IsDone() && HasReplay(*record) && adsLeft > 0);
}

// The initializer of this static registers the dot, so nothing has to call it.
static const bool hasQuizDot = Dots::Add("EventNewScreen/MiniGameScreen", [] {
    return QuizProgress::IsSomethingWaiting(CustomTimeManager::GetCurrentTime(), AdQuotas::Today().Quantity);
});
