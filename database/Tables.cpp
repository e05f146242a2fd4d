// Small tables that follow a rule: roles, levels, buildings, the pass, the daily league.
#include <cmath>

#include "World.h"
#include "base/Random.h"
#include "coach/CoachManagerInitData.h"
#include "data/club/BuildingRows.h"
#include "data/events/EventRows.h"
#include "data/missions/MissionRows.h"
#include "data/tables/FormationConfig.h"
#include "data/tables/LeagueLogicConfig.h"
#include "data/tables/TypeBuilding.h"
#include "gameplan/TacticConfig.h"
#include "passes/battle/BattlePassConfig.h"

namespace {
void WriteTeamRoles() {
    Database::CreateTable<TeamRole>();
    Database::Insert(TeamRole{0, 0, "No Role", 1, "0000", "000"});  // a type of 0 would close the card to every training
    static constexpr std::string_view personalities[] = {"1010", "1001", "0110", "0101"};
    struct Role {
        const char *name, *effect;
    };
    static constexpr Role roles[] = {{"Leader", "001"},     {"Joker", "100"},       {"Workhorse", "010"}, {"Learner", "100"},
                                     {"Organiser", "011"},  {"Entertainer", "200"}, {"Guardian", "020"},  {"Mentor", "101"},
                                     {"Strategist", "112"}, {"Showman", "211"},     {"Warrior", "121"},   {"Diplomat", "202"},
                                     {"Talisman", "223"},   {"Maestro", "312"},     {"Commander", "132"}, {"Icon", "323"}};
    // Ids and types run from 1 to 16, behind the row for no role. Each run of four shares one
    // value of i / 4 + 2, from 2 to 5, and goes through the four personalities in turn:
    // Strategist, at i = 8, gets 4 and "1010".
    for (int i = 0; i < static_cast<int>(std::size(roles)); i++)
        Database::Insert(TeamRole{i + 1, i + 1, roles[i].name, i / 4 + 2, std::string(personalities[i % 4]), roles[i].effect});
}

void WriteLevelRewards() {
    Database::CreateTable<RewardLevelPlayer>();
    for (int level = 1; level <= 251; level++) {
        // The third value is 3000 at level 1, then grows by 100 a level from 600 at level 2 and
        // stays at 10400 from level 100 on. The fourth is 10 at each fifth level and 0 at the
        // others.
        RewardLevelPlayer row{level, level < 10 ? 10 : 15, level == 1 ? 3000 : 400 + 100 * std::min(level, 100), level % 5 ? 0 : 10, "",
                              ""};
        // Entry 0 of the names is passed over. Formations that share a level are joined by line
        // breaks.
        for (std::size_t i = 1; i < FormationConfig::names.size(); i++)
            if (FormationConfig::levels[i] == level)
                row.FORMATION += (row.FORMATION.empty() ? "" : "\n") + std::string(FormationConfig::names[i]);
        // Tactics of level 1 are left out, unlike formations of level 1. The name is assigned and
        // not appended, so if two tactics had the same level, the later one would stand.
        for (const auto& tactic : TacticConfig::all)
            if (tactic.level == level && level > 1) row.TACTICS = tactic.name;
        Database::Insert(row);
    }
}

void WriteBuildings() {
    Database::CreateTable<Building>();
    for (int level = 0; level <= 30; level++) {
        Building row;
        row.ID = level;
        row.STADIUM = 5000 + 2500 * level;
        row.MANAGEMENT = 80 + 5 * level;  // cards in the squad
        row.ENERGY = 30 + 2 * level;
        // Whole division takes an hour off at every second level: 24h at levels 0 and 1, 23h at 2
        // and 3, 9h at 30.
        row.YOUTHACADEMY = std::to_string(24 - level / 2) + "h";
        row.TRAININGHOUSE = level < 3 ? 1 : level < 6 ? 2 : level < 10 ? 3 : 4;  // open slots
        row.HOSPITAL = row.EVENTCENTER = std::to_string(level);
        row.CLUBAWARD = "0";                        // trophies are for show
        row.ENTERTAIMENTCENTER = 200 + 50 * level;  // this and the next four: for each hour
        row.GOALKEEPERMATERIALCENTER = 2 + level;   // for one man, or two
        row.DEFENDERMATERIALCENTER = row.MIDFIELDERMATERIALCENTER = row.FOWARDMATERIALCENTER = 4 + 2 * level;
        // Rounds up to steps of six levels: 0 at level 0, 1 at levels 1 to 6, 5 at levels 25 to
        // 30.
        row.UPGRADECENTER = std::to_string((level + 5) / 6);
        row.LOCKERROOM = level;
        row.COST = 1000 * (level + 1);
        row.TIME = 10 * (level + 1);
        row.SPEEDUP = 5 + level;
        Database::Insert(row);
    }
    Database::CreateTable<PlayerBuilding>();
    for (int id = 0; id < TypeBuilding::count; id++) Database::Insert(PlayerBuilding{id, 0, 0, "31-08-2023"});
    Database::CreateTable<ExpCoachManager>();
    // The levels pay the tomes for all four negotiations, and none beyond. The coach begins at the first.
    const auto& costs = CoachManagerInitData::ListCostUpgradeNegotiate;
    // owed is what is still to be paid out. A level pays 20 + level / 5, so 21 at level 5, until
    // less than that is owed; that level pays the rest and the later ones 0.
    for (int level = 1, owed = 4 * std::reduce(costs.begin(), costs.end()); level <= 300; level++) {
        const int tomes = level == 1 ? 0 : std::min(20 + level / 5, owed);
        owed -= tomes;
        Database::Insert(ExpCoachManager{level, 150, tomes, level});
    }
}

// A season's 30 levels take some 3,900 points: a few matches a day. The last level is always full, at 695.
void WritePass() {
    Database::CreateTable<BattlePass>();
    for (int level = 1; level <= BattlePassConfig::levels; level++) {
        // Rises by one every five levels: 1 for levels 1 to 5, 2 for levels 6 to 10.
        const int step = (level + 4) / 5;
        // Track 1 pays twice what track 0 does, but a player is a single one on either. At level
        // 6, where step is 2, coins are 2000 and 4000, gems 20 and 40, and the remaining kinds 100
        // and 200.
        const auto amount = [&](int track) {
            const RewardKind kind = BattlePassConfig::plan.at(level - 1).at(track);
            if (kind == RewardKind::Player) return 1;
            return (track + 1) * (kind == RewardKind::Coins ? 1000 * step : kind == RewardKind::Gems ? 10 + 5 * step : 50 * step);
        };
        // The levels before the last ask for 37, 44 and so on up to 233, which is 3915 points in
        // all for 30 levels.
        const int points = level == BattlePassConfig::levels ? 695 : 30 + 7 * level;
        Database::Insert(BattlePass{level, points, 10, 20 + 5 * step, 50 + 10 * step, amount(0), amount(1)});
    }
}
}  // namespace

