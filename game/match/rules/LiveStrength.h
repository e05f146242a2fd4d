// The two strengths that decide a match, with what each kind of match changes about them.
#pragma once
#include "state/session/DeckRecords.h"

struct MatchMoment;
struct Teams;

class LiveStrength {
public:
    using Pair = std::pair<int, int>;  // the user's side, the opponent's

    // At kick-off: the ground and the chemistry give the user a bonus for the whole match.
    void Begin();
    void ReadDeck();                              // again, after it has changed
    Pair Reference() const { return reference; }  // without the conditions of the match
    Pair At(const MatchMoment& now) const;
    // What the draw makes of them: the opponent of a daily match always has three quarters of the user's.
    static Pair Played(Pair strengths);

    static int GroundBonus(const Teams& club);
    // The chemistry's points without the team spirit's share.
    static int ChemistryBonus(float spirit);
    static int ChemistryBonus(const DeckDataMatch& deck);  // with the spirit of the saved deck

private:
    int _bonusTotalPower = 0;
    Pair reference;
    DeckDataMatch deck;
};
