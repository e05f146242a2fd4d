#include "shell/widgets/WebPage.h"

#include "base/Texts.h"
#include "services/Device.h"
#include "services/Settings.h"
#include "shell/widgets/Overlay.h"

void WebPage::Open(const std::string& setting) {
    const std::string address = Settings::Get(setting);
    if (address.empty()) return Overlay::Notice(Texts::Find("This page isn't online yet."));
    Device::OpenPage(address);
}
