// How good a won card looks before it is turned, and the light that tells it.
#pragma once
#include <string>

#include "base/Geometry.h"

enum class Rarity { Grey, Green, Blue, Purple, Yellow };

namespace Rarities {
Rarity InBundle(int ovr);  // steps at 70, 73, 80 and 83
Rarity Alone(int ovr);     // the card of a pack of one: grey, and steps at 70, 80 and 90

std::string Back(Rarity rarity);  // the picture of a closed card
int Frame(Rarity rarity);         // of the list card
Color Light(Rarity rarity);
}  // namespace Rarities
