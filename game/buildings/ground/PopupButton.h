// The bar of the building that was tapped: its name, and the ways to its pages.
#pragma once
#include "ui/Text.h"

class PopupButton : public Component {
public:
    void ChangeStatus(int index);
    void Refresh() { ChangeStatus(_currentIndex); }
    void OpenInfo();
    void OpenUpgrade();
    void OpenEnter();
    void OffInfor();  // and the building's light

private:
    void OnEnable() override;
    void Open(int tab);

    Ref<Text> txtName, txtLevel;
    Ref<Object> btnEnter, objBtnUpgrade, objBtnSPeedUp, bar;
    int _currentIndex = 0;
    REFLECTED
};
