/*
 * Plays the quiz by journeys and by calls to the screen's handlers, then compares what is shown,
 * paid and stored. The clock decides the day and with it the kind of question, so it is set before
 * the quiz opens. Progress lives in the stored data: in the list of answers 1 is right, 0 is wrong
 * or missed and -1 is still open, while TodayProgress is the position that comes next. Leaving and
 * reopening the screen shows that the day goes on from there.
 */
#include "account/DataSeverSaveLoad.h"
#include "data/events/EventChristmasRepository.h"
#include "events/quiz/panels/ResultAnswerPanel.h"
#include "shell/frames/ClubRow.h"
#include "shell/widgets/Countdown.h"
#include "state/wallet/AdQuotas.h"
#include "tests/events/quiz/Quiz.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/Leaderboard.h"
#include "ui/lists/LongList.h"

using QuizProgress::Stored;

// The row has to exist, as it is used unchecked. The answer may be missing from the screen, so a
// caller can test the result.
static Ref<AnswerElement> RightFlagAnswer(int id) { return AnswerOf(EventChristmasRepository::GetGuessNationById(id)->PlayerID1); }

static void LeaveQuiz() {
    MiniGameScreen::Instance->OnCloseScreenConfirm();
    Pass(0.5);
}

TEST_CASE("Quiz: a day of flags, from the event screen and back") {
    WakeAt(QuizMorning(flagDay));
    StartOnTheHub();
    SignInAs("anna");
    ProfilePreferences::SetPlayerLevel({25, 0}, false);
    ScreenManager::Instance->HideAll();
    Pass(0.5);
    const Gains gains;
    CHECK(PlayJourney("events/quiz") == "");
    CHECK(gains.Amounts() == Reward{.coins = 200, .winterPoints = 15, .winterExchange = 10});
    CHECK(Stored()->ListResultAnswer == Ints{1, 0, 0, 0, -1, -1, -1, -1, -1, -1});
}

TEST_CASE("Quiz: a day of careers") {
    StartQuizOn(transferDay);
    CHECK(PlayJourney("events/quiz-transfer") == "");
}

TEST_CASE("Quiz: a day of clubs") {
    StartQuizOn(clubsDay);
    CHECK(PlayJourney("events/quiz-clubs") == "");
}

TEST_CASE("Quiz: a day of grids") {
    StartQuizOn(gridDay);
    CHECK(PlayJourney("events/quiz-grid") == "");
}

TEST_CASE("Quiz: leaving after the tenth answer books no eleventh") {
    MiniGameScreen& quiz = StartQuizOn(47);
    for (int position = 1; position <= 10; position++) QuizProgress::Book(position, true);
    // Fourteen hours less one second are 50,399 seconds, so the text tells of 13 hours and 59
    // minutes.
    CHECK(Shown("countDownRemainDayTimeText") == std::vector{Countdown::TextOf(TimeSpan::FromSeconds(14 * 3600 - 1), "{h}h{m}m")});
    quiz.MoveToNextQuestion();
    LeaveQuiz();
    CHECK(Stored()->RightAnswers() == 10);
    ShowQuiz();
    CHECK(PlayJourney("events/quiz-done") == "");
    for (int step = 0; step < MiniGameEventDataModel::steps; step++) QuizProgress::Claim(step);
    LeaveQuiz();
    ShowQuiz();
    CHECK(Sees("Come back tomorrow for ten new questions."));
}

TEST_CASE("Quiz: after its last day it is closed") {
    StartQuizOn(48);
    CHECK(PlayJourney("events/quiz-closed") == "");
}

TEST_CASE("Quiz: no order of taps books a position twice") {
    MiniGameScreen& quiz = PlayQuizOn(flagDay);
    // A cancelled choice isn't taken when the time is up, and the answer that is left can't be given then.
    RightFlagAnswer(1)->OnOpenPopupGuessNation();
    quiz.OnCancelSelect();
    // The first question runs out of time here and is booked as missed. That makes the progress 2,
    // and neither the popup nor a validation may move it further.
    Pass(17);
    RightFlagAnswer(1)->OnOpenPopupGuessNation();
    CHECK_FALSE(Sees("Is that your answer?"));
    quiz.OnValidateAnswer();
    CHECK(Stored()->TodayProgress == 2);

    // The second question is asked for twice, with a validation before it is there. One child in
    // the question area means that it was set up once.
    quiz.MoveToNextQuestion();
    quiz.OnValidateAnswer();
    quiz.MoveToNextQuestion();
    AwaitQuestion();
    CHECK(QuestionArea().ChildCount() == 1);
    quiz.OnResultAnswerPanel();
    CHECK_FALSE(Sees("Today's results"));

    // Midnight changes nothing until the next opening.
    WakeAt(QuizMorning(flagDay + 1));
    RightFlagAnswer(2)->OnOpenPopupGuessNation();
    quiz.OnValidateAnswer();
    quiz.OnValidateAnswer();
    quiz.MoveToNextQuestion();
    quiz.OnCloseScreenConfirm();
    quiz.ClickStartButton();
    quiz.OnCloseScreenConfirm();
    Pass(0.5);
    // The first ran out of time, the second was right, the third was begun and given up by
    // leaving. The second validation, the start button and the second leaving add nothing. One
    // right answer gives the 10 points.
    CHECK(Stored()->ListResultAnswer == Ints{0, 1, 0, -1, -1, -1, -1, -1, -1, -1});
    CHECK(QuizProgress::Points() == 10);
    CHECK(ScreenManager::Instance->Current()->object().name == "NewHomeScreen");
}

