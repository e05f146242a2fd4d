/*
 * Builds a line-up from the user's cards: first a core by rating with a quota for each kind of
 * player, then others by score, then the division into main, sub and reserves. The lists share the
 * squad's player objects, so Contains compares pointers, not ids. HighestScores marks the cards
 * that it takes, and that mark afterwards tells the bench from the starters.
 */
#include "gameplan/SquadPick.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/tables/TrainingLogic.h"

namespace {

using Player = std::shared_ptr<PlayerFormation>;

// The same for all cards of one real player.
int OriginOf(const PlayerFormation& card) {
    // Up to LastCatalogueId the card itself holds the shared id; above it, idOrigin leads to a
    // player row that holds it. That row must exist, or value() throws.
    if (card._id <= FootballerRepository::LastCatalogueId) return card.idOrigin;
    return PlayerRepository::GetPlayerByIdx(card.idOrigin).value().IDORIGIN;
}

// The best card of each player, in the order of the players' first cards.
DeckPlayers WithoutDuplicates(const DeckPlayers& squad) {
    DeckPlayers best;
    std::map<int, std::size_t> places;
    for (const Player& card : squad) {
        // For a known player emplace changes nothing and returns his old entry, so a better card
        // takes over the place of his first one. Type decides only between equal ratings.
        const auto [place, isNew] = places.emplace(OriginOf(*card), best.size());
        if (isNew)
            best.push_back(card);
        else if (Player& other = best[place->second]; std::pair(card->_attribute, card->type) > std::pair(other->_attribute, other->type))
            other = card;
    }
    return best;
}

template <class Key>
void SortDown(DeckPlayers& players, Key key) {
    std::ranges::stable_sort(players, std::greater(), [key](const Player& player) { return (*player).*key; });
}

bool Contains(const DeckPlayers& players, const Player& player) { return std::ranges::find(players, player) != players.end(); }

}  // namespace

SquadPick AutoPick(const Slots& ordered, bool fillUp) {
    constexpr std::size_t lineUp = 23;
    constexpr std::array<std::size_t, 4> sure{2, 4, 2, 2};  // goalkeepers, defenders, midfielders, forwards

    std::vector<Footballer> cards = FootballerRepository::GetListFootballer();
    // The score travels to the players in this field; nothing is written back.
    for (Footballer& card : cards) card.RELEASEFEE = PositionAttributeRepository::GetPointInSubPos(card);
    const DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(cards);

    DeckPlayers others = WithoutDuplicates(squad), byRating = others, chosen;
    SortDown(byRating, &PlayerFormation::_attribute);
    std::array<std::size_t, 4> taken{};
    for (const Player& player : byRating)
        if (const auto kind = static_cast<std::size_t>(TrainingLogic::typeXp.at(player->_position)); taken[kind] < sure[kind]) {
            taken[kind]++;
            chosen.push_back(player);
        }
    std::erase_if(others, [&](const Player& player) { return Contains(chosen, player); });
    SortDown(others, &PlayerFormation::temp);
    // The core has at most 2 + 4 + 2 + 2 = 10 cards, so the subtraction cannot wrap. With a single
    // goalkeeper it has 9: fillUp then makes room for 14, which gives 23, while the fixed 13 gives
    // 22.
    const std::size_t room = fillUp ? lineUp - chosen.size() : 13;
    others.resize(std::min(others.size(), room));
    chosen.insert(chosen.end(), others.begin(), others.end());
    for (const Player& card : squad)  // rather a player twice than an empty slot
        if (chosen.size() < ordered.size() && !Contains(chosen, card)) chosen.push_back(card);
    std::ranges::stable_sort(chosen, std::less(), [](const Player& player) { return player->_role; });

    SquadPick pick;
    pick.main = SlotPick::HighestScores(ordered, chosen);
    // Has to follow HighestScores, which sets the marks read here. The sort by role above gives
    // sub its order.
    for (const Player& player : chosen)
        if (!player->IsSelected()) pick.sub.push_back(player);
    for (const Player& player : squad)
        if (!Contains(chosen, player)) pick.reserves.push_back(player);
    return pick;
}
