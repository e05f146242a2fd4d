// What the hub's "Free" button opens: a small gift three times a day and a refill of energy once, each for an advertisement.
// One panel is shown at a time.
#pragma once
#include "rewards/shown/RewardCells.h"
#include "shell/screens/BaseScreen.h"
#include "shop/ads/PopupAdsController.h"
#include "ui/Button.h"

class FreeRewardScreen : public BaseScreen {
public:
    void ShowMainAdmob();
    void ShowDetailAdmob();  // what the gift can be
    void ShowEnergyMain();
    void ShowStoreScreen();
    void CLick();
    void CLickEnergy();
    void Close();
    bool Reload() override;

private:
    void OnCreate() override { ShowMainAdmob(); }
    void ShowEnergyReceive();
    void ShowOnly(Object& panel);

    Ref<Object> objMainAds, objDetailAds, objEnergyMain, objEnergyReceive, currentPopup;
    Ref<PopupAdsController> AdsPopup;
    Ref<Text> txtNumberMain, txtenergyCurrent;
    std::vector<Ref<Text>> txtNumberEnergy;
    Ref<Button> btnGift, btnEnergy;
    Ref<RewardCells> gifts;
    REFLECTED
};
