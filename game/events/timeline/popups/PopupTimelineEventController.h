// What a node opens: the sheet before a match with its analysis, or a gift.
#pragma once
#include "scene/Component.h"

class PopupAlalyse;
class PopupKickOffTimelineEvent;
class PopupRewardEventNew;
struct EventNew;

class PopupTimelineEventController : public Component {
public:
    static inline Ref<PopupTimelineEventController> Instance;
    void OpenKickOffTimeLine(const EventNew& eventNew, int idimage);
    void OpenRewardFreeTimeLine(const EventNew& eventNew);
    void OpenAlalyseTimeLine();  // of the match on the kick-off sheet
    void BackAll();

private:
    Ref<PopupKickOffTimelineEvent> popupKickOffTimeLine;
    Ref<PopupAlalyse> popupAlalyseTimeline;
    Ref<PopupRewardEventNew> popupRewardTimeline;
    REFLECTED
};
