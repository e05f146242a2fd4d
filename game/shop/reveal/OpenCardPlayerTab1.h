// The closed cards of a bundle: they fly out of the pack to their places, and their colours tell what is to come.
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Routine.h"
#include "ui/Button.h"
#include "ui/Layout.h"

class OpenCardPlayerItemTab1 : public Component {
public:
    static int CheckOvr(int Type);  // the band of a rating, 0 to 4
    void SetData(int type);         // by the player's rating
    void MoveAnim(Vec2 posTarget);

private:
    Ref<Image> imgCard;
    Ref<Object> objFxPurple, objfxYellow;
    REFLECTED
};

class OpenCardPlayerTab1 : public Component {
public:
    void SetDataCards(const std::vector<PlayersUse>& players);
    void PlayeANimCard() { DelayTime(0.2); }

private:
    Routine DelayTime(double timer);

    Template pbPlayerReward;
    Ref<Object> parentDefaut, prompt;
    std::vector<Vec2> slots;
    REFLECTED
};
