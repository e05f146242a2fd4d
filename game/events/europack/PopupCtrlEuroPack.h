// The popups of the European pack.
#pragma once
#include "ui/Text.h"

class LongList;
class PlayerCardSquadlistScript;
class PriceTag;

class PopupCtrlEuroPack : public Component {
public:
    static inline Ref<PopupCtrlEuroPack> Instance;
    static void ShowPanelInforPlayer(int id);
    void ShowPanelBonus();
    void ShowPanelContain();  // every card, drawn or not; those in the squad are marked
    void ShowPanelConfirm(int gems);
    void ShowPanelNotEnough() { panelNotEnough->SetActive(true); }
    void AfterOpening();
    void GotoStore();

private:
    Ref<Object> panelBonus, panelContain, panelObjConfirm, panelNotEnough;
    Ref<LongList> listCard;
    Ref<PlayerCardSquadlistScript> cardBonus;
    Ref<Text> txtChance;
    Ref<PriceTag> btnBuy;
    REFLECTED
};
