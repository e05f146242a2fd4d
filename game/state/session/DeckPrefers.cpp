/*
 * Loads and saves the decks and gathers rating changes for the user's deck. The user's deck and
 * the match deck are read through a cache of the last parsed text, the ranking deck straight from
 * its preference. Ratings go from UpdateFootballer into a shared map, which the outermost Together
 * writes out when its work ends.
 */
#include "state/session/DeckPrefers.h"

#include "state/session/DeckRatings.h"

namespace {
// Holding a value, even an empty map, marks that a Together call is running, so nested calls leave
// the saving to it.
std::optional<std::map<int, int>> newRatings;  // by card, while they are gathered

auto ListsOf(DeckData& deck) { return std::array{&deck.ListMain, &deck.ListSub, &deck.ListReserves, &deck.ListRole}; }
auto ListsOf(DeckDataMatch& deck) {
    return std::array{&deck.listMain, &deck.listSub, &deck.listReserves, &deck.listRole, &deck.listOpMain, &deck.listOpSub};
}

// A deck is read far more often than it is saved, so its text is parsed only when it has changed. The copy has players of its own.
template <class Deck>
std::optional<Deck> Fresh(const Preference<std::shared_ptr<Deck>>& stored) {
    // Each deck type has its own pair of these, as each instantiation of the template has its own
    // statics.
    static std::string parsedText;
    static std::shared_ptr<Deck> parsed;
    if (std::string text = Preferences::GetText(stored.key); !parsed || text != parsedText) {
        parsed = stored.Get();
        parsedText = std::move(text);
    }
    if (!parsed) return std::nullopt;
    Deck deck = *parsed;
    // Copying the deck copies only pointers, so the players are cloned too; otherwise a caller's
    // edits would reach the cache.
    for (auto* list : ListsOf(deck))
        for (auto& player : *list)
            if (player) player = std::make_shared<std::remove_reference_t<decltype(*player)>>(*player);
    return deck;
}
}  // namespace

std::optional<DeckData> DeckPrefers::GetDeckData(int) {
    std::optional<DeckData> deck = Fresh(DeckKey);
    // A shorter stored list is padded with zeros: three strategies become five, the last two 0.
    if (deck && deck->listStrategy.size() < 5) deck->listStrategy.resize(5);
    return deck;
}

void DeckPrefers::SaveDeckData(const DeckData& deckData, int) { SetDeck(std::make_shared<DeckData>(deckData)); }
std::optional<DeckDataRanking> DeckPrefers::GetDeckDataRanking(int) {
    const auto deck = GetRanking();
    return deck ? std::optional(*deck) : std::nullopt;
}
void DeckPrefers::SaveDeckDataRanking(const DeckDataRanking& deckData) { SetRanking(std::make_shared<DeckDataRanking>(deckData)); }
std::optional<DeckDataMatch> DeckPrefers::GetDeckMatch() { return Fresh(MatchKey); }
void DeckPrefers::SaveDeckMatch(const DeckDataMatch& deck) { SetMatch(std::make_shared<DeckDataMatch>(deck)); }

void DeckPrefers::UpdateFootballer(int id, int ovr) {
    // Outside a batch this is a batch of one. Within one, the last rating given for an id wins.
    DeckRatings::Together([&] { (*newRatings)[id] = ovr; });
}

void DeckRatings::Together(const std::function<void()>& work) {
    if (newRatings) return work();
    newRatings.emplace();
    try {
        work();
    } catch (...) {
        newRatings.reset();
        throw;
    }
    // The map is taken out before the deck is touched, so a later call starts a batch of its own.
    std::map<int, int> ratings = *std::exchange(newRatings, std::nullopt);
    const auto deck = ratings.empty() ? std::nullopt : DeckPrefers::GetDeckData();
    if (!deck) return;
    bool hasChanged = false;
    // A rating is extracted once used, so it goes to the first match only. With 81 gathered for a
    // card stored at 79, the card gets 81 and the deck is saved; had it been 81 already, nothing
    // would be written.
    for (const DeckPlayers* list : {&deck->ListMain, &deck->ListSub, &deck->ListReserves})
        for (const auto& player : *list)
            if (const auto rating = ratings.extract(player->_id))
                hasChanged |= std::exchange(player->_attribute, rating.mapped()) != rating.mapped();
    if (hasChanged) DeckPrefers::SaveDeckData(*deck);
}
