// The daily quiz: ten questions of one kind against the clock. It sets them up, has them judged and books the verdicts (QuizProgress).
// The day is settled when it opens, and stays so past midnight.
#pragma once
#include "events/quiz/QuizCalendar.h"
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Button.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class Countdown;
class IQuestion;
class LeaderboardMiniPanel;
class Particles;
class PopupGuessNation;
class QuestionProgressPanel;
class ResultAnswerPanel;
class TopUiMiniGame;
class ViewAnswerSelectPlayerPanel;
class ViewAnswerTacTacToePanel;
struct Reward;
struct TicTacToe;

class MiniGameScreen : public BaseScreen {
public:
    static inline Ref<MiniGameScreen> Instance;
    Ref<Object> ParentMaxSibling;  // holds a card while it is dragged

    // From the set-up of a question to its verdict. Nothing else can be started meanwhile, and only then is anything judged.
    bool IS_PLAYING_ANSWER() const { return isPlayingAnswer; }
    void ClickStartButton();
    void MoveToNextQuestion();
    void InitReplayQuestion(int indexRe);  // of a position whose replay has been paid for
    void OnValidateAnswer();
    void SetTextForTimeCountDown(int timeRemain);

    // A lettered answer is confirmed in a popup.
    void OnOpenPopupGuessNation(const std::string& characterString, const std::string& answerString, int currentAnswer);
    int GetAnswerFromPopup();  // and closes it; -1 unless it was open
    void OnCancelSelect();

    void OnOpenViewTicTacToeAnswer(const TicTacToe& data, bool result);
    void OnOpenViewSelectPlayerAnswer(const std::vector<int>& listIdClubs, const std::vector<int>& listIdPlayers, bool result);
    void OnOpenQuestionProgressPanel();
    void OnResultAnswerPanel();
    void OnOpenLeaderboardPanel();
    void OnOpenTutPopUp();

    void ShowAnimReward(const Reward& paid);
    void ShowStartArea();  // or that the day is done

    void OnClickBackButton();
    void OnCloseScreenConfirm();  // a question in play counts as wrong

private:
    void OnCreate() override;
    void OnStart() override;
    void CheckTodayBeforeInit();
    void InitData(DateTime date);
    bool CheckOpenTutorial();
    void ShowProgress();
    void SetWinterPointText(int point);
    void SetDotReward();
    void SetDotAds();
    void SetPlaying(bool value);
    bool CanBegin() const { return _todayQuestion && !isPlayingAnswer && !isLeaving; }
    void PlayNextPosition();
    Routine InitQuestion(TypeQuestionEnum type, int progressIndex);
    void ClearAllQuestion();
    void OnCloseScreen();
    // These lists have an entry for each kind of question.
    template <class T>
    const T& OfTodaysKind(const std::vector<T>& list) const {
        return list.at(static_cast<int>(_todayQuestion.value().TypeQuestion) - 1);
    }

    std::vector<Template> listQuestionTemplates;
    std::vector<Ref<Object>> listTutorialPanels, listTutorialPanelsToOpen, listPreviews;
    std::vector<Ref<Object>> dayParts;  // hidden without a day of the quiz
    Ref<Text> completedText;
    Ref<Object> parentQuestion, startPanel, completedPanel, endEventObject, warningExitPanel, dotReward, dotAds;
    Ref<Text> currentQuestionText, timeCountDownText, totalWinterPointRankingText, nameButtonStartText;
    Ref<Button> rewardsButton, resultsButton;
    Ref<Countdown> countDownRemainDayTimeText;
    Ref<TopUiMiniGame> topUiMiniGame;
    Ref<PopupGuessNation> popupGuessNation;
    Ref<ViewAnswerTacTacToePanel> viewAnswerTacTacToePanel;
    Ref<ViewAnswerSelectPlayerPanel> viewAnswerSelectPlayerPanel;
    Ref<QuestionProgressPanel> questionProgressPanel;
    Ref<ResultAnswerPanel> resultAnswerPanel;
    Ref<LeaderboardMiniPanel> leaderboardMiniPanel;
    Ref<Particles> winParticle;

    std::optional<QuestionDailyStruct> _todayQuestion;
    int _startQuestionIndex = 0;
    Ref<IQuestion> _question;
    int position = 0;  // that the question on screen is booked on
    bool isPlayingAnswer = false, isReplay = false, isLeaving = false;
    REFLECTED
};
