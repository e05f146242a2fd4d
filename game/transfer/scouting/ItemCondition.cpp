/*
 * Shows one scouting condition as a title, a word and a colour, with a mark once it is chosen. The
 * word comes from ScoutConditions; the lock and the background are set separately and don't depend
 * on the value.
 */
#include "transfer/scouting/ItemCondition.h"

#include "transfer/MarketLogic.h"
#include "transfer/scouting/ScoutConditions.h"
#include "ui/Button.h"

COMPONENT(ItemCondition, Component, FIELDS(txtCondition, txtTitle, objDone, objLock, imageBG))

void ItemCondition::Write(Text& text, int kind, int code) {
    const std::string word(ScoutConditions::Word(kind, code));
    // Position codes such as GK are written as they stand; the other words go in as keys.
    text.isName = kind != ScoutConditions::League && kind != ScoutConditions::Budget && word != "All" && word != ScoutConditions::notChosen;
    text.isName ? text.SetText(word) : text.SetKey(word);
}

void ItemCondition::Show(int kind, int code) {
    static constexpr const char* titles[]{"Position", "Specific position", "League", "Budget"};
    static const Color none{161, 166, 171}, byGroup[]{{255, 255, 255}, {255, 193, 61}, {72, 162, 255}, {140, 255, 100}, {255, 109, 109}};
    const std::string_view word = ScoutConditions::Word(kind, code);
    // Groups 1 to 4 index byGroup directly, so code 2, DF, gives {72, 162, 255}. Code 5, for any,
    // would lie past its end and goes through GroupOf like the other kinds.
    const bool isChosen = word != ScoutConditions::notChosen,
               isGroup = kind == ScoutConditions::Position && code != ScoutConditions::anyPosition;
    txtTitle->SetKey(titles[kind]);
    Write(*txtCondition, kind, code);
    txtCondition->SetColor(isChosen ? byGroup[isGroup ? code : MarketLogic::GroupOf(word)] : none);
    objDone->SetActive(isChosen);
}

void ItemCondition::SetOpen(bool isOpen) { objLock->SetActive(!isOpen); }

void ItemCondition::SetCLick(bool isChosen) { imageBG->SetLook(isChosen ? "scoutConditionChosen" : "scoutCondition"); }
