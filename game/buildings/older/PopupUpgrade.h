// The compact upgrade popup, for a child of the router. It knows no Stadium rule and no missions, and books its coins for the day.
#pragma once
#include "buildings/pages/PopuBuildingUpgrade.h"

class PopupUpgrade : public PopuBuildingUpgrade {
    BuildingLogic::Refusal Start(int id) override;
    REFLECTED
};
