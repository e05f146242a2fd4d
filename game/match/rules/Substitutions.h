// Substitutions that the user is still thinking about. Nothing is stored before Commit.
#pragma once
#include "match/rules/MatchDeck.h"

class Substitutions {
public:
    struct Pending {
        int outId, inId;
        friend bool operator==(Pending, Pending) = default;
    };

    void Load();  // from the match deck
    // Two players change places, of whom at least one is on the pitch. False if the other is barred, or if it were a substitution too many.
    bool Swap(int firstId, int secondId);
    int Count() const { return MatchDeck::Substituted() + static_cast<int>(dictSwap.size()); }  // in the whole match
    // What it comes to: A off for B and then B off for C is A off for C.
    const std::vector<Pending>& GetListSwap() const { return dictSwap; }
    // Stores the eleven and the bench. Who goes off can't come back, and leaves his roles to whoever replaces him.
    void Commit(int minute);

    MatchPlayers listPlayerPitchTemp, listPlayerSubTemp;

private:
    void AddPlayerPitchToDictSwap(Pending swap);
    std::vector<Pending> dictSwap;
    std::vector<int> roles;  // of the slots
};
