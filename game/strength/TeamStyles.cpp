/*
 * Rates how well players carry out each style of play. An ability row is weighed by the
 * formation's multipliers into tactical values, which are averaged into six style values and then
 * summed over the players. GetTacticFit picks the sum that belongs to one tactic and adds the
 * trained level. Suits sends a made-up player through the same averages, so it follows any change
 * to them.
 */
#include "strength/TeamStyles.h"

#include "data/players/AbilityRepository.h"
#include "training/tactics/TacticTraining.h"

// The row number is the formation's id, so a row that moves changes what the ids mean.
static constexpr std::array<std::array<float, 6>, 28> DictBonusFormation{
    {{0.8f, 0.9f, 1.1f, 1.2f, 1, 1},    {0.9f, 1, 1, 1.3f, 0.8f, 1},       {0.8f, 0.9f, 1.1f, 1.4f, 0.8f, 1},
     {0.8f, 1, 1, 1, 1.2f, 1},          {0.8f, 0.9f, 1.1f, 1.2f, 1, 1},    {0.6f, 0.8f, 1.2f, 1.4f, 1, 1},
     {0.6f, 0.9f, 1.1f, 1.4f, 1, 1},    {0.6f, 0.8f, 1.2f, 1.4f, 1, 1},    {0.6f, 0.8f, 1.2f, 1.4f, 1, 1},
     {0.6f, 0.8f, 1.2f, 1.2f, 1.2f, 1}, {1.3f, 0.9f, 1.1f, 0.7f, 1, 1},    {1.3f, 0.8f, 1.2f, 0.7f, 1, 1},
     {1.3f, 1, 1, 0.9f, 0.8f, 1},       {0.8f, 0.7f, 1.3f, 1.2f, 1, 1},    {0.8f, 0.7f, 1.3f, 1.4f, 0.8f, 1},
     {0.6f, 0.7f, 1.3f, 1.4f, 1, 1},    {1.3f, 0.7f, 1.3f, 0.9f, 0.8f, 1}, {0.6f, 0.7f, 1.3f, 1.6f, 0.8f, 1},
     {0.6f, 0.7f, 1.3f, 1.2f, 1.2f, 1}, {0.8f, 1.2f, 0.8f, 1.2f, 1, 1},    {0.8f, 1.2f, 0.8f, 1.4f, 0.8f, 1},
     {0.8f, 1.2f, 0.8f, 1.2f, 1, 1},    {0.8f, 1.2f, 0.8f, 1.2f, 1, 1},    {0.6f, 1.2f, 0.8f, 1.4f, 1, 1},
     {1.3f, 1.2f, 0.8f, 0.9f, 0.8f, 1}, {1.3f, 1.2f, 0.8f, 0.7f, 1, 1},    {1.3f, 1.2f, 0.8f, 0.7f, 1, 1},
     {0.6f, 1.2f, 0.8f, 1.4f, 1, 1}}};

std::vector<float> TeamStyles::GetBonusFormation(int i) {
    if (i < 0 || i >= static_cast<int>(DictBonusFormation.size())) return {};
    const auto& row = DictBonusFormation[i];
    return {row.begin(), row.end()};
}

// Throws for an unknown formation, where GetBonusFormation returns an empty vector.
Tactical TeamStyles::CalculatorTactical(const AbilityUse& ability, int idFormation) {
    const auto& [attacking, technical, defending, creative, stamina, none] = DictBonusFormation.at(idFormation);
    return PlayerInfoLogic::WeighTactical(ability, {attacking, technical, defending, creative, stamina});
}

// Each result is a weighted average whose weights add up to the divisor, so a player with 70
// everywhere gets 70 in all six. The third counts two values once and six twice, 2 + 12 = 14.
// Divisions drop the remainder.
StyleSums TeamStyles::Tactical1Player(const Tactical& t) {
    const int wing = t.Wide + t.Flexible + t.WideDef;  // every style has them, down middle only two
    return {(wing + t.CounterAttack + t.LongPass + t.AllOutDefence + t.Aggressive) / 7,
            (wing + t.CounterAttack + t.LongPass + t.AllOutDefence + t.Conservative) / 7,
            (t.CounterAttack + t.PossessionGame + 2 * (wing + t.ShortPass + t.FrontLinePressure + t.Aggressive)) / 14,
            (wing + t.Aggressive + t.FrontLinePressure + t.ShortPass + t.PossessionGame) / 7,
            (wing + t.AllOutDefence + t.Conservative + t.ShortPass + t.PossessionGame) / 7,
            (wing - t.Wide + t.Aggressive + t.ShortPass + t.PossessionGame + t.FrontLinePressure + t.Center) / 7};
}

// In the order of Modifiers, which is also that of the option numbers in Suits. Moving an entry
// shifts both.
static constexpr std::array modified{
    &Tactical::PossessionGame, &Tactical::CounterAttack,     &Tactical::ShortPass,     &Tactical::LongPass,     &Tactical::Center,
    &Tactical::Wide,           &Tactical::FrontLinePressure, &Tactical::AllOutDefence, &Tactical::Conservative, &Tactical::Aggressive};

bool TeamStyles::Suits(int tactic, std::size_t option) {
    Tactical tactical;
    // Big enough to outlast both divisions: a single share of 14 leaves 71, and 71 / 23 is still
    // 3. Wide leaves 0 for down middle, so it doesn't suit that tactic.
    tactical.*modified.at(option) = 1000;
    const StyleSums sums = Tactical1Player(tactical);
    return GetTacticFit(tactic, std::vector<int>(sums.size()), sums) > 0;
}

StyleSums TeamStyles::SumStyles(const std::vector<int>& playerIds, int idFormation, const Modifiers& modifiers) {
    StyleSums sums{};
    for (const int id : playerIds) {
        Tactical tactical = CalculatorTactical(AbilityRepository::GetAbilityInDbByIndex(id).value(), idFormation);
        // Added before the averages, so 7 on long pass raises each player's long ball value by 1,
        // and the sum of eleven players by 11.
        for (std::size_t i = 0; i < modified.size(); i++) tactical.*modified[i] += modifiers[i];
        const StyleSums values = Tactical1Player(tactical);
        for (std::size_t i = 0; i < sums.size(); i++) sums[i] += values[i];
    }
    return sums;
}

int TeamStyles::GetTacticFit(int tactic, const std::vector<int>& levels, const StyleSums& sums) {
    // Levels and sums go by position in deckIndexes, not by tactic number. A tactic that isn't
    // among these six gives 0.
    for (std::size_t id = 0; id < sums.size(); id++)
        if (TacticTraining::deckIndexes[id] == tactic)
            return std::clamp(levels.at(id), 0, TacticTraining::topLevel) + TacticTraining::ValuesOf(sums)[id];
    return 0;
}
