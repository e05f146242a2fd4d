/*
 * Describes the daily league as data: which clubs can fill the slots, who meets whom in each
 * round, and what each final rank earns. The fixtures are written as readable text and split at
 * build time into parallel home and away arrays, so one index names the same match in both. Slot
 * numbers link the fixtures to the pots, since a fixture knows only slots and a pot supplies the
 * club. StandInFor searches the same pots to replace a club that would otherwise meet itself.
 */
#include "data/tables/LeagueLogicConfig.h"

#include <string_view>

namespace {

// "home-away" for each fixture, one round a line.
constexpr std::string_view slots12 =
    "0-9 1-8 2-7 3-6 4-5 "
    "6-0 5-7 4-8 3-9 2-1 "
    "4-0 3-5 2-6 1-7 9-8 "
    "1-0 9-2 8-3 7-4 6-5 "
    "5-0 4-6 3-7 2-8 1-9 "
    "0-4 5-3 6-2 7-1 8-9 "
    "9-0 8-1 7-2 6-3 5-4 "
    "0-7 8-6 9-5 1-4 2-3 "
    "8-0 7-9 6-1 5-2 4-3 "
    "2-0 1-3 9-4 8-5 7-6 "
    "0-6 7-5 8-4 9-3 1-2 "
    "0-3 4-2 5-1 6-9 7-8 "
    "3-0 2-4 1-5 9-6 8-7 "
    "0-5 6-4 7-3 8-2 9-1 "
    "0-8 9-7 1-6 2-5 3-4 "
    "0-1 2-9 3-8 4-7 5-6 "
    "7-0 6-8 5-9 4-1 3-2 "
    "0-2 3-1 4-9 5-8 6-7 ";
// The same eighteen rounds as slots12 in another order. Ten slots give five matches a round, and
// over eighteen rounds each pair meets twice, once at either side's ground. A change to one round
// must be mirrored in the round that holds its return matches: "1-0 9-2 8-3 7-4 6-5" goes with
// "0-1 2-9 3-8 4-7 5-6".
constexpr std::string_view slots34 =
    "1-0 9-2 8-3 7-4 6-5 "
    "0-7 8-6 9-5 1-4 2-3 "
    "0-3 4-2 5-1 6-9 7-8 "
    "5-0 4-6 3-7 2-8 1-9 "
    "0-8 9-7 1-6 2-5 3-4 "
    "9-0 8-1 7-2 6-3 5-4 "
    "0-1 2-9 3-8 4-7 5-6 "
    "0-6 7-5 8-4 9-3 1-2 "
    "2-0 1-3 9-4 8-5 7-6 "
    "4-0 3-5 2-6 1-7 9-8 "
    "6-0 5-7 4-8 3-9 2-1 "
    "8-0 7-9 6-1 5-2 4-3 "
    "7-0 6-8 5-9 4-1 3-2 "
    "0-2 3-1 4-9 5-8 6-7 "
    "0-4 5-3 6-2 7-1 8-9 "
    "0-9 1-8 2-7 3-6 4-5 "
    "0-5 6-4 7-3 8-2 9-1 "
    "3-0 2-4 1-5 9-6 8-7 ";
// Again the same rounds, reordered. Slot 0 is in the first match of each round in all three texts,
// so the user's match in round r, counted from 0, has index 5 * r.
constexpr std::string_view slots5 =
    "7-0 6-8 5-9 4-1 3-2 "
    "0-8 9-7 1-6 2-5 3-4 "
    "5-0 4-6 3-7 2-8 1-9 "
    "0-9 1-8 2-7 3-6 4-5 "
    "3-0 2-4 1-5 9-6 8-7 "
    "6-0 5-7 4-8 3-9 2-1 "
    "2-0 1-3 9-4 8-5 7-6 "
    "4-0 3-5 2-6 1-7 9-8 "
    "0-7 8-6 9-5 1-4 2-3 "
    "0-5 6-4 7-3 8-2 9-1 "
    "0-2 3-1 4-9 5-8 6-7 "
    "0-1 2-9 3-8 4-7 5-6 "
    "0-4 5-3 6-2 7-1 8-9 "
    "9-0 8-1 7-2 6-3 5-4 "
    "8-0 7-9 6-1 5-2 4-3 "
    "0-3 4-2 5-1 6-9 7-8 "
    "0-6 7-5 8-4 9-3 1-2 "
    "1-0 9-2 8-3 7-4 6-5 ";

// Where the digit of each side stands within the four characters of a fixture, such as "4-8 ".
constexpr int Home = 0, Away = 2;
// Picks one side's slot out of each fixture. It relies on a fixed width of four characters, so
// slots must stay single digits and the blank at the end of each line must stay too, or the
// matches after it would be read from the wrong place.
constexpr std::array<int, 90> Slots(std::string_view text, int side) {
    std::array<int, 90> slots{};
    // Fixture 7 is "4-8", the third match of the second round: its home digit is at 28 and its
    // away digit at 30. A text too short for 90 fixtures stops the build, because this is
    // evaluated as a constant.
    for (std::size_t i = 0; i < slots.size(); i++) slots[i] = text[i * 4 + static_cast<std::size_t>(side)] - '0';
    return slots;
}

}  // namespace

