// What the database is made of, while it is being made.
#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "data/competitions/CompetitionRows.h"
#include "data/lineup/ERole.h"
#include "data/players/PlayerRows.h"
#include "data/tables/CampaignClubs.h"

// Ids of clubs.
inline constexpr int campaignClubs = 230, clubsWithPlayers = 260, legendClub = -2, startingClub = -1;

struct Player {
    PlayersUse card;
    AbilityUse ability;
    PositionAttributeUse ratings;
    Information information;

    // His club and league can be chosen for a chemistry. Only such players are offered to the user.
    bool CountsForChemistry() const { return card.TEAMID == legendClub || (card.TEAMID > 0 && card.TEAMID <= campaignClubs); }
};

// Where a league's clubs find their players, and what their grounds are like.
struct Country {
    std::string nation;
    int home;  // percent of players from there
    std::vector<std::string> near;
    std::vector<int> climate;  // how often each weather comes
};

struct World {
    std::filesystem::path sources;
    std::vector<League> leagues;
    std::map<int, Country> countries;  // by league, only those whose clubs have players
    std::vector<Teams> clubs;          // in the order in which they are stored
    std::vector<Player> players;       // player i has ID i + 1

    const Player& At(int id) const { return players.at(id - 1); }
    const Teams& Club(int id) const;
};

// The positions of a formation's layout, in the order in which line-ups are listed.
std::vector<ERole> FormationRoles(std::string_view formation);

// The nine opponents of the first daily league. A club has one strength in all daily leagues, so no later one draws them.
std::vector<int> FirstDailyLeague(const World& world);

void MakeClubs(World& world);
void MakePlayers(World& world);
void RateClubs(World& world);  // their strength as the game reckons it from the written players, and what depends on it

// These write their tables into the open database.
void WritePlayers(const World& world);
void WriteClubs(const World& world);
void WritePools(const World& world);
void WriteLeague(const World& world);
void WriteMissions(const World& world);
void WriteTables(const World& world);  // buildings, levels, roles, passes
void WriteEvents(const World& world);
void WriteRunTimeTables();
void WriteManagers(const World& world, const std::filesystem::path& folder);  // reads the written players
void WriteFiles(const World& world, const std::filesystem::path& folder);     // the other files that name players and clubs
