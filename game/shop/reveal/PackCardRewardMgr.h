// Leads through a bundle: the pack, its closed cards, the cards one by one, and the list of everything.
#pragma once
#include "shop/reveal/OpenCardPlayerTab1.h"
#include "shop/reveal/OpenCardTab2.h"
#include "shop/reveal/PackOpening.h"
#include "state/wallet/Reward.h"
#include "ui/layout/LayoutGroup.h"
#include "ui/lists/ScrollView.h"

class PackCardRewardMgr : public PackOpening {
public:
    void Begin(const Reward& bundle);  // without players, at the list
    void ActiveOpenCardTab1();
    void ActiveOpenCardTab2();
    void ActiveOpenCardFinal();
    void CreateAnimationRewardItem() { DelayTime(); }

private:
    void SetData();
    Routine DelayTime();

    Ref<OpenCardPlayerTab1> openCardTab1;
    Ref<OpenCardTab2> openCardTab2;
    Ref<Group> openCardFinal;
    Template pbPlayerReward, pbCoinGemReward;
    Ref<LayoutGroup> Container;
    Ref<ScrollView> _scrollRect;

    Reward reward;
    std::vector<PlayersUse> players;  // those that the catalogue knows, the best last
    std::vector<Ref<Object>> items;   // what slides in of each
    REFLECTED
};
