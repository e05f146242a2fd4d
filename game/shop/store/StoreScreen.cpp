/*
 * Runs the store's tabs and the panel beside them. Taps on main tabs go through AnimSwitchBtn,
 * which may fold a group, and taps on child tabs go straight to ShowPanel. ShowPanel is the one
 * place where popUpCurrent changes; it then recolours the tabs and refreshes the panel. Purchases
 * made elsewhere come back through LoadAfterPurchase, which touches only the open panel, as the
 * others are refreshed when they are next opened.
 */
#include "shop/store/StoreScreen.h"

#include "motion/Tween.h"
#include "services/Services.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shop/starter/StarterPackScreen.h"
#include "shop/store/panels/StorePanel.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/Reward.h"
#include "state/wallet/RewardKinds.h"
#include "ui/Button.h"
#include "ui/Text.h"
#include "ui/lists/ScrollView.h"

COMPONENT(StoreScreen, BaseScreen,
          FIELDS(tabColumn, listButtonMain, listButtonChildLimited, listButtonChildExp, childLists, arrows, midPanel, quantityAdsRemainText,
                 ltPopUpMidPanel)
              HANDLERS(ButtonFuntionCall, ButtonFuntionCallLimit, ButtonFuntionCallExp, CLickStarter, ClickSartPass, ClickAllStars))

namespace {
// A main tab with tabs of its own. The first of them shows the main tab's panel.
struct TabGroup {
    // The front is both the main tab's index and its panel. The rest follow the order of the child
    // buttons.
    std::vector<int> panels;
    float height;
    double seconds;
    bool Has(int panel) const { return std::ranges::count(panels, panel) > 0; }
};
// Panels of the tabs below a main tab.
enum { WelcomePacks = StoreScreen::MonthlyPasses + 1, Bundles, AttackExp, MidfieldExp, DefenceExp };
// The order of the groups is shared with childLists and arrows. The panels below main tabs are
// numbered on from the last Tab, so WelcomePacks is 11 and DefenceExp 15, and ltPopUpMidPanel
// needs a template at each of these places.
const std::array<TabGroup, 2> groups{
    {{{StoreScreen::Limited, WelcomePacks, Bundles}, 305, 0.3}, {{StoreScreen::Experience, AttackExp, MidfieldExp, DefenceExp}, 410, 0.4}}};

void Choose(Button& tab, bool isChosen, const char* chosenLook) {
    tab.SetLook(isChosen ? chosenLook : "storeTab");
    tab.FindBelow<Text>()->SetLook(isChosen ? "storeTabChosenLabel" : "storeTabLabel");
}
}  // namespace

void StoreScreen::Open(Tab tab) { ScreenManager::Instance->Show("StoreScreen")->Find<StoreScreen>()->TurnTo(tab); }

void StoreScreen::TurnTo(Tab tab) {
    AnimSwitchBtn(tab);
    tabColumn->ScrollTo(listButtonMain.at(tab)->object());
}

void StoreScreen::ShowGrant(const Reward& reward) {
    // The store is refreshed first, so that its figures are already right when the reward is
    // shown.
    if (Instance) Instance->LoadAfterPurchase();
    reward.Show();
}

// Whoever opens it may have chosen a tab by now.
void StoreScreen::OnShow() {
    // popUpCurrent is -1 only until the first panel is shown. Later the store comes back at the
    // tab it was left on.
    if (popUpCurrent >= 0) return;
    // The pointer form of any_cast gives null when no RewardKind was passed, and the store then
    // opens at Featured.
    const auto* wanted = std::any_cast<RewardKind>(&transitionData);
    TurnTo(!wanted ? Featured : *wanted == RewardKind::Coins ? Cash : Ads);
}

void StoreScreen::ButtonFuntionCall(int i) {
    SoundMaster::SoundClick(UiSound::Tab);
    AnimSwitchBtn(i);
    tabColumn->Reveal(listButtonMain.at(i)->object());
}

