// A button of a list from which one is chosen: languages, nations, leagues, clubs.
#pragma once
#include "ui/Text.h"

class ButtonSelect : public Component {
public:
    void Mark(bool isChosen);

private:
    std::string chosenLook = "picked", plainLook = "pickable";  // of the theme
    Ref<Text> caption;
    Ref<Object> ChooseImage;  // a tick
    REFLECTED
};
