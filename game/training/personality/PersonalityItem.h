// The two personalities of one star.
#pragma once
#include "training/personality/PersonalityLogic.h"
#include "ui/Button.h"
#include "ui/Text.h"

class PersonalityItem : public Component {
public:
    // These three set the status and the mark together. Only a picked star comes with a side; an
    // open or locked one starts without.
    void SetDataDone(PersonalityLogic::Side side) { Show(Picked, side); }
    void SetDataIsActive() { Show(Open, PersonalityLogic::Side::None); }
    void SetDataNotActive() { Show(Locked, PersonalityLogic::Side::None); }
    void ClickLeft() { Click(PersonalityLogic::Side::Left); }
    void ClickRight() { Click(PersonalityLogic::Side::Right); }

    int starRequest = 1;  // set in the layout

private:
    enum Status { Locked = -1, Open, Picked };
    void Show(Status status, PersonalityLogic::Side marked);
    void Click(PersonalityLogic::Side side);

    Ref<Image> imgStar;
    Ref<Text> txtStar;
    // Left, then right.
    std::vector<Ref<Button>> options;
    // Show walks `options` and uses the same index here and in the two lists below, so each needs
    // at least as many entries.
    std::vector<Ref<Image>> logos;
    std::vector<Ref<Text>> labels;
    std::vector<Ref<Object>> hints;
    // Until one of the SetData methods has run, a click is answered as on a locked star.
    Status isStatus = Locked;
    REFLECTED
};
