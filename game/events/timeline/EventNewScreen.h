// The winter event: its currencies, and the ways to the quiz and the other events.
#pragma once
#include "shell/screens/BaseScreen.h"

class TimeLineEventController;
class TopUiMiniGame;

class EventNewScreen : public BaseScreen {
public:
    static inline Ref<EventNewScreen> Instance;
    void LoadData();  // for whoever changed a currency, a pack, a quest or the quiz
    bool Reload() override;
    void OnUncovered() override { LoadData(); }
    void AOnOpenMiniGame();

private:
    void OnCreate() override;
    void OnEnable() override { LoadData(); }

    Ref<TopUiMiniGame> topBar;
    Ref<TimeLineEventController> timeline;
    Ref<class MidShopEventPanel> shop;
    Ref<class DailyEventQuestMidPanel> quests;
    REFLECTED
};
