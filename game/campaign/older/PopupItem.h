#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// A bubble with a balance of the wallet.
class PopupItem : public Component {
public:
    static inline Ref<PopupItem> Instance;
    void SetItem(int idx);  // 0 the gems, any other the coins

private:
    Ref<Image> imgItem;
    Ref<Text> tmpValue;
    REFLECTED
};
