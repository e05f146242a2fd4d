/*
 * Checks the quiz's rules without its screen: the calendar, the stored record of a day, the
 * payments for answers and claims, replays and the dot that calls for attention. Open decides
 * whether the stored day goes on or a new one begins, Book answers the current question and moves
 * the progress on, and Claim pays a step of the track. Most tests open a date first, since booking
 * and claiming work on the stored record. The last test kills the program while it plays and
 * compares the record with the wallet.
 */
#include <doctest/doctest.h>

#include "events/quiz/QuizProgress.h"
#include "state/wallet/AdQuotas.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Reopened.h"
#include "tests/storage/KillTest.h"

using namespace QuizProgress;

// Takes the position from the record before each answer, because Book accepts only the current
// question and then moves on. A verdict of 1 is right.
static void AnswerInTurn(const Ints& verdicts) {
    for (const int verdict : verdicts) REQUIRE(Book(Stored()->TodayProgress, verdict == 1));
}

// Writes the raw record past all checks, so the next Open has to cope with whatever stands there.
static void StoreQuizText(const std::string& text) { Preferences::SetText("christmasEventData", text); }

TEST_CASE("Quiz: each date has its kind and its ten questions, every winter") {
    // The cases lie on the borders: the last second of a block and the first of the next, the days
    // around the season, and later winters. The eleventh and twelfth of December share their first
    // question.
    const struct {
        DateTime date;
        int kind, first;  // 0: no quiz
    } cases[]{{DateTime(2024, 12, 10, 12), 0, 0},
              {DateTime(2024, 12, 11, 12), 1, 1},
              {DateTime(2024, 12, 12), 1, 1},
              {DateTime(2024, 12, 18, 23, 59, 59), 1, 61},
              {DateTime(2024, 12, 19), 2, 1},
              {DateTime(2025, 1, 1), 3, 61},
              {DateTime(2025, 1, 8), 4, 61},
              {DateTime(2025, 1, 9), 1, 71},
              {DateTime(2025, 1, 14), 2, 71},
              {DateTime(2025, 1, 28), 4, 111},
              {DateTime(2025, 1, 29), 0, 0},
              {DateTime(2025, 7, 1), 0, 0},
              {DateTime(2025, 12, 12), 1, 1},
              {DateTime(2028, 1, 28), 4, 111},
              {DateTime(), 0, 0}};
    for (const auto& c : cases) {
        CAPTURE(c.date.ToText());
        const int day = QuizCalendar::DayIndex(c.date);
        const auto block = QuizCalendar::GetTodayStructQuestion(day);
        REQUIRE(block.has_value() == (c.kind != 0));
        // Outside the season there is no block, so nothing more can be asked.
        if (!block) continue;
        CHECK(static_cast<int>(block->TypeQuestion) == c.kind);
        CHECK(QuizCalendar::FirstQuestion(*block, day) == c.first);
        // The draw is random, hence twenty tries. A day up to question 70 replays from above it,
        // and a later day from 70 or below, so the replayed question is from the other part of the
        // winter.
        for (int draw = 0; draw < 20; draw++) CHECK((QuizCalendar::DrawReplayQuestion(*block) > 70) == (c.first <= 70));
    }
}

