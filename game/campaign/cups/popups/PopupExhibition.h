/*
 * Declares the one object through which the cup screens reach their popups, so that a card needs
 * no reference to a popup of its own.
 */
#pragma once
#include "campaign/kickoff/Pairing.h"
#include "scene/Component.h"

class CupRewardCells;
class ItemMatchExhibition;
class PanelMatchExhibition;
class PopupAlalyse;
class PopupChampionExhibition;
class PopupFInalMatch;
class PopupKickOffExhibition;

// Opens the popups of the cups. Each closes itself.
class PopupExhibition : public Component {
public:
    static inline Ref<PopupExhibition> Instance;
    // The results popup calls back to this panel when it is closed.
    Ref<PanelMatchExhibition> panelMatchExhibition;
    Ref<PopupKickOffExhibition> popupKickOffExhibition;

    // Takes the card along with the tie, so that the popup can unlight it on going back.
    void OpenKickOffTimeLine(Ref<ItemMatchExhibition> itemMatchExhibition, const MatchExhibition& eventNew, const Pairing& pairing);
    void OpenAlalyseTimeLine(const Pairing& pairing);
    void OpenPopupFinalReward(int mode);
    // Rounds count from 0, so 4 is the final.
    void ShowPopupFinalMatch(int mode, int indexRound);
    void OpenPopupChampion(int indexMode);
    void CloseAll();  // their cups are over

private:
    Ref<PopupAlalyse> popupAlalyseExhibition;
    Ref<PopupChampionExhibition> popupChampionExhibition;
    Ref<PopupFInalMatch> popupFinalMatch;
    Ref<Object> popupRewardFinal;
    Ref<CupRewardCells> finalRewards;
    REFLECTED
};
