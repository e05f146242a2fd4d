#pragma once
#include <array>

// The instructions of the play style, in the order in which they are stored: four for the attack, then those for the defence. Each is
// stored as -1 for its first option and 1 for its second. After them comes the height of the defensive line. Texts are keys.
struct PlayStyleConfig {
    struct Option {
        const char *trigger, *name, *description;
    };
    static constexpr int firstOfDefence = 4, line = 7, highestLine = 10;
    static constexpr std::array<std::array<Option, 2>, line> options{{
        {{{"Counter", "Counter Attack", "Break forward as soon as the ball is won."},
          {"Poss", "Possession Ball", "Keep the ball and wait for a gap to open."}}},
        {{{"Short", "Short Ball", "Work the ball forward with short passes."},
          {"long", "Long Ball", "Send the ball straight to the forwards."}}},
        {{{"Wide", "Wide", "Attack down the wings and cross."}, {"Center", "Middle", "Combine through the middle of the pitch."}}},
        {{{"Flex", "Flexible", "Players change places to find space."}, {"Maintain", "Keep shape", "Players hold their positions."}}},
        {{{"AllDefen", "All-out Defense", "Fall back and close the way to the goal."},
          {"Fronline", "Frontline Pressure", "The forwards hunt the ball as soon as it is lost."}}},
        {{{"AreaWide", "Wide", "Force the opponent out to the touchline."},
          {"AreaMiddle", "Middle", "Force the opponent into the crowded middle."}}},
        {{{"Pressure_Conservative", "Hold off", "Keep a distance and slow the attack down."},
          {"Pressure_Aggresive", "Aggression", "Close the player on the ball down at once."}}},
    }};
};
