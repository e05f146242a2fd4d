#include "shell/widgets/ButtonSwitch.h"

#include "state/common/HomeAsset.h"
#include "ui/Theme.h"

COMPONENT(ButtonSwitch, Component,
          FIELDS(imgButton, imgFr, tmpButton, objFx) OPTIONAL(objOther)
              HANDLERS(SwitchToGray, SwitchToBlue, SwitchToYellow, SwitchToGreen, SwitchToRed, SwitchToOpacity, SwitchtoWhite))

void ButtonSwitch::Show(const Picture& button, const char* label, bool hasEffect) {
    imgButton->SetPicture(button);
    tmpButton->SetColor(Theme::ReadColor(label));
    objFx->SetActive(hasEffect);
    if (objOther) objOther->SetActive(hasEffect);
}

void ButtonSwitch::SwitchToGray() {
    Show(HomeAsset::spGray.at(0), "#4C4C4C", false);
    Frame(HomeAsset::spGray.at(1));
    imgFr->object().SetActive(true);
}
void ButtonSwitch::SwitchToBlue() {
    Show(HomeAsset::spBlue.at(0), "#D6F2FF", true);
    Frame(HomeAsset::spBlue.at(1));
}
void ButtonSwitch::SwitchToYellow() {
    Show(HomeAsset::spYellow.at(0), "#D44F12", true);
    Frame(HomeAsset::spYellow.at(1));
}
void ButtonSwitch::SwitchToGreen() {
    Show(HomeAsset::spGreen.at(0), "#F0FFE3", true);
    Frame(HomeAsset::spGreen.at(1));
}
void ButtonSwitch::SwitchToRed() {
    Show(HomeAsset::spRed.at(0), "#FFD5D5", true);
    Frame(HomeAsset::spRed.at(1));
}
void ButtonSwitch::SwitchToOpacity() {
    Show(HomeAsset::spOpacityBtn(), "#A7ACAF", false);
    imgFr->object().SetActive(false);
}
void ButtonSwitch::SwitchtoWhite() {
    Show(HomeAsset::spGray.at(2), "#3A424E", false);
    imgFr->object().SetActive(false);
}
