// Every strength number the game shows or plays with.
//
// A line-up's strength is the sum of its players' ratings (substitutes count half), raised by the team spirit in percent, plus whole points
// for its chemistry. Team spirit is the captain's bonus plus how well the players' styles fit the chosen tactic.
// It is asked of a line-up: of the saved deck, of what is laid out on the game plan, of a trial, or of the match deck.
#pragma once
#include "gameplan/SlotPick.h"

struct DeckData;
struct DeckDataMatch;
struct Teams;

// The match clock: whole minutes, and which half is played.
struct MatchMoment {
    int minute = 0;
    bool secondHalf = false;
};

struct TeamStrengthLogic {
    struct Totals {
        int tactic = 0;  // how well the 23 fit the deck's tactic
        int spirit = 0, strength = 0;
    };
    // Everybody counts with his rating of today for the place that the deck's formation gives him.
    static Totals TotalsOf(const DeckData& deck);
    static Totals TotalsOf(const DeckDataMatch& deck);  // without the conditions of the match
    // The strength of the user's saved deck, which all screens but the game plan name; 0 before he has one.
    static int CalculatorCollectiveStrength();
    static int CalculatorCollectiveStrengthChange(int idOther);  // in the weather of that club, without chemistry

    static float TotalOvr16Player(const DeckPlayers& listMain, const DeckPlayers& listSub);
    static int GetCollectiveStrength(float power, float teamSpirit);

    // ---- Other clubs, with the eleven and the bench they would field. They have neither tactic nor chemistry.
    static DeckPlayers GetMain(const Slots& listFormation, const DeckPlayers& squad);
    static DeckPlayers GetSub(const DeckPlayers& squad);
    static int CalculatorCollectiveStrength(const DeckPlayers& listMain, const DeckPlayers& listSub);
    static int CalculatorTeamStrengthOtherTeam(const Teams& team);
    // The team spirit beside a small pitch: the user's captain, and how well these players play down the middle.
    static float CalculatorTeamSpirit(int id, const DeckPlayers& listMain, const DeckPlayers& listSub);

    // ---- During the match: condition, tiring legs, the half, the weather. Default leaves the weather out.
    static int CalculatorCollectiveStrengthPitchMatch(const DeckDataMatch& deck, bool myTeam, MatchMoment now);
    static int CalculatorCollectiveStrengthPlayerDefault(const DeckDataMatch& deck, MatchMoment now);
    static int CalculatorCollectiveStrengthOtherDefault(const DeckDataMatch& deck, MatchMoment now);

    // After a match the own team spirit of the eleven and of the substitutes moves.
    static void UpdateTeamSpirit(const MatchPlayers& listMain, const MatchPlayers& listSub);
};