TEST_CASE("Quiz: only a later date begins a new day, and only a new winter a new total") {
    PlayingClub club;
    // Half past midnight, so that 23 hours later is still the same date and 23.5 hours later is
    // exactly the next.
    const DateTime played(2024, 12, 20, 0, 30, 0);
    // A clock set back by one or two dates keeps the day, while five days back begins it anew. The
    // points last until the next winter's quiz.
    const struct {
        DateTime now;
        int progress, points;
    } cases[]{{played.AddHours(23), 3, 10}, {played.AddHours(-1), 3, 10},  {played.AddHours(-26), 3, 10}, {played.AddHours(23.5), 1, 10},
              {played.AddDays(-5), 1, 10},  {DateTime(2025, 9, 1), 1, 10}, {DateTime(2025, 12, 20), 1, 0}};
    for (const auto& c : cases) {
        CAPTURE(c.now.ToText());
        StoreQuizText("");
        Open(played);
        AnswerInTurn({1, 0});
        // A progress of 3 means that the two answers were kept, so Open must return the old date;
        // otherwise it returns the new one.
        CHECK(Open(c.now) == (c.progress == 3 ? played : c.now).Date());
        CHECK(Stored()->TodayProgress == c.progress);
        // One of the two answers was right, so a kept day has one and a new day none.
        CHECK(Stored()->RightAnswers() == (c.progress == 3));
        CHECK(Points() == c.points);
    }
    StoreQuizText("");
    Open(DateTime(2024, 12, 11, 12));
    AnswerInTurn({1});
    Open(DateTime(2024, 12, 12));
    CHECK(Points() == 10);
}

TEST_CASE("Quiz: a record that makes no sense begins anew") {
    PlayingClub club;
    // Builds the stored text exactly as it is written for a day without answers, so it serves both
    // as broken input and as the expected result.
    const auto text = [](const std::string& day, int progress, int points, const std::string& claims = "0,0,0,0,0") {
        return R"({"LastLoginDay":")" + day + R"(","TodayProgress":)" + std::to_string(progress) + R"(,"TotalWinterPoint":)" +
               std::to_string(points) + R"(,"NumberWatchAds":3,"ListResultAnswer":[-1,-1,-1,-1,-1,-1,-1,-1,-1,-1],"ListStateClaim":[)" +
               claims + "]}";
    };
    const std::string today = "12/20/2024 10:00:00";
    // A progress beyond the ten questions or a claim list of the wrong length loses the points
    // too. When just the date is unreadable, the points are kept.
    const std::pair<std::string, int> cases[]{
        {"", 0}, {"{broken", 0}, {text(today, 12, 50), 0}, {text(today, 2, 50, "0"), 0}, {text("soon", 2, 50), 50}};
    for (const auto& [stored, points] : cases) {
        StoreQuizText(stored);
        Open(DateTime(2024, 12, 20, 10));
        CHECK(Preferences::GetText("christmasEventData") == text(today, 1, points));
    }
}

TEST_CASE("Quiz: each answer and each step of the track pays once") {
    PlayingClub club;
    Analytics::Use(std::make_unique<SentEvents>());
    Open(DateTime(2024, 12, 20));
    const Gains gains;
    CHECK_FALSE(Claim(0));
    // The first question is still open, so the second can't be booked.
    CHECK_FALSE(Book(2, true));
    AnswerInTurn({1, 1, 0, 1, 1, 1});
    CHECK_FALSE(Book(6, true));
    // Five right answers are enough for step 2 but not for step 3.
    CHECK_FALSE(Claim(3));
    CHECK(Claim(2));
    CHECK_FALSE(Claim(2));
    // The 60 points are 50 for five right answers and 10 for the claimed step.
    CHECK(gains.Amounts() == Reward{.coins = 500, .silver = 1, .winterPoints = 60, .winterExchange = 20});

    AnswerInTurn({1, 1, 1, 1});
    CHECK_FALSE(Book(11, true));
    // Nine answers are right so far, which is one short of the last step.
    CHECK_FALSE(Claim(4));
    CHECK_FALSE(BookReplay(2, true));
    // A replay that fails may be booked and leaves the question wrong, so it can be tried again
    // until it is right.
    CHECK(BookReplay(3, false));
    CHECK(BookReplay(3, true));
    CHECK_FALSE(BookReplay(3, true));
    // Step 2 was claimed above and must pay nothing now; the totals below would show it.
    for (int step = 0; step < 5; step++) Claim(step);
    CHECK(gains.Amounts() == Reward{.coins = 2700, .silver = 3, .winterPoints = 150, .winterExchange = 100});
    CHECK(Points() == 100);
    CHECK(SentEvents::Count("Event_Daily_Challenge_Claim_10th_Process") == 1);
}

