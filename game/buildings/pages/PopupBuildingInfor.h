// A building's picture, words, level and figure: the information page, and what the other pages begin with.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class PopupBuildingInfor : public Component {
public:
    void SetBuildingInfo(int index);

private:
    Ref<Image> imgBuilding;
    Ref<Text> txtNameBuilding, txtDescribeBuilding, tmpBuildingInfo, txtLevelBuildingCurent, txtValueNumeralBuilding, txtNextNumeral;
    Ref<Text> noticeText;   // what a camp earns, and for how many hours
    Ref<Object> nextLevel;  // what it brings, if that differs
    Ref<class CountBar> levelBar;
    REFLECTED
};

Picture BuildingPicture(int id, int level);
