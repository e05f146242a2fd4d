// The frame that shows one page of a building at a time, under the tabs Info, Upgrade and Enter.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class PopupIforBuildingCtrl : public Component {
public:
    enum Tab { Info, Upgrade, Enter };
    static bool CanBeEntered(int id);

    void Open(int id, int tab);
    void ClickTab(int tab);
    void Refresh();  // a level, an upgrade or the wallet has changed

private:
    void Fill(int tab);

    Ref<class TabStrip> lBtnCLick;
    Ref<Text> title;
    Ref<Object> btnEnterTab, ContainerPopupRight, popupClubAward;
    Ref<class PopupBuildingInfor> popupInfo;
    Ref<class PopuBuildingUpgrade> popupUpgrade;
    Ref<class PopupBuildingCamp> popupCamp;
    Ref<class PopupBuildingTrainingTactic> popupTrainingHouseForTactic;
    Ref<Object> btnPlayers;
    int building = 0;
    REFLECTED
};
