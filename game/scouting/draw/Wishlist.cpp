/*
 * Keeps the three wished players of the Silver contract and works out how much likelier they make
 * each draw. The slots live in the saved counters of GachaDataManager, where the number of players
 * drawn so far opens them one after another. SilverOdds takes the wishlist and one class of a
 * pool, splits them into favourites and others, and uses the same shares for drawing and for the
 * rates it reports.
 */
#include "scouting/draw/Wishlist.h"

#include "base/Random.h"
#include "data/players/PlayerRepository.h"
#include "scouting/data/GachaDataManager.h"
#include "state/clock/CustomTimeManager.h"

namespace {
struct Slot {
    int FavoritePlayer::*id;
    int opensAt;
};
const Slot& SlotAt(int slot) {
    static constexpr std::array<Slot, Wishlist::slots> all{
        {{&FavoritePlayer::IdPlayerSilver_1, 10}, {&FavoritePlayer::IdPlayerSilver_2, 30}, {&FavoritePlayer::IdPlayerSilver_3, 50}}};
    return all.at(slot);
}
FavoritePlayer& Stored() { return GachaDataManager::Instance->TOTAL_CONTACT_USED().FavoritePlayer; }
}  // namespace

// After 12 players drawn, the slots still need 0, 18 and 38. A negative count is taken as 0.
int Wishlist::PullsToUnlock(int slot) { return std::max(0, SlotAt(slot).opensAt - std::max(0, Stored().TotalTicketUse)); }

std::optional<PlayersUse> Wishlist::In(int slot) {
    const int id = Stored().*SlotAt(slot).id;
    return id > 0 ? PlayerRepository::GetPlayerWithID(id) : std::nullopt;
}

PlayerPool Wishlist::Players() {
    PlayerPool players;
    // Empty slots are skipped, so a place in the result isn't the number of a slot.
    for (int slot = 0; slot < slots; slot++)
        if (auto player = In(slot)) players.push_back(std::move(*player));
    return players;
}

void Wishlist::Set(int slot, int playerId) {
    Stored().*SlotAt(slot).id = playerId;
    GachaDataManager::Instance->SaveTotalContactUsedData();
}

void Wishlist::ResetListFavorite() {
    FavoritePlayer& stored = Stored();
    const bool knowsDay = CustomTimeManager::IsSynchronised(), isFirst = stored.lastTimeReset.empty();
    // The very first reset can't wait for the server: it would take away the draws that were made meanwhile.
    const DateTime now = knowsDay ? CustomTimeManager::GetCurrentTime() : DateTime::Now();
    const auto last = DateTime::Parse(stored.lastTimeReset);
    // A first reset always goes through. Later ones need the server's day, and a stored time that
    // can't be parsed counts as a new day.
    if (!isFirst && (!knowsDay || (last && !CustomTimeManager::IsNewDay(*last)))) return;
    // The ids left out here fall back to 0, which empties the slots.
    stored = {.lastTimeReset = now.ToText(), .TotalTicketUse = isFirst ? 0 : stored.TotalTicketUse};
    GachaDataManager::Instance->SaveTotalContactUsedData();
}

SilverOdds::SilverOdds(const PlayerPool& listToday, const PlayerPool& wishlist, DropRatePlayerEnum playerClass) {
    for (const PlayersUse& player : wishlist)
        if (PoolPlayerSilverContact::ClassOf(player.OVR) == playerClass) favourites.push_back(player.ID);
    for (const PlayersUse& player : listToday)
        if (std::ranges::count(favourites, player.ID) == 0) others.push_back(player.ID);
    // Leaves the share at 0 and avoids a division by zero below.
    if (listToday.empty()) return;
    constexpr int pointsUp = 10;
    // Each favourite gets an even share in whole percent plus ten points. In a list of 20 that is
    // 5 + 10 = 15, so two favourites hold 30 together and the other 18 players share 70. In very
    // short lists the sum can pass 100, as with two favourites out of two, hence the cap.
    const int each = 100 / static_cast<int>(listToday.size()) + pointsUp;
    percentOfFavourites = std::min(100, each * static_cast<int>(favourites.size()));
}

int SilverOdds::GetIdPlayerSilver() const {
    RandomStream& random = Random("scouting");
    return random.Pick(random.Below(100) < percentOfFavourites ? favourites : others);
}

// The result is a fraction, not a percentage: in the example of 20, a favourite has 0.15 and
// another player about 0.039.
double SilverOdds::GetRate(int idPlayer) const {
    if (std::ranges::count(favourites, idPlayer) > 0) return percentOfFavourites / (100.0 * static_cast<double>(favourites.size()));
    return others.empty() ? 0 : (100 - percentOfFavourites) / (100.0 * static_cast<double>(others.size()));
}
