/*
 * Holds the words behind the codes of the scout's conditions, and derives what may be chosen and
 * which positions a search takes. Codes count from 1, so each look-up subtracts 1.
 */
#include "transfer/scouting/ScoutConditions.h"

#include "transfer/MarketLogic.h"

// The order is part of what a stored code means. The entry for any is the last of its list and has
// to agree with the constants, as All with anySpecific, 14.
static const std::array<std::vector<std::string_view>, ScoutConditions::Kinds> words{
    {{"GK", "DF", "MF", "FW", "All"},
     {"GK", "LB", "CB", "RB", "AMF", "CMF", "DMF", "RMF", "LMF", "CF", "LWF", "RWF", "SS", "All"},
     {"Brazil League", "Argentina League", "Spain 2nd League", "Netherland League", "England 2nd League", "France 2nd League",
      "Turkish League", "France League", "England League", "Spain League", "Italy League", "All leagues"},
     {"Consider", "Ignore"}}};

std::string_view ScoutConditions::Word(int kind, int code) {
    return code >= 1 && code <= std::ssize(words.at(kind)) ? words[kind][code - 1] : notChosen;
}

Vec2 ScoutConditions::PlaceOf(int league) {
    static const Vec2 brazil{-244, -198}, argentina{-316, -310}, spain{-38, 65}, netherlands{17, 140}, england{-25, 150}, france{6, 110},
        turkey{126, 65}, italy{44.5f, 78.3f};
    // In the order of the league words, so two leagues of one country share a place: 3 and 10 both
    // give spain. Code 12, any league, has no place, and at() throws.
    static const std::array places{brazil, argentina, spain, netherlands, england, france, turkey, france, england, spain, italy};
    return places.at(league - 1);
}

std::vector<int> ScoutConditions::Choices(int kind) const {
    std::vector<int> choices;
    for (int code = 1; code <= std::ssize(words.at(kind)); code++)
        if (kind != Specific || code == anySpecific || MarketLogic::GroupOf(Word(kind, code)) == codes[Position]) choices.push_back(code);
    return choices;
}

std::vector<std::string_view> ScoutConditions::GetPosCodition() const {
    constexpr int keepers = 1;
    std::vector<std::string_view> positions;
    // For keepers the specific code is ignored. Otherwise 14 takes each position of the group, and
    // another code just itself.
    for (const int code : Choices(Specific))
        if (code != anySpecific && (codes[Position] == keepers || codes[Specific] == anySpecific || codes[Specific] == code))
            positions.push_back(Word(Specific, code));
    return positions;
}
