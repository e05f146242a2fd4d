/*
 * Ties the buildings to the view that carries them: a tapped building is lit and centred, and the
 * zoom and the slider follow each other.
 */
#include "buildings/ground/BuildingMidPanel.h"

#include "base/Texts.h"
#include "data/club/PlayerBuildingRepository.h"
#include "ui/Slider.h"

COMPONENT(BuildingMidPanel, Component, FIELDS(content, items, txtTimeRemainMainBuilding, slider) HANDLERS(ZoomBySlider))

void BuildingMidPanel::OnCreate() {
    PlayerBuildingRepository::SetNewData();  // a restored save may lack some
    SetText01();
    // The slider's own zoom comes back here too. The circle ends in ZoomTo, which raises nothing
    // for an unchanged scale.
    content->onZoom.Add(*this, [this](float scale) { slider->SetValue(scale); });
}

void BuildingMidPanel::OpenPopup(BuildingItem& building) {
    // The old light goes out before currentBuilding is replaced.
    TurnOffLight();
    currentBuilding = building;
    building.TurnOnLight();
    content->CentreOn(building.rect().LocalPosition());
}

void BuildingMidPanel::TurnOffLight() {
    if (currentBuilding) currentBuilding->TurnOffLight();
}

bool BuildingMidPanel::IsPinched() const { return content->Find<PinchToZoom>()->IsPinched(); }

void BuildingMidPanel::ShowProgress(const std::string& timeLeft) {
    txtTimeRemainMainBuilding->SetText(Texts::Format("In Progress {0}", timeLeft));
}

void BuildingMidPanel::ZoomBySlider(float scale) { content->ZoomTo(scale, {}); }
