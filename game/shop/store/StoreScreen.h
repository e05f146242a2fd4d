// The store: a column of tabs, two of which unfold into more, and one panel for each. A panel is made when its tab is first opened.
// Shown with a RewardKind, it opens at the tab that gives coins or gems.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"

class Button;
class ScrollView;
class Text;
struct Reward;

class StoreScreen : public BaseScreen {
public:
    enum Tab { Featured, Limited, Daily, Cash, Experience, AllStars, CampaignPass, Weekly, Monthly, Ads, MonthlyPasses };
    static inline Ref<StoreScreen> Instance;
    static void Open(Tab tab);
    // After something was paid that has no cards to turn: its animation, and the store brought up to date if it is there.
    static void ShowGrant(const Reward& reward);

    void ButtonFuntionCall(int i);       // a main tab
    void ButtonFuntionCallLimit(int i);  // the tabs of the two groups
    void ButtonFuntionCallExp(int i);
    // Offers, limits and dots as they are now. The bar at the top follows the wallet by itself.
    void LoadAfterPurchase();
    bool Reload() override;
    int Panel() const { return popUpCurrent; }

    void CLickStarter(int idxPack);
    void ClickSartPass();
    void ClickAllStars();

private:
    void OnShow() override;
    void TurnTo(Tab tab);
    void AnimSwitchBtn(int index);
    void Fold(std::size_t group);
    void ShowPanel(int panel);
    void ShowTabs();

    Ref<ScrollView> tabColumn;
    std::vector<Ref<Button>> listButtonMain, listButtonChildLimited, listButtonChildExp;
    std::vector<Ref<Object>> childLists, arrows;  // of the two groups
    Ref<Object> midPanel;
    Ref<Text> quantityAdsRemainText;
    std::vector<Template> ltPopUpMidPanel;
    std::map<int, Ref<Object>> panels;
    int popUpCurrent = -1;
    REFLECTED
};
