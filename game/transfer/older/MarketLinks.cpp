#include "transfer/older/MarketLinks.h"

#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Button.h"

COMPONENT(MarketLinks, Component, FIELDS(ltBtn) HANDLERS(ButtonFunctionCall))

// Not by the list of the current scene: at home the same numbers mean other screens.
static const std::string& ScreenOf(const Object& button) {
    using enum EnumManager::EMarketScreen;
    static const std::map<std::string, EnumManager::EMarketScreen> screens{
        {"MYTEAM", SQUADLISTSCREEN}, {"OTHERTEAM", INPROGRESSSCREEN}, {"SCOUTING", SCOUTINGMARKETSCREEN}};
    return ScreenName(EnumManager::EScene::MARKET, static_cast<int>(screens.at(button.name)));
}

void MarketLinks::OnCreate() {
    const auto layouts = ScreenManager::layouts();
    for (const auto& button : ltBtn) button->SetResponsive(layouts.contains(ScreenOf(button->object())));
}

void MarketLinks::ButtonFunctionCall(Ref<Object> button) {
    SoundMaster::SoundClick(UiSound::Tab);
    ScreenManager::Instance->ShowScreen(ScreenOf(*button));
}
