/*
 * Builds the text of a notice from its number and a type, which stands for an experience pool or
 * for a star.
 */
#include "training/TrainingNotice.h"

#include "base/Texts.h"

// From 1 on.
static constexpr std::array notices{"You don't have enough money",
                                    "You don't have enough {0}",
                                    "You don't have enough money and {0}",
                                    "You need to upgrade to {0} star",
                                    "You don't have enough card material",
                                    "Train Personality Complete",
                                    "Upgrade Rank Up Complete",
                                    "Not Available Player(s)",
                                    "Choose player personality first",
                                    "You need Rank Up player to {0} starts",
                                    "You have ranked up this player's personality",
                                    "The player's maximum level cannot be upgraded",
                                    "You can't add more because you've reached the current maximum level",
                                    "Upgrade Rank Up Failed",
                                    "Please select player"};

static std::string PoolName(int type) {
    static constexpr std::array pools{"GK EXP", "DF EXP", "MF EXP", "FW EXP"};
    // 2 gives "MF EXP", while a number outside the list, such as -1 or 7, falls back to the plain
    // word.
    return Texts::Find(type >= 0 && type < std::ssize(pools) ? pools[type] : "EXP");
}

std::string NoticeText(TrainingNotice notice, int type) {
    // Only these two read the type as a pool. For the others it goes in as a number, such as the
    // star to reach.
    const bool namesPool = notice == TrainingNotice::NoExperience || notice == TrainingNotice::NoMoneyNorExperience;
    // The enum starts at 1 and follows the order of the array: StarForLevel is 4 and takes entry
    // 3. A value outside the list throws.
    return Texts::Format(notices.at(static_cast<std::size_t>(notice) - 1), namesPool ? PoolName(type) : std::to_string(type));
}
