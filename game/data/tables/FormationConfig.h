#pragma once
#include <array>
#include <string_view>

// The formations. An index in this list is what decks store and events ask for; a name is what clubs store and the layout's file name in
// assets/formations. The pitch of a layout is about 1180 x 670 canvas units, its origin in the centre, attacking upwards.
struct FormationConfig {
    static constexpr std::array<std::string_view, 28> names{
        "4-4-2",   "4-1-3-2", "4-3-1-2", "4-2-2-2", "4-1-2-1-2", "4-4-1-1", "4-1-4-1", "4-2-3-1",            // four at the back
        "4-3-2-1", "4-5-1",   "4-3-3",   "4-2-1-3", "4-1-2-3",                                               //
        "5-2-1-2", "5-3-2",   "5-4-1",   "5-2-3",   "5-2-2-1",   "5-3-1-1",                                  // five
        "3-5-2",   "3-4-1-2", "3-1-4-2", "3-2-3-2", "3-4-2-1",   "3-2-2-3", "3-4-3",   "3-3-4",   "3-6-1"};  // three

    // The manager's level from which on each can be played.
    static constexpr std::array<int, names.size()> levels{1,  2,  3,  4,  7,  8,  8,  8,  9,  9,  10, 10, 11, 11,
                                                          12, 13, 13, 14, 15, 15, 15, 16, 16, 17, 18, 18, 19, 20};
};
