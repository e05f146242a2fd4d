/*
 * Runs the quiz one question at a time. On creation the day is opened in QuizProgress and its
 * block of questions is looked up, and everything later works from that. Starting, moving on and
 * replaying all lead to InitQuestion, which builds a question from the template of the day's kind.
 * OnValidateAnswer ends play, has the question judged and books the verdict on its position. In
 * between, isPlayingAnswer keeps other questions from starting, and isReplay decides how the
 * verdict is booked and whether leaving costs anything.
 */
#include "events/quiz/MiniGameScreen.h"

#include "base/Guard.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "events/TopUiMiniGame.h"
#include "events/quiz/QuizProgress.h"
#include "events/quiz/panels/LeaderboardMiniPanel.h"
#include "events/quiz/panels/QuestionProgressPanel.h"
#include "events/quiz/panels/ResultAnswerPanel.h"
#include "events/quiz/panels/ViewAnswerPanels.h"
#include "events/quiz/questions/IQuestion.h"
#include "events/quiz/questions/PopupGuessNation.h"
#include "events/timeline/EventNewScreen.h"
#include "motion/Particles.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"

COMPONENT(MiniGameScreen, BaseScreen,
          FIELDS(ParentMaxSibling, listQuestionTemplates, listTutorialPanels, listTutorialPanelsToOpen, listPreviews, dayParts,
                 parentQuestion, startPanel, completedPanel, completedText, endEventObject, warningExitPanel, dotReward, dotAds,
                 currentQuestionText, timeCountDownText, totalWinterPointRankingText, nameButtonStartText, rewardsButton, resultsButton,
                 countDownRemainDayTimeText, topUiMiniGame, popupGuessNation, viewAnswerTacTacToePanel, viewAnswerSelectPlayerPanel,
                 questionProgressPanel, resultAnswerPanel, leaderboardMiniPanel, winParticle)
              HANDLERS(ClickStartButton, MoveToNextQuestion, OnValidateAnswer, OnCancelSelect, OnOpenQuestionProgressPanel,
                       OnResultAnswerPanel, OnOpenLeaderboardPanel, OnOpenTutPopUp, ShowStartArea, OnClickBackButton))

template <class Panel>
static Panel& OpenQuizPanel(const Ref<Panel>& panel, UiSound sound = UiSound::Click) {
    SoundMaster::SoundClick(sound);
    // Active before the caller fills it through the returned reference.
    panel->object().SetActive(true);
    return *panel;
}

// ---- The day.

void MiniGameScreen::OnCreate() { CheckTodayBeforeInit(); }

void MiniGameScreen::OnStart() {
    SoundMaster::Instance->PlayMiniGame();
    topUiMiniGame->SetUi();
}

void MiniGameScreen::CheckTodayBeforeInit() {
    // Open returns the date of the stored day while that lasts, and otherwise stores a fresh
    // record. The Stored().value() calls further down rely on there being one.
    InitData(QuizProgress::Open(CustomTimeManager::GetCurrentTime()));
    const bool isOpen = _todayQuestion.has_value();
    endEventObject->SetActive(!isOpen);
    for (const auto& part : dayParts) part->SetActive(isOpen);
    rewardsButton->SetResponsive(isOpen);
    resultsButton->SetResponsive(isOpen);
}

void MiniGameScreen::InitData(DateTime date) {
    SetWinterPointText(QuizProgress::Points());
    const int day = QuizCalendar::DayIndex(date);
    _todayQuestion = QuizCalendar::GetTodayStructQuestion(day);
    // Without a block OfTodaysKind would throw, so out of season only the points are set.
    if (!_todayQuestion) return;
    _startQuestionIndex = QuizCalendar::FirstQuestion(*_todayQuestion, day);
    // The date is a midnight, so this counts down to 23:59:59 of the same day.
    countDownRemainDayTimeText->Start(date.AddDays(1).AddSeconds(-1));
    // The kinds start with None at 0 and the lists have no entry for it: TicTacToe, which is 3,
    // takes entry 2.
    OfTodaysKind(listPreviews)->SetActive(true);
    SetTextForTimeCountDown(IQuestion::seconds);
    ShowStartArea();
    ShowProgress();
}

