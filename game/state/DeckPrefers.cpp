#include "state/DeckPrefers.h"

#include "storage/Preference.h"

namespace {

PREFERENCE_KEY(user, std::shared_ptr<DeckData>, "Deck", nullptr, cloud)
PREFERENCE_KEY(opponent, std::shared_ptr<DeckDataRanking>, "DeckRanking", nullptr)
PREFERENCE_KEY(match, std::shared_ptr<DeckDataMatch>, "Deck-Match", nullptr)

template <class Deck>
std::optional<Deck> Load(const Preference<std::shared_ptr<Deck>>& key) {
    const auto deck = key.Get();
    return deck ? std::optional(*deck) : std::nullopt;
}

template <class Deck>
void Save(const Preference<std::shared_ptr<Deck>>& key, const Deck& deck) {
    key.Set(std::make_shared<Deck>(deck));
}

}  // namespace

std::optional<DeckData> DeckPrefers::GetDeckData(int) { return Load(user); }
void DeckPrefers::SaveDeckData(const DeckData& deckData, int) { Save(user, deckData); }
std::optional<DeckDataRanking> DeckPrefers::GetDeckDataRanking(int) { return Load(opponent); }
void DeckPrefers::SaveDeckDataRanking(const DeckDataRanking& deckData) { Save(opponent, deckData); }
std::optional<DeckDataMatch> DeckPrefers::GetDeckMatch() { return Load(match); }
void DeckPrefers::SaveDeckMatch(const DeckDataMatch& deck) { Save(match, deck); }

void DeckPrefers::UpdateFootballer(int id, int ovr) {
    const auto deck = GetDeckData(1);
    if (!deck) return;
    for (const DeckPlayers* list : {&deck->ListMain, &deck->ListSub, &deck->ListReserves})
        for (const auto& player : *list)
            if (player->_id == id) {
                player->_attribute = ovr;
                return SaveDeckData(*deck, 1);
            }
}