TEST_CASE("Quiz: a question that can't be set up costs nothing") {
    MiniGameScreen& quiz = PlayQuizOn(flagDay);
    // Without row 2 the day's second question can't be built. Leaving then doesn't book it as
    // missed, so the progress stays at 2.
    Database::Execute("DELETE FROM GUESSNATION WHERE ID = 2");
    quiz.OnValidateAnswer();
    quiz.MoveToNextQuestion();
    AwaitQuestion();
    CHECK(Sees("CONTINUE"));
    LeaveQuiz();
    CHECK(Stored()->TodayProgress == 2);
}

TEST_CASE("Quiz: a replay is paid for when it begins, and the day goes on where it was") {
    struct Network : Advertisements {
        bool IsReady(const std::string&) override { return true; }
        // Keeps the callback instead of showing anything, so that the test decides when the ad
        // ends and whether it was watched.
        void Show(const std::string&, std::function<void(bool)> done) override { answer = std::move(done); }
        std::function<void(bool)> answer;
    };
    PlayQuizOn(flagDay);
    LeaveQuiz();
    Advertisements::Use(std::make_unique<Network>());
    const auto& answer = static_cast<Network&>(Advertisements::Get()).answer;
    const auto watch = [] {
        MiniGameScreen::Instance->OnResultAnswerPanel();
        const auto results = Object::Root().FindBelow<ResultAnswerPanel>();
        results->OnOpenPopUpConfirm(0);
        results->OnClickWatchAdsButton();
        Pass(0.4);
    };
    ShowQuiz();
    watch();
    Touches::Back();
    Pass(0.1);
    CHECK(Sees("Watch"));
    answer(false);
    CHECK(Sees("Ads not ready!"));
    watch();
    // The ad ends well only after the screen was left: no replay begins, and all three are still
    // there.
    LeaveQuiz();
    answer(true);
    CHECK(Stored()->NumberWatchAds == 3);
    CHECK(AdQuotas::Today().Quantity == 6);

    MiniGameScreen& quiz = ShowQuiz();
    watch();
    answer(true);
    AwaitQuestion();
    CHECK(Stored()->NumberWatchAds == 2);
    // The question of a replay isn't known beforehand, so the row is searched whose two players
    // are both on the screen.
    for (int id = 71; id <= 120; id++)
        if (const auto row = EventChristmasRepository::GetGuessNationById(id); AnswerOf(row->PlayerID1) && AnswerOf(row->PlayerID2))
            RightFlagAnswer(id)->OnOpenPopupGuessNation();
    quiz.OnValidateAnswer();
    CHECK(Stored()->ListResultAnswer.at(0) == 1);
    // The replay turned the first result from 0 to 1, but it is no position of the day: the second
    // question is still the next.
    CHECK(Stored()->TodayProgress == 2);
    quiz.MoveToNextQuestion();
    AwaitQuestion();
    CHECK(RightFlagAnswer(2));
}

TEST_CASE("Quiz: the leaderboard's own row, and a long list") {
    StartQuizOn(flagDay);
    QuizProgress::Book(1, true);
    static LeaderboardMiniGame ranking;
    static int downloads = 0;
    AnswerFile("MiniGameRanking", [] { return downloads++, ranking.ListUserDataModel.empty() ? "{broken" : Json::Write(ranking); });
    // Place and points. The panel is closed before the download ends.
    const auto ownRow = [] {
        LeaveQuiz();
        MiniGameScreen& quiz = ShowQuiz();
        quiz.OnOpenLeaderboardPanel();
        quiz.object().FindChild("leaderboardMiniPanel")->SetActive(false);
        Pass(0.3);
        quiz.OnOpenLeaderboardPanel();
        Pass(0.3);
        const auto texts = Shown({}, *quiz.object().FindChild("userElement"));
        return texts.at(0) + " " + texts.at(2);
    };
    CHECK(ownRow() == "-- 10");  // a guest

    const std::string id = SignInAs("anna");
    CHECK(ownRow() == "-- 10");
    CHECK(Sees("There is no ranking to show."));

    auto& entries = ranking.ListUserDataModel;
    // Index 499 is place 500, which is shown as "--" although the points already come from the
    // ranking. With the same entry at index 498 too, the first one counts and the place is 499.
    entries.resize(600);
    entries[499].UserId = id;
    entries[499].Point = 1230;
    downloads = 0;
    CHECK(ownRow() == "-- 1,230");
    CHECK(downloads == 1);
    entries[498] = entries[499];
    CHECK(ownRow() == "499 1,230");
    const auto list = MiniGameScreen::Instance->FindBelow<LongList>();
    CHECK(list->Count() == 600);
    CHECK(list->Made() < 50);
}

TEST_CASE("Quiz: last winter's points are not sent to the new winter's leaderboard") {
    StartQuizOn(flagDay);
    QuizProgress::Book(1, true);
    LeaveQuiz();
    // The 10 points still count on day 300. By day 365 a new winter has begun, and they count as
    // 0.
    for (const auto& [day, points] : {std::pair{300, 10}, {365, 0}}) {
        WakeAt(QuizMorning(day));
        CHECK(DataSeverSaveLoad::GetMiniGameUserDataRank().Point == points);
    }
}
