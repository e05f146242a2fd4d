// The chapter event's three chapters, and the pack for winning each.
#pragma once
#include "shell/screens/BaseScreen.h"

class EventChapterTicket;
class ItemRewardEvent;

class EventScreen : public BaseScreen {
public:
    bool Reload() override;
    void OnUncovered() override;  // the chosen match stays

private:
    void OnCreate() override;
    void OnEnable() override { Reload(); }

    std::vector<Ref<EventChapterTicket>> listitemChap;
    std::vector<Ref<ItemRewardEvent>> listRewardsPack;
    REFLECTED
};
