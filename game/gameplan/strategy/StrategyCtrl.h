// The five strategies with what the coach's style adds to each of their options. One is shown at a time; all choices count once they are
// confirmed.
#pragma once
#include "gameplan/strategy/StrategyButtonItem.h"
#include "ui/Button.h"

class StrategyCtrl : public Component {
public:
    void CLickButtonStrategy(int axis);
    void ClickButtonSelect(int option);
    void ClickConfirm();

private:
    void OnEnable() override;
    void Show();
    std::vector<int> Saved() const;

    std::vector<Ref<StrategyButtonItem>> listButtonStrategy, listButtonSelect;
    Ref<Text> txtNameStrategy, txtLevelCurrent;
    Ref<Button> btnConfirm;
    int _itemStartegy = 0;
    std::vector<int> chosen;  // an option of each
    REFLECTED
};
