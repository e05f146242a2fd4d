// The missions of the star pass: this week's and the season's.
#pragma once
#include "base/Event.h"
#include "scene/Component.h"

class StarPassQuestPanel : public Component {
public:
    void OnOpenUi();  // always on the week's
    void ReInitMissionPanel();

private:
    enum Tab { Weekly, Season };
    void SelectTab(int tab);
    void Claim(int type);

    Event<> onClaimed;
    Ref<Object> popup, weekDot, seasonDot;
    Ref<class TabStrip> tabs;
    Ref<class StarPassMissionHolder> missionHolder;
    Ref<class Countdown> weekTimeText, seasonTimeText;
    REFLECTED
};
