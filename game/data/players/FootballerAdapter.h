#pragma once
#include <map>

#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"

// Makes squad cards and players of a match.
struct FootballerAdapter {
    // For each condition grade, the chances of the grades drawn for a match: cumulative limits out of 1000.
    static const std::array<std::array<int, 5>, 5> DictionaryBonusOvr;
    static const std::map<std::string, int> DictCondition;

    // A card that isn't stored, to show players the user doesn't own.
    static Footballer ConvertToFootballer(const PlayersUse& playerUse);
    // The row of a card that joins the squad. If the squad has the player already it is a duplicate card: it gets an id and rows
    // of its own, with the shipped values.
    static Footballer ConvertToFootballertoAddPlayer(const PlayersUse& playerUse);
    static Footballer ConvertPlayerFormationToFootballer(const PlayerFormation& playerFormation);
    static std::vector<Footballer> ConvertListPlayerFormationToListFootballer(const DeckPlayers& playersList);

    // Players of a match with their condition drawn. Those in listBonus draw as if they were one grade better.
    static MatchPlayers GetListPlayerMatch(const DeckPlayers& listPl, int state, const std::vector<int>& listBonus = {});
    static constexpr int normalCondition = 2;
    static MatchPlayers InNormalForm(const DeckPlayers& listPl, int state);  // nothing is drawn
    static std::shared_ptr<PlayerMatch> ConvertToPlayerMatch(const PlayerFormation& player, int state, bool bonus);
    // Whoever is in listPlayerMatch keeps his condition.
    static MatchPlayers GetListPlayerMatchInMatchAutoPick(const DeckPlayers& listPl, int state, const MatchPlayers& listPlayerMatch);
    static std::shared_ptr<PlayerMatch> ConvertToPlayerMatchInGamePlanMatch(const PlayerFormation& player, int state, int condition);
    static int GetConditionRandom(int idx);
    // Whose condition is drawn better in the next match: as many as the team roles allow.
    static std::vector<int> RandomCondition(const DeckPlayers& listMain, const DeckPlayers& listSub);

    static std::shared_ptr<PlayerFormation> ConvertToPlayer(const PlayerMatch& player);
    static DeckPlayers GetListPlayerFormation(const MatchPlayers& listPl);
};
