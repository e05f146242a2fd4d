// One won player, out of a pack.
//
//     OpenCardScreen::Open(playerId);   // after he was paid
#pragma once
#include "shop/reveal/RevealScreen.h"

class OpenCardScreen : public RevealScreen {
public:
    static inline Ref<OpenCardScreen> Instance;
    // By his id in the catalogue. For one that it doesn't know nothing opens.
    static Ref<OpenCardScreen> Open(int playerId);

    void ClickToButtonContinue() { Close(); }
    void BackToHome() { HideScreen(); }
    void OpenCardPackScreen();  // from the pack straight to the card's view

private:
    void OnShow() override;
    bool Take(int playerId);

    Ref<Object> OpenCardPack;
    Ref<Group> OpenCardSingle;
    bool hasPlayer = false;
    REFLECTED
};
