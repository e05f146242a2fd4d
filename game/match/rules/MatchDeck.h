// During a match the stored match deck is the only line-up. Every change reads it afresh, saves it, and brings the match cache along.
#pragma once
#include "base/Event.h"
#include "gameplan/SlotPick.h"
#include "state/session/DeckRecords.h"

struct MatchDeck {
    enum State { RoleHolder = -2, Reserve, Bench, Pitch };  // of a PlayerMatch
    static inline Event<> OnChange;
    static constexpr int limit = 5;  // of substitutions

    static DeckDataMatch Get();
    static void Change(const std::function<void(DeckDataMatch&)>& change);
    static void LoadDataPlayerMatch();  // only fills the cache
    static bool HasStarted();           // the game plan before kick-off was left

    static Slots SlotsOf(int formation);  // in slot order
    // He takes the role of a slot, and his rating there; off the pitch he has that of his own position.
    static void Place(PlayerMatch& player, int role);
    static void PlaceEleven(DeckDataMatch& deck);
    static void Rest(PlayerMatch& player);
    static void ChangeFormation(DeckDataMatch& deck, int formation);  // everybody goes to where he suits
    static MatchPlayers Placed(int formation);                        // copies of the eleven, as they would stand in a formation
    // Goalkeeper first, as the dots of a side are numbered.
    static MatchPlayers ByRole(MatchPlayers players);
    static MatchPlayers ByRating(MatchPlayers players);

    // Builds the opponent, puts both elevens on their slots and notes who begins.
    static void KickOff();
    // Two of the user's players change places, wherever they are; who comes on takes over the roles of whom he replaces. False if one of
    // them is barred, or if it were a substitution too many.
    static bool Swap(int firstId, int secondId, int minute);
    // One man takes part as one card: the one that plays or has played, or else sits on the bench. Gives it for any card of his.
    static std::function<int(int)> CardsInUse();
    // Whoever was taken off is, and every other card of a man who takes part. Whatever brings somebody on asks this, or the above.
    static std::function<bool(const PlayerMatch&)> Barred();
    // Who has played since the kick-off and isn't on the pitch any more.
    static MatchPlayers TakenOff(const DeckDataMatch& deck);
    // Whom a match teaches beside the eleven of the final whistle: the whole bench, and of the reserves whoever has played.
    static MatchPlayers Substitutes(const DeckDataMatch& deck);
    // How many have left the pitch, also by a change that can still be taken back.
    static int Substituted();
    // From now on whoever has left the pitch can't come back: each is a substitution, for the missions too.
    static void EndChanges();
    // Every role that one holds goes to the other.
    static void PassRoles(int holderId, int toId);
    // The four lists of the user's side are replaced; who comes on or goes off that way is noted like any other.
    static void SetLineUp(const DeckDataMatch& lineUp, int minute);
};

// What the panels of a match store.
struct IDeckMatchSaveLoadImpl {
    static void SaveDeckData();  // the match cache's four lists
    static void SaveFormationDeckData(int formation);
    static void SaveTacticDeckData(int tactic);
    static void SaveStrategy(const std::vector<int>& choices);
};
