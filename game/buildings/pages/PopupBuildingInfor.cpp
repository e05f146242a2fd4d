/*
 * Writes a building's picture, name, texts, level and figure into whichever fields the page has.
 * Other pages start from the same method, so the optional fields are tested before use and a page
 * without them simply shows less.
 */
#include "buildings/pages/PopupBuildingInfor.h"

#include "base/Texts.h"
#include "buildings/BuildingLogic.h"
#include "buildings/camps/Camp.h"
#include "shell/frames/CountBar.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PopupBuildingInfor, Component,
          FIELDS(imgBuilding, txtNameBuilding, tmpBuildingInfo, txtValueNumeralBuilding)
              OPTIONAL(txtDescribeBuilding, txtLevelBuildingCurent, noticeText, levelBar, nextLevel, txtNextNumeral))

Picture BuildingPicture(int id, int level) { return ResourceLoadUtils::LoadBuildingById(std::to_string(id) + "," + std::to_string(level)); }

static std::string NoticeOf(const Camp& camp) {
    const auto inWhite = [](const std::string& text) { return "<color=#ffffff>" + text + "</color>"; };
    return Texts::Format("You will receive a certain amount of {0} each hour!", inWhite(Texts::Find(camp.label))) + " " +
           inWhite(Texts::Format("(Stores up to {0} hours)", camp.cap));
}

void PopupBuildingInfor::SetBuildingInfo(int index) {
    // The name and text tables are read with at(), so an index outside them throws instead of
    // showing another building's words.
    const auto at = static_cast<std::size_t>(index);
    const int level = BuildingLogic::Level(index);
    imgBuilding->SetPicture(BuildingPicture(index, level));
    txtNameBuilding->SetKey(BuildingConfig::BuildingNames.at(at));
    tmpBuildingInfo->SetKey(BuildingConfig::BuildingInfo.at(at));
    txtValueNumeralBuilding->SetText(BuildingLogic::GetNumeralBuilding(index, level));
    if (txtDescribeBuilding) txtDescribeBuilding->SetKey(BuildingConfig::BuildingDescribe.at(at));
    if (txtLevelBuildingCurent) txtLevelBuildingCurent->SetText(level);
    if (noticeText) {
        // Only camps earn by the hour; for other buildings Find gives null and the notice is
        // hidden.
        const Camp* camp = Camp::Find(index);
        noticeText->object().SetActive(camp != nullptr);
        if (camp) noticeText->SetText(NoticeOf(*camp));
    }
    if (levelBar) levelBar->Set(level, BuildingConfig::topLevel);
    // txtNextNumeral is used from here on without a test, so a page that has nextLevel must have
    // it too.
    if (!nextLevel) return;
    txtNextNumeral->SetText(BuildingLogic::GetNumeralBuilding(index, std::min(level + 1, BuildingConfig::topLevel)));
    // The shown texts are compared. At the top level both come from the same level, so nextLevel
    // is hidden.
    nextLevel->SetActive(txtNextNumeral->GetText() != txtValueNumeralBuilding->GetText());
}
