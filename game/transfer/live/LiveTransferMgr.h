// The page of the live list: its rows, and the chosen player beside them.
#pragma once
#include "base/time/DateTime.h"
#include "data/players/PlayerRows.h"
#include "scene/Component.h"

class LiveTransferMgr : public Component {
public:
    static inline Ref<LiveTransferMgr> instance;

    void ResetLiveTransfer();
    // Shows a list that was just drawn. What was open about a player of the old one closes.
    void SetCardBranchOnReset();
    bool IsStale() const;  // the stored list is a later one

    void ClickDetails();
    void ClickBuy();

private:
    void OnCreate() override;
    void OnStart() override;
    void Select(const PlayersUse& player);
    void KeepOneChosen();
    struct Deal DealOfChosen();

    Ref<class TabPosCtrl> tabPosCtrl;
    Ref<class DetailTranfers> objleft;
    DateTime shownUntil;
    REFLECTED
};
