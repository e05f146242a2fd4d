/*
 * Works out when the next draw is due, and draws the list from a pool of players. Draw goes
 * through four groups of positions and takes a set number of players per rating band. Neither
 * method stores a result, so the caller has to keep the list and the time.
 */
#include "shell/hub/LiveTransferLogic.h"

#include "base/Random.h"

namespace {

struct Band {
    int lowest, highest;  // ratings, both included
};
// The bands overlap: a rating of 80 lies in three of them. Erasing the pick in Draw is what keeps
// a player from being drawn twice.
constexpr std::array<Band, 7> bands{{{70, 74}, {75, 79}, {78, 80}, {79, 81}, {80, 90}, {81, 90}, {82, 90}}};

struct Group {
    std::vector<std::string_view> positions;
    std::array<int, 7> counts;  // players from each band
};
// The counts add up to 11, 11, 11 and 5, which makes the 38.
const std::array<Group, 4> groups{{{{"CB", "RB", "LB"}, {3, 4, 2, 1, 0, 1, 0}},
                                   {{"CF", "LWF", "RWF", "SS"}, {3, 4, 2, 1, 0, 0, 1}},
                                   {{"AMF", "CMF", "DMF", "RMF", "LMF"}, {3, 4, 2, 1, 0, 0, 1}},
                                   {{"GK"}, {2, 1, 1, 0, 1, 0, 0}}}};

}  // namespace

DateTime LiveTransferLogic::GetNextTimeToReset(DateTime now) {
    // At 21:59:55 this is 22:00:05, so 22 is passed over and the answer is 10 o'clock tomorrow.
    const DateTime soon = now.AddSeconds(10), today = now.Date();
    for (const int hour : {10, 22})
        if (soon < today.AddHours(hour)) return today.AddHours(hour);
    return today.AddHours(24 + 10);
}

std::vector<int> LiveTransferLogic::Draw(const std::vector<TransferPool8Use>& pool) {
    RandomStream& chance = Random("live transfers");
    std::vector<int> drawn;
    for (const Group& group : groups) {
        std::vector<const TransferPool8Use*> candidates;
        for (const TransferPool8Use& player : pool)
            if (std::ranges::find(group.positions, player.POSITION) != group.positions.end()) candidates.push_back(&player);
        for (std::size_t band = 0; band < bands.size(); band++)
            for (int i = 0; i < group.counts[band] && !candidates.empty(); i++) {
                std::vector<const TransferPool8Use*> inBand;
                std::ranges::copy_if(candidates, std::back_inserter(inBand), [&](const TransferPool8Use* player) {
                    return player->OVR >= bands[band].lowest && player->OVR <= bands[band].highest;
                });
                // An empty band falls back on anybody left in the group, so the group still gets
                // its number while candidates last.
                const TransferPool8Use* const pick = chance.Pick(inBand.empty() ? candidates : inBand);
                drawn.push_back(pick->ID);
                std::erase(candidates, pick);
            }
    }
    return drawn;
}
