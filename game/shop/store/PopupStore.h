// The store's popups, one at a time, and its notices.
#pragma once
#include "shell/sound/SoundMaster.h"
#include "ui/Layout.h"

enum class RewardAdsEnum : int;
struct ExpPack;
struct ItemExchange;
struct Pack;
struct Reward;

class PopupStore : public Component {
public:
    static inline Ref<PopupStore> Instance;

    void ActivePopupBuyNotMoney(const ExpPack& pack);
    void ActivePopupExchange(const ItemExchange& item);
    void ActivePopupBuyMoneyObtainCard(const Pack& pack);
    void ActivePopupWeeklyMonthly(int list, int index);
    void ActivePopupAds(RewardAdsEnum type);
    void SetActiveComplete(const Reward& received);  // in place of the open one
    void Disible();                                  // closes the open one, and brings the store up to date

    static void ShowNotice(const std::string& nameNotice);
    static void OpenNotEnough() { ShowNotice("You Not Enough Cash/Golds"); }
    // Why a row of the campaign pass gives nothing: 0 it was claimed, 1 its match isn't won, 2 nor are the rows before it claimed.
    static void ActiveListComplete(int j);

private:
    Object& Open(const Template& popup, UiSound sound = UiSound::Click);

    Template popPurchaseCoinOrGem, popupExchange, popupPurchaseObtainCard, purchaseWeeklyMonthlyPopUp, admobRewardPopup,
        popupAnnoucementComplete;
    Ref<Object> popupCurrent;
    REFLECTED
};
