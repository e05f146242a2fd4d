// How well a player fits each of the six styles of play; his two best are coloured.
#pragma once
#include <array>

#include "players/details/PlayerInfoLogic.h"
#include "ui/Text.h"

class PlayerTacticalPanel : public Component {
public:
    void LoadInformation(const Tactical& tactical);

    // Long ball, counter attack, out wide, possession ball, all-out defence, down the middle.
    using Styles = std::array<int, 6>;
    static Styles GetStyles(const Tactical& tactical);
    // The places of the two best styles, the earlier ones first among equals. Twice the first place if none beats it and 1.
    static std::array<std::size_t, 2> GetBest(const Styles& styles);
    static Color GetColorText(int value);

private:
    Ref<Text> tmpLb, tmpCa, tmpOw, tmpPb, tmpAd, tmpDm;
    REFLECTED
};
