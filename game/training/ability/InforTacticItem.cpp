/*
 * Shows a skill with its gain and lets the gain fly off after a training. SetValue remembers the
 * gain, which PlayAnim later reads to decide whether there is anything to move. A gain other than
 * 0 is also passed to the ability tab, which makes a row of it.
 */
#include "training/ability/InforTacticItem.h"

#include "training/ability/MidPanelTraining.h"

COMPONENT(InforTacticItem, Component, FIELDS(txtName, txtCurrentValue, txtValueAdd, imgWhite, imgGreen))

void InforTacticItem::SetValue(int current, int gain) {
    // A flight still under way has to end before the new gain is shown, because its last step
    // hides the gain text.
    flight.Complete();
    valueAdd = gain;
    SetImgField(current, gain);
    txtCurrentValue->SetText(current);
    txtValueAdd->object().SetActive(gain != 0);
    if (gain == 0) return;
    txtValueAdd->SetText("+" + std::to_string(gain));
    // The tab gets the value reached, not the gain: 70 with a gain of 2 is passed on as 72.
    MidPanelTraining::Instance->AddAbilityTraining(txtName->GetText(), txtCurrentValue->GetText(), current + gain);
}

void InforTacticItem::SetImgField(int current, int gain) {
    constexpr float full = 99;
    imgWhite->SetFill(static_cast<float>(current) / full);
    // The green bar runs to the value after the gain: 50 with a gain of 4 fills 50/99 white and
    // 54/99 green.
    imgGreen->SetFill(static_cast<float>(current + gain) / full);
}

void InforTacticItem::PlayAnim() {
    if (valueAdd < 1) return;
    flight.Complete();
    flight = Tween::Sequence(*this)
                 .Append(Tween::MoveY(txtValueAdd, 45, 0.45))
                 .Join(Tween::Fade(txtValueAdd, 0.3f, 0.45))
                 .Then([this, place = txtValueAdd->rect().Position()] {
                     // Hidden first, then put back where it was before the flight and made opaque,
                     // ready for the next gain.
                     txtValueAdd->object().SetActive(false);
                     txtValueAdd->rect().SetPosition(place);
                     txtValueAdd->SetOpacity(1);
                 });
}
