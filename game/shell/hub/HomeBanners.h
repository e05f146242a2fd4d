// What the hub offers once, when its tutorial is done.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// A scouting banner.
class BannerPopupShowHome : public Component {
public:
    void OnOpenPopup();
    void OpenGachaScreen();
    void OnClosePopup();

private:
    Ref<Image> imagePopup;
    std::vector<Picture> listSpriteGacha;
    Ref<Text> timeRemainText;
    int indexOpenGacha = 0;
    REFLECTED
};

class PopupBannerMonthlyPass : public Component {
public:
    void ClickOpenStore(int index);
    void ClickClosePopup();
    REFLECTED
};