// Writes 90 matches, 15 to a matchday. Each row holds three pairings of slots with their own
// results, but the clubs and the score belong to the 23 pairing alone. The draws come from one
// stream, so a draw added or moved changes the matches behind it.
void WriteLeague(const World& world) {
    RandomStream& random = Random("daily league");
    std::vector<int> slots = FirstDailyLeague(world);
    // With the user's 0 in front, a slot number is also the index of its club: the opponents begin
    // at slot 1.
    slots.insert(slots.begin(), 0);
    // 1 home win, 0 draw, 2 away win. The better slot wins more often, a home side a little more. The user (slot 0) always loses: these
    // are the matches that he leaves or misses.
    const auto result = [&](int home, int away) {
        if (home == 0 || away == 0) return home == 0 ? 2 : 1;
        // The higher slot is the better one. Slot 9 at home to slot 1 wins with 0.66, draws with
        // 0.25 and loses with 0.09; with the sides swapped, the home side wins with only 0.18.
        const double advantage = 0.42 + 0.03 * (home - away);
        const double draw = random.Fraction();
        return draw < advantage ? 1 : draw < advantage + 0.25 ? 0 : 2;
    };
    Database::CreateTable<NewLeague>();
    for (std::size_t i = 0; i < 90; i++) {
        NewLeague match;
        match.ID = static_cast<int>(i) + 1;
        // Row 17, counted from 0, is match 3 of matchday 2.
        match.MATCHDAY = static_cast<int>(i) / 15 + 1;
        match.MATCHINDAY = static_cast<int>(i) % 15 + 1;
        match.IDNUMBERHOME23 = LeagueLogicConfig::listNumberHOMELeague12[i];
        match.IDNUMBERAWAY23 = LeagueLogicConfig::listNumberAWAYLeague12[i];
        match.IDNUMBERHOME34 = LeagueLogicConfig::listNumberHOMELeague34[i];
        match.IDNUMBERAWAY34 = LeagueLogicConfig::listNumberAWAYLeague34[i];
        match.IDNUMBERHOME5 = LeagueLogicConfig::listNumberHOMELeague5[i];
        match.IDNUMBERAWAY5 = LeagueLogicConfig::listNumberAWAYLeague5[i];
        // One draw serves both columns. Two separate calls could let them disagree about the same
        // match.
        match.RESULTMATCH = match.RESULTMATCH23 = result(match.IDNUMBERHOME23, match.IDNUMBERAWAY23);
        match.RESULTMATCH34 = result(match.IDNUMBERHOME34, match.IDNUMBERAWAY34);
        match.RESULTMATCH5 = result(match.IDNUMBERHOME5, match.IDNUMBERAWAY5);
        match.IDHOME = slots[match.IDNUMBERHOME23];
        match.IDAWAY = slots[match.IDNUMBERAWAY23];
        // loser has to stay under winner, or the score would contradict the result. In a draw both
        // sides get loser, so the goals are equal there too.
        const int winner = random.Between(1, 4), loser = random.Below(winner);
        match.RESULTHOME = match.RESULTMATCH == 1 ? winner : loser;
        match.RESULTAWAY = match.RESULTMATCH == 2 ? winner : loser;
        match.KICKED = 0;
        Database::Insert(match);
    }
}

void WriteTables(const World&) {
    WriteTeamRoles();
    WriteLevelRewards();
    WriteBuildings();
    WritePass();
}

// Gathers and badges read these before a new game makes them anew.
void WriteRunTimeTables() {
    Database::CreateTable<Footballer>();
    Database::CreateTable<FootballerTeamRole>();
    Database::CreateTable<Tactics>();
    Database::CreateTable<RankLeague>();
    Database::CreateTable<CampaignResult>();
    Database::CreateTable<Exhibition>();
    Database::CreateTable<NewExhibition>();
    Database::CreateTable<MatchExhibition>();
    Database::CreateTable<MailBox>();
    // Two tables share one row type here. The first needs its name given, since the type's own
    // name goes to the second.
    Database::CreateTable<PoolExhibitionUse>("PoolExhibition");
    Database::CreateTable<PoolExhibitionUse>();
    Database::CreateTable<Schedule>();
    Database::CreateTable<MatchResult>();
    Database::CreateTable<Standing>();
    Database::CreateTable<Coach>();
    Database::CreateTable<EventEuro>();
}
