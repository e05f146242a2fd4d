#pragma once
#include "base/Pending.h"
#include "shell/screens/ScreenManager.h"

// Where the user chooses his league and club.
class SelectTeamMidPanel : public Component {
public:
    // Opens on the stored league and club.
    void OnOpenSelectTeamInProfileSetting() { PENDING(ScreenManager::Instance->ShowScreen("SelectTeamScreen"), "choice of the club"); }
    REFLECTED
};
