// Stands where a screen isn't built yet: says so, and leads back, or on to what must be reachable.
// A missing screen is a layout file of one line, assets/layouts/pending/NAME.xml:
//
//     <Include src="shell/screens/Pending" PendingScreen.title="Transfers" PendingScreen.icon="icons/transfer"/>
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class PendingScreen : public BaseScreen {
public:
    void Close();

private:
    void OnCreate() override;
    std::string title;  // a key of the language table
    Picture icon;
    std::vector<std::string> leadsTo;  // screens, each with a button: "name of the screen:key of its text"
    Ref<Text> tmpTitle;
    Ref<Image> imgIcon;
    Template pbWay;
    Ref<Object> ways;
    REFLECTED
};