TEST_CASE("Quiz: a replay takes one of the quiz's three and one of the day's advertisements") {
    PlayingClub club;
    AdQuotas::Renew();
    Open(DateTime(2024, 12, 20));
    AnswerInTurn({0, 1});
    // None of these can be replayed: 0 is no question, 2 was answered rightly and 3 is still open.
    for (const int position : {0, 2, 3}) CHECK_FALSE(SpendReplay(position));
    for (int i = 0; i < 4; i++) CHECK(SpendReplay(1) == (i < 3));
    CHECK(AdQuotas::Today().Quantity == 3);

    Open(DateTime(2024, 12, 21));
    AnswerInTurn({0});
    // The new day gives the quiz three replays again, but these spends use up the advertisements.
    // The refusal must leave the quiz's own count untouched.
    for (int i = 0; i < 3; i++) AdQuotas::Spend();
    CHECK_FALSE(SpendReplay(1));
    CHECK(Stored()->NumberWatchAds == 3);
}

TEST_CASE("Quiz: the dot on the event screen") {
    PlayingClub club;
    const DateTime now(2024, 12, 20);
    CHECK(IsSomethingWaiting(now, 0));
    CHECK_FALSE(IsSomethingWaiting(DateTime(2025, 1, 29), 6));
    Open(now);
    // Once the day is open, its unanswered questions no longer count as waiting.
    CHECK_FALSE(IsSomethingWaiting(now, 6));
    CHECK(IsSomethingWaiting(now.AddDays(1), 0));
    AnswerInTurn({1, 1, 1});
    // Step 1 is claimed out of order, so step 0 is what still waits.
    Claim(1);
    CHECK(IsSomethingWaiting(now, 0));
    Claim(0);
    CHECK_FALSE(IsSomethingWaiting(now, 6));
    AnswerInTurn(Zeros(7));
    // The second argument is the number of advertisements left: wrong answers are worth returning
    // to only if a replay can be paid with one.
    CHECK(IsSomethingWaiting(now, 1));
    CHECK_FALSE(IsSomethingWaiting(now, 0));

    const DateTime next = now.AddDays(1);
    Open(next);
    AnswerInTurn(Ints(10, 1));
    for (int step = 0; step < MiniGameEventDataModel::steps; step++) Claim(step);
    CHECK_FALSE(IsSomethingWaiting(next, 6));  // nothing is left to replay
    CHECK_FALSE(IsReplayLeft());
}

TEST_CASE("Quiz: after a kill the record and the wallet agree") {
    Analytics::Use(std::make_unique<SentEvents>());
    OpenGameData();
    // Measures from the state before the first run, so all gains of the killed runs count.
    const Gains gains;
    CloseGameData();
    // Days of one right answer and its claim, round and round within one winter.
    const auto play = [&](const std::function<void()>& begin) {
        OpenGameData();
        // Has no end of its own; the kill stops it.
        for (int day = 0;; day++) {
            // The first round has stored one right answer by then, so the check can demand more
            // than zero.
            if (day == 1) begin();
            // The claim comes before Open, which would replace the record of the day it belongs
            // to. A new save has no record yet.
            if (Stored()) Claim(0);
            Storage::CommitFrame();
            // The remainder keeps the dates within 40 days of one winter, so the points are never
            // reset and count all answers.
            Open(DateTime(2024, 12, 12).AddDays(day % 40));
            Book(1, true);
            Storage::CommitFrame();
        }
    };
    KillAndCheck(4, 20, play, [&] {
        OpenGameData();
        // Each answer brings one claim, except the latest if it is still unclaimed. With 7 answers
        // and one claim open there are 6 claims: 1200 coins, 70 + 30 points and 60 WinterExchange.
        const int answers = Points() / 10, claims = answers - HasClaimable(Stored().value());
        CHECK(answers > 0);
        CHECK(gains.Amounts() == Reward{.coins = 200 * claims, .winterPoints = 10 * answers + 5 * claims, .winterExchange = 10 * claims});
        CloseGameData();
    });
}
