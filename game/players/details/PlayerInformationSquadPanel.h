// A player's biography, condition and market value.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerInformationSquadPanel : public Component {
public:
    static inline Ref<PlayerInformationSquadPanel> Instance;  // the copy with the player who is compared
    bool isGk = false;
    int id = 0;

    void LoadInformation(const Footballer& footballer, int stamina);
    void SetInformationData(const Information& information);

private:
    Ref<Image> imgNational, tmpCondition;
    Ref<Text> tmpAge, tmpHeight, tmpWeight, tmpLevel, tmpPlayerName, tmpPlayerName2, tmpStamina, tmpMarketValue;
    REFLECTED
};
