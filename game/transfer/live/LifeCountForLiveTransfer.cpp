/*
 * Checks at each update whether the live list is due or was replaced elsewhere, and restarts the
 * countdown from the current time.
 */
#include "transfer/live/LifeCountForLiveTransfer.h"

#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/live/LiveTransferMgr.h"
#include "ui/Image.h"

COMPONENT(LifeCountForLiveTransfer, Component, FIELDS(timeCountRemaining, imgClub))

void LifeCountForLiveTransfer::OnStart() {
    imgClub->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
}

void LifeCountForLiveTransfer::OnUpdate() {
    LiveTransferMgr& list = *LiveTransferMgr::instance;
    if (LiveTransferLogic::IsDue())
        list.ResetLiveTransfer();
    else if (list.IsStale())  // the hub below was quicker
        list.SetCardBranchOnReset();
    // Without the rule's margin, so that the last seconds are counted too.
    timeCountRemaining->Start(LiveTransferLogic::GetNextTimeToReset(CustomTimeManager::GetCurrentTime().AddSeconds(-10)));
}
