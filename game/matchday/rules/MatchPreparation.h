// From the chosen match to its kick-off.
#pragma once
#include <array>
#include <string>

#include "matchday/rules/MatchReward.h"
#include "state/session/DeckRecords.h"

// What the screens before a match tell about it. An opponent without a row leaves his fields empty.
struct MatchPreview {
    int clubId = 0, crest = 0;  // a club of the game that the user leads has another's crest
    std::string name, formation;
    int strength = 0, teamSpirit = 0;
    int userStrength = 0, userStrengthThere = 0;  // the second in the opponent's weather

    // Empty where the kind names none: the league and the club's place in it ("6/20"), or the cup and its round.
    std::string league, place;

    std::optional<RankBonus> firstWin;  // where this kind of match pays one
    bool offersTraining = false;

    static MatchPreview OfNextMatch();
};

struct MatchPreparation {
    using Effects = std::array<int, 3>;  // levels of money, condition and team spirit
    // The levels that the squad's team roles give to the next match. Tells the home cache too.
    static void LoadTeamRoleEffects(Effects& effect);

    static DeckDataMatch InNormalForm(const DeckData& deck);  // what the match deck would be, with nothing drawn
    // Saves deck 1 as the match deck, with every player's condition drawn, and fills the match cache.
    static void SetPreDataMatch();

    enum class Refusal { None, Energy, Condition, PlayedToday };
    static bool CanBeKickOff();  // there is enough energy
    static Refusal Check();      // against the line-up as it is now
    // Unless refused, takes the energy and counts the match, all or nothing.
    static Refusal GotoMatchAfterAds();
};
