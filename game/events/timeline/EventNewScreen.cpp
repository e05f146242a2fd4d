#include "events/timeline/EventNewScreen.h"

#include "events/TopUiMiniGame.h"
#include "events/quiz/QuizProgress.h"
#include "events/timeline/TimeLineEventController.h"
#include "events/timeline/quests/EventQuestLogic.h"
#include "events/timeline/shop/EventShop.h"
#include "matchday/rules/MatchLogicManager.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/clock/CustomTimeManager.h"
#include "state/wallet/AdQuotas.h"

COMPONENT(EventNewScreen, BaseScreen, FIELDS(topBar, listObjDot, dotMiniGame, timeline) HANDLERS(AOnOpenMiniGame))

void EventNewScreen::OnCreate() {
    // A match may be left by a shortcut, which reloads nothing below it.
    MatchLogicManager::OnBooked.Add(*this, [this](const BookedResult&) { Reload(); });
}

void EventNewScreen::LoadData() {
    UpdateResourse();
    CheckDotRed();
    dotMiniGame->SetActive(QuizProgress::IsSomethingWaiting(CustomTimeManager::GetCurrentTime(), AdQuotas::Today().Quantity));
}

bool EventNewScreen::Reload() {
    timeline->LoadData(true);
    return true;
}

void EventNewScreen::UpdateResourse() { topBar->SetUi(); }

void EventNewScreen::CheckDotRed() {
    using namespace EventShop;
    const bool isFree = HasPack(OncePack) || HasPack(DailyPack), isForAds = HasPack(AdPack);
    const std::array dots{std::ranges::any_of(EventQuestLogic::Sorted(), EventQuestLogic::CanClaim), isFree, isForAds, isFree || isForAds};
    for (std::size_t i = 0; i < dots.size(); i++) listObjDot.at(i)->SetActive(dots[i]);
}

void EventNewScreen::AOnOpenMiniGame() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("MiniGameScreen");
}
