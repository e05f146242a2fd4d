#include "buildings/pages/PopupBuildingInfor.h"

#include "buildings/BuildingLogic.h"
#include "shell/frames/CountBar.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PopupBuildingInfor, Component,
          FIELDS(imgBuilding, txtNameBuilding, tmpBuildingInfo, txtValueNumeralBuilding)
              OPTIONAL(txtDescribeBuilding, txtLevelBuildingCurent, levelBar, nextLevel, txtNextNumeral))

Picture BuildingPicture(int id, int level) { return ResourceLoadUtils::LoadBuildingById(std::to_string(id) + "," + std::to_string(level)); }

void PopupBuildingInfor::SetBuildingInfo(int index) {
    const auto at = static_cast<std::size_t>(index);
    const int level = BuildingLogic::Level(index);
    imgBuilding->SetPicture(BuildingPicture(index, level));
    txtNameBuilding->SetKey(BuildingConfig::BuildingNames.at(at));
    tmpBuildingInfo->SetKey(BuildingConfig::BuildingInfo.at(at));
    txtValueNumeralBuilding->SetText(BuildingLogic::GetNumeralBuilding(index, level));
    if (txtDescribeBuilding) txtDescribeBuilding->SetKey(BuildingConfig::BuildingDescribe.at(at));
    if (txtLevelBuildingCurent) txtLevelBuildingCurent->SetText(level);
    if (levelBar) levelBar->Set(level, BuildingConfig::topLevel);
    if (!nextLevel) return;
    txtNextNumeral->SetText(BuildingLogic::GetNumeralBuilding(index, std::min(level + 1, BuildingConfig::topLevel)));
    nextLevel->SetActive(txtNextNumeral->GetText() != txtValueNumeralBuilding->GetText());
}
