#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// The button of one match of a chapter.
class itemEvent : public Component {
public:
    void SetData(int matchPosition, bool isSelected);
    void Click();

private:
    Ref<Image> imgCLub;
    Ref<Text> txtNumber;
    Ref<Object> objLock, objDone, objDot, arrowClick;
    int position = 0;
    REFLECTED
};
