#pragma once
#include "shell/frames/DropDownMenu.h"

// A drop-down that narrows the clubs to a league. A mark shows the groups that hold a chosen chemistry.
class FilterChemistryClub : public Component {
public:
    void SetDefalut();
    virtual void ClickFilter(int group);
    virtual void SetUsed();

protected:
    void Choose(int group);
    void ShowUsed(int type);

private:
    void OnCreate() override;
    Ref<DropDownMenu> menu;
    Template pbUsed;
    std::vector<Ref<Object>> listImgBtnFilter, listObjUsed;
    Ref<Object> objUsed;
    REFLECTED
};

// The same for nations and continents.
class FilterChemistryNational : public FilterChemistryClub {
public:
    void ClickFilter(int group) override;
    void SetUsed() override;
    REFLECTED
};
