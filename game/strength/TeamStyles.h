// How well players suit the six tactics: their styles in a formation, and the sums of a line-up.
#pragma once
#include "players/details/PlayerInfoLogic.h"

// Sums of the players' style values, one for each tactic: long ball, counter attack, out wide, possession, all-out defence, down middle.
using StyleSums = std::array<int, 6>;

struct TeamStyles {
    // Multipliers of the attacking, technical, defending, creative and stamina groups in a formation. The sixth has no effect. Empty for an
    // unknown formation.
    static std::vector<float> GetBonusFormation(int i);
    static Tactical CalculatorTactical(const AbilityUse& ability, int idFormation);
    static StyleSums Tactical1Player(const Tactical& tactical);

    // Added to a player's values for possession, counter attack, short pass, long pass, centre, wide, front-line pressure, all-out defence,
    // conservative and aggressive play.
    using Modifiers = std::array<int, 10>;
    static StyleSums SumStyles(const std::vector<int>& playerIds, int idFormation, const Modifiers& modifiers = {});
    // Whether a strategy's option, numbered as a modifier, counts for a tactic. For the others the coach adds nothing.
    static bool Suits(int tactic, std::size_t option);
    // The tactic's trained level plus its style sum / 23. Three of the nine tactics have neither.
    static int GetTacticFit(int tactic, const std::vector<int>& levels, const StyleSums& sums);
};