void StoreScreen::ButtonFuntionCallLimit(int i) {
    SoundMaster::SoundClick(UiSound::Tab);
    ShowPanel(groups[0].panels.at(i));
}

void StoreScreen::ButtonFuntionCallExp(int i) {
    SoundMaster::SoundClick(UiSound::Tab);
    ShowPanel(groups[1].panels.at(i));
}

void StoreScreen::AnimSwitchBtn(int index) {
    if (index == CampaignPass) Analytics::Get().Send("Store_Click_Campaign_Pass");
    for (std::size_t group = 0; group < groups.size(); group++) {
        if (groups[group].panels.front() != index) continue;
        Fold(group);
        // With Bundles open, a tap on Limited only folds or unfolds its list and leaves the panel
        // alone. With Daily open, the same tap also goes on to Limited's own panel.
        if (groups[group].Has(popUpCurrent)) return;
    }
    ShowPanel(index);
}

void StoreScreen::Fold(std::size_t group) {
    const Ref<Object> list = childLists.at(group);
    const bool unfolds = !list->IsActive();
    list->SetActive(unfolds);
    arrows.at(group)->rect.SetRotation(unfolds ? 180 : 0);
    if (!unfolds) return;
    Touches::Swallow(0.3);  // a second tap would fold it again
    // The list is captured by value, because the tween goes on calling this after Fold has
    // returned.
    const auto grow = [list](float height) { list->rect.SetHeight(height); };
    // The list was just made active, so it is flattened at once and doesn't stand at full height
    // before the tween begins.
    grow(0);
    Tween::Number(*list, 0, groups[group].height, groups[group].seconds, grow);
}

void StoreScreen::ShowPanel(int panel) {
    // at() comes before any change, so a number without a template throws while the old panel is
    // still showing.
    const Template& layout = ltPopUpMidPanel.at(panel);
    if (popUpCurrent >= 0) panels.at(popUpCurrent)->SetActive(false);
    if (!panels[panel]) panels[panel] = layout.Instantiate(&*midPanel);
    panels[panel]->SetActive(true);
    // This has to be set before the two calls below, as both read it to find the open panel.
    popUpCurrent = panel;
    ShowTabs();
    LoadAfterPurchase();
}

void StoreScreen::ShowTabs() {
    // A main tab stands for itself, but a child panel lights its parent too: for Bundles, 12,
    // mainTab becomes Limited, 1, and both buttons look chosen.
    int mainTab = popUpCurrent;
    for (std::size_t group = 0; group < groups.size(); group++) {
        const auto& children = group == 0 ? listButtonChildLimited : listButtonChildExp;
        for (std::size_t i = 0; i < children.size(); i++)
            Choose(*children[i], groups[group].panels.at(i) == popUpCurrent, "storeChildChosen");
        if (groups[group].Has(popUpCurrent)) mainTab = groups[group].panels.front();
    }
    for (int tab = 0; const auto& button : listButtonMain) Choose(*button, tab++ == mainTab, "storeTabChosen");
}

void StoreScreen::LoadAfterPurchase() {
    // A purchase can be reported before any panel was opened, and then there is nothing to
    // refresh.
    if (popUpCurrent < 0) return;
    // A panel's layout may have no StorePanel on it, in which case only the count of ads is
    // renewed.
    if (const auto panel = panels.at(popUpCurrent)->Find<StorePanel>()) panel->Refresh();
    quantityAdsRemainText->SetText(AdQuotas::LeftToday());
}

bool StoreScreen::Reload() {
    LoadAfterPurchase();
    return true;
}

void StoreScreen::CLickStarter(int idxPack) { StarterPackScreen::Open(idxPack); }

void StoreScreen::ClickSartPass() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("StarPassScreen");
}

void StoreScreen::ClickAllStars() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("TeamOfTheSeasonScreen");
}
