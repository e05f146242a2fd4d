// A bundle of rewards: its players card by card, then all of it as a list.
//
//     OpenCardBattlePassScreen::Open(reward);   // after it was paid
#pragma once
#include "shop/reveal/RevealScreen.h"
#include "state/wallet/Reward.h"

class OpenCardBattlePassScreen : public RevealScreen {
public:
    static inline Ref<OpenCardBattlePassScreen> Instance;
    static Ref<OpenCardBattlePassScreen> Open(const Reward& reward);

    void ClickContinued() { Close(); }

private:
    void OnShow() override;
    bool hasBundle = false;
    REFLECTED
};
