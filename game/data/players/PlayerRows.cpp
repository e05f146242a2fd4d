/*
 * Works on the skills by field index and on the position ratings by column name, relying on the
 * order and names given in RECORD.
 */
#include "data/players/PlayerRows.h"

#include <algorithm>

AbilityUse::Skills AbilityUse::GetSkills() const {
    Skills skills;
    // Fields 0 to 5 are the ID and the five groups, so skill 0 is field 6 and skill 25 is field
    // 31.
    for (int i = 0; i < 26; i++) skills[i] = Fields::Integer(*this, FirstSkill + i);
    return skills;
}

// The groups don't follow by themselves; UpdateGroups has to run afterwards.
void AbilityUse::AddToSkills(const Skills& increments) {
    const Skills skills = GetSkills();
    for (int i = 0; i < 26; i++) Fields::Set(*this, FirstSkill + i, std::int64_t{skills[i]} + increments[i]);
}

// Integer division drops the fraction: 80, 81 and 81 give 80. The goalkeeper skills enter no
// group.
void AbilityUse::UpdateGroups() {
    ATTACKING = (OFFENSIVEAWARENESS + FINISHING + KICKINGPOWER) / 3;
    TECHNICAL = (BALLCONTROL + DRIBBLING + TIGHTPOSSESSION + BALANCE) / 4;
    CREATIVITY = (LOWPASS + LOFTEDPASS + SETPIECETAKING + CURL) / 4;
    DEFENDING = (HEADING + JUMPING + DEFENSIVEAWARENESS + TACKLING + DEFENSIVEENGAGEMENT + AGGRESSION) / 6;
    STAMINA = (SPEED + ACCELERATION + PHYSICALCONTACT + STAMINATRAIN) / 4;
}

int PositionAttributeUse::GetValue(std::string_view propertyName) const {
    // Column names are written exactly so here, although the record finds them in any case.
    const auto* field = Fields::Find(Description(), propertyName);
    return field && field->name == propertyName ? Fields::Integer(field, this) : 0;
}

// Unknown names count as 0, and fewer than two names give fewer values. Ratings 70, 82 and 75 give
// 82, 75.
std::vector<int> PositionAttributeUse::GetValues(const std::vector<std::string>& propertyNames) const {
    std::vector<int> values;
    for (const std::string& name : propertyNames) values.push_back(GetValue(name));
    std::sort(values.begin(), values.end(), std::greater());
    if (values.size() > 2) values.resize(2);
    return values;
}
