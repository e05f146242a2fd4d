// The popups of the European pack.
#pragma once
#include "ui/Text.h"

class LongList;
class PlayerCardSquadlistScript;

class PopupCtrlEuroPack : public Component {
public:
    static inline Ref<PopupCtrlEuroPack> Instance;
    static void ShowPanelInforPlayer(int id);
    void ShowPanelBonus();
    void ShowPanelContain();  // every card, drawn or not; those in the squad are marked
    void AfterOpening();

private:
    Ref<Object> panelBonus, panelContain;
    Ref<LongList> listCard;
    Ref<PlayerCardSquadlistScript> cardBonus;
    Ref<Text> txtChance;
    REFLECTED
};
