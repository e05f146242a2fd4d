// The sheet before a match of the winter event, with its condition and its price in Winter Points.
#pragma once
#include "campaign/kickoff/KickOffPopup.h"
#include "data/events/EventRows.h"

class ButtonSwitch;
class ItemRank;

class PopupKickOffTimelineEvent : public KickOffPopup {
public:
    void SetDataKickOff(const EventNew& eventNew, const Pairing& pairing);
    void GotoPrePare();
    void ClickOpenAnalyse();
    void Back() override;

private:
    Ref<Text> txtCondition, txtWariningNewYear, txtPrice;
    Ref<Object> objWarning;
    Ref<ButtonSwitch> btnKickOff;
    std::vector<Ref<ItemRank>> listobjFirstRanked;
    EventNew _eventNew;
    REFLECTED
};
