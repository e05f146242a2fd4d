// The two popups in which the older home screen's tutorial has a pack opened.
#pragma once
#include "shop/reveal/RevealScreen.h"

class CardItemRewardPlayer;
class CardRewardItem;

// Its players are in the squad from its first frame on; the pack only shows them.
class OpenCardTut : public RevealScreen {
public:
    static inline Ref<OpenCardTut> Instance;
    static inline Event<int> onContinued;  // the step of the tutorial that ends with it
    void ClickContinued();

private:
    void OnStart() override;
    std::vector<Ref<CardItemRewardPlayer>> cardPlayers;
    REFLECTED
};

// Pays when the player goes on.
class OpenRewardTut : public RevealScreen {
public:
    static inline Ref<OpenRewardTut> Instance;
    void ClickContinued();

private:
    void OnStart() override;
    Ref<CardRewardItem> cardCoins, cardExp;
    bool isPaid = false;
    REFLECTED
};
