/*
 * Looks up the tapped button's kind in a table and shows the screen found there. Ordinary buttons
 * go through routes, which also holds the sound and the state to set beforehand; buttons that can
 * be locked go through gated and ask the hub first. In both cases the lookup comes before the
 * sound, so a kind that its table lacks throws before anything has changed.
 */
#include "shell/hub/HomeButtonPanel.h"

#include "matchday/MatchKind.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(HomeDirectionComponent, Component, FIELDS(eHomeScreenButtonPanel))
COMPONENT(HomeButtonPanel, Component, HANDLERS(ButtonFunctionCall, ButtonFunctionCallHome))

namespace {

using HubButton = EnumManager::EHomeScreenButtonPanel;
using Screen = EnumManager::EHomeScreen;

// What a tap does besides showing the screen. A row names only what differs from these defaults.
struct Route {
    Screen screen;
    UiSound click = UiSound::Select;
    bool hidesOldHome = false;
    // Unset leaves the saved value as it was, which isn't the same as 0: EXHIBITION writes 0,
    // MATCH writes nothing.
    std::optional<int> exhibition = {};  // the kind of match that the next screen is about
};
const std::map<HubButton, Route> routes{
    {HubButton::STORE, {.screen = Screen::STORESCREEN, .hidesOldHome = true}},
    {HubButton::MT_SQUADLIST, {.screen = Screen::SQUADLISTSREEN}},
    {HubButton::DT_TRANSFERMARKETNEWS, {.screen = Screen::TRANSFERMARKETSCREEN}},
    {HubButton::NEXTMATCH, {.screen = Screen::PREPAREMATCH, .exhibition = -1}},
    {HubButton::MISSION, {.screen = Screen::MISSION, .click = UiSound::Click}},
    {HubButton::PROFILE, {.screen = Screen::PROFILE, .click = UiSound::Click}},
    {HubButton::BUILDING, {.screen = Screen::BUILDINGSCREEN}},
    {HubButton::CAMPAIGN, {.screen = Screen::CAMPAIGNSCREEN, .exhibition = -1}},
    {HubButton::EXHIBITION, {.screen = Screen::EXHIBITION, .exhibition = 0}},
    {HubButton::BATTLEPASSS, {.screen = Screen::STAR_PASS_SCREEN}},
    {HubButton::OPENCARDREWARD, {.screen = Screen::OPENCARDBATTLEREWARD}},
    {HubButton::LEAGUESCREEN, {.screen = Screen::LeagueScreen, .exhibition = 3}},
    {HubButton::MATCH, {.screen = Screen::MATCHSCREEN}},
    {HubButton::GAMEPLAN, {.screen = Screen::GAMEPLANSCREEN, .hidesOldHome = true}},
    {HubButton::EVENTSCREEN, {.screen = Screen::EventScreen, .exhibition = 3}},
    {HubButton::CareerScreen, {.screen = Screen::CareerScreen}},
    {HubButton::DailyLoginScreen, {.screen = Screen::DailyLoginScreen}},
    {HubButton::StarterPackScreen, {.screen = Screen::StarterPackScreen, .hidesOldHome = true}},
    {HubButton::EuroPackScreen, {.screen = Screen::EuroPackScreen, .hidesOldHome = true}},
    {HubButton::TeamOfTheSeasonScreen, {.screen = Screen::TeamOfTheSeasonScreen, .hidesOldHome = true}},
};
// Three of these kinds stand in routes too, so the handler named in the layout decides whether the
// lock is asked. OnlineReward stands only here and would throw in ButtonFunctionCall.
const std::map<HubButton, Screen> gated{{HubButton::MT_SQUADLIST, Screen::SQUADLISTSREEN},
                                        {HubButton::DT_TRANSFERMARKETNEWS, Screen::TRANSFERMARKETSCREEN},
                                        {HubButton::BUILDING, Screen::BUILDINGSCREEN},
                                        {HubButton::OnlineReward, Screen::ONLINEREWARDSCREEN}};

// Serves both tables, giving a Route from one and a Screen from the other. The reference stays
// valid because the tables are constant and live as long as the program.
template <class Table>
const auto& ScreenOf(const Table& table, HubButton button) {
    const auto found = table.find(button);
    if (found == table.end()) throw std::out_of_range("eHomeScreenButtonPanel");
    return found->second;
}

}  // namespace

void HomeButtonPanel::ButtonFunctionCall(Ref<HomeDirectionComponent> button) {
    const HubButton kind = button->eHomeScreenButtonPanel;
    const Route& route = ScreenOf(routes, kind);
    SoundMaster::SoundClick(route.click);
    if (kind == HubButton::MISSION) LocalCachingHome::MissionType = 0;
    // The kind of match, like the preferences below, is set before the screen is shown, so that
    // the screen finds it when it loads.
    if (kind == HubButton::NEXTMATCH) MatchSource::Choose(MatchKind::Daily);
    if (route.exhibition) CompetitionPreferences::SetDiffExhibition(*route.exhibition);
    if (route.hidesOldHome) ScreenManager::Instance->Hide("HomeScreen");
    ScreenManager::Instance->ShowScreenByEnum(route.screen);
}

void HomeButtonPanel::ButtonFunctionCallHome(Ref<HomeDirectionComponent> button) {
    const Screen screen = ScreenOf(gated, button->eHomeScreenButtonPanel);
    SoundMaster::SoundClick(UiSound::Select);
    // The click sounds whether or not the hub lets the player through; only the screen depends on
    // its answer.
    if (NewHomeScreen::Instance->CheckClickButtonOpenScreen(button)) ScreenManager::Instance->ShowScreenByEnum(screen);
}
