/*
 * Sets a text, then lets it rise and fade in Appear, with Leave as the routine that hides it at
 * the end. A strength change also counts up to its new value meanwhile.
 */
#include "shell/widgets/motion/PopupAnimCS.h"

#include "base/Numbers.h"
#include "state/common/Locale.h"

COMPONENT(PopupAnimCS, Component, FIELDS(txtCs) OPTIONAL(txtCsAdd, imgArow, listSptArow) HANDLERS(ShowAnimCommon))

void PopupAnimCS::Appear() {
    rect().SetPosition({0, 0});
    object().SetActive(true);
    // The routine of an earlier notice would otherwise fade this one out too soon.
    deactivation.Stop();
    Find<Group>()->SetOpacity(1);
    Tween::Move(*this, {0, 70}, 1.2);
    Tween::Fade(Find<Group>(), 0.85f, 1);
    deactivation = Leave();
}

Routine PopupAnimCS::Leave() {
    co_await Seconds{1.5};
    Tween::Fade(Find<Group>(), 0, 0.5);
    // A little longer than the fade of 0.5 seconds, so that it is finished before the object goes.
    co_await Seconds{0.6};
    object().SetActive(false);
}

void PopupAnimCS::ShowAnimCommon(const std::string& noticeString) {
    // A strength count still running would write over this text.
    counter.Cancel();
    txtCs->SetText(Texts::Has(noticeString) ? Texts::Find(noticeString) : noticeString);
    Appear();
}

void PopupAnimCS::StartDeactivation(int valueCurrent, bool grow, int add, int valueNew) {
    const std::string label = LocalizeCtrl::GetLocalizedString("C.Strength:") + " ";
    txtCs->SetText(label + "<color=#FFFFFF>" + N0(valueCurrent) + "</color>");
    imgArow->object().SetActive(true);
    txtCsAdd->object().SetActive(true);
    imgArow->SetPicture(listSptArow.at(grow ? 0 : 1));
    // The sign comes from `grow` alone: an `add` of -12 with `grow` false reads "-12", not "--12".
    txtCsAdd->SetText((grow ? "+" : "-") + N0(std::abs(add)));
    txtCsAdd->SetColor(grow ? Color{142, 211, 107} : Color{255, 138, 120});
    Appear();
    counter.Cancel();
    // Counts from zero, not from valueCurrent, and replaces the old value in the text.
    counter = Tween::Number(*this, 0, static_cast<float>(std::abs(valueNew)), 0.5, [this, label](float value) {
                  txtCs->SetText(label + N0(std::lround(value)));
              }).Ease(Ease::Linear);
}

void PopupAnimCS::SetAnim(int valueCurrent, bool grow, int add, int valueNew, bool isActive) {
    if (isActive) StartDeactivation(valueCurrent, grow, add, valueNew);
}
