/*
 * Works out a player's rating for a role and his values for fourteen styles of play, all as
 * weighted sums of his abilities. The weights stand in two tables whose rows name the field they
 * belong to by a pointer to member, so the loops need no case for a single skill or style.
 * CalculatorTactical builds on WeighTactical and condenses the styles into one TacticalValue. The
 * class keeps no state here; apart from the lookup of abilities by index, results depend on the
 * arguments and the tables.
 */
#include "players/details/PlayerInfoLogic.h"

#include "base/Saturate.h"
#include "data/players/AbilityRepository.h"
#include "data/tables/NameNational.h"

namespace {

// Weights by role: GK, LB, CB, RB, DMF, CMF, LMF, AMF, RMF, LWF, RWF, SS, CF. The order of the rows is that of the sum, which counts
// in single precision.
struct RatingWeights {
    // Names the ability that the row weighs; the sum reads it from whichever AbilityUse it is
    // given.
    int AbilityUse::*skill;
    std::array<float, 13> byRole;
};
// The last five rows count for keepers only, as their other weights are 0. The weights of a role
// do not add up to 1: those for GK make 1.24, so a keeper with 80 in all of them reaches 99.2.
constexpr std::array<RatingWeights, 26> ratingWeights{
    {{&AbilityUse::OFFENSIVEAWARENESS, {0, 0.02f, 0.02f, 0.03f, 0.03f, 0.06f, 0.08f, 0.1f, 0.08f, 0.1f, 0.1f, 0.085f, 0.1f}},
     {&AbilityUse::BALLCONTROL, {0.01f, 0.04f, 0.03f, 0.04f, 0.06f, 0.08f, 0.05f, 0.1f, 0.075f, 0.1f, 0.1f, 0.085f, 0.085f}},
     {&AbilityUse::DRIBBLING, {0.01f, 0.04f, 0.02f, 0.02f, 0.05f, 0.07f, 0.09f, 0.09f, 0.075f, 0.1f, 0.09f, 0.085f, 0.085f}},
     {&AbilityUse::TIGHTPOSSESSION, {0, 0.03f, 0.03f, 0.03f, 0.06f, 0.07f, 0.06f, 0.075f, 0.07f, 0.04f, 0.04f, 0.085f, 0.06f}},
     {&AbilityUse::LOWPASS, {0.02f, 0.035f, 0.03f, 0.05f, 0.06f, 0.07f, 0.09f, 0.075f, 0.07f, 0.04f, 0.06f, 0.07f, 0.06f}},
     {&AbilityUse::LOFTEDPASS, {0.02f, 0.035f, 0.03f, 0.05f, 0.06f, 0.07f, 0.09f, 0.065f, 0.07f, 0.04f, 0.06f, 0.07f, 0.05f}},
     {&AbilityUse::FINISHING, {0, 0.02f, 0.02f, 0.025f, 0.03f, 0.02f, 0.03f, 0.07f, 0.03f, 0.1f, 0.1f, 0.09f, 0.1f}},
     {&AbilityUse::HEADING, {0, 0.08f, 0.1f, 0.08f, 0.02f, 0.03f, 0.03f, 0.04f, 0.03f, 0.06f, 0.04f, 0.05f, 0.05f}},
     {&AbilityUse::SETPIECETAKING, {0, 0.03f, 0.02f, 0.02f, 0.02f, 0.04f, 0.05f, 0.04f, 0.03f, 0.04f, 0.04f, 0.02f, 0.02f}},
     {&AbilityUse::CURL, {0, 0.03f, 0.02f, 0.03f, 0.03f, 0.04f, 0.05f, 0.03f, 0.04f, 0.04f, 0.02f, 0.02f, 0.02f}},
     {&AbilityUse::DEFENSIVEAWARENESS, {0.1f, 0.1f, 0.135f, 0.08f, 0.09f, 0.04f, 0.04f, 0.03f, 0.04f, 0.03f, 0.02f, 0.01f, 0.01f}},
     {&AbilityUse::TACKLING, {0.01f, 0.12f, 0.12f, 0.08f, 0.09f, 0.06f, 0.05f, 0.03f, 0.06f, 0.02f, 0.02f, 0.02f, 0.02f}},
     {&AbilityUse::AGGRESSION, {0.01f, 0.06f, 0.06f, 0.04f, 0.09f, 0.05f, 0.03f, 0.02f, 0.05f, 0.02f, 0.02f, 0.03f, 0.034f}},
     {&AbilityUse::DEFENSIVEENGAGEMENT, {0.08f, 0.1f, 0.1f, 0.08f, 0.09f, 0.04f, 0.04f, 0.02f, 0.04f, 0.02f, 0.03f, 0.01f, 0.01f}},
     {&AbilityUse::SPEED, {0.04f, 0.025f, 0.05f, 0.1f, 0.05f, 0.07f, 0.075f, 0.08f, 0.07f, 0.1f, 0.09f, 0.08f, 0.1f}},
     {&AbilityUse::ACCELERATION, {0.04f, 0.025f, 0.05f, 0.05f, 0.05f, 0.07f, 0.075f, 0.1f, 0.08f, 0.1f, 0.09f, 0.06f, 0.08f}},
     {&AbilityUse::KICKINGPOWER, {0.06f, 0.05f, 0.03f, 0.03f, 0.03f, 0.03f, 0.03f, 0.04f, 0.03f, 0.03f, 0.03f, 0.1f, 0.08f}},
     {&AbilityUse::JUMPING, {0.08f, 0.08f, 0.08f, 0.08f, 0.03f, 0.04f, 0.04f, 0.02f, 0.03f, 0.05f, 0.07f, 0.04f, 0.04f}},
     {&AbilityUse::PHYSICALCONTACT, {0.06f, 0.1f, 0.12f, 0.12f, 0.09f, 0.04f, 0.04f, 0.03f, 0.03f, 0.04f, 0.06f, 0.04f, 0.04f}},
     {&AbilityUse::BALANCE, {0.02f, 0.04f, 0.03f, 0.05f, 0.03f, 0.065f, 0.04f, 0.05f, 0.075f, 0.05f, 0.04f, 0.05f, 0.05f}},
     {&AbilityUse::STAMINA, {0.03f, 0.07f, 0.04f, 0.05f, 0.065f, 0.065f, 0.06f, 0.03f, 0.06f, 0.03f, 0.04f, 0.035f, 0.04f}},
     {&AbilityUse::GKAWARENESS, {0.13f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0}},
     {&AbilityUse::GKCATCHING, {0.13f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0}},
     {&AbilityUse::GKPARRYING, {0.13f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0}},
     {&AbilityUse::GKANTICIPATION, {0.13f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0}},
     {&AbilityUse::GKAERIAL, {0.13f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0}}}};

// Attacking, technical, defending, creative, stamina.
struct StyleWeights {
    // The field of the result that the row fills.
    int Tactical::*value;
    std::array<float, 5> groups;
};
// The first eight rows are the attacking styles and the last six the defending ones.
// CalculatorTactical tells them apart by place alone, so a new or moved row means changing its 8,
// and the divisors with it.
constexpr std::array<StyleWeights, 14> styleWeights{{{&Tactical::CounterAttack, {1.5f, 0.8f, 0.5f, 0.9f, 1.2f}},
                                                     {&Tactical::PossessionGame, {1.5f, 1, 0.5f, 1.1f, 1.1f}},
                                                     {&Tactical::LongPass, {1.5f, 0.9f, 0.5f, 1.2f, 1}},
                                                     {&Tactical::ShortPass, {1.5f, 1, 0.5f, 1, 1}},
                                                     {&Tactical::Wide, {1.5f, 0.8f, 0.5f, 1, 1.2f}},
                                                     {&Tactical::Center, {1.5f, 1, 0.5f, 1.1f, 1}},
                                                     {&Tactical::MaintainFormation, {1.5f, 0.8f, 0.5f, 1.2f, 1.1f}},
                                                     {&Tactical::Flexible, {1.5f, 0.8f, 0.5f, 1, 1.2f}},
                                                     {&Tactical::FrontLinePressure, {0.5f, 0.5f, 1.5f, 0.5f, 1}},
                                                     {&Tactical::AllOutDefence, {0.5f, 0.5f, 1.5f, 0.5f, 1.3f}},
                                                     {&Tactical::CenterDef, {0.5f, 0.5f, 1.5f, 0.5f, 1.3f}},
                                                     {&Tactical::WideDef, {0.5f, 0.5f, 1.5f, 0.5f, 1}},
                                                     {&Tactical::Aggressive, {0.5f, 0.5f, 1.5f, 0.5f, 1.3f}},
                                                     {&Tactical::Conservative, {0.5f, 0.2f, 1.5f, 0.5f, 1}}}};

}  // namespace

