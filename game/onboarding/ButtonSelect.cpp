/*
 * Shows a list button as chosen or not by switching its look, caption colour and optional tick
 * together.
 */
#include "onboarding/ButtonSelect.h"

#include "ui/Image.h"

COMPONENT(ButtonSelect, Component, FIELDS(caption) OPTIONAL(chosenLook, plainLook, ChooseImage))

void ButtonSelect::Mark(bool isChosen) {
    Find<Image>()->SetLook(isChosen ? chosenLook : plainLook);
    caption->SetColor(isChosen ? Color{255, 255, 255} : Color{0x5e, 0x5e, 0x68});
    if (ChooseImage) ChooseImage->SetActive(isChosen);
}
