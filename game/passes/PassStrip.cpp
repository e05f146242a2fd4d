/*
 * Answers questions about a strip by going through its cells: what one pays, what waits in all,
 * and which is still open. Nothing is changed here; claims are recorded elsewhere and show up in
 * the next strip that is built.
 */
#include "passes/PassStrip.h"

// On a track nothing is left to chance: the two random kinds pay their amount in coins.
Reward PassCell::Gives() const {
    if (!kind) return {};
    const bool isRandom = kind == RewardKind::RandomCoins || kind == RewardKind::RandomExp;
    return Reward::Of(isRandom ? RewardKind::Coins : *kind, amount);
}

std::optional<int> PassTrack::LastPlayer() const {
    const auto cell = std::find_if(cells.rbegin(), cells.rend(), [](const PassCell& c) { return c.kind == RewardKind::Player; });
    // The distance from the reverse end is the index plus one: a player in cell 3 is 4 away from
    // it.
    return cell == cells.rend() ? std::nullopt : std::optional(static_cast<int>(cells.rend() - cell) - 1);
}

Reward PassStrip::Waiting() const {
    Reward sum;
    // The cells are read unchecked, so each track needs Length() of them.
    for (int index = 0; index < Length(); index++)
        for (const PassTrack& track : tracks)
            if (track.cells[index].Waits()) sum += track.cells[index].Gives();
    return sum;
}

int PassStrip::FirstUnclaimed() const {
    // Levels that pay nothing are passed over, while a locked one with a reward counts.
    for (int index = 0; index < Length(); index++)
        for (const PassTrack& track : tracks)
            if (track.cells[index].kind && track.cells[index].state != PassCell::Claimed) return index;
    return 0;
}
