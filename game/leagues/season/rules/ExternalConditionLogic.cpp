/*
 * Draws a match day's conditions and adds up the effects of its time, grass and attendance. All
 * chance comes from one named stream, which Draw seeds from the date before anything is drawn. The
 * weather is drawn first and the three effects after it, so the order of the calls is part of what
 * a date shows.
 */
#include "leagues/season/rules/ExternalConditionLogic.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"

namespace {

using Tables = SeasonLeagueCoeffiction;
using Effects = ExternalConditionLogic::Effects;

RandomStream& ConditionsChance() { return Random("season conditions"); }

// Both -1 and a number past the end give the last entry. The result refers into the table, which
// must not be empty.
const auto& OrLast(const auto& table, int kind) { return kind >= 0 && kind < std::ssize(table) ? table[kind] : table.back(); }

Effects DrawEffects(Tables::Range range, Tables::Weights weights) {
    const auto percent = static_cast<float>(ConditionsChance().Between(range.lowest, range.highest));
    // One percentage serves all five weights, and each result is rounded to a whole percent: a
    // weight of 0.3 at 12 percent is 0.036, which becomes 0.04. The weights are a copy, so the
    // table keeps its values.
    for (float& weight : weights) weight = static_cast<float>(RoundHalfToEven(weight * percent / 100 * 100)) / 100;
    return weights;
}

}  // namespace

int ExternalConditionLogic::WeatherInMatchDay(const std::string& weatherConditionString) {
    static constexpr std::array<std::string_view, 4> named{"Clear", "Cloudy", "Fog", "Rain"};  // any other word is snow
    std::vector<std::string> words;
    bool isInWord = false;
    // The unsigned type matters: std::isalnum is undefined for the negative values that a plain
    // char can hold.
    for (const unsigned char letter : weatherConditionString) {
        const bool wasInWord = std::exchange(isInWord, std::isalnum(letter) || letter == '_');
        // A word starts where a word character follows something else, so "Rain, Fog" gives two
        // words and no empty one.
        if (isInWord && !wasInWord) words.emplace_back();
        if (isInWord) words.back() += static_cast<char>(letter);
    }
    // The place in the list is the weather's number. "Partly Cloudy" gives 1 if "Cloudy" is picked
    // and 4 if "Partly" is; the match is exact, so "rain" gives 4 too. Text without words returns
    // 0 and draws nothing.
    return words.empty() ? 0 : static_cast<int>(std::ranges::find(named, ConditionsChance().Pick(words)) - named.begin());
}

Effects ExternalConditionLogic::GetAttributeAffectByTime(int timePart) {
    return DrawEffects(OrLast(Tables::DictionaryTimeCondition, timePart), OrLast(Tables::DictionaryTimeAffectAttribute, timePart));
}

Effects ExternalConditionLogic::GetAttributeAffectByGrassCondition(int grassCondition) {
    return DrawEffects(OrLast(Tables::DictionaryGrassCondition, grassCondition),
                       OrLast(Tables::DictionaryGrassAffectAttribute, grassCondition));
}

Effects ExternalConditionLogic::GetAttributeAffectByAttendanceCondition(int attendanceCondition) {
    // The kind of attendance changes only the range of the percentage; the weights are the same
    // for all kinds.
    return DrawEffects(OrLast(Tables::DictionaryAttendanceCondition, attendanceCondition), Tables::AttendanceAffectAtribute);
}

Season::ExternalConditionMatchDay ExternalConditionLogic::Draw(const std::string& weatherConditionString, DateTime date) {
    // The time of day is cut off before seeding, so morning and evening of one date draw the same
    // conditions.
    ConditionsChance() = RandomStream(static_cast<std::uint64_t>(date.Date().Ticks()));
    const Season::ExternalCondition condition{.Time = 0, .Grass = 1, .Attendance = 2, .Weather = WeatherInMatchDay(weatherConditionString)};
    Season::ExternalImpactAttribute sum;
    // A braced list is evaluated from left to right, so reordering these calls would change the
    // figures of a date.
    for (const auto& [attacking, defending, creativity, technique, stamina] :
         {GetAttributeAffectByTime(condition.Time), GetAttributeAffectByGrassCondition(condition.Grass),
          GetAttributeAffectByAttendanceCondition(condition.Attendance)}) {
        sum.Attacking += attacking;
        sum.Defending += defending;
        sum.Creativity += creativity;
        sum.Technique += technique;
        sum.Stamina += stamina;
    }
    return {sum, condition};
}
