/*
 * Maps ratings to rarities, and rarities to their picture, frame and light; both tables follow the
 * order of the enum, and at() throws for a value beyond it.
 */
#include "shop/reveal/Rarity.h"

#include "data/tables/TrainingLogic.h"

using enum Rarity;

Rarity Rarities::InBundle(int ovr) {
    // The list types count the other way, so the distance below Grey is the rarity: Grey gives 0,
    // four below it gives Yellow.
    return Rarity(static_cast<int>(CardSquadListType::Grey) - static_cast<int>(TrainingLogic::GetRareTypeByOvrOpenCard(ovr)));
}

Rarity Rarities::Alone(int ovr) { return ovr < 70 ? Grey : ovr < 80 ? Blue : ovr < 90 ? Purple : Yellow; }

std::string Rarities::Back(Rarity rarity) {
    static constexpr std::array names{"grey", "green", "blue", "purple", "yellow"};
    return std::string("reveal/back-") + names.at(static_cast<std::size_t>(rarity));
}

int Rarities::Frame(Rarity rarity) { return 6 - static_cast<int>(rarity); }

Color Rarities::Light(Rarity rarity) {
    static constexpr std::array<Color, 5> lights{{{214, 226, 222}, {120, 232, 120}, {84, 176, 255}, {200, 120, 255}, {255, 190, 50}}};
    return lights.at(static_cast<std::size_t>(rarity));
}
