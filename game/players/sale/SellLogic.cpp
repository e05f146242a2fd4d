/*
 * Prices players in training experience and sells them. Sell first asks AreFree, then in one
 * transaction removes the players, credits each position group and advances two missions. The
 * merge uses AreFree as well, so both follow the same rule about who may leave.
 */
#include "players/sale/SellLogic.h"

#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/tables/TrainingLogic.h"
#include "players/squad/SquadSort.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "storage/Storage.h"

namespace {
constexpr int LowestRating = 59;
constexpr std::array<int, 62> SellPrice{1,    2,    3,    4,    5,    6,    7,    8,    9,    12,   14,   16,   20,   24,   28,   36,
                                        46,   60,   78,   106,  138,  182,  238,  295,  361,  440,  490,  540,  658,  751,  770,  840,
                                        900,  944,  966,  1120, 1150, 1208, 1250, 1273, 1332, 1680, 1634, 1656, 2058, 1976, 1980, 2436,
                                        2318, 2304, 2814, 2660, 2628, 3192, 3002, 2952, 3570, 3344, 3276, 3948, 3686, 3600};
}  // namespace

// Ratings below 59 count as 59 and those above 119 as 119. A rating of 70 is entry 11, worth 16.
int SellLogic::GetSellValue(int ovr) { return SellPrice[std::clamp(ovr - LowestRating, 0, 60)]; }

SellLogic::Experience SellLogic::GetExperience(const std::vector<Footballer>& footballers) {
    Experience experience{};
    // typeXp turns a position into one of the four groups. Two players rated 70 in one group add
    // 32 to it.
    for (const Footballer& player : footballers) experience.at(TrainingLogic::typeXp.at(player.POSITION)) += GetSellValue(player.OVR);
    return experience;
}

bool SellLogic::AreFree(const std::vector<Footballer>& footballers) {
    // The check reads the stored deck and squad, not the lists that the screens hold. An empty
    // list passes if there is a deck.
    const auto deck = DeckPrefers::GetDeckData(1);
    if (!deck) return false;  // anybody may be a starter
    const std::vector<int> lineUp = SquadSort::LineUpIds(deck->ListMain, deck->ListSub);
    const std::vector<int> squad = FootballerRepository::GetListIDInTeam();
    return std::ranges::all_of(
        footballers, [&](const Footballer& card) { return SquadSort::IsIn(squad, card.ID) && !SquadSort::IsIn(lineUp, card.ID); });
}

bool SellLogic::Sell(const std::vector<Footballer>& footballers) {
    if (!AreFree(footballers)) return false;
    Transaction transaction;
    // One sale counts once here, however many players are in it.
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Sales, 1);
    for (const Footballer& player : footballers) FootballerRepository::RemoveFootballer(player.ID);
    // This works on the list passed in, so it doesn't matter that the players have already been
    // removed.
    const Experience experience = GetExperience(footballers);
    int sum = 0;
    for (int group = 0; group < 4; group++) {
        const int added = experience[group];
        ProfilePreferences::AddTrainingXp(group, added);
        sum += added;
    }
    // This mission advances by the experience of all four groups together, not by the number of
    // sales.
    MainMissionRepository::UpdateListMissionsByType(MainMissions::ExpOfSales, sum);
    transaction.Commit();
    return true;
}
