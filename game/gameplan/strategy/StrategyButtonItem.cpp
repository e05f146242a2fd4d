/*
 * Fills in a button's name, value and icon; the name is a language key, the value is shown as
 * given.
 */
#include "gameplan/strategy/StrategyButtonItem.h"

COMPONENT(StrategyButtonItem, Component, FIELDS(imgIconStrategy, txtName, txtValue, objChosen) OPTIONAL(objSelected, objSuits))

void StrategyButtonItem::SetDataButton(const std::string& key, const std::string& picture, const std::string& value) {
    txtName->SetKey(key);
    txtValue->SetText(value);
    imgIconStrategy->SetPicture(picture);
}
