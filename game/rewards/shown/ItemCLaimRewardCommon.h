#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerCardPitchHome;

// One collected reward: its icon and amount, or a player's card. It is gone after a second.
class ItemCLaimRewardCommon : public Component {
public:
    // The kinds: experience of goalkeepers, defenders, midfielders, forwards; 4 cash, 5 gold, 6 energy, 7 mission points, 8 manager
    // experience, 9 a player by his id, 10-13 contracts, 14 side-quest and 15 star-pass experience, 16 and 17 winter points, 18 tactic
    // books, 19 bond, 20 ranking tickets, 21 star-pass experience in its second look.
    void SetData(int type, int numberReward);
    void SetDataIdPlayer(int idPlayer);

private:
    Routine Leave();
    Ref<Image> imgReward;
    Ref<PlayerCardPitchHome> playerCardPitchHome;
    Ref<Text> txtNumberReward;
    REFLECTED
};
