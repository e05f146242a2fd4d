/*
 * Stores each kind of deck as JSON text under a key of its own. Reads go through Load, which
 * builds a new object each time, so an edit takes effect only when the whole deck is written back,
 * as UpdateFootballer does.
 */
#include "state/DeckPrefers.h"

#include "storage/Json.h"
#include "storage/Preferences.h"

namespace {
template <class T>
std::optional<T> Load(const char* key) {
    const std::string text = Preferences::GetText(key);
    // Empty text counts as no deck, which callers must tell apart from a deck without players.
    if (text.empty()) return {};
    std::optional<T> deck(std::in_place);
    Json::Fill(*deck, text);
    return deck;
}
}  // namespace

std::optional<DeckData> DeckPrefers::GetDeckData(int) { return Load<DeckData>("Deck"); }
void DeckPrefers::SaveDeckData(const DeckData& deckData, int) { Preferences::SetText("Deck", Json::Write(deckData)); }
std::optional<DeckDataRanking> DeckPrefers::GetDeckDataRanking(int) { return Load<DeckDataRanking>("DeckRanking"); }
void DeckPrefers::SaveDeckDataRanking(const DeckDataRanking& deckData) { Preferences::SetText("DeckRanking", Json::Write(deckData)); }
std::optional<DeckDataMatch> DeckPrefers::GetDeckMatch() { return Load<DeckDataMatch>("Deck-Match"); }
void DeckPrefers::SaveDeckMatch(const DeckDataMatch& deck) { Preferences::SetText("Deck-Match", Json::Write(deck)); }

void DeckPrefers::UpdateFootballer(int id, int ovr) {
    const auto deck = GetDeckData();
    if (!deck) return;
    // The lists are searched in this order: main, substitutes, reserves.
    for (const DeckPlayers* list : {&deck->ListMain, &deck->ListSub, &deck->ListReserves})
        for (const auto& player : *list)
            if (player->_id == id) {
                // Changes the loaded copy only; the save that follows makes it last, and returning
                // there ends the search at the first match.
                player->_attribute = ovr;
                return SaveDeckData(*deck);
            }
}
