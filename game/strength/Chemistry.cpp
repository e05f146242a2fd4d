#include "strength/Chemistry.h"

#include "data/InformationRepository.h"
#include "data/PlayerRepository.h"
#include "data/TeamRepository.h"
#include "players/PlayerInfoLogic.h"
#include "state/PlayerPreferConfigNew.h"
#include "strength/ChemistryConfig.h"

namespace {

// Two counts that a slot needs for its second and third buff, after the one for its first.
constexpr std::array<std::array<int, 3>, 3> tiers{{{2, 4, 7}, {2, 5, 8}, {3, 6, 9}}};

const ChemistryConfig::Buffs& BuffsOf(int type, int id) {
    if (type == Chemistry::National) return ChemistryConfig::NationalBuff;
    if (type == Chemistry::Club) return id == Chemistry::legend ? ChemistryConfig::ClubLegendBuff : ChemistryConfig::ClubBuff;
    return id == Chemistry::legend ? ChemistryConfig::LeagueLegendBuff : ChemistryConfig::LeagueBuff;
}

// The one id that each slot is compared with; 0 belongs to no slot.
int Belongs(int type, int playerId) {
    if (type == Chemistry::National) {
        const auto information = InformationRepository::instance->GetInformationByID(playerId);
        return information ? std::max(PlayerInfoLogic::GetNational(information->NATIONAL), 0) : 0;
    }
    const auto player = PlayerRepository::instance->GetPlayerByIdx(playerId);
    if (!player || player->TEAMID == -1) return 0;
    if (type == Chemistry::Club) return player->TEAMID;
    const auto club = TeamRepository::instance->GetTeamInDbByIndex(player->TEAMID);
    return club ? club->LEAGUEID : 0;
}

}  // namespace

std::vector<int> Chemistry::GetChosen(int type) {
    return type == Club       ? PlayerPreferConfigNew::GetClubChemistryUse()
           : type == National ? PlayerPreferConfigNew::GetNationalChemistryUse()
                              : PlayerPreferConfigNew::GetLeagueChemistryUse();
}

int Chemistry::GetLevel(int type, int id) {
    const std::vector<int> levels = type == Club       ? PlayerPreferConfigNew::GetClubChemistry()
                                    : type == National ? PlayerPreferConfigNew::GetNationalChemistry()
                                                       : PlayerPreferConfigNew::GetLeagueChemistry();
    // The legends' levels stand where nothing else could.
    return std::clamp(levels.at(static_cast<std::size_t>(id == legend ? 0 : id)), 0, maxLevel);
}

int Chemistry::GetUpgradeCost(int type, int id) {
    const auto& costs = type == National ? ChemistryConfig::NationalResourcesUpgrade
                        : type == League ? ChemistryConfig::LeagueResourcesUpgrade
                        : id == legend   ? ChemistryConfig::ClubLegendResourcesUpgrade
                                         : ChemistryConfig::ClubResourcesUpgrade;
    return costs[static_cast<std::size_t>(std::min(GetLevel(type, id), maxLevel - 1))];
}

bool Chemistry::CanUpgrade(int type, int id, int bond) {
    return id != 0 && GetLevel(type, id) < maxLevel && bond >= GetUpgradeCost(type, id);
}

std::vector<int> Chemistry::Count(int type, const std::vector<int>& playerIds) {
    const std::vector<int> chosen = GetChosen(type);
    std::vector<int> counts(chosen.size());
    if (std::ranges::all_of(chosen, [](int id) { return id == 0; })) return counts;
    for (const int player : playerIds) {
        const int id = Belongs(type, player);
        for (std::size_t slot = 0; slot < chosen.size(); slot++) counts[slot] += id != 0 && chosen[slot] == id;
    }
    return counts;
}

std::vector<int> Chemistry::GetBuffs(int type, const std::vector<int>& playerIds) {
    const std::vector<int> chosen = GetChosen(type);
    std::vector<int> buffs = Count(type, playerIds);
    const auto& needed = tiers.at(static_cast<std::size_t>(type));
    for (std::size_t slot = 0; slot < buffs.size(); slot++) {
        const auto tier = std::ranges::count_if(needed, [&](int count) { return buffs[slot] >= count; });
        buffs[slot] =
            tier == 0
                ? 0
                : BuffsOf(type, chosen[slot])[static_cast<std::size_t>(GetLevel(type, chosen[slot]))][static_cast<std::size_t>(tier - 1)];
    }
    return buffs;
}

int Chemistry::GetSum(const std::vector<int>& playerIds) {
    int sum = 0;
    for (const int type : {Club, National, League})
        for (const int buff : GetBuffs(type, playerIds)) sum += buff;
    return sum;
}
