// The scouting page. It shows the stored state: the conditions, the run under way, or the finds.
#pragma once
#include "scene/Routine.h"
#include "state/common/EnumManager.h"

struct Deal;
struct PlayersUse;

class ScoutingShopMgr : public Component {
public:
    static inline Ref<ScoutingShopMgr> Instance;

    void LoadData();
    void CLickToScout();
    void ClickToReset();  // lets the finds go

private:
    void OnCreate() override;
    void OnEnable() override { LoadData(); }
    Routine WaitTimeLoading();
    void SetDataPlayerCardScouting();
    Deal DealOf(const PlayersUse& player);
    void OnTooFewCoins();

    Ref<class TransferScoutCtrl> transferScoutCtrl;
    Ref<class TabPosCtrl> tabPosCtrl;
    Ref<Object> shopScouting, openScouting, loading;
    std::vector<Ref<Object>> objNotScouting, objScouting;
    std::optional<EnumManager::EStateTransferScouting> shown;
    REFLECTED
};
