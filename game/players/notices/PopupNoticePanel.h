// A notice of the training screens, by its number.
#pragma once
#include <array>

#include "ui/Text.h"

class PopupNoticePanel : public Component {
public:
    // `type` is a group of positions (notices 2 and 3) or a number of stars (4 and 10). An unknown notice changes nothing.
    void SetNotice(int idx, int type);

private:
    struct Texts {
        const char *text = nullptr, *after = nullptr;  // `after` follows the number of stars
    };
    static const std::array<std::array<Texts, 9>, 15> texts;  // by notice and language

    Ref<Text> tmpNotice;
    REFLECTED
};
