// Players train in the Training House for twelve hours of the device's clock, for nothing, and gain a level and one point.
#pragma once
#include <vector>

#include "base/time/DateTime.h"

struct Footballer;

struct TrainingHouseLogic {
    static constexpr TimeSpan length{12 * TimeSpan::hour};
    static constexpr int slots = 6;
    struct Training {
        int idPlayer;
        DateTime end;  // UTC
    };

    static int OpenSlots();
    static int OpenSlots(int level) { return std::min(level + 1, slots); }
    static std::vector<Training> Running();                  // in the order of their slots
    static std::vector<Footballer> Candidates();             // the best first
    static int TrainedColumn(const Footballer& footballer);  // of his ability row

    static void Start(int idPlayer, int place);  // among the running ones; nothing happens without a free slot, or if he can't train
    static void Cancel(int idPlayer);
    // Gives those whose time is up their gain, and frees the slots of players who have left the club.
    static void Settle();
};