// No club id occurs twice in the pots of the five lists. StandInFor depends on that, since it has
// to find one pot for a club.
constinit const std::array<std::array<int, 2>, 9> LeagueLogicConfig::ListIDLeague1{
    {{45, 43}, {94, 60}, {121, 101}, {70, 95}, {218, 144}, {66, 227}, {164, 165}, {193, 103}, {171, 177}}};
constinit const std::array<std::array<int, 2>, 9> LeagueLogicConfig::ListIDLeague2{
    {{18, 10}, {34, 21}, {107, 50}, {108, 72}, {152, 90}, {150, 114}, {109, 134}, {210, 212}, {190, 197}}};
constinit const std::array<std::array<int, 2>, 9> LeagueLogicConfig::ListIDLeague3{
    {{24, 4}, {74, 25}, {92, 78}, {116, 53}, {111, 80}, {214, 82}, {156, 104}, {194, 137}, {173, 223}}};
constinit const std::array<std::array<int, 2>, 9> LeagueLogicConfig::ListIDLeague4{
    {{54, 6}, {75, 27}, {93, 55}, {117, 76}, {123, 139}, {131, 118}, {157, 138}, {196, 146}, {186, 200}}};
// Four clubs a pot instead of two, which makes this a different type from the four lists above.
constinit const std::array<std::array<int, 4>, 9> LeagueLogicConfig::ListIDLeague5{{{211, 185, 180, 209},
                                                                                    {216, 187, 175, 172},
                                                                                    {219, 199, 136, 167},
                                                                                    {224, 230, 151, 225},
                                                                                    {155, 192, 110, 147},
                                                                                    {229, 163, 97, 129},
                                                                                    {204, 168, 81, 106},
                                                                                    {207, 228, 61, 84},
                                                                                    {179, 195, 160, 69}}};

// The result is never the club asked for: a club in a pot gets its neighbour, and a club in no pot
// gets one that is in a pot. That holds as long as a pot has at least two different clubs.
int LeagueLogicConfig::StandInFor(int club) {
    // The answer for a club that no pot contains, 45.
    int standIn = ListIDLeague1[0][0];
    // Generic over the type of the pots, because the lists hold arrays of two lengths. It only
    // overwrites the answer on a match, so calls for the other lists leave it alone.
    const auto look = [&](const auto& pots) {
        // The remainder wraps the last club round to the first: 43 is at place 1 of {45, 43}, and
        // (1 + 1) % 2 leads back to 45. In {211, 185, 180, 209}, 185 gives 180 and 209 gives 211.
        for (const auto& pot : pots)
            if (const auto place = std::ranges::find(pot, club); place != pot.end()) standIn = pot[(place - pot.begin() + 1) % pot.size()];
    };
    // Pointers, so that the loop doesn't copy the tables. The fifth list can't join them because
    // of its type.
    for (const auto* pots : {&ListIDLeague1, &ListIDLeague2, &ListIDLeague3, &ListIDLeague4}) look(*pots);
    look(ListIDLeague5);
    return standIn;
}

// Rank, experience for each position group, then standard, silver and gold contracts.
constinit const std::array<RewardLeagueItem, 10> LeagueLogicConfig::rewardList{{{1, 300, 0, 5, 2},
                                                                                {2, 250, 0, 3, 1},
                                                                                {3, 200, 5, 1, 0},
                                                                                {4, 150, 3, 1, 0},
                                                                                {5, 100, 4, 0, 0},
                                                                                {6, 80, 3, 0, 0},
                                                                                {7, 60, 2, 0, 0},
                                                                                {8, 40, 1, 0, 0},
                                                                                {9, 20, 1, 0, 0},
                                                                                {10, 10, 0, 0, 0}}};
