#include "shell/hub/PendingScreen.h"

#include "base/Pending.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "ui/Button.h"

COMPONENT(PendingScreen, BaseScreen, FIELDS(tmpTitle, imgIcon, pbWay, ways) OPTIONAL(title, icon, leadsTo) HANDLERS(Close))

// The hub points at the club until its own tutorial is done.
static void CountAsTaught(const std::string& screen) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (screen == "BuildingScreen" && steps.ClubStep_1 == 2) steps.ClubStep_1 = PENDING(3, "the tutorial of the club's buildings");
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

void PendingScreen::OnCreate() {
    tmpTitle->SetKey(title);
    imgIcon->SetPicture(icon);
    for (const std::string& way : leadsTo) {
        const std::size_t colon = way.find(':');
        const auto button = pbWay.Make<Button>(ways.Get());
        button->Label()->SetKey(way.substr(colon + 1));
        button->onClick.Add(*this, [screen = way.substr(0, colon)] { ScreenManager::Instance->ShowScreen(screen); });
    }
}

void PendingScreen::Close() {
    SoundMaster::SoundClick(0);
    CountAsTaught(object().name);
    HideScreen();
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->Load();
}
