#pragma once
#include <array>
#include <string_view>

struct AbilityUse;

// What a player is worth to each way of playing: attacking sides, defending sides, and the mean of both.
struct Tactical {
    int CounterAttack = 0, PossessionGame = 0, LongPass = 0, ShortPass = 0, Wide = 0, Center = 0, MaintainFormation = 0, Flexible = 0;
    int FrontLinePressure = 0, AllOutDefence = 0, CenterDef = 0, WideDef = 0, Aggressive = 0, Conservative = 0;
    int TacticalValue = 0;
    bool operator==(const Tactical&) const = default;
};

struct PlayerInfoLogic {
    // The overall rating of an attribute row at a role (an ERole). Nothing limits it to 99.
    static int CalculatorOVR(int indexInDict, const AbilityUse& abilityUse);

    static Tactical CalculatorTactical(int ind);
    static Tactical CalculatorTactical(const AbilityUse& ability);
    // The fourteen values with the attacking, technical, defending, creative and stamina groups weighted; TacticalValue stays 0.
    static Tactical WeighTactical(const AbilityUse& ability, const std::array<float, 5>& multipliers);

    // A nation's index, -1 for an unknown name, and back.
    static int GetNational(std::string_view nameNation);
    static std::string_view GetNameNational(int index);
};
