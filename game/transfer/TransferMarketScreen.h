// The transfer market: agents, the live list and scouting under three tabs, and the ways to the offers and to the pack.
#pragma once
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"

class TransferMarketScreen : public BaseScreen {
public:
    static inline Ref<TransferMarketScreen> instance;

    void ButtonFunctionCall(Ref<Object> button);  // a tab, known by its name
    void CloseTut();

private:
    void OnCreate() override { instance = this; }
    void OnStart() override;
    void OnUncovered() override;
    Routine actDeact(int index);

    std::vector<Ref<Group>> ltPopUpMidPanel;  // agents, live list, scouting
    std::vector<Ref<class Button>> ltBtn;
    Ref<Image> imageBg;
    std::vector<Picture> listsptBg;  // each tab has a pattern of its own on the ground
    Ref<Object> objBall, Tutorial;
    int popUpCurrent = 1;
    REFLECTED
};
