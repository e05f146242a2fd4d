#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

struct PlayersUse;

// One of the market's best players on the hub.
class PlayerTransferHome : public Component {
public:
    void SetDataPlayer(const PlayersUse& player);

private:
    Ref<Image> imgNational, imgPlayer;
    Ref<Text> txtNamePlayer, txtOvrPlayer, txtPosition;
    REFLECTED
};
