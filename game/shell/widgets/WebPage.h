// The pages that the game opens in the browser, by their names in assets/settings.txt.
//
//     WebPage::Open("privacyPage");
#pragma once
#include "scene/Component.h"

namespace WebPage {
void Open(const std::string& setting);  // one without an address tells the player so
}  // namespace WebPage

// On whatever only leads to such pages: it isn't there until one of them has an address.
//
//     <Button component="WebLink" WebLink.pages="fanPage|chatPage" key="Community"/>
class WebLink : public Component {
    void OnCreate() override;
    std::vector<std::string> pages;
    REFLECTED
};
