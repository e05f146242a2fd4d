#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class ButtonSwitch;
class CountBar;
class Dot;
class LockCover;

// A chapter on the event's first page: its last opponent and its wins, or a cover.
class EventChapterTicket : public Component {
public:
    static std::string Condition(int chapter);  // what its cover says
    void Show(int number);
    void Open();

private:
    Ref<Text> txtTitle;
    Ref<Image> imgFinalist;
    Ref<CountBar> wins;
    Ref<ButtonSwitch> btnOpen;
    Ref<LockCover> cover;
    Ref<Dot> dot;
    int chapter = 1;
    REFLECTED
};
