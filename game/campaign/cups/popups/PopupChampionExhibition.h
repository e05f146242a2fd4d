#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// The user has won a cup.
class PopupChampionExhibition : public Component {
public:
    void SetData(int i);

private:
    Ref<Text> txtMode, txtClub;
    Ref<Image> imgClub, imgCup;
    REFLECTED
};
