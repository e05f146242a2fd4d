// Weather, time of day, grass and attendance at a club's ground, as the screens before a match show them.
//
//     const GroundConditions ground(club);
//     label->SetText(ground.Name(GroundConditions::Weather));
//     icon->SetPicture(ground.Icon(GroundConditions::Weather));
#pragma once
#include <array>
#include <string>

#include "media/Picture.h"

struct Teams;

class GroundConditions {
public:
    enum Condition { Weather, Time, Grass, Attendance };
    static constexpr std::array<Condition, 4> all{Weather, Time, Grass, Attendance};

    explicit GroundConditions(const Teams& club);
    // Words such as "Rain", "Night", "Long", "Full", or their codes from "1". Anything else is the last kind: snow, night, long, over.
    GroundConditions(const std::string& weather, const std::string& time, const std::string& grass, const std::string& attendance);

    int Kind(Condition condition) const { return kinds[condition]; }  // from 0, in the order of MatchCoefiction's codes
    std::string Word(Condition condition) const;                      // as it is stored
    std::string Name(Condition condition) const;                      // in the player's language
    Picture Icon(Condition condition) const;
    Picture Stadium(int ground) const;  // one of five, from 0, in this weather and light

    // What the analysis says that a condition does to one attribute. It is only shown.
    struct Effect {
        std::string text;   // its attribute in English, with padding: "  +25.6% Attacking "
        std::string shown;  // in the player's language, without padding: "+25.6% Attacking"
    };
    Effect EffectOf(Condition condition) const;  // empty texts for a ground that isn't a known club's

private:
    std::array<int, 4> kinds{};
    int clubId = 0;
};
