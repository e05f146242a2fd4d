#pragma once
#include "scene/Component.h"

class PopupFinalResultLeague;
class RewardsLeagueCtrl;
class ScheduleNewLeagueCtrl;

// The popups and notices of the daily league's screen.
class PopupNewLeagueController : public Component {
public:
    void ActiveSchedule();
    void ActiveRewards();
    void OpenPopupResultMatch();  // the final standings, once for each league
    void CloseLists();

    static void NoticePreviousMatch();
    static void NoticeKicked(bool isDayDone);

private:
    Ref<ScheduleNewLeagueCtrl> scheduleNewLeagueCtrl;
    Ref<RewardsLeagueCtrl> rewards;
    Ref<PopupFinalResultLeague> popupFinal;
    REFLECTED
};
