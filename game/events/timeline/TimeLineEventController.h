// The two tabs of the winter event: a map of roads each, and the player who waits at its end.
#pragma once
#include "events/timeline/TimelineLogic.h"
#include "ui/Text.h"

class ButtonSwitch;
class CountBar;
class PlayerCardSquadlistScript;
class RoadMap;

class TimeLineEventController : public Component {
public:
    static inline Ref<TimeLineEventController> Instance;
    void CLickButtonTab(int i);  // 0 Christmas, 1 New Year
    // The shown tab. After a match or a claim it stays where it was scrolled to.
    void LoadData(bool isAfterMatch);
    void SetAllNotCLick();
    void ClaimReward();
    void ClickLockNewYear();

private:
    void OnStart() override { ShowTab(0); }
    void ShowTab(int i);
    void CheckRewardFinish();
    TimelineLogic::Phase Phase() const { return _indexTab == 1 ? TimelineLogic::NewYear : TimelineLogic::Christmas; }

    std::vector<Ref<RoadMap>> maps;
    Ref<Object> objButtonLockNewYear, objFireworks, objClaimed;
    Ref<ButtonSwitch> btnClaimReward;
    Ref<PlayerCardSquadlistScript> cardReward;
    Ref<CountBar> progress;
    int _indexTab = 0;
    REFLECTED
};
