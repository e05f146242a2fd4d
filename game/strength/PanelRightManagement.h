#pragma once
#include "strength/Chemistry.h"
#include "ui/Image.h"
#include "ui/Text.h"

// What the chosen chemistry gives at its level, and what can be done with it.
class PanelRightManagement : public Component {
public:
    void SetData(int type, int id);
    void SetDataAgain();
    void CLickSelect();
    void CLickRemove();
    void CLickUpgrade();
    static std::string GetFullName(int type, int id);

private:
    Ref<Text> txtNameItem, txtLevelItem;
    Ref<Image> imgItem;
    Ref<Object> objBtnRemove, objBtnUpgrade, objDotUpgrade;
    std::vector<Ref<Text>> listtxtNumberPlayer, listTxtNumberBuff;
    int _type = 0, _id = 0;
    REFLECTED
};