void MiniGameScreen::ShowStartArea() {
    const auto record = QuizProgress::Stored().value();
    startPanel->SetActive(!record.IsDone());
    completedPanel->SetActive(record.IsDone());
    nameButtonStartText->SetKey(record.TodayProgress == 1 ? "START" : "CONTINUE");
    // TodayProgress is the position of the next question, so after three answers this reads 4/10.
    currentQuestionText->SetText((record.IsDone() ? "--" : std::to_string(record.TodayProgress)) + "/10");
}

void MiniGameScreen::ShowProgress() {
    completedText->SetKey(QuizProgress::IsAnythingLeft() ? "Claim your rewards before midnight. You can retry wrong answers under Results."
                                                         : "Come back tomorrow for ten new questions.");
    topUiMiniGame->SetUi();
    SetWinterPointText(QuizProgress::Points());
    SetDotReward();
    SetDotAds();
}

void MiniGameScreen::SetWinterPointText(int point) { totalWinterPointRankingText->SetText(N0(point)); }
void MiniGameScreen::SetDotReward() { dotReward->SetActive(QuizProgress::HasClaimable(QuizProgress::Stored().value())); }
void MiniGameScreen::SetDotAds() { dotAds->SetActive(QuizProgress::IsReplayLeft()); }

// ---- The questions.

void MiniGameScreen::ClickStartButton() {
    if (!CanBegin()) return;
    SoundMaster::SoundClick(UiSound::QuizStep);
    startPanel->SetActive(false);
    if (!CheckOpenTutorial()) PlayNextPosition();
}

bool MiniGameScreen::CheckOpenTutorial() {
    // TakeTutorial marks the tutorial as shown while it answers, so the next start goes straight
    // to the question.
    if (!QuizProgress::TakeTutorial(_todayQuestion->TypeQuestion)) return false;
    OfTodaysKind(listTutorialPanels)->SetActive(true);
    return true;
}

void MiniGameScreen::MoveToNextQuestion() {
    if (!CanBegin()) return;
    SoundMaster::SoundClick(UiSound::QuizStep);
    PlayNextPosition();
}

void MiniGameScreen::PlayNextPosition() {
    isReplay = false;
    position = QuizProgress::Stored().value().TodayProgress;
    // Positions count from 1, hence the -1. On day 8 the first question is 11, so position 3 asks
    // question 13.
    InitQuestion(_todayQuestion->TypeQuestion, _startQuestionIndex + position - 1);
}

void MiniGameScreen::InitReplayQuestion(int indexRe) {
    if (!CanBegin()) return;
    isReplay = true;
    // The question will be a different one, but its verdict goes to the position that was answered
    // wrong.
    position = indexRe;
    // The replay has just been used up, so the dot for replays may have to go.
    ShowProgress();
    InitQuestion(_todayQuestion->TypeQuestion, QuizCalendar::DrawReplayQuestion(*_todayQuestion));
}

Routine MiniGameScreen::InitQuestion(TypeQuestionEnum type, int progressIndex) {
    // After the tenth answer the position is 11. Nothing is asked then, and the routine ends by
    // showing the start area for a finished day.
    const bool isAsked = position <= QuizCalendar::questionsADay;
    // Set before the waits, so that a second tap during them is refused by CanBegin.
    SetPlaying(true);
    // Emptied before the waits, so that OnValidateAnswer can't judge the previous question again.
    _question = {};
    for (Object* covering : {startPanel.Get(), completedPanel.Get(), &popupGuessNation->object(), &viewAnswerTacTacToePanel->object(),
                             &viewAnswerSelectPlayerPanel->object()})
        covering->SetActive(false);
    if (isAsked) currentQuestionText->SetText(std::to_string(position) + "/10");
    SetTextForTimeCountDown(IQuestion::seconds);
    co_await Seconds{0.02};
    ClearAllQuestion();
    co_await Seconds{0.1};
    if (isAsked)
        Guard("question of the quiz", [&] {
            const auto question = OfTodaysKind(listQuestionTemplates).Make<IQuestion>(parentQuestion.Get());
            question->Initialize(type, progressIndex);
            // Assigned last: if Initialize throws, _question stays empty and the set-up is undone
            // below.
            _question = question;
        });
    if (_question) co_return;
    // The day is done, or the question couldn't be set up, which must not count against the player.
    ClearAllQuestion();
    SetPlaying(false);
    ShowStartArea();
}

void MiniGameScreen::ClearAllQuestion() { parentQuestion->DestroyChildren(); }

// A replay would be a way out of a hard question.
void MiniGameScreen::SetPlaying(bool value) {
    isPlayingAnswer = value;
    resultsButton->SetResponsive(!value);
}

