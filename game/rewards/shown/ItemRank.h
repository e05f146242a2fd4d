// The reward cell of all screens: an icon, a count, and a mark once it was received. A tap explains the resource, or shows the player.
//
//     <Include src="rewards/shown/RewardCell" field="cell" width="140" height="140"/>   (176 x 176 where no size is given)
//     cell->SetReward(RewardKind::Coins, 1500);
#pragma once
#include "state/wallet/RewardKinds.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ItemRank : public Component {
public:
    // The routes of a cell's tap: 1 to 6 click and open the bubble, 7 opens it without a sound, any other does nothing.
    static constexpr int explains = 1, explainsSilently = 7, noRoute = 0;

    // Of RewardKind::Player the count is his id: the cell shows his head and rating.
    void SetReward(RewardKind type, int cnt, int k = explains);
    // A whole number is grouped in thousands, anything else ("20-40") stands as it is; an empty text shows no count.
    void SetReward(RewardKind type, const std::string& cnt, int k = explains);
    void SetMatchReward(int type, int cnt);  // by the code of the cells after a match; what a tap explains stays
    void SetReceived(bool on);
    void ShowInfo();

private:
    Ref<Image> imgReward;
    Ref<Text> tmpCount;
    Ref<Object> objReceived;
    RewardKind _type = RewardKind::GK;
    int route = noRoute, playerId = 0;
    REFLECTED
};
