// What players read for the columns of an ability row. All are keys of the language table.
//
//     name->SetKey(SkillWords::OfColumn(TrainingLogic::DictTrainingLevel[level]));
#pragma once
#include <array>
#include <string>

struct SkillWords {
    // From OFFENSIVEAWARENESS to GKANTICIPATION. "Aggression" and "Strength" by themselves are a way of defending and a team's figure.
    static constexpr std::array<const char*, 26> skills{"Positioning",
                                                        "Finishing",
                                                        "Shot power",  // attacking
                                                        "First touch",
                                                        "Dribbling",
                                                        "Close control",
                                                        "Balance",  // technique
                                                        "Heading",
                                                        "Jumping",
                                                        "Marking",
                                                        "Tackling",
                                                        "Pressing",
                                                        "Player aggression",  // defending
                                                        "Short passing",
                                                        "Long passing",
                                                        "Set pieces",
                                                        "Curve",  // creativity
                                                        "Pace",
                                                        "Acceleration",
                                                        "Physical strength",
                                                        "Stamina",  // stamina
                                                        "Keeper positioning",
                                                        "Catching",
                                                        "Parrying",
                                                        "High balls",
                                                        "Anticipation"};
    // From ATTACKING to STAMINA.
    static constexpr std::array<const char*, 5> groups{"Attacking", "Technique", "Creativity", "Defending", "Stamina"};

    // By its place in the row: 1 to 5 are the groups, 6 to 31 the skills. Throws for any other.
    static std::string OfColumn(int column) {
        const auto place = static_cast<std::size_t>(column) - 1;
        return place < groups.size() ? groups[place] : skills.at(place - groups.size());
    }
};
