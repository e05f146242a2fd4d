// The bubble that explains a resource: its name, how much the user holds, what it is for and where to get more. There is one for all
// screens, and any tap closes it.
//
//     PopupInfoXp::ShowAt(RewardKind::Gems, icon->object());
#pragma once
#include "state/wallet/RewardKinds.h"
#include "ui/Text.h"
#include "ui/layout/LayoutGroup.h"

class PopupInfoXp : public Component {
public:
    // Above or below the place, and always on the canvas. A kind that isn't explained opens nothing.
    static void ShowAt(RewardKind code, const Object& place);
    // A pool of training experience with another amount than the one held.
    static void ShowCountingAt(RewardKind kind, int count, const Object& place);

    void SetInfo(RewardKind code);
    void SetCounting(RewardKind kind, int count);

private:
    void PlaceAt(const Object& place);

    Ref<LayoutGroup> bubble;
    Ref<Object> tip, sources;
    Ref<Image> imgXp;
    Ref<Text> tmpTitle, tmpCounting, tmpDes, sourceText;
    REFLECTED
};
