/*
 * Draws the row of points from what SevenDaysLogic says about each index and keeps no record of
 * claims itself. InitRewardButtonByStepPoint redraws everything, and NextStepReward runs it first
 * and then animates one stretch of the way. Taps leave through onClickPoint as an index, and the
 * mark of the chosen point moves only when the Choose method is called.
 */
#include "rewards/sevendays/Reward7DaysInitButtonPoint.h"

#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "motion/Animator.h"
#include "motion/Tween.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "ui/Button.h"
#include "ui/layout/Theme.h"

COMPONENT(Reard7DaysButtonElement, Component, FIELDS(iconImage, chosenImage, doneMark, dayText, animator))
COMPONENT(Reward7DaysInitButtonPoint, Component, FIELDS(listReward7DaysButtonElement, listImageFill))

static bool IsReceived(int index) { return SevenDaysLogic::StateOf(index) == SevenDaysLogic::State::Received; }

std::string Reard7DaysButtonElement::CaptionOf(int index) {
    return index < SevenDaysLogic::special ? Texts::Format("Day {0}", index + 1) : Texts::Find("Special");
}

void Reard7DaysButtonElement::Show(int index, bool isCurrent) {
    const auto player = PlayerRepository::GetPlayerWithID(SevenDaysLogic::Rewards().at(index).Id);
    // A reward with a known player shows his head in every state. The others show an open chest
    // once they are current or received.
    iconImage->SetPicture(player ? "HEAD/" + player->IMAGEID : isCurrent || IsReceived(index) ? "icons/chest-open" : "icons/chest");
    dayText->SetText(CaptionOf(index));
    dayText->SetColor(Theme::ReadColor(isCurrent ? "sun" : "paper"));
    doneMark->SetActive(IsReceived(index));
    animator->Trigger(isCurrent ? "ShowUp" : "Default");
}

void Reward7DaysInitButtonPoint::OnCreate() {
    // Each handler captures its own i, so a tap raises the place of its button in the list.
    for (int i = 0; i < std::ssize(listReward7DaysButtonElement); i++)
        FindOn<Button>(listReward7DaysButtonElement[i]->object())->onClick.Add(*this, [this, i] { onClickPoint.Raise(i); });
}

void Reward7DaysInitButtonPoint::InitRewardButtonByStepPoint(int stepPoint) {
    for (int i = 0; i < std::ssize(listReward7DaysButtonElement); i++) listReward7DaysButtonElement[i]->Show(i, i == stepPoint);
    // Stretch i is full once reward i is received: after three claims, stretches 0 to 2 are full.
    for (int i = 0; i < std::ssize(listImageFill); i++) listImageFill[i]->SetFill(IsReceived(i) ? 1 : 0);
}

void Reward7DaysInitButtonPoint::NextStepReward(int stepPoint) {
    InitRewardButtonByStepPoint(stepPoint);
    // The redraw has already filled this stretch for a claimed day, so From(0) starts it again.
    // Only steps 0 to 5 lead on to another day.
    if (stepPoint < SevenDaysLogic::special - 1) Tween::Fill(listImageFill.at(stepPoint), 1, 0.7).From(0).Ease(Ease::Linear);
}

void Reward7DaysInitButtonPoint::Choose(int index) {
    for (int i = 0; i < std::ssize(listReward7DaysButtonElement); i++) listReward7DaysButtonElement[i]->SetChosen(i == index);
}
