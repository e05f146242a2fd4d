// The popups over the game plan, one at a time, and what stands in the place of its summary.
#pragma once
#include "data/lineup/LineUp.h"
#include "gameplan/screen/PanelUnSub.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Group.h"

class InformationPopup;

class PopUpController : public Component {
public:
    static inline Ref<PopUpController> Instance;
    Ref<InformationPopup> informationPopup;

    // None opens during a drag, before the screen is ready, or while a pick waits for its answer.
    void ShowFormationPopup() { Show(formationPopup, true); }
    void ShowTacticsPopup() { Show(tacticPopup, true); }
    void ShowStrategy() { Show(strategyPopup, false); }
    void ShowTeamStyle() { Show(teamStylePopup, false); }
    void ShowAutoPick() { Show(autoPickPopup, false, UiSound::Reward); }
    void ShowReservePopup();
    void ShowPlayerFormation(const PlayerFormation& player);  // his details, over whatever is open
    void OpenPopup(int idx);                                  // what an effect of the team roles does

    void ClickToBG();
    void DeActiveWithFade();     // closes the one that is open
    void UpdateGamePlanPitch();  // a drag has begun: the reserves make way
    bool AllowsDrag() const;

    void ShowComparison(bool isShown);
    void HideDeckPanel();  // the strength of a pick in its place
    void ShowDeckPanel(bool isActiveCS);
    void ShowNotice(const std::string& text, double delay = 0);

    bool IsOnRole() const { return panelUnSub->Current() == PanelUnSub::Roles; }
    void RefreshTab();

private:
    void OnCreate() override;
    bool Show(const Ref<Object>& popup, bool showsPitch, UiSound sound = UiSound::Click);
    void ShowInPlaceOfDeck(const Ref<Object>& panel);

    Ref<Object> BG, currentPopup;
    Ref<CutOut> shade;
    Ref<Object> formationPopup, tacticPopup, strategyPopup, teamStylePopup, autoPickPopup, reservesPopup, PlayerPopup;
    Ref<class PopupEffectPanel> objPopupEffect;
    Ref<Object> DeckPanel, SwitchBtnPanel;
    Ref<Group> buttons;
    Ref<PanelUnSub> panelUnSub;
    Ref<class RolePopupCtrl> rolePopup;
    Ref<class ChemistryEffectCtrl> chemistryPopup;
    Ref<class PopupAnimCS> objNotice;
    REFLECTED
};
