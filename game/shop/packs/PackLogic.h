// Every pack as an Offer, for Buy.
#pragma once
#include "shop/packs/PackConfig.h"

namespace PackLogic {
// Of a starter pack this is the opening, which costs nothing more.
Offer OfferOf(const Pack& pack);
// By an id from 1 to 71: player packs, rows of the campaign pass, monthly passes. None for any other number.
std::optional<Offer> OfferOf(int id);
}  // namespace PackLogic

namespace StarterPacks {
enum class State { Waiting = -1, NotObtained, Opened };
inline constexpr std::array ids{8, 9, 10, 54, 55};
constexpr int last = 4;

const Pack& At(int index);
State StateOf(int index);
bool CheckStarterPack5();   // the four before it are obtained, opened or not
std::optional<int> Next();  // one that is paid for, or else the first that isn't; none once all are opened
Offer OfferOf(int index);   // pays for it; then it waits to be opened
}  // namespace StarterPacks
