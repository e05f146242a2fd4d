/*
 * Puts up the title and picture given in the layout, and makes a button for each way on. Closing
 * returns to the hub and loads it again.
 */
#include "shell/hub/PendingScreen.h"

#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Button.h"

COMPONENT(PendingScreen, BaseScreen, FIELDS(tmpTitle, imgIcon, pbWay, ways) OPTIONAL(title, icon, leadsTo) HANDLERS(Close))

void PendingScreen::OnCreate() {
    tmpTitle->SetKey(title);
    imgIcon->SetPicture(icon);
    for (const std::string& way : leadsTo) {
        // Without a colon, npos + 1 wraps round to 0, so the whole text serves as screen name and
        // as key.
        const std::size_t colon = way.find(':');
        const auto button = pbWay.Make<Button>(ways.Get());
        button->Label()->SetKey(way.substr(colon + 1));
        button->onClick.Add(*this, [screen = way.substr(0, colon)] { ScreenManager::Instance->ShowScreen(screen); });
    }
}

void PendingScreen::Close() {
    SoundMaster::SoundClick(0);
    HideScreen();
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->Load();
}
