// A button of a list from which one is chosen: languages, nations, leagues, clubs.
#pragma once
#include "ui/Text.h"

class ButtonSelect : public Component {
public:
    void SetActiveButton() { Mark(true); }
    void SetDeActiveButton() { Mark(false); }
    void Mark(bool isChosen);

private:
    std::vector<std::string> listSpriteState{"listRowChosen", "listRow"};  // looks of the theme: chosen, and not
    Ref<Text> caption;
    Ref<Object> ChooseImage;  // a tick
    REFLECTED
};
