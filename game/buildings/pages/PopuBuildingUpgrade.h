// The upgrade page: the next level with its price and time, or the gems that finish the running upgrade.
#pragma once
#include "buildings/BuildingLogic.h"
#include "buildings/pages/PopupBuildingInfor.h"

class PriceTag;

class PopuBuildingUpgrade : public PopupBuildingInfor {
public:
    void SetUpgradeInfo(int ind);
    void StartUpgradeBuilding();
    void SpeedUp();

protected:
    virtual BuildingLogic::Refusal Start(int id) { return BuildingLogic::Start(id); }

private:
    void OnUpdate() override;
    void ChangeStatus();
    void Refuse(BuildingLogic::Refusal refusal, RewardKind lacking);

    Ref<Image> imgCurrentBuilding, imgNextBuilding;
    Ref<Text> tmpCurrentLevel, tmpNextLevel, tmpNextNumeral, txtTimeLine;
    Ref<PriceTag> btnUpgrade, btnSpeedUp;
    Ref<Object> btnDontUpgrade, objMaxLevel, objChange;
    std::vector<Ref<Object>> listNextLevel;  // hidden at the top
    int _buildingId = 0;
    std::optional<TimeSpan> running;  // the whole length of its upgrade
    REFLECTED
};