// The rows of all six lists are in order of rank, so a rank is looked up at rank - 1. Each row
// gives five values and leaves numberPlayer at 0.
constinit const std::array<RewardLeagueItem, 10> LeagueLogicConfig::rewardList1{{{1, 400, 0, 5, 2},
                                                                                 {2, 300, 0, 3, 1},
                                                                                 {3, 250, 5, 1, 0},
                                                                                 {4, 200, 3, 1, 0},
                                                                                 {5, 150, 4, 0, 0},
                                                                                 {6, 120, 3, 0, 0},
                                                                                 {7, 90, 3, 0, 0},
                                                                                 {8, 60, 2, 0, 0},
                                                                                 {9, 40, 2, 0, 0},
                                                                                 {10, 20, 1, 0, 0}}};
// Contracts as in rewardList1; only the experience is higher.
constinit const std::array<RewardLeagueItem, 10> LeagueLogicConfig::rewardList2{{{1, 500, 0, 5, 2},
                                                                                 {2, 350, 0, 3, 1},
                                                                                 {3, 300, 5, 1, 0},
                                                                                 {4, 250, 3, 1, 0},
                                                                                 {5, 200, 4, 0, 0},
                                                                                 {6, 160, 3, 0, 0},
                                                                                 {7, 120, 3, 0, 0},
                                                                                 {8, 90, 2, 0, 0},
                                                                                 {9, 60, 2, 0, 0},
                                                                                 {10, 30, 1, 0, 0}}};
constinit const std::array<RewardLeagueItem, 10> LeagueLogicConfig::rewardList3{{{1, 500, 0, 5, 2},
                                                                                 {2, 350, 0, 3, 1},
                                                                                 {3, 300, 5, 1, 0},
                                                                                 {4, 250, 3, 1, 0},
                                                                                 {5, 200, 4, 0, 0},
                                                                                 {6, 160, 3, 0, 0},
                                                                                 {7, 120, 3, 0, 0},
                                                                                 {8, 90, 2, 0, 0},
                                                                                 {9, 60, 2, 0, 0},
                                                                                 {10, 30, 1, 0, 0}}};
// Differs from rewardList3 only in one more gold contract for ranks 1 and 2.
constinit const std::array<RewardLeagueItem, 10> LeagueLogicConfig::rewardList4{{{1, 500, 0, 5, 3},
                                                                                 {2, 350, 0, 3, 2},
                                                                                 {3, 300, 5, 1, 0},
                                                                                 {4, 250, 3, 1, 0},
                                                                                 {5, 200, 4, 0, 0},
                                                                                 {6, 160, 3, 0, 0},
                                                                                 {7, 120, 3, 0, 0},
                                                                                 {8, 90, 2, 0, 0},
                                                                                 {9, 60, 2, 0, 0},
                                                                                 {10, 30, 1, 0, 0}}};
constinit const std::array<RewardLeagueItem, 10> LeagueLogicConfig::rewardList5{{{1, 500, 0, 5, 3},
                                                                                 {2, 350, 0, 3, 2},
                                                                                 {3, 300, 5, 1, 0},
                                                                                 {4, 250, 3, 1, 0},
                                                                                 {5, 200, 4, 0, 0},
                                                                                 {6, 160, 3, 0, 0},
                                                                                 {7, 120, 3, 0, 0},
                                                                                 {8, 90, 2, 0, 0},
                                                                                 {9, 60, 2, 0, 0},
                                                                                 {10, 30, 1, 0, 0}}};

// Home and away must be cut from the same text, or an index would pair slots of different matches.
// Round r, counted from 0, takes the indices 5 * r to 5 * r + 4.
constinit const std::array<int, 90> LeagueLogicConfig::listNumberHOMELeague12 = Slots(slots12, Home);
constinit const std::array<int, 90> LeagueLogicConfig::listNumberAWAYLeague12 = Slots(slots12, Away);
constinit const std::array<int, 90> LeagueLogicConfig::listNumberHOMELeague34 = Slots(slots34, Home);
constinit const std::array<int, 90> LeagueLogicConfig::listNumberAWAYLeague34 = Slots(slots34, Away);
constinit const std::array<int, 90> LeagueLogicConfig::listNumberHOMELeague5 = Slots(slots5, Home);
constinit const std::array<int, 90> LeagueLogicConfig::listNumberAWAYLeague5 = Slots(slots5, Away);
