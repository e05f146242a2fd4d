/*
 * Draws one building from its stored level and status, and drives its upgrade to the end.
 * SetInfoBuilding reads the state and sets _timeTotal, which OnUpdate then uses as the sign that
 * an upgrade is being counted down. At zero the upgrade is finished in the data first, and the new
 * level is shown a second later.
 */
#include "buildings/ground/BuildingItem.h"

#include "buildings/BuildingLogic.h"
#include "buildings/BuildingScreen.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/camps/Camp.h"
#include "buildings/camps/LogicBuildingCamp.h"
#include "buildings/ground/BuildingMidPanel.h"
#include "buildings/pages/PopupBuildingInfor.h"
#include "motion/Animator.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Dot.h"

COMPONENT(BuildingItem, Component,
          FIELDS(imgBuilding, tmpLevel, tmpName, tmpTimeRemaining, timeRemaining, sptWorkinProgress, light, animator, camp, dot)
              OPTIONAL(type) HANDLERS(ClickToBuilding))

std::string BuildingItem::StepTo(int type) {
    if (type == TypeBuilding::TrainingHouse) return "TrainingHouse";
    return type == TypeBuilding::EntertaimentCenter ? "QuickEarn" : "";
}

void BuildingItem::SetInfoBuilding() {
    const int level = BuildingLogic::Level(type);
    const bool isRunning = BuildingLogic::StatusOf(type) == BuildingLogic::Status::Running;
    imgBuilding->SetPicture(BuildingPicture(type, level));
    tmpLevel->SetText(level);
    tmpName->SetKey(BuildingConfig::BuildingNames.at(type));
    sptWorkinProgress->SetActive(isRunning);
    timeRemaining->SetActive(isRunning);
    // Has to be set before SetTimeRemaining, which reads it unchecked.
    _timeTotal = isRunning ? std::optional(BuildingLogic::Length(type)) : std::nullopt;
    if (isRunning) SetTimeRemaining();
    dot->Ask(StepTo(type));
    CheckCamp();
}

void BuildingItem::CheckCamp() {
    if (const Camp* earning = Camp::Find(type)) camp->Show(*earning);
}

void BuildingItem::SetTimeRemaining() {
    const std::string left = BuildingLogic::ShownLeft(*_timeTotal);
    if (left.empty()) return;  // the last second
    tmpTimeRemaining->SetText(left);
    object().FindAbove<BuildingMidPanel>()->ShowProgress(left);
}

// Without a running upgrade this costs one test a frame. When the time is up but FinishIfDue gives
// false, the state is read afresh instead of celebrating.
void BuildingItem::OnUpdate() {
    if (!_timeTotal) return;
    if (BuildingLogic::Left(*_timeTotal).ticks > 0) return SetTimeRemaining();
    if (BuildingLogic::FinishIfDue(type))
        AnimUpgradeDone();
    else
        SetInfoBuilding();
}

void BuildingItem::AnimUpgradeDone() {
    // Cleared before the wait in UpgradeDone, or OnUpdate would try to finish the same upgrade in
    // every frame of that second.
    _timeTotal.reset();
    timeRemaining->SetActive(false);
    BuildingMidPanel::Instance->SetText01();
    UpgradeBuilding::Instance->Refresh();
    UpgradeDone();
}

Routine BuildingItem::UpgradeDone() {
    SoundMaster::SoundClick(UiSound::UpgradeDone);
    // The old picture and level stay for this second; then they change together with the
    // animation.
    co_await Seconds{1};
    SetInfoBuilding();
    animator->Trigger("Upgrade");
}

void BuildingItem::ClickToBuilding() {
    // Lifting the fingers after a pinch must not open the building beneath them.
    if (BuildingMidPanel::Instance->IsPinched()) return;
    // While CheckStateTutorial holds, the Stadium alone answers a tap.
    if (BuildingScreen::Instance->CheckStateTutorial() && type != TypeBuilding::Stadium) return;
    SoundMaster::SoundClick();
    UpgradeBuilding::Instance->ActivePopup(type);
    BuildingMidPanel::Instance->OpenPopup(*this);
}
