// From the chosen match to its kick-off.
#pragma once
#include <array>
#include <string>

#include "matchday/MatchKind.h"

// What the screens before a match tell about it. An opponent without a row leaves his fields empty.
struct MatchPreview {
    int clubId = 0;  // for the crest
    std::string name, formation;
    int strength = 0, teamSpirit = 0;
    int userStrength = 0, userStrengthThere = 0;  // the second in the opponent's weather

    std::string league;  // empty where the kind names none
    int place = 0, clubs = 0;

    int rewardKind = 0;                      // 0 to 3 training experience, 4 coins
    std::array<std::string, 3> rankAmounts;  // B, A, S
    int ranksReceived = 0;                   // so many of them
    bool offersTraining = false;

    static MatchPreview OfNextMatch();
};

struct MatchPreparation {
    using Effects = std::array<int, 3>;  // levels of money, condition and team spirit
    // Raises the levels to the best of the whole squad's team roles, and tells the home cache.
    static void LoadTeamRoleEffects(Effects& effect);

    // Saves deck 1 as the match deck, with every player's condition drawn, and fills the match cache.
    static void SetPreDataMatch();

    enum class Refusal { None, Energy, Condition, PlayedToday };
    static bool CanBeKickOff();  // there is enough energy
    static Refusal Check();      // against the line-up as it is now
    // Unless refused, takes the energy and counts the match, all or nothing.
    static Refusal GotoMatchAfterAds();
};
