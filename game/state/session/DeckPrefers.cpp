#include "state/session/DeckPrefers.h"

template <class T>
static std::optional<T> Copy(const std::shared_ptr<T>& deck) {
    return deck ? std::optional(*deck) : std::nullopt;
}

std::optional<DeckData> DeckPrefers::GetDeckData(int) {
    std::optional<DeckData> deck = Copy(GetDeck());
    if (deck && deck->listStrategy.size() < 5) deck->listStrategy.resize(5);
    return deck;
}

void DeckPrefers::SaveDeckData(const DeckData& deckData, int) { SetDeck(std::make_shared<DeckData>(deckData)); }
std::optional<DeckDataRanking> DeckPrefers::GetDeckDataRanking(int) { return Copy(GetRanking()); }
void DeckPrefers::SaveDeckDataRanking(const DeckDataRanking& deckData) { SetRanking(std::make_shared<DeckDataRanking>(deckData)); }
std::optional<DeckDataMatch> DeckPrefers::GetDeckMatch() { return Copy(GetMatch()); }
void DeckPrefers::SaveDeckMatch(const DeckDataMatch& deck) { SetMatch(std::make_shared<DeckDataMatch>(deck)); }

void DeckPrefers::UpdateFootballer(int id, int ovr) {
    const auto deck = GetDeckData();
    if (!deck) return;
    for (const DeckPlayers* list : {&deck->ListMain, &deck->ListSub, &deck->ListReserves})
        for (const auto& player : *list)
            if (player->_id == id) {
                player->_attribute = ovr;
                return SaveDeckData(*deck);
            }
}
