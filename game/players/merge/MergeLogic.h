// The merge: four cards of the squad become one new player. The tier limits his rating, and better cards raise it.
#pragma once
#include <optional>
#include <vector>

struct Footballer;
struct PlayersUse;

struct MergeLogic {
    static constexpr int cards = 4, fewestPlayers = 24, highestCard = 99;

    // The lowest rating of a card that tier 1, 2 or 3 takes.
    static int GetLowestCard(int type);
    // The new player's rating; none if a card's rating has no points.
    static std::optional<int> RandomOvrCard(int type, const std::vector<Footballer>& footballers);

    enum class Refusal { None, NotFree, TooFew, NoPlayer };
    struct Result {
        Refusal refusal = Refusal::None;
        int playerId = -1;  // in the catalogue
        int cardId = -1;    // in the squad: another id if the user had that player already
    };
    // The player is drawn first. Then the four leave and he joins the squad and its reserves, all at once; a refusal changes nothing.
    static Result Merge(int type, const std::vector<Footballer>& footballers);
};
