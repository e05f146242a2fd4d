/*
 * Looks up page addresses in the settings. Open shows a notice where there is none, and WebLink
 * decides once, on creation, whether its object is active.
 */
#include "shell/widgets/WebPage.h"

#include "base/Texts.h"
#include "services/Device.h"
#include "services/Settings.h"
#include "shell/widgets/Overlay.h"

COMPONENT(WebLink, Component, FIELDS(pages))

void WebPage::Open(const std::string& setting) {
    const std::string address = Settings::Get(setting);
    if (address.empty()) return Overlay::Notice(Texts::Find("This page isn't online yet."));
    Device::OpenPage(address);
}

void WebLink::OnCreate() {
    object().SetActive(std::ranges::any_of(pages, [](const std::string& page) { return !Settings::Get(page).empty(); }));
}
