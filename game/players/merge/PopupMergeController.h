#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "players/merge/MergeLogic.h"
#include "ui/Group.h"

// The popups of the merge.
class PopupMergeController : public Component {
public:
    static inline Ref<PopupMergeController> instance;

    // Notices: why a card can't be merged, or why nothing was merged.
    static void ActiveInLine();
    static void ActiveTooStrong();
    static void ActiveNotEnough24();
    void Refuse(MergeLogic::Refusal refusal);

    void HideobjConfirm();  // opens the confirmation
    void CancelobjConfirm();
    void ReceiveCard(int cardId);
    void CloseReceive();

private:
    void OnCreate() override { instance = this; }
    void OnDisable() override;

    Ref<Group> objConfirm;
    std::vector<Ref<PlayerCardSquadlistScript>> listCard;  // of the confirmation
    Ref<Object> objReceive;
    Ref<PlayerCardSquadlistScript> ItemInfo;  // the new card
    REFLECTED
};
