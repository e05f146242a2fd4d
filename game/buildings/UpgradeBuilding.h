// Opens and closes all that lies over the ground, and shows its short notices.
#pragma once
#include "state/wallet/RewardKinds.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class UpgradeBuilding : public Component {
public:
    static inline Ref<UpgradeBuilding> Instance;

    void ActivePopup(int ind);  // the bar of a tapped building; a camp that has earned goes straight to its page
    void CloseBar();
    void OpenPage(int ind, int tab);
    bool IsPageOpen() const;
    void ShowPopupQuickEarn();
    void ShowPopupRewardEarn(RewardKind type, int numberReward);
    void ShowPopupPlayers();  // the Training House's
    void Refresh();           // a level, an upgrade or the wallet has changed
    // Closes them all. If the coach has led here, it leads back to him.
    void DeActivePopup();

    void NotEnough(RewardKind lacking);
    void CloseNotEnough();
    void GotoStore();

    void ShowDontUpgrade();
    void ShowDonCollectReward();
    void ShowDonLevelUp();
    void ShowUpgradeComPlete(const std::string& txt);

private:
    void HideAll();

    Ref<class PopupButton> popupButton;
    Ref<class PopupIforBuildingCtrl> popupIforBuildingCtrl;
    Ref<class PopupBuildingQuickEarn> popupQuickEarn;
    Ref<class PopupRewardEarn> popupRewardErn;
    Ref<Object> popups, popupAnnouncement, popupPlayers;
    Template players;
    Ref<Text> txtAnnouncement;
    REFLECTED
};
