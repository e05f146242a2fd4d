/*
 * Paints one page's entry in the header. The background is picked by its place in the sprite list,
 * and description and information share a colour.
 */
#include "onboarding/UpUiProgressTutorialElement.h"

COMPONENT(UpUiProgressTutorialElement, Component,
          FIELDS(backgroundImage, textDescription, textIndex, textInformation, listSpriteBackground))

void UpUiProgressTutorialElement::Show(std::size_t background, Color words, Color number) {
    backgroundImage->SetPicture(listSpriteBackground.at(background));
    textDescription->SetColor(words);
    textInformation->SetColor(words);
    textIndex->SetColor(number);
}
