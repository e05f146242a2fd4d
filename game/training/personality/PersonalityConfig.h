#pragma once
#include <array>
#include <string>

// The ten personalities: the left and the right one of the first star, then those of the second, and so on.
struct PersonalityConfig {
    static constexpr std::array<const char*, 10> names{"Calm",    "Cheerful", "Determined", "Curious",   "Disciplined",
                                                       "Playful", "Fearless", "Charming",   "Inspiring", "Ambitious"};
    static const char* Name(int option) { return names.at(option); }  // a key of the language table
    static std::string Logo(int option) { return "personalities/" + std::to_string(option); }
};
