// One building on the ground. It counts its upgrade down and completes it: levels rise only while the ground is shown.
#pragma once
#include "base/time/DateTime.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class BuildingItem : public Component {
public:
    int type = 0;  // TypeBuilding

    static std::string StepTo(int type);  // of its dot; none for a building without one
    void SetInfoBuilding();
    void AnimUpgradeDone();  // only shows: the level has risen already
    void CheckCamp();
    void ClickToBuilding();
    void TurnOnLight() { light->SetActive(true); }
    void TurnOffLight() { light->SetActive(false); }

private:
    void OnEnable() override { SetInfoBuilding(); }
    void OnUpdate() override;
    void SetTimeRemaining();
    Routine UpgradeDone();

    Ref<Image> imgBuilding;
    Ref<Text> tmpLevel, tmpName, tmpTimeRemaining;
    Ref<Object> timeRemaining, sptWorkinProgress, light;
    Ref<class Animator> animator;
    Ref<class LogicBuildingCamp> camp;
    Ref<class Dot> dot;
    std::optional<TimeSpan> _timeTotal;  // of its running upgrade
    REFLECTED
};
