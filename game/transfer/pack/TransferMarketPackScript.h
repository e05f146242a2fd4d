// The ten players of the transfer pack; those who have come already are covered.
#pragma once
#include "scene/Component.h"

class TransferMarketPackScript : public Component {
public:
    void ClickCard(Ref<Object> card);

private:
    void OnEnable() override { SetDataCardPack(); }
    void SetDataCardPack();

    Ref<class LongList> ltCardPack;
    REFLECTED
};
