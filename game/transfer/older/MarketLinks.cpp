/*
 * Opens the screen that belongs to a button's object name, and disables at creation the buttons
 * whose screen is not among the layouts.
 */
#include "transfer/older/MarketLinks.h"

#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Button.h"

COMPONENT(MarketLinks, Component, FIELDS(ltBtn) HANDLERS(ButtonFunctionCall))

static const std::string& ScreenOf(const Object& button) {
    static const std::map<std::string, std::string> screens{
        {"MYTEAM", "SquadListScreen"}, {"OTHERTEAM", "InProgressScreen"}, {"SCOUTING", "ScoutingScreen"}};
    // A name outside the map throws, already in OnCreate, so renaming a button object needs a
    // change here too.
    return screens.at(button.name);
}

void MarketLinks::OnCreate() {
    const auto layouts = ScreenManager::layouts();
    for (const auto& button : ltBtn) button->SetResponsive(layouts.contains(ScreenOf(button->object())));
}

void MarketLinks::ButtonFunctionCall(Ref<Object> button) {
    SoundMaster::SoundClick(UiSound::Tab);
    ScreenManager::Instance->ShowScreen(ScreenOf(*button));
}
