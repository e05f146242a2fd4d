// One level of a pass: its caption on the way that the experience fills, and its cell on each track.
#pragma once
#include "passes/shown/StarPassElementClaim.h"
#include "ui/Text.h"

class PassColumn : public Component {
public:
    void Show(const PassStrip& strip, int shownIndex);

    int index = -1;  // of the level that it shows
    std::vector<Ref<StarPassElementClaim>> cells;

private:
    Ref<Text> levelText;
    Ref<Image> levelPlate, wayFill;
    Ref<Object> way;
    REFLECTED
};
