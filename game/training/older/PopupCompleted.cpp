/*
 * Looks the skill's name up as a text key before putting it into the sentence.
 */
#include "training/older/PopupCompleted.h"

#include "base/Texts.h"

COMPONENT(PopupCompleted, Component, FIELDS(tmpInfo))

void PopupCompleted::SetData(const std::string& skillName) {
    tmpInfo->SetText(Texts::Format("Your player just received the {0} skill", Texts::Find(skillName)));
}
