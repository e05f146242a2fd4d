// The five campaigns play against the same clubs, each under ids of its own. The game and the maker of its database both go by this.
#pragma once
#include <array>

namespace CampaignClubs {
inline constexpr int count = 230;                            // of one campaign; the first one's ids are 1 to 230
inline constexpr std::array offsets{0, 260, 490, 720, 950};  // what each campaign adds to them

// The club whose squad and crest this one uses.
constexpr int Base(int clubId) {
    int base = clubId;
    for (const int offset : offsets)
        if (clubId > offset) base = clubId - offset;
    return base;
}

// A guest, who plays in no campaign, league or cup. He appears in the place of an opponent who is the user's own club.
inline constexpr int standIn = 246;

// The side quests for finishing the leagues 1 to 11.
inline constexpr std::array leagueQuests{9, 10, 38, 39, 40, 41, 42, 97, 98, 99, 100};
// The clubs for whose defeat each campaign has a side quest.
inline constexpr std::array rivals{5,   10,  20,  25,  30,  48,  64,  49,  61,  81,  80,  84,  106, 111, 187, 131, 122,
                                   155, 147, 141, 140, 214, 218, 219, 157, 168, 164, 199, 203, 200, 174, 175, 183};

// Both count from 0.
constexpr int QuestOfRival(int rival, int campaign) {
    if (campaign >= 3) return (campaign == 3 ? 137 : 170) + rival;
    return campaign + (rival < 6 ? 11 + 3 * rival : rival < 21 ? 43 + 3 * (rival - 6) : 101 + 3 * (rival - 21));
}
}  // namespace CampaignClubs
