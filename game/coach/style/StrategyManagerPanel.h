// The five styles to look through, each with its five strongest nodes. Only here the style in use changes.
#pragma once
#include "shell/frames/TabStrip.h"
#include "shell/widgets/ButtonSwitch.h"
#include "ui/Image.h"
#include "ui/Text.h"

class StrategyManagerPanel : public Component {
public:
    void InitUi();  // on the style in use
    void OnClickButton(int tab);
    void OnSelectType();
    void OnOpenStats();

private:
    void SetUi(int indexChosen);

    Ref<TabStrip> listButton;
    Ref<Image> pitchImage;
    std::vector<Ref<Text>> listLevelText, listNameAttributeText, listValueText;
    Ref<Text> nameTacticText;
    Ref<Object> inUseObject;
    Ref<ButtonSwitch> btnSelect;
    int _selectedType = 1;  // on show
    REFLECTED
};
