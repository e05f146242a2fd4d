// A pass at one moment, as its screen shows it and its claims read it: tracks side by side, each with a cell for every level.
#pragma once
#include <string>

#include "state/wallet/Reward.h"

struct PassCell {
    enum State { Locked = -1, Ready, Claimed };
    std::optional<RewardKind> kind;  // none: this level pays nothing
    int amount = 0;                  // of a player his id
    State state = Locked;

    bool Waits() const { return kind && state == Ready; }
    Reward Gives() const;
};

struct PassTrack {
    std::string name;
    std::vector<PassCell> cells;

    std::optional<int> LastPlayer() const;  // the index of his cell
};

struct PassStrip {
    std::vector<PassTrack> tracks;
    int firstLevel = 0;  // of the first cell; level 0 is the bonus
    int level = 0, lastLevel = 0;
    int exp = 0, expOfLevel = 1;  // towards the next level

    bool IsAtTop() const { return level >= lastLevel; }
    int Length() const { return tracks.empty() ? 0 : lastLevel - firstLevel + 1; }
    const PassCell& At(int track, int index) const { return tracks.at(track).cells.at(index); }
    Reward Waiting() const;      // all that is ready, from the lowest level on
    int FirstUnclaimed() const;  // the index, reached or not; 0 if there is none
};
