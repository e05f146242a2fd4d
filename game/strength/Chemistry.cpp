/*
 * Works out how much strength the user's chosen clubs, nations and leagues add to a line-up, and
 * raises their levels for bond. Slots, levels and bond live in the saved preferences, and no
 * result is kept here between calls. For a buff, player ids are turned into club, nation and
 * league ids and matched with the chosen slots; the count then gives a tier, which picks a column
 * in the row of the current level. CanUpgrade has to be asked before Upgrade, which tests neither
 * level nor bond.
 */
#include "strength/Chemistry.h"

#include "data/competitions/TeamRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/Dots.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/ChemistryConfig.h"

namespace {

// How many starters a slot needs for each of its three buffs.
constexpr std::array<std::array<int, 3>, 3> tiers{{{2, 4, 7}, {2, 5, 8}, {3, 6, 9}}};

const ChemistryConfig::Buffs& BuffsOf(int type, int id) {
    if (type == Chemistry::National) return ChemistryConfig::NationalBuff;
    if (type == Chemistry::Club) return id == Chemistry::legend ? ChemistryConfig::ClubLegendBuff : ChemistryConfig::ClubBuff;
    return id == Chemistry::legend ? ChemistryConfig::LeagueLegendBuff : ChemistryConfig::LeagueBuff;
}

std::vector<int> Levels(int type) {
    return type == Chemistry::Club       ? PlayerPreferConfigNew::GetClubChemistry()
           : type == Chemistry::National ? PlayerPreferConfigNew::GetNationalChemistry()
                                         : PlayerPreferConfigNew::GetLeagueChemistry();
}
// The legends' levels stand where nothing else could.
std::size_t LevelIndex(int id) { return static_cast<std::size_t>(id == Chemistry::legend ? 0 : id); }

// The club, nation and league of each player; 0 belongs to no slot.
using Belonging = std::array<int, 3>;
// Gives one entry per player, in the order of the ids, with zeros where the data has nothing. The
// nation is read before the club check can skip the rest, so a player without a club still counts
// for a nation.
std::vector<Belonging> Read(const std::vector<int>& playerIds) {
    std::vector<Belonging> all;
    std::map<int, int> leagues;  // most starters share a few clubs
    for (const int id : playerIds) {
        Belonging& belongs = all.emplace_back();
        if (const auto information = InformationRepository::GetInformationByID(id))
            belongs[Chemistry::National] = std::max(PlayerInfoLogic::GetNational(information->NATIONAL), 0);
        const auto player = PlayerRepository::GetPlayerByIdx(id);
        if (!player || player->TEAMID == -1) continue;
        belongs[Chemistry::Club] = player->TEAMID;
        // A club already in the map isn't inserted again, so its league is looked up once; a club
        // that isn't found keeps league 0.
        const auto [league, isNew] = leagues.emplace(player->TEAMID, 0);
        if (isNew)
            if (const auto club = TeamRepository::GetTeamInDbByIndex(player->TEAMID)) league->second = club->LEAGUEID;
        belongs[Chemistry::League] = league->second;
    }
    return all;
}

bool IsEmpty(const std::vector<int>& slots) {
    return std::ranges::all_of(slots, [](int id) { return id == 0; });
}

// An empty slot has to be ruled out, because its id 0 would equal the 0 of players who have no
// club, nation or league.
std::vector<int> CountIn(int type, const std::vector<int>& chosen, const std::vector<Belonging>& players) {
    std::vector<int> counts(chosen.size());
    for (const Belonging& player : players)
        for (std::size_t slot = 0; slot < chosen.size(); slot++) counts[slot] += chosen[slot] != 0 && chosen[slot] == player.at(type);
    return counts;
}

std::vector<int> BuffsIn(int type, const std::vector<int>& chosen, const std::vector<Belonging>& players) {
    std::vector<int> buffs = CountIn(type, chosen, players);
    const auto& needed = tiers.at(type);
    for (std::size_t slot = 0; slot < buffs.size(); slot++) {
        // The thresholds rise, so the number of them that are met is the tier. Five starters of an
        // ordinary club meet 2 and 4 but not 7: tier 2, which at level 0 adds 24.
        const auto tier = static_cast<std::size_t>(std::ranges::count_if(needed, [&](int count) { return buffs[slot] >= count; }));
        buffs[slot] = tier == 0 ? 0 : Chemistry::GetLevelBuffs(type, chosen[slot])[tier - 1];
    }
    return buffs;
}

}  // namespace

bool Chemistry::Belongs(const PlayersUse& player, int type, int id) {
    if (type == Club) return player.TEAMID == id && id != 0 && id != -1;
    if (type == League) {
        const auto club = TeamRepository::GetTeamInDbByIndex(player.TEAMID);
        return club && club->LEAGUEID == id;
    }
    // The player's data holds the nation as a name, so the id is turned into a name here, while
    // Read goes the other way.
    const auto information = InformationRepository::GetInformationByID(player.ID);
    return information && information->NATIONAL == PlayerInfoLogic::GetNameNational(id);
}