// indexInDict is the role's column, 0 for GK to 12 for CF; at() throws on any other. The sum is
// rounded down and not capped at 100: the 99.2 of the example above gives 99, and higher abilities
// give more than 100.
int PlayerInfoLogic::CalculatorOVR(int indexInDict, const AbilityUse& abilityUse) {
    float sum = 0;
    for (const auto& [skill, byRole] : ratingWeights) sum += static_cast<float>(abilityUse.*skill) * byRole.at(indexInDict);
    return SaturatedInt(std::floor(sum));
}

// Each ability group is scaled by its multiplier once, then weighed anew for each style.
// TacticalValue is not filled here.
Tactical PlayerInfoLogic::WeighTactical(const AbilityUse& ability, const std::array<float, 5>& multipliers) {
    // This order must be that of the groups in styleWeights. It is not the order in which the
    // overview panel shows abilities, where creativity comes before defending.
    const std::array<int, 5> values{ability.ATTACKING, ability.TECHNICAL, ability.DEFENDING, ability.CREATIVITY, ability.STAMINA};
    std::array<float, 5> groups;
    // With multipliers of 1 the bound keeps a style near a million at most, so the sum of eight in
    // CalculatorTactical stays far within an int.
    constexpr int most = 1'000'000;  // a stored ability may be any number, and the styles are added up
    for (std::size_t i = 0; i < groups.size(); i++) groups[i] = multipliers[i] * static_cast<float>(std::clamp(values[i], -most, most));
    Tactical tactical;
    for (const auto& [value, weights] : styleWeights) {
        float sum = groups[0] * weights[0];
        for (std::size_t i = 1; i < groups.size(); i++) sum += groups[i] * weights[i];
        // Divides by the number of groups and not by the sum of the weights, so styles differ even
        // for an even player. With 80 in all five groups, PossessionGame has weights of 5.2
        // together and gets 416 / 5, about 83.
        tactical.*value = SaturatedInt(sum / 5);
    }
    return tactical;
}

