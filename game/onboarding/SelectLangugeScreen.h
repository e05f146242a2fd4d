// The first question of all: the language. The drop-down lists them in the order of Locale.
#pragma once
#include "ui/Image.h"

class DropDownMenu;

class SelectLangugeScreen : public Component {
public:
    void InitOnStart();
    void ClickLanguage(int index);

private:
    void OnEnable() override { InitOnStart(); }

    Ref<DropDownMenu> languageMenu;
    Ref<Image> iconLanguageImage;
    std::vector<Picture> listSpriteNation;
    REFLECTED
};
