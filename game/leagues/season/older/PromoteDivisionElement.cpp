/*
 * Fills a row with a division's icon and a sentence whose opening words are grey and whose
 * division name keeps the text's own colour. The index is cast without a range check, so callers
 * must pass a valid EDivision.
 */
#include "leagues/season/older/PromoteDivisionElement.h"

#include "base/Texts.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "shell/widgets/Markup.h"

COMPONENT(PromoteDivisionElement, Component, FIELDS(divisionIconImage, informationPromoteText) HANDLERS(SetUi))

void PromoteDivisionElement::SetUi(int indexDivision) {
    const auto division = static_cast<EDivision>(indexDivision);
    informationPromoteText->SetText(GetStringInColor("#78787f", Texts::Find("Club promoted to ")) + SeasonLooks::NameOf(division));
    divisionIconImage->SetPicture(SeasonLooks::IconOf(division));
}
