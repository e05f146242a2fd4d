// A notice that is made for one message and removes itself afterwards, so that several can be on their way.
//
//     <Template field="message"><Object component="NoticeUpgrade"><Include src="shell/widgets/Notice"/></Object></Template>
#pragma once
#include "motion/Tween.h"

class NoticeUpgrade : public Component {
public:
    void ShowAnimCommon(const std::string& noticeString);

private:
    Tween removal;
    REFLECTED
};