std::vector<int> Chemistry::GetChosen(int type) {
    std::vector<int> chosen = type == Club       ? PlayerPreferConfigNew::GetClubChemistryUse()
                              : type == National ? PlayerPreferConfigNew::GetNationalChemistryUse()
                                                 : PlayerPreferConfigNew::GetLeagueChemistryUse();
    // A save from elsewhere may hold anything; a slot with an id that has no level is empty.
    constexpr std::array<int, 3> levels{231, 208, 12};
    // Club ids run to 230, nations to 207 and leagues to 11, so nation 208 becomes 0. The legend
    // id passes for clubs and leagues but not for nations.
    for (int& id : chosen)
        if ((id != legend || type == National) && (id < 0 || id >= levels.at(type))) id = 0;
    return chosen;
}

// Writes the whole list back, so ids that GetChosen emptied are saved as 0 too. A slot out of
// range throws before anything is saved.
void Chemistry::Choose(int type, int slot, int id) {
    std::vector<int> chosen = GetChosen(type);
    chosen.at(slot) = id;
    if (type == Club) return PlayerPreferConfigNew::SetClubChemistryUse(chosen);
    if (type == National) return PlayerPreferConfigNew::SetNationalChemistryUse(chosen);
    PlayerPreferConfigNew::SetLeagueChemistryUse(chosen);
}

// The clamp keeps the level a valid row of the eleven in a buff table, whatever number the save
// holds.
int Chemistry::GetLevel(int type, int id) { return std::clamp(Levels(type).at(LevelIndex(id)), 0, maxLevel); }

void Chemistry::Upgrade(int type, int id) {
    // Taken before the level goes up, or the following level's price would be charged: an ordinary
    // club at level 0 pays 30, not 60.
    const int cost = GetUpgradeCost(type, id);
    std::vector<int> levels = Levels(type);
    levels.at(LevelIndex(id))++;
    if (type == Club) PlayerPreferConfigNew::SetClubChemistry(levels);
    if (type == National) PlayerPreferConfigNew::SetNationalChemistry(levels);
    if (type == League) PlayerPreferConfigNew::SetLeagueChemistry(levels);
    FinancePreferConfig::SetBondChemistry(FinancePreferConfig::GetBondChemistry() - cost);
}

const std::array<int, 3>& Chemistry::GetNeeded(int type) { return tiers.at(type); }
const std::array<int, 3>& Chemistry::GetLevelBuffs(int type, int id) { return BuffsOf(type, id)[GetLevel(type, id)]; }
const std::array<int, 3>& Chemistry::GetNextBuffs(int type, int id) {
    return BuffsOf(type, id)[std::min(GetLevel(type, id) + 1, maxLevel)];
}

int Chemistry::GetUpgradeCost(int type, int id) {
    const auto& costs = type == National ? ChemistryConfig::NationalResourcesUpgrade
                        : type == League ? ChemistryConfig::LeagueResourcesUpgrade
                        : id == legend   ? ChemistryConfig::ClubLegendResourcesUpgrade
                                         : ChemistryConfig::ClubResourcesUpgrade;
    // There are ten prices for eleven levels, so level 10 gets the last price instead of an index
    // past the end.
    return costs[std::min(GetLevel(type, id), maxLevel - 1)];
}

// The id is tested first because an empty slot would read index 0, where the level of the legends
// stands for clubs and leagues.
bool Chemistry::CanUpgrade(int type, int id, int bond) {
    return id != 0 && GetLevel(type, id) < maxLevel && bond >= GetUpgradeCost(type, id);
}

std::vector<int> Chemistry::Count(int type, const std::vector<int>& playerIds) {
    const std::vector<int> chosen = GetChosen(type);
    return IsEmpty(chosen) ? std::vector<int>(chosen.size()) : CountIn(type, chosen, Read(playerIds));
}

std::vector<int> Chemistry::GetBuffs(int type, const std::vector<int>& playerIds) {
    const std::vector<int> chosen = GetChosen(type);
    return IsEmpty(chosen) ? std::vector<int>(chosen.size()) : BuffsIn(type, chosen, Read(playerIds));
}

int Chemistry::GetSum(const std::vector<int>& playerIds) {
    int sum = 0;
    std::optional<std::vector<Belonging>> players;  // read when the first slot needs them
    for (const int type : {Club, National, League}) {
        const std::vector<int> chosen = GetChosen(type);
        if (IsEmpty(chosen)) continue;
        if (!players) players = Read(playerIds);
        for (const int buff : BuffsIn(type, chosen, *players)) sum += buff;
    }
    return sum;
}

static bool CanUpgradeAny(int type) {
    const int bond = FinancePreferConfig::GetBondChemistry();
    return std::ranges::any_of(Chemistry::GetChosen(type), [&](int id) { return Chemistry::CanUpgrade(type, id, bond); });
}
// Runs while the program's statics are set up and hands over one check per type, which reads the
// save only when called. The type's number ends the key, Chemistry0 for clubs, so reordering the
// enum would change the keys.
static const bool hasChemistryDots = [] {
    for (const int type : {Chemistry::Club, Chemistry::National, Chemistry::League})
        Dots::Add("CoachManagerScreen/Chemistry/Chemistry" + std::to_string(type), [type] { return CanUpgradeAny(type); });
    return true;
}();
