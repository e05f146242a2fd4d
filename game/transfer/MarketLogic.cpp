/*
 * Helpers without state of their own for the market's pages. A price is the base for the rating
 * times a factor for the player's condition grade. Lists of ids become sorted rows and turn back
 * into ids, and moments go to the preferences as decimal ticks.
 */
#include "transfer/MarketLogic.h"

#include <charconv>

#include "base/Saturate.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/tables/TrainingLogic.h"
#include "state/wallet/FinancePreferConfig.h"

float MarketLogic::GetIndexPrice(int id) {
    static constexpr std::pair<std::string_view, float> factors[]{{"A", 1.24f}, {"B", 1.1f}, {"C", 1}, {"D", 0.9f}};
    const std::string condition = InformationRepository::GetInformationByID(id).value().CONDITION;
    for (const auto& [grade, factor] : factors)
        if (grade == condition) return factor;
    // Any grade but A to D ends here: a base price of 1000 becomes about 800, against about 1240
    // for grade A.
    return 0.8f;
}

int MarketLogic::GetMarketValue(int id, int ovr) {
    return SaturatedInt(static_cast<float>(FinancePreferConfig::GetPriceIntPlayerByOvr(ovr)) * GetIndexPrice(id));
}

std::vector<PlayersUse> MarketLogic::BestFirst(const std::vector<int>& ids) {
    std::vector<PlayersUse> players;
    for (const int id : ids)
        if (auto player = id > 0 ? PlayerRepository::GetPlayerWithID(id) : std::nullopt) players.push_back(std::move(*player));
    // Stable, so players of equal rating keep the order of their ids.
    std::ranges::stable_sort(players, std::greater(), &PlayersUse::OVR);
    return players;
}

std::vector<int> MarketLogic::IdsOf(const std::vector<PlayersUse>& players) {
    std::vector<int> ids;
    for (const PlayersUse& player : players) ids.push_back(player.ID);
    return ids;
}

int MarketLogic::GroupOf(std::string_view position) {
    const int* const group = TrainingLogic::typeXp.find(position);
    return group ? *group + 1 : 0;
}

DateTime MarketLogic::GetMoment(const char* key) {
    const std::string text = Preferences::GetText(key, "0");
    std::int64_t ticks = 0;
    // On unreadable or too large a number from_chars leaves ticks at 0, and the clamp below lifts
    // negative ones to 0.
    std::from_chars(text.data(), text.data() + text.size(), ticks);
    return DateTime(std::clamp<std::int64_t>(ticks, 0, DateTime::maximumTicks));
}

void MarketLogic::SetMoment(const char* key, DateTime moment) { Preferences::SetText(key, std::to_string(moment.Ticks())); }