void MiniGameScreen::SetTextForTimeCountDown(int timeRemain) {
    timeCountDownText->SetText(Texts::Format("{0}s", timeRemain));
    timeCountDownText->SetLook(timeRemain <= 5 ? "quizLastSeconds" : "quizSeconds");
}

void MiniGameScreen::OnValidateAnswer() {
    // While a question is being set up, the flag is already true but _question is still empty, so
    // both are tested.
    if (!isPlayingAnswer || !_question) return;
    // Play ends before the judging, so a further call books nothing and leaving no longer costs
    // the question.
    SetPlaying(false);
    const bool isRight = _question->OnConfirm();
    // Book moves the day on to the next position; BookReplay rewrites the entry of an earlier one.
    // ShowProgress has to come after, as it reads the stored record.
    isReplay ? QuizProgress::BookReplay(position, isRight) : QuizProgress::Book(position, isRight);
    SoundMaster::SoundClick(isRight ? UiSound::Right : UiSound::Wrong);
    ShowProgress();
    if (isRight) winParticle->Start();
}

void MiniGameScreen::OnOpenPopupGuessNation(const std::string& characterString, const std::string& answerString, int currentAnswer) {
    popupGuessNation->object().SetActive(true);
    popupGuessNation->InitUiOnOpen(characterString, answerString, currentAnswer);
}

int MiniGameScreen::GetAnswerFromPopup() {
    // Read before the popup is closed, since an answer counts only while it is open.
    const int answer = popupGuessNation->IsActive() ? popupGuessNation->CurrentAnswer : -1;
    popupGuessNation->object().SetActive(false);
    return answer;
}

void MiniGameScreen::OnCancelSelect() {
    // A question that has been judged isn't reset, but the popup closes in either case.
    if (isPlayingAnswer && _question) _question->OnReset();
    popupGuessNation->object().SetActive(false);
}

// ---- The panels.

void MiniGameScreen::OnOpenViewTicTacToeAnswer(const TicTacToe& data, bool result) {
    OpenQuizPanel(viewAnswerTacTacToePanel, UiSound::QuizStep).SetUiOnOpen(data, result);
}

void MiniGameScreen::OnOpenViewSelectPlayerAnswer(const std::vector<int>& listIdClubs, const std::vector<int>& listIdPlayers, bool result) {
    OpenQuizPanel(viewAnswerSelectPlayerPanel, UiSound::QuizStep).SetUiOnOpen(listIdClubs, listIdPlayers, result);
}

void MiniGameScreen::OnOpenQuestionProgressPanel() { OpenQuizPanel(questionProgressPanel).SetUiOnOpen(0); }

void MiniGameScreen::OnResultAnswerPanel() {
    // CanBegin also keeps the panel shut out of season and while the screen is closing.
    if (CanBegin()) OpenQuizPanel(resultAnswerPanel).SetUiOnOpen();
}

void MiniGameScreen::OnOpenLeaderboardPanel() { OpenQuizPanel(leaderboardMiniPanel).DownloadLeaderboard(); }

void MiniGameScreen::OnOpenTutPopUp() {
    if (_todayQuestion) OfTodaysKind(listTutorialPanelsToOpen)->SetActive(true);
}

void MiniGameScreen::ShowAnimReward(const Reward& paid) {
    // Expects the reward to be booked already, so that the redrawn points and dots include it.
    ShowProgress();
    paid.Show();
}

// ---- Leaving.

void MiniGameScreen::OnClickBackButton() {
    SoundMaster::SoundClick();
    isPlayingAnswer ? warningExitPanel->SetActive(true) : OnCloseScreen();
}

void MiniGameScreen::OnCloseScreenConfirm() {
    // A set-up that is still waiting would otherwise go on to build its question after the
    // position has been booked.
    StopRoutines();
    // The flag is cleared in the same step, so a second call can't book again. A replay needs no
    // entry, as its position is already marked wrong; the replay spent on it stays spent.
    if (std::exchange(isPlayingAnswer, false) && !isReplay) QuizProgress::Book(position, false);
    OnCloseScreen();
}

// The screen lives on for a few frames.
void MiniGameScreen::OnCloseScreen() {
    // Hides the screen only once. The flag stays set, so CanBegin refuses new questions from here
    // on.
    if (std::exchange(isLeaving, true)) return;
    HideScreen();
}
