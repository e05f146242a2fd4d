/*
 * Lists the verdicts of the answered positions and leads a wrong one through confirmation and
 * advertisement to its replay. A row hands its index to the panel, which remembers it while the
 * confirmation is open. The advertisement then answers with success, which spends a replay and
 * starts the question, or with failure, which only gives a notice. Both ways close the whole
 * panel.
 */
#include "events/quiz/panels/ResultAnswerPanel.h"

#include "base/Texts.h"
#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/QuizProgress.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"

COMPONENT(ResultQuestionElement, Component, FIELDS(numberText, stateAnswerText, watchAdsButton) HANDLERS(Replay))
COMPONENT(ResultAnswerPanel, QuizPanel,
          FIELDS(row, listResultAnswers, noAnswers, hideObject, adCover, turnRemainText)
              HANDLERS(OnCloseConfirmPopup, OnClickWatchAdsButton))

void ResultQuestionElement::SetUi(int state) {
    const bool isRight = state == MiniGameEventDataModel::right;
    numberText->SetText(index + 1);
    stateAnswerText->SetKey(isRight ? "Correct" : "Wrong");
    stateAnswerText->SetColor(isRight ? Color{156, 255, 96} : Color{255, 83, 83});
    watchAdsButton->SetActive(!isRight && QuizProgress::IsReplayLeft());
}

void ResultQuestionElement::Replay() { object().FindAbove<ResultAnswerPanel>()->OnOpenPopUpConfirm(index); }

void ResultAnswerPanel::SetUiOnOpen() {
    const auto record = QuizProgress::Stored().value();
    listResultAnswers->DestroyChildren();
    // TodayProgress is the next position, so 4 lists indexes 0 to 2, which are positions 1 to 3,
    // and 11 lists all ten.
    for (int i = 0; i < record.TodayProgress - 1; i++) {
        const auto verdict = row.Make<ResultQuestionElement>(listResultAnswers.Get());
        verdict->index = i;
        verdict->SetUi(record.ListResultAnswer.at(i));
    }
    noAnswers->SetActive(record.TodayProgress == 1);
}

void ResultAnswerPanel::OnOpenPopUpConfirm(int index) {
    SoundMaster::SoundClick();
    _currentIndex = index;
    hideObject->SetActive(true);
    turnRemainText->SetText(Texts::Format("{0} more uses possible", QuizProgress::Stored().value().NumberWatchAds));
}

void ResultAnswerPanel::OnCloseConfirmPopup() {
    SoundMaster::SoundClick();
    hideObject->SetActive(false);
}

// The replay is paid for when it begins, not when the advertisement ends: a screen that is gone by then costs nothing.
void ResultAnswerPanel::OnClickWatchAdsButton() {
    // Asked again because the row's button was drawn earlier. Returning here leaves the
    // confirmation open and the cover off.
    if (!QuizProgress::IsReplayLeft()) return Overlay::Notice(Texts::Find("Not ads remain!"));
    adCover->SetActive(true);
    // The index counts from 0 and a position from 1, so index 2 replays position 3. The position
    // is captured by value, so it stays the one that was confirmed.
    AdmobAdsScript::ShowAdsRewardManager(
        RewardAdsEnum::MiniGameChristmas,
        {.owner = this, .show = [this, position = _currentIndex + 1] { CallBackEvent(position); }, .failed = [this] { FailEvent(); }});
}

void ResultAnswerPanel::CallBackEvent(int position) {
    CloseBoth();
    // The replay is spent first, and the question starts only if that succeeded.
    if (QuizProgress::SpendReplay(position)) MiniGameScreen::Instance->InitReplayQuestion(position);
}

void ResultAnswerPanel::FailEvent() {
    CloseBoth();
    Overlay::Notice(Texts::Find("Ads not ready!"));
}

// Both outcomes must pass through here, or the cover would go on taking all touches.
void ResultAnswerPanel::CloseBoth() {
    adCover->SetActive(false);
    hideObject->SetActive(false);
    object().SetActive(false);
}
