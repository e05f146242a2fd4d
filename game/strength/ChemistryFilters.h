#pragma once
#include "ui/Button.h"
#include "ui/Text.h"

// A drop-down that narrows the clubs to a league. A mark shows the groups that hold a chosen chemistry.
class FilterChemistryClub : public Component {
public:
    void SetDefalut();
    virtual void OpenFilter();
    virtual void ClickFilter(int group);
    virtual void SetUiButtonClick(int indexButton);
    virtual void SetUsed();

protected:
    void Choose(int group);
    void ShowUsed(int type, const std::function<int(int id)>& groupOf);

private:
    Ref<Text> tmpFilter;
    std::vector<Ref<Button>> listImgBtnFilter;
    std::vector<Ref<Object>> listObjUsed;
    Ref<Object> recItem, objOffFilter, objUsed;
    int indexFilter = 0;
    bool isExpanded = false;
    REFLECTED
};

// The same for nations and continents.
class FilterChemistryNational : public FilterChemistryClub {
public:
    void ClickFilter(int group) override;
    void SetUsed() override;
    REFLECTED
};
