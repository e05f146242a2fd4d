/*
 * Shows what the next level brings and costs, and starts or speeds up the upgrade. SetUpgradeInfo
 * fills the page and ends in ChangeStatus, which picks the buttons and sets running; while that
 * holds a length, OnUpdate overwrites the time line with the time left. Both buttons ask
 * BuildingLogic first. Success closes the popup, and a refusal goes through Refuse, which tells
 * the reason and fills the page again.
 */
#include "buildings/pages/PopuBuildingUpgrade.h"

#include "base/Texts.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/ground/BuildingMidPanel.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(PopuBuildingUpgrade, PopupBuildingInfor,
          FIELDS(imgCurrentBuilding, imgNextBuilding, tmpCurrentLevel, tmpNextLevel, tmpNextNumeral, txtTimeLine, btnUpgrade, objChange,
                 listNextLevel) OPTIONAL(btnSpeedUp, btnDontUpgrade, objMaxLevel) HANDLERS(StartUpgradeBuilding, SpeedUp))

using Refusal = BuildingLogic::Refusal;
using Status = BuildingLogic::Status;

void PopuBuildingUpgrade::SetUpgradeInfo(int ind) {
    _buildingId = ind;
    SetBuildingInfo(ind);
    // At the top level next equals level, and that equality is what shows Max and hides the parts
    // in listNextLevel.
    const int level = BuildingLogic::Level(ind), next = std::min(level + 1, BuildingConfig::topLevel);
    imgCurrentBuilding->SetPicture(BuildingPicture(ind, level));
    imgNextBuilding->SetPicture(BuildingPicture(ind, next));
    tmpCurrentLevel->SetText(level == next ? Texts::Find("Max") : Texts::Format("Lv {0}", level));
    tmpNextLevel->SetText(Texts::Format("Lv {0}", next));
    for (const auto& part : listNextLevel) part->SetActive(level != next);
    const std::string figure = BuildingLogic::GetNumeralBuilding(ind, next);
    tmpNextNumeral->SetText(figure);
    // Some levels may leave the figure as it was; objChange shows only when the two texts differ.
    objChange->SetActive(figure != BuildingLogic::GetNumeralBuilding(ind, level));
    txtTimeLine->SetText(BuildingLogic::ConvertFromTime(BuildingLogic::Length(ind)));
    ChangeStatus();
}

void PopuBuildingUpgrade::ChangeStatus() {
    const Status status = BuildingLogic::StatusOf(_buildingId);
    const bool isAtTop = BuildingLogic::IsAtTop(_buildingId);
    // Amount and colour of the price are set even on a hidden button, so only the status decides
    // which offer is seen.
    const auto offer = [](const Ref<PriceTag>& button, bool isShown, const Price& price) {
        button->object().SetActive(isShown);
        button->SetPrice(price.amount, price.CanBePaid());
    };
    offer(btnUpgrade, status == Status::Free, BuildingLogic::PriceOf(_buildingId));
    if (btnSpeedUp) offer(btnSpeedUp, status == Status::Running, BuildingLogic::SpeedUpPrice(_buildingId));
    // A building at the top gets objMaxLevel instead, so the two never show together.
    if (btnDontUpgrade) btnDontUpgrade->SetActive(status == Status::Blocked && !isAtTop);
    if (objMaxLevel) objMaxLevel->SetActive(isAtTop);
    // Emptied in any other status, or OnUpdate would go on writing a countdown over the plain
    // length.
    running = status == Status::Running ? std::optional(BuildingLogic::Length(_buildingId)) : std::nullopt;
}

void PopuBuildingUpgrade::OnUpdate() {
    if (running) txtTimeLine->SetText(BuildingLogic::ShownLeft(*running));
}

void PopuBuildingUpgrade::StartUpgradeBuilding() {
    // Start is virtual: PopupUpgrade puts its plain start here, and the rest of the handling stays
    // the same.
    const Refusal refusal = Start(_buildingId);
    SoundMaster::SoundClick(refusal == Refusal::None ? UiSound::Upgrade : UiSound::Click);
    if (refusal != Refusal::None) return Refuse(refusal, RewardKind::Coins);
    BuildingMidPanel::Instance->Item(_buildingId).SetInfoBuilding();
    UpgradeBuilding::Instance->DeActivePopup();
}

void PopuBuildingUpgrade::SpeedUp() {
    const Refusal refusal = BuildingLogic::SpeedUp(_buildingId);
    SoundMaster::SoundClick(refusal == Refusal::None ? UiSound::Click : UiSound::Select);
    if (refusal != Refusal::None) return Refuse(refusal, RewardKind::Gems);
    UpgradeBuilding::Instance->DeActivePopup();
    // Here the popup closes before the building's item plays its finish.
    BuildingMidPanel::Instance->Item(_buildingId).AnimUpgradeDone();
}

// The lacking currency matters only for TooDear. A refusal with no branch here shows no message,
// but the page is still filled again.
void PopuBuildingUpgrade::Refuse(Refusal refusal, RewardKind lacking) {
    UpgradeBuilding& router = *UpgradeBuilding::Instance;
    if (refusal == Refusal::TooDear) router.NotEnough(lacking);
    if (refusal == Refusal::AboveStadium) router.ShowDonLevelUp();
    if (refusal == Refusal::NoDate) Overlay::Notice(Purchase{Purchase::Refusal::NoDate}.Notice());
    if (refusal == Refusal::Failed) Overlay::Notice(Purchase{Purchase::Refusal::Failed}.Notice());
    SetUpgradeInfo(_buildingId);
}
