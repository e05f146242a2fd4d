// One of the scout's conditions with its value: a selector, and a line beside his finds.
#pragma once
#include "ui/Text.h"

class ItemCondition : public Component {
public:
    void Show(int kind, int code);
    void SetOpen(bool isOpen);  // without a lock
    void SetCLick(bool isChosen);

    // League names and position codes are the same in all languages.
    static void Write(Text& text, int kind, int code);

private:
    Ref<Text> txtTitle, txtCondition;
    Ref<Object> objDone, objLock;
    Ref<class Button> imageBG;
    REFLECTED
};
