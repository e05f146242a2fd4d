// What the hub does when it loads: a new day, the next campaign opponent, the market's live list.
#pragma once
#include "scene/Component.h"
#include "ui/Image.h"

class HomeMidPanel : public Component {
public:
    static inline Ref<HomeMidPanel> Instance;

    void LoadData();
    void ReLoadDataLocal();
    void CheckMission(bool done) { dotMissionDone->SetActive(done); }

    void PreLoadTransfer();        // the first draw
    void CheckTimeLoadTransfer();  // the later ones
    void RandomPlayerForLiveTransfer();

private:
    void CheckNewDay();
    std::vector<Picture> bgHome, bgCampaign, bgCampaignTablet;  // one of them, by chance
    Ref<Image> imgBgHome, imgBgCampaign;
    Ref<Object> panelLockEvent, dotMissionDone;
    REFLECTED
};
