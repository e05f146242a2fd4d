/*
 * Two views of one stored list, the featured players still left in a league's pack. PackLimit
 * counts those who are gone and shows a lock once nobody is left. PopupPlayerLiimit draws a card
 * for each original player and marks the missing ones. Both take the original list from the
 * default of the league's key.
 */
#include "shop/older/PackLimit.h"

#include "base/Texts.h"
#include "state/preferences/MarketPreferences.h"

COMPONENT(PackLimit, Component, FIELDS(txtLimit, lockObj) OPTIONAL(idxLimit))
COMPONENT(PopupPlayerLiimit, Component, FIELDS(card, objContainer) OPTIONAL(idxLimit))

void PackLimit::SetLimit() {
    Ints left = MarketPreferences::GetPlayerPackLimit(idxLimit);
    // Entries of -1 stand for nobody and would spoil the count. With seven originals and five real
    // ids left, the text says 2/7.
    std::erase(left, -1);
    const auto all = std::ssize(PopupPlayerLiimit::GetLimitOrigin(idxLimit));
    txtLimit->SetText(Texts::Format("Limit :{0}/{1}", all - std::ssize(left), all));
    lockObj->SetActive(left.empty());
}

std::vector<int> PopupPlayerLiimit::GetLimitOrigin(int idx) {
    using Stored = MarketPreferences;
    return (idx == 1 ? Stored::PackEnglishKey : idx == 2 ? Stored::PackFranceKey : Stored::PackItalyKey).Default();
}

void PopupPlayerLiimit::GetTypePackLimit() {
    const Ints left = MarketPreferences::GetPlayerPackLimit(idxLimit);
    objContainer->DestroyChildren();
    for (const int id : GetLimitOrigin(idxLimit)) {
        const auto made = card.Make<PlayerCardSquadlistScript>(&*objContainer);
        ShowCatalogueCard(*made, id);
        made->ShowSelection(std::ranges::count(left, id) == 0);
    }
}
