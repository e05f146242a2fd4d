// The ground with its fifteen buildings: which one is lit, and the line that tells of the running upgrade.
#pragma once
#include "buildings/ground/BuildingItem.h"
#include "buildings/ground/GroundView.h"

class BuildingMidPanel : public Component {
public:
    static inline Ref<BuildingMidPanel> Instance;

    BuildingItem& Item(int id) const { return *items.at(id); }
    GroundView& View() const { return *content; }
    void OpenPopup(BuildingItem& building);  // lights it and brings it to the middle
    void TurnOffLight();
    bool IsPinched() const;

    void ShowProgress(const std::string& timeLeft);
    void SetText01() { txtTimeRemainMainBuilding->SetText("  0/1"); }
    void ZoomBySlider(float scale);

private:
    void OnCreate() override;

    Ref<GroundView> content;
    std::vector<Ref<BuildingItem>> items;  // by id
    Ref<BuildingItem> currentBuilding;
    Ref<Text> txtTimeRemainMainBuilding;
    Ref<class Slider> slider;
    REFLECTED
};
