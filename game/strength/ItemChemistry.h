// What one slot gives: picture, name with the count of starters, and the strength it adds.
#pragma once
#include "strength/Chemistry.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ItemChemistry : public Component {
public:
    virtual void SetDataItem(const Chemistry& chemistry);
    // Every second row has a light ground.
    void SetShade(int row);

protected:
    Chemistry _chemistry;  // id 0: an empty row

private:
    Ref<Image> imgBg, imgChem;
    Ref<Text> txtNameChem, txtBonusChem;
    Ref<Object> objEmpty, objDotUpgrade;
    REFLECTED
};