Tactical PlayerInfoLogic::CalculatorTactical(const AbilityUse& ability) {
    Tactical tactical = WeighTactical(ability, {1, 1, 1, 1, 1});
    int attacking = 0, defending = 0;
    // Adds up the styles as whole numbers, after their fractions are gone, so the result can
    // differ slightly from one worked out in floats throughout.
    for (std::size_t i = 0; i < styleWeights.size(); i++) (i < 8 ? attacking : defending) += tactical.*styleWeights[i].value;
    // The mean of the six defending styles and that of the eight attacking ones count half each,
    // so the larger group does not weigh more. Sums of 420 and 640 give means of 70 and 80, and a
    // value of 75.
    tactical.TacticalValue = SaturatedInt((static_cast<float>(defending) / 6 + static_cast<float>(attacking) * 0.125f) * 0.5f);
    return tactical;
}

// The player must have abilities under this index, as value() throws without them.
Tactical PlayerInfoLogic::CalculatorTactical(int ind) { return CalculatorTactical(AbilityRepository::GetAbilityInDbByIndex(ind).value()); }

int PlayerInfoLogic::GetNational(std::string_view nameNation) { return NameNational::IndexOf(nameNation); }

// The index must be a place in the table of countries, the kind of number that GetNational looks
// up for a name.
std::string_view PlayerInfoLogic::GetNameNational(int index) { return NameNational::countries.at(index); }
