// The popups over the game plan, one at a time, and what stands in the place of its summary.
#pragma once
#include "data/lineup/LineUp.h"
#include "gameplan/screen/PanelUnSub.h"
#include "gameplan/screen/PlanPopups.h"
#include "ui/Group.h"

class InformationPopup;

class PopUpController : public Component {
public:
    static inline Ref<PopUpController> Instance;
    Ref<InformationPopup> informationPopup;

    void ShowFormationPopup() { Find<PlanPopups>()->Open(formationPopup, true); }
    void ShowTacticsPopup() { Find<PlanPopups>()->Open(tacticPopup, true); }
    void ShowStrategy() { Find<PlanPopups>()->Open(strategyPopup, false); }
    void ShowTeamStyle() { Find<PlanPopups>()->Open(teamStylePopup, false); }
    void ShowAutoPick() { Find<PlanPopups>()->Open(autoPickPopup, false, UiSound::Reward); }
    void ShowReservePopup();
    void ShowPlayerFormation(const PlayerFormation& player);  // his details, over whatever is open
    void OpenPopup(int idx);                                  // what an effect of the team roles does

    void UpdateGamePlanPitch() { Find<PlanPopups>()->DeActiveWithFade(); }  // a drag has begun: the reserves make way
    bool AllowsDrag() const;

    void ShowComparison(bool isShown);
    void HideDeckPanel();  // the strength of a pick in its place
    void ShowDeckPanel(bool isActiveCS);
    void ShowNotice(const std::string& text, double delay = 0);

    bool IsOnRole() const { return panelUnSub->Current() == PanelUnSub::Roles; }
    void RefreshTab();

private:
    void OnCreate() override;
    void ShowInPlaceOfDeck(const Ref<Object>& panel);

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
