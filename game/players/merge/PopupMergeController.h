#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "players/merge/MergeLogic.h"
#include "ui/Group.h"

// The popups of the merge.
class PopupMergeController : public Component {
public:
    static inline Ref<PopupMergeController> instance;

    // Notices: why a card can't be merged, or why nothing was merged.
    void ActiveInLine() { Notice(objInline); }
    void ActiveTooStrong() { Notice(objTooStrong); }
    void ActiveNotEnough24() { Notice(objNotEnough24); }
    void OffInline() { objInline->object().SetActive(false); }
    void Refuse(MergeLogic::Refusal refusal);

    void HideobjConfirm();  // opens the confirmation
    void CancelobjConfirm();
    void ReceiveCard(int cardId);
    void CloseReceive();

private:
    void OnCreate() override { instance = this; }
    void OnDisable() override;
    void Notice(const Ref<Group>& notice);
    Routine DeActiveNotPopup(Ref<Group> notice);

    Ref<Group> objInline, objTooStrong, objNotEnough24, objNoPlayer, objConfirm;
    std::vector<Ref<PlayerCardSquadlistScript>> listCard;  // of the confirmation
    Ref<Object> objReceive;
    Ref<PlayerCardSquadlistScript> ItemInfo;  // the new card
    Routine leaving;
    REFLECTED
};
