#include "onboarding/ButtonSelect.h"

#include "ui/Image.h"

COMPONENT(ButtonSelect, Component, FIELDS(caption) OPTIONAL(listSpriteState, ChooseImage))

void ButtonSelect::Mark(bool isChosen) {
    Find<Image>()->SetLook(listSpriteState.at(isChosen ? 0 : 1));
    caption->SetColor(isChosen ? Color{255, 255, 255} : Color{0x5e, 0x5e, 0x68});
    if (ChooseImage) ChooseImage->SetActive(isChosen);
}
