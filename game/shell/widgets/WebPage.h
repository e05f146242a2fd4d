// The pages that the game opens in the browser, by their names in assets/settings.txt.
//
//     WebPage::Open("privacyPage");
#pragma once
#include <string>

namespace WebPage {
void Open(const std::string& setting);  // one without an address tells the player so
}  // namespace WebPage
