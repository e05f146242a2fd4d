// The hub's pictures, the lock on the events, and the market's live list, which is drawn anew when it is due.
#pragma once
#include "base/time/DateTime.h"
#include "scene/Component.h"
#include "ui/Image.h"

class HomeMidPanel : public Component {
public:
    static inline Ref<HomeMidPanel> Instance;

    void LoadData();
    void ReLoadDataLocal();

    void PreLoadTransfer();        // the first draw
    void CheckTimeLoadTransfer();  // the later ones, also while the hub is looked at
    void RandomPlayerForLiveTransfer();

private:
    void OnUpdate() override;
    DateTime nextDraw;
    std::vector<Picture> bgHome, bgCampaign, bgCampaignTablet;  // one of them, by chance
    Ref<Image> imgBgHome, imgBgCampaign;
    Ref<Object> panelLockEvent;
    REFLECTED
};
