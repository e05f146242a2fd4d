/*
 * Opens the league's popups and shows its notices. The schedule and the rewards are switched on
 * and then filled at each opening, so they follow the state of that moment. The final standings
 * take the same path but also reset a stored mark. The notices are static and need no instance.
 */
#include "leagues/daily/PopupNewLeagueController.h"

#include "base/Texts.h"
#include "leagues/daily/PopupFinalResultLeague.h"
#include "leagues/daily/RewardsLeagueCtrl.h"
#include "leagues/daily/ScheduleNewLeagueCtrl.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/CompetitionPreferences.h"

COMPONENT(PopupNewLeagueController, Component, FIELDS(scheduleNewLeagueCtrl, rewards, popupFinal) HANDLERS(ActiveSchedule, ActiveRewards))

void PopupNewLeagueController::ActiveSchedule() {
    SoundMaster::SoundClick();
    scheduleNewLeagueCtrl->object().SetActive(true);
    scheduleNewLeagueCtrl->SetDataSchedule();
}

void PopupNewLeagueController::ActiveRewards() {
    SoundMaster::SoundClick();
    rewards->object().SetActive(true);
    rewards->SetData();
}

void PopupNewLeagueController::OpenPopupResultMatch() {
    // The mark is reset on opening, not on closing, so the popup's own button has nothing to
    // store.
    CompetitionPreferences::SetEndMatchResultMatch(-1);
    popupFinal->object().SetActive(true);
    popupFinal->SetData();
}

void PopupNewLeagueController::CloseLists() {
    // The final standings aren't in this list; they are closed by their own button.
    for (Object* popup : {&scheduleNewLeagueCtrl->object(), &rewards->object()}) popup->SetActive(false);
}

void PopupNewLeagueController::NoticePreviousMatch() { Overlay::Notice(Texts::Find("You need to complete previous match!")); }
void PopupNewLeagueController::NoticeKicked(bool isDayDone) {
    Overlay::Notice(Texts::Find(isDayDone ? "You have used up your turns for today's game!" : "You have complete this match"));
}
