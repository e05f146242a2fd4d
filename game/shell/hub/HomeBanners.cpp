/*
 * Drives two popups of the hub. Opening the scouting one picks a banner and remembers its index,
 * which a later tap hands to the hub; the monthly pass one leads to the store or, when closed, has
 * the hub check for the pass's reward.
 */
#include "shell/hub/HomeBanners.h"

#include "base/Figures.h"
#include "base/Random.h"
#include "base/Texts.h"
#include "scouting/BannerDates.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/sound/SoundMaster.h"
#include "shop/store/StoreScreen.h"

COMPONENT(BannerPopupShowHome, Component, FIELDS(imagePopup, listSpriteGacha, timeRemainText) HANDLERS(OpenGachaScreen, OnClosePopup))
COMPONENT(PopupBannerMonthlyPass, Component, HANDLERS(ClickOpenStore, ClickClosePopup))

void BannerPopupShowHome::OnOpenPopup() {
    const auto choice = static_cast<std::size_t>(Random("hub").Between(0, 1));
    indexOpenGacha = choice == 0 ? 4 : 3;
    // Picture, index and end date go together: choice 0 takes the first picture, index 4 and the
    // legend's end. The list needs both pictures, as at() throws otherwise.
    imagePopup->SetPicture(listSpriteGacha.at(choice));
    const DateTime end = choice == 0 ? BannerDates::EndOfLegend() : BannerDates::EndOfBanner();
    timeRemainText->SetText(Texts::Format("Until {0}", ShownDate(end)));
}

void BannerPopupShowHome::OpenGachaScreen() {
    NewHomeScreen::Instance->OnOpenGachaScreen(indexOpenGacha);
    object().SetActive(false);
}

void BannerPopupShowHome::OnClosePopup() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}

void PopupBannerMonthlyPass::ClickOpenStore(int) {
    object().SetActive(false);
    StoreScreen::Open(StoreScreen::MonthlyPasses);
}

void PopupBannerMonthlyPass::ClickClosePopup() {
    SoundMaster::SoundClick();
    object().SetActive(false);
    NewHomeScreen::Instance->CheckShowRewardMonthlyPass();
}
