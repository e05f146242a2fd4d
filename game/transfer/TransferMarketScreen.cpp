/*
 * Switches the market between its three pages. A click is matched by the button's name to an
 * index, and that index picks the panel and the background alike, so these lists must keep the
 * same order. A click on the current tab only makes its sound.
 */
#include "transfer/TransferMarketScreen.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "transfer/live/RedrawPanel.h"
#include "ui/Button.h"

COMPONENT(TransferMarketScreen, BaseScreen,
          FIELDS(ltPopUpMidPanel, ltBtn, imageBg, listsptBg, objBall, Tutorial) HANDLERS(ButtonFunctionCall, CloseTut))

static constexpr int scoutingTab = 2;

void TransferMarketScreen::OnStart() { Tutorial->SetActive(ProfilePreferences::GetCountTransferTut() == 0); }

void TransferMarketScreen::OnUncovered() { object().FindBelow<RedrawPanel>()->SetQuantityAdsText(); }

void TransferMarketScreen::CloseTut() { ProfilePreferences::SetCountTransferTut(1); }

void TransferMarketScreen::ButtonFunctionCall(Ref<Object> button) {
    static constexpr std::pair<std::string_view, int> tabs[]{{"Agent", 0}, {"Transfer", 1}, {"Scouting", scoutingTab}};
    SoundMaster::SoundClick(UiSound::Tab);
    for (const auto& [name, index] : tabs)
        if (button->name == name && index != popUpCurrent) actDeact(index);
}

// The tabs rest until the new page is there.
Routine TransferMarketScreen::actDeact(int index) {
    constexpr double pause = 0.5, fadeTime = 0.45;
    // exchange stores the new index and returns the old one: going from 1 to 2 hides page 1 and
    // leaves popUpCurrent at 2 before the pause begins. For that half second no page is shown.
    ltPopUpMidPanel.at(std::exchange(popUpCurrent, index))->object().SetActive(false);
    imageBg->SetPicture(listsptBg.at(index));
    objBall->SetActive(index == scoutingTab);
    for (const auto& tab : ltBtn) tab->SetResponsive(false);
    co_await Seconds{pause};
    for (const auto& tab : ltBtn) tab->SetResponsive(true);
    const Ref<Group> panel = ltPopUpMidPanel.at(index);
    panel->object().SetActive(true);
    Tween::MoveX(panel, 0, fadeTime).From(Vec2{-100, 0}).Ease(Ease::OutQuint);
    Tween::Fade(panel, 1, fadeTime).From(0);
}
