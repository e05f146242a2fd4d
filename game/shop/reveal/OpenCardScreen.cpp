/*
 * Shows one won player, known by his id, in a pack that PackCardMgr opens. Open and OnShow both go
 * through Take, which hands the player over and notes whether there was one; without one the
 * screen hides itself.
 */
#include "shop/reveal/OpenCardScreen.h"

#include "data/players/PlayerRepository.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shop/reveal/PackCardMgr.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(OpenCardScreen, RevealScreen,
          FIELDS(OpenCardPack, OpenCardSingle) HANDLERS(ClickToButtonContinue, BackToHome, OpenCardPackScreen))

Ref<OpenCardScreen> OpenCardScreen::Open(int playerId) {
    if (!PlayerRepository::GetPlayerWithID(playerId)) return {};
    const auto screen = ScreenManager::Instance->Show("OpenCardScreen")->Find<OpenCardScreen>();
    screen->Take(playerId);
    return screen;
}

bool OpenCardScreen::Take(int playerId) {
    const auto player = PlayerRepository::GetPlayerWithID(playerId);
    if (player) Find<PackCardMgr>()->SetDataCard(*player);
    return hasPlayer = player.has_value();
}

// Shown by its number alone, it has the card that waits to be revealed, or nothing to do.
void OpenCardScreen::OnShow() {
    // The waiting id is taken out at each show, even when a player was already taken, so it can't
    // be revealed a second time.
    const int waiting = std::exchange(LocalCachingHome::CardDaily, -1);
    if (!hasPlayer && !Take(waiting)) HideScreen();
}

void OpenCardScreen::OpenCardPackScreen() {
    SoundMaster::SoundClick();
    OpenCardSingle->object().SetActive(true);
    Tween::Fade(OpenCardSingle, 1, 0.5).From(0);
    OpenCardPack->SetActive(false);
    SetActiveBtnContinue();
}
