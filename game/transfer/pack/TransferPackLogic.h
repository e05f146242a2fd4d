// The transfer pack: ten known players, of whom each purchase brings one who hasn't come yet, and the last of the catalogue at the end.
#pragma once
#include "state/wallet/Purchase.h"

struct TransferPackLogic {
    static constexpr std::array<int, 2> featured{6160, 2283};

    static int PurchasesLeft();
    static std::vector<int> PlayersLeft();
    // For IButtonToFinanceImpl::SubtactGemWhenClickTut, which counts the purchases.
    static Offer PackOffer();
};
