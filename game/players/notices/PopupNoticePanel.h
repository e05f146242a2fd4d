// A notice of the training screens, by its number.
#pragma once
#include "ui/Text.h"

class PopupNoticePanel : public Component {
public:
    // `type` is a group of positions (notices 2 and 3) or a number of stars (4 and 10). An unknown notice changes nothing.
    void SetNotice(int idx, int type);

private:
    Ref<Text> tmpNotice;
    REFLECTED
};
