// What the winter event's shop offers, and how much of it is left.
#pragma once
#include "state/wallet/Purchase.h"

namespace EventShop {
enum Shelf { Packs, Currencies, Resources, Players, Contracts };  // each has a stored list of allowances
enum Pack { OncePack, AdPack, DailyPack };

struct Item {
    Shelf shelf;
    int slot;
    const char* title;  // a key of the language table
    Price price;        // of one
    Reward reward;
    const char* event;
};

const std::vector<Item>& All();
const Item& PackOf(Pack pack);
int Left(const Item& item);
// The pack for an advertisement also needs one of the day's views, and uses it up.
bool HasPack(Pack pack);
Purchase Take(const Item& item, int amount = 1);
}  // namespace EventShop
