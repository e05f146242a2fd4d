// The popup that sells the transfer pack.
#pragma once
#include "scene/Component.h"

class TransferPackMgr : public Component {
public:
    void LoadData();

private:
    void OnCreate() override;
    void OnEnable() override { LoadData(); }

    std::vector<Ref<class CardTransferItem>> ltPlayerLiveTransfer;  // the featured two
    Ref<class IButtonToFinanceImpl> btnBuy;
    Ref<class Text> tmpLimitBuyPack;
    Ref<Object> bgBlackLimit;
    REFLECTED
};
