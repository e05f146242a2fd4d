// Asks before gems are spent on a draw from a pack whose players run out. Without enough gems it leads to where they are won.
//
//     <DrawQuestion slot="over" field="question" title="All-stars" onYes="OpenPack"/>
//     question->Ask(team.OpenPackX5(), 5);
#pragma once
#include "shell/frames/PriceTag.h"
#include "state/wallet/Purchase.h"

class DrawQuestion : public Component {
public:
    void Ask(Offer wanted, int players);  // one or five; nothing happens if they aren't left
    Purchase Take();                      // what was asked for; a refusal is told

private:
    void GotoStore();

    Offer offer;
    Ref<Object> panelObjConfirm, panelNotEnough;
    Ref<Text> txtQuestion;
    Ref<PriceTag> btnBuy;
    REFLECTED
};
