/*
 * Translates between the kinds of reward and the numbers of pictures, animation slots and match
 * cells, with one table for all three. Lookups by kind go through Find and have an answer for a
 * code without a row; lookups by number go through KindOf, which throws instead.
 */
#include "state/wallet/RewardKinds.h"

namespace {
using enum RewardKind;
// Marks a column in which the kind has no number.
constexpr int none = -1;
struct Row {
    RewardKind kind;
    int picture, animation, match;
};
// clang-format off
constexpr Row rows[] = {
    // kind          picture  animation  after a match
    {GK,             0,       0,         0},
    {DF,             1,       1,         1},
    {MF,             2,       2,         2},
    {FW,             3,       3,         3},
    {Coins,          4,       4,         4},
    {ManagerExp,     5,       8,         5},
    {AllExp,         6,       none,      none},
    {Gems,           7,       5,         none},
    {Standard,       11,      10,        none},
    {Silver,         12,      11,        none},
    {Gold,           13,      12,        none},
    {Platinum,       14,      13,        none},
    {RandomCoins,    4,       none,      none},
    {RandomExp,      17,      none,      none},
    {ChapterExp,     15,      14,        none},
    {WinterPoints,   19,      16,        none},
    {WinterExchange, 20,      17,        6},
    {TacticBooks,    21,      18,        7},
    {StarPoints,     10,      7,         none},
    {Bond,           22,      19,        8},
    {RankingTickets, 23,      20,        none},
    {Energy,         9,       6,         none},
    {PassExp,        18,      15,        none},
    {Player,         8,       9,         none},
};
// clang-format on

const Row* Find(RewardKind kind) {
    const auto row = std::ranges::find(rows, kind, &Row::kind);
    return row == std::end(rows) ? nullptr : row;
}

// The match code 6 gives WinterExchange, the animation slot 8 ManagerExp. Numbers other than none
// must stay unique within these two columns, because the first row found wins. Pictures can't be
// turned back this way: Coins and RandomCoins share number 4.
RewardKind KindOf(int Row::*numbering, int number) {
    const auto row = std::ranges::find(rows, number, numbering);
    // Several rows hold none, so without the first test a search for -1 would find AllExp.
    if (number == none || row == std::end(rows)) throw std::out_of_range("no kind of reward has the number " + std::to_string(number));
    return row->kind;
}
}  // namespace

// A code without a meaning shows the picture of its own number.
int RewardKinds::PictureSlot(RewardKind kind) {
    // Code 15 is no kind and has no row, so it gives picture 15.
    const Row* row = Find(kind);
    return row ? row->picture : static_cast<int>(kind);
}

std::optional<int> RewardKinds::AnimationSlot(RewardKind kind) {
    const Row* row = Find(kind);
    // RandomCoins has a row but no slot; an unknown code has no row. Both give an empty result.
    if (!row || row->animation == none) return {};
    return row->animation;
}

RewardKind RewardKinds::OfAnimationSlot(int slot) { return KindOf(&Row::animation, slot); }
RewardKind RewardKinds::OfMatchCode(int code) { return KindOf(&Row::match, code); }
