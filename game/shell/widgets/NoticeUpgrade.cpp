/*
 * Passes the message to the PopupAnimCS below it, then destroys its object.
 */
#include "shell/widgets/NoticeUpgrade.h"

#include "shell/widgets/motion/PopupAnimCS.h"

COMPONENT(NoticeUpgrade, Component)

void NoticeUpgrade::ShowAnimCommon(const std::string& noticeString) {
    FindBelow<PopupAnimCS>()->ShowAnimCommon(noticeString);
    removal.Cancel();
    // As long as PopupAnimCS takes to leave: 1.5 + 0.6 seconds.
    removal = Tween::Sequence(*this).Wait(2.1).Call([this] { object().Destroy(); });
}
