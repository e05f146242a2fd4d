/*
 * Draws the reward track from the stored record and pays out the chosen step. SetUiOnOpen does all
 * the drawing: choosing a marker and claiming both end in it, so the count, the markers, the
 * reward and the button come from one reading of the record. The record must exist before the
 * panel opens, since reading a missing one throws.
 */
#include "events/quiz/panels/QuestionProgressPanel.h"

#include "base/Texts.h"
#include "events/quiz/MiniGameScreen.h"
#include "rewards/shown/RewardCells.h"
#include "shell/frames/CountBar.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"

COMPONENT(ItemRewardPoint, Component, FIELDS(pointImage, pointText, effectObject, completedImage, tickObject))
COMPONENT(QuestionProgressPanel, QuizPanel,
          FIELDS(listItemRewardPoints, listItemRewards, progressSlider, claimButton, progressText, stepText) HANDLERS(OnClickPoint, Claim))

using QuizProgress::StepState;

void ItemRewardPoint::Show(int answers, StepState state) {
    // A claimed step counts as reached too, so it keeps that look and colour after it is paid.
    const bool isReached = state != StepState::NotReached;
    pointImage->SetLook(isReached ? "quizStepReached" : "quizStep");
    pointText->SetText(answers);
    pointText->SetColor(isReached ? Color{36, 82, 41} : Color{255, 255, 255});
    effectObject->SetActive(state == StepState::Claimable);
    completedImage->SetActive(state == StepState::Claimed);
}

void QuestionProgressPanel::SetUiOnOpen(int index) {
    const auto record = QuizProgress::Stored().value();
    chosen = index;
    progressText->SetText(std::to_string(record.RightAnswers()) + "/10");
    progressSlider->Set(record.RightAnswers(), QuizCalendar::questionsADay);
    for (int step = 0; step < record.steps; step++) {
        listItemRewardPoints.at(step)->Show(QuizProgress::StepAt(step).answers, QuizProgress::StateOf(record, step));
        listItemRewardPoints.at(step)->SetStateTick(step == chosen);
    }
    // The markers show the states of all steps, while the button and the reward cells follow the
    // chosen one alone.
    const StepState state = QuizProgress::StateOf(record, chosen);
    stepText->SetText(Texts::Format("Right answers needed: {0}", QuizProgress::StepAt(chosen).answers));
    listItemRewards->Show(QuizProgress::StepAt(chosen).reward, state == StepState::Claimed);
    state == StepState::Claimable ? claimButton->SwitchToGreen() : claimButton->SwitchToGray();
}

void QuestionProgressPanel::OnClickPoint(int index) {
    SoundMaster::SoundClick();
    SetUiOnOpen(index);
}

void QuestionProgressPanel::Claim() {
    // The claim itself decides whether anything is paid, whatever colour the button has. Only a
    // refusal reads the state again, to tell a step already claimed from one not yet reached.
    if (!QuizProgress::Claim(chosen)) {
        const bool isClaimed = QuizProgress::StateOf(QuizProgress::Stored().value(), chosen) == StepState::Claimed;
        return Overlay::Notice(Texts::Find(isClaimed ? "You Have Claimed!" : "Not Valid Condition"));
    }
    // Drawn again after the claim has changed the record, so the step appears as claimed when the
    // reward animation starts.
    SetUiOnOpen(chosen);
    MiniGameScreen::Instance->ShowAnimReward(QuizProgress::StepAt(chosen).reward);
}
