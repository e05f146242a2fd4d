#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"

struct FormationPickedForMatchSeasonLeague {
    DeckPlayers ListMain, ListSub;
    int Cs = 0;  // the collective strength
};

// The squads and line-ups of the season league's clubs. Nothing here writes to the database.
struct MacthDaySeasonLeagueLogic {
    // 23 players of the pool: fourteen that every club has, and nine by lot. Their levels are drawn.
    static std::vector<Season::PlayerInClub> SelectFormationForClubOnStart(const std::vector<PlayerSeasonLeague>& pool);
    // There is no chance in it: a club always fields the same side.
    static FormationPickedForMatchSeasonLeague SelectPlayerSeasonLeagueForTeam(const Season::FormationClubModel& club);
    // The saved line-up, else the one that is laid out; none without any starter.
    static std::optional<FormationPickedForMatchSeasonLeague> SideOfUser();

    // The catalogue's player as his level in the club has made him.
    static std::optional<PlayersUse> RaisedPlayer(const Season::PlayerInClub& member);
    static void RecalculateAbilityUse(const PlayerSeasonLeague& playerSeasonLeague, AbilityUse& abilityUse);
    static void RecalculatePlayerUse(const PlayerSeasonLeague& playerSeasonLeague, PlayersUse& playersUse, const AbilityUse& abilityUse);
};
