#include "shell/hub/HomeButtonPanel.h"

#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(HomeDirectionComponent, Component, FIELDS(eHomeScreenButtonPanel))
COMPONENT(HomeButtonPanel, Component, HANDLERS(ButtonFunctionCall, ButtonFunctionCallHome))

namespace {

using Button = EnumManager::EHomeScreenButtonPanel;
using Screen = EnumManager::EHomeScreen;

struct Route {
    Screen screen;
    int click = 1;
    bool hidesOldHome = false;
    std::optional<int> exhibition = {};  // the kind of match that the next screen is about
};
const std::map<Button, Route> routes{
    {Button::STORE, {.screen = Screen::STORESCREEN, .hidesOldHome = true}},
    {Button::MT_SQUADLIST, {.screen = Screen::SQUADLISTSREEN}},
    {Button::DT_TRANSFERMARKETNEWS, {.screen = Screen::TRANSFERMARKETSCREEN}},
    {Button::NEXTMATCH, {.screen = Screen::PREPAREMATCH, .exhibition = -1}},
    {Button::MISSION, {.screen = Screen::MISSION, .click = 3}},
    {Button::PROFILE, {.screen = Screen::PROFILE, .click = 3}},
    {Button::BUILDING, {.screen = Screen::BUILDINGSCREEN}},
    {Button::CAMPAIGN, {.screen = Screen::CAMPAIGNSCREEN, .exhibition = -1}},
    {Button::EXHIBITION, {.screen = Screen::EXHIBITION, .exhibition = 0}},
    {Button::BATTLEPASSS, {.screen = Screen::STAR_PASS_SCREEN}},
    {Button::OPENCARDREWARD, {.screen = Screen::OPENCARDBATTLEREWARD}},
    {Button::LEAGUESCREEN, {.screen = Screen::LeagueScreen, .exhibition = 3}},
    {Button::MATCH, {.screen = Screen::MATCHSCREEN}},
    {Button::GAMEPLAN, {.screen = Screen::GAMEPLANSCREEN, .hidesOldHome = true}},
    {Button::EVENTSCREEN, {.screen = Screen::EventScreen, .exhibition = 3}},
    {Button::CareerScreen, {.screen = Screen::CareerScreen}},
    {Button::DailyLoginScreen, {.screen = Screen::DailyLoginScreen}},
    {Button::StarterPackScreen, {.screen = Screen::StarterPackScreen, .hidesOldHome = true}},
    {Button::EuroPackScreen, {.screen = Screen::EuroPackScreen, .hidesOldHome = true}},
    {Button::TeamOfTheSeasonScreen, {.screen = Screen::TeamOfTheSeasonScreen, .hidesOldHome = true}},
};
const std::map<Button, Screen> gated{{Button::MT_SQUADLIST, Screen::SQUADLISTSREEN},
                                     {Button::DT_TRANSFERMARKETNEWS, Screen::TRANSFERMARKETSCREEN},
                                     {Button::BUILDING, Screen::BUILDINGSCREEN},
                                     {Button::OnlineReward, Screen::ONLINEREWARDSCREEN}};

template <class Table>
const auto& ScreenOf(const Table& table, Button button) {
    const auto found = table.find(button);
    if (found == table.end()) throw std::out_of_range("eHomeScreenButtonPanel");
    return found->second;
}

}  // namespace

void HomeButtonPanel::ButtonFunctionCall(Ref<HomeDirectionComponent> button) {
    const Button kind = button->eHomeScreenButtonPanel;
    const Route& route = ScreenOf(routes, kind);
    SoundMaster::SoundClick(route.click);
    if (kind == Button::MISSION) LocalCachingHome::MissionType = 0;
    if (kind == Button::NEXTMATCH) LocalCachingHome::PlayNewMatch = -1;
    if (route.exhibition) CompetitionPreferences::SetDiffExhibition(*route.exhibition);
    if (route.hidesOldHome) ScreenManager::Instance->Hide("HomeScreen");
    ScreenManager::Instance->ShowScreenByEnum(route.screen);
}

void HomeButtonPanel::ButtonFunctionCallHome(Ref<HomeDirectionComponent> button) {
    const Screen screen = ScreenOf(gated, button->eHomeScreenButtonPanel);
    SoundMaster::SoundClick(1);
    if (NewHomeScreen::Instance->CheckClickButtonOpenScreen(button)) ScreenManager::Instance->ShowScreenByEnum(screen);
}
