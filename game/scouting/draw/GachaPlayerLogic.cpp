/*
 * Draws players for one contract or banner and makes a purchase of it. Scout hands Buy a price and
 * two steps: one picks the players through Draw, which settles on a class and then on a player of
 * that class, and the other stores the outcome through Record. Draw moves the counters in memory
 * only. The constructor keeps a pointer to today's Silver pool, which must outlive the object, but
 * copies the wishlist, so later changes to it go unnoticed.
 */
#include "scouting/draw/GachaPlayerLogic.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Saturate.h"
#include "base/time/DateTime.h"
#include "data/missions/MainMissionRepository.h"
#include "data/players/PlayerRepository.h"
#include "scouting/data/GachaDataManager.h"
#include "scouting/draw/Wishlist.h"
#include "services/Services.h"

GachaPlayerLogic::GachaPlayerLogic(ContactTypeEnum kind, const PoolPlayerSilverContact& today)
    : contract(GachaConfig::Of(kind)),
      silver(kind == ContactTypeEnum::Silver_Contact ? &today : nullptr),
      banner(GachaDataManager::SortedBanner(kind)),
      wishlist(Wishlist::Players()) {}

DropRatePlayerEnum GachaPlayerLogic::GachaTypePlayerByRate(const DropRatePlayer& dropRatePlayer) {
    const auto [normal, pro, star, superStar] = dropRatePlayer;
    std::array<int, 4> sums;
    int total = 0;
    // The sums run upwards: Gold's 0, 852, 120 and 28 become 0, 852, 972 and 1000. The first sum
    // not below the lot gives the class, so 852 is a Pro and 853 a Star. As lots begin at 1, a
    // class with rate 0 is never hit.
    for (std::size_t i = 0; const double rate : {normal, pro, star, superStar}) sums[i++] = total += RoundHalfToEven(rate * 1000);
    if (total == 0) return NormalPlayer;
    return static_cast<DropRatePlayerEnum>(std::ranges::lower_bound(sums, Random("scouting").Between(1, total)) - sums.begin());
}

std::size_t GachaPlayerLogic::PlaceInBanner(const std::vector<int>& weights, std::size_t players, int lot) {
    std::size_t place = 0;
    // A lot equal to the running sum stays with the earlier player: with weights of 167 each, lot
    // 167 is place 0 and 168 is place 1. The bound on place stops the walk at the last player,
    // even if there are more weights.
    for (int sum = weights.at(0); sum < lot && place + 1 < players;) sum += weights.at(++place);
    return place;
}

int GachaPlayerLogic::GachaPlayerIdByListQuantity(DropRatePlayerEnum playerClass) const {
    RandomStream& random = Random("scouting");
    // A banner replaces only the Super Stars; its other classes come from the ordinary pools.
    if (playerClass == SuperStarPlayer && !banner.empty()) {
        const int lot = random.Below(std::accumulate(contract.weights.begin(), contract.weights.end(), 0));
        return banner[PlaceInBanner(contract.weights, banner.size(), lot)].ID;
    }
    if (!silver) return random.Pick(GachaDataManager::Instance->PoolIds(playerClass));
    // A class without players today is drawn from its ordinary pool, still with the wishlist
    // applied.
    const bool isOfToday = !silver->lists.at(playerClass).empty();
    const PlayerPool& pool = isOfToday ? silver->lists[playerClass] : GachaDataManager::Instance->Pool(playerClass);
    return SilverOdds(pool, wishlist, playerClass).GetIdPlayerSilver();
}

GachaPlayerLogic::Drawn GachaPlayerLogic::Draw(TotalContactUsed::Counters& counters) const {
    int &sinceStar = counters.at(TotalContactUsed::SinceStar), &sinceSuperStar = counters.at(TotalContactUsed::SinceSuperStar);
    DropRatePlayer rates = contract.rates;
    // The counters are raised before they are compared, so they hold the number of the current
    // draw: 9 becomes 10, and this draw brings the Star. The Super Star is tested first and wins
    // when both fall due. Without guarantees the counters aren't raised at all.
    if (contract.HasGuarantees()) {
        sinceStar = SaturatedSum(sinceStar, 1);
        sinceSuperStar = SaturatedSum(sinceSuperStar, 1);
        if (sinceSuperStar == contract.superStarAt || (contract.alsoLater && sinceSuperStar > contract.superStarAt))
            rates = {.SuperStarPlayerRate = 1};
        else if (sinceStar == GachaConfig::starAt)
            rates = {.StarPlayerRate = 1};
    }
    const DropRatePlayerEnum playerClass = GachaTypePlayerByRate(rates);
    // A Super Star passes both tests and clears both counters, whether it came by luck or by
    // guarantee.
    if (playerClass >= StarPlayer) sinceStar = 0;
    if (playerClass == SuperStarPlayer) sinceSuperStar = 0;
    return {GachaPlayerIdByListQuantity(playerClass), playerClass};
}

void GachaPlayerLogic::Record(const std::vector<int>& players) const {
    GachaDataManager& data = *GachaDataManager::Instance;
    const int count = static_cast<int>(players.size());
    int& drawn = data.TOTAL_CONTACT_USED().FavoritePlayer.TotalTicketUse;
    drawn = SaturatedSum(drawn, count);
    // This also writes the counters that Draw has moved, so it must come after the draws.
    data.SaveTotalContactUsedData();

    auto& history = data.HISTORY_GACHA().*contract.history;
    // Each insertion goes to the front, so the last player drawn ends up first.
    for (const int id : players)
        history.insert(history.begin(), {PlayerRepository::GetPlayerWithID(id).value().NAME, DateTime::Now().ToText()});
    data.SaveHistoryGacha();
    MainMissionRepository::UpdateListMissionsByType(MainMissions::Scouting, count);
}

Purchase GachaPlayerLogic::Scout(int quantityGacha) const {
    TotalContactUsed& used = GachaDataManager::Instance->TOTAL_CONTACT_USED();
    HistoryRecentGacha& history = GachaDataManager::Instance->HISTORY_GACHA();
    // Copies, not references: they bring the records in memory back if the purchase fails.
    const auto before = std::tuple(used, history);

    std::vector<int> players;
    // The list is filled only up to the quantity, so a repeated call would hand out the same
    // players instead of drawing again.
    const auto draw = [&](Reward& reward) {
        while (std::ssize(players) < quantityGacha) players.push_back(Draw(used.*contract.counters).id);
        reward.players = players;
        return true;
    };
    const Purchase purchase = Buy({.price = {contract.ticket, GachaConfig::CostOf(quantityGacha)},
                                   .draw = draw,
                                   .mark = [&] { Record(players); },
                                   .needsDate = silver != nullptr});
    if (purchase)
        Analytics::Get().Send(std::string("Gacha_") + contract.name + "_Open_X" + std::to_string(quantityGacha));
    else
        std::tie(used, history) = before;  // the transaction has put back only what is stored
    return purchase;
}
