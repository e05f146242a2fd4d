// The players and clubs themselves, and the pools that features draw players from.
#include "World.h"
#include "base/Random.h"
#include "data/pools/PoolRows.h"

void WriteClubs(const World& world) {
    Database::CreateTable<League>();
    for (const League& league : world.leagues) Database::Insert(league);

    // Screens take the n-th row of a league as its club n: rows must stay in the order of insertion, not of their ids.
    Database::CreateTable<Teams>();
    std::string table = Database::Scalar<std::string>("SELECT sql FROM sqlite_master WHERE name = 'Teams'");
    const std::string_view key = "INTEGER PRIMARY KEY";
    table.replace(table.find(key), key.size(), "INT PRIMARY KEY");
    Database::Execute("DROP TABLE Teams");
    Database::Execute(table);
    for (const Teams& club : world.clubs) Database::Insert(club);
    Database::Execute("CREATE INDEX TeamsByLeague ON Teams(LEAGUEID)");
}

void WritePlayers(const World& world) {
    Database::CreateTable<PlayersUse>("Players");
    Database::CreateTable<AbilityUse>("Ability");
    Database::CreateTable<PositionAttributeUse>("PositionAttribute");
    Database::CreateTable<Information>();
    for (const Player& player : world.players) {
        Database::Upsert(player.card, "Players");
        Database::Insert(player.ability, "Ability");
        Database::Insert(player.ratings, "PositionAttribute");
        Database::Insert(player.information);
    }
    Database::CreateTable<PlayersUse>();
    Database::CreateTable<AbilityUse>();
    Database::CreateTable<PositionAttributeUse>();
    for (const char* name : {"Players", "Ability", "PositionAttribute"})
        Database::Execute("INSERT INTO " + std::string(name) + "Use SELECT * FROM " + name);
    // Duplicate cards get their ids here: the first is 10001.
    Database::Execute("UPDATE sqlite_sequence SET seq = 10000 WHERE name = 'PlayersUse'");
    // None on OVR: it would change the order in which draws find their players.
    Database::Execute("CREATE INDEX PlayersByClub ON Players(TEAMID)");
}

void WritePools(const World& world) {
    RandomStream& random = Random("pools");
    std::vector<const Player*> market;
    for (const Player& player : world.players)
        if (player.CountsForChemistry()) market.push_back(&player);
    random.Shuffle(market);
    // Legends only where the clubs have too few.
    const auto isOfClub = [](const Player* player) { return player->card.TEAMID != legendClub; };
    const auto legends = std::ranges::stable_partition(market, isOfClub);

    // The same few of each position at each rating that any pack, scout or list may ask for.
    Database::CreateTable<TransferPool8Use>("TransferPool8");
    std::map<std::pair<std::string, int>, int> count;
    std::vector<TransferPool8Use> pool;
    for (const Player* player : market) {
        const PlayersUse& card = player->card;
        if (card.OVR < 66 || card.OVR > 90 || ++count[{card.POSITION, card.OVR}] > (card.OVR <= 84 ? 3 : 1)) continue;
        pool.push_back({card.ID, card.DISPLAYNAME, card.POSITION, card.OVR, world.Club(card.TEAMID).LEAGUEID});
    }
    std::ranges::sort(pool, {}, &TransferPool8Use::ID);
    for (const TransferPool8Use& row : pool) Database::Insert(row, "TransferPool8");
    Database::CreateTable<TransferPool8Use>();
    Database::Execute("INSERT INTO TransferPool8Use SELECT * FROM TransferPool8");
    Database::CreateTable<PoolScouting>();
    Database::Execute("INSERT INTO POOLSCOUTING SELECT ID, NAME, POSITION, OVR FROM TransferPool8");

    // Agents offer other players than the market, as far as there are enough.
    Database::CreateTable<AgentPoolStandard>();
    std::map<int, int> agents;
    std::vector<AgentPoolStandard> offers;
    std::vector<const Player*> fromBehind(std::make_reverse_iterator(legends.begin()), market.rend());
    fromBehind.insert(fromBehind.end(), market.rbegin(), std::make_reverse_iterator(legends.begin()));
    for (const Player* player : fromBehind) {
        const PlayersUse& card = player->card;
        if (card.OVR >= 75 && card.OVR <= 89 && ++agents[card.OVR] <= 25)
            offers.push_back({card.ID, card.DISPLAYNAME, card.POSITION, card.OVR});
    }
    std::ranges::sort(offers, {}, &AgentPoolStandard::ID);
    for (const AgentPoolStandard& row : offers) Database::Insert(row);

    // The seven-day login: 15 players for the fourth day, 20 better ones for the seventh.
    Database::CreateTable<PoolDaily>();
    int id = 0;
    for (const auto& [type, lowest, highest, number] : {std::tuple{1, 76, 79, 15}, std::tuple{2, 81, 84, 20}}) {
        int left = number;
        for (const Player* player : market)
            if (left && player->card.OVR >= lowest && player->card.OVR <= highest) {
                Database::Insert(PoolDaily{++id, type, player->card.ID});
                left--;
            }
    }

    // The season league's squads take the first rows of each line, so the lines come in turn, and strikers before wide midfielders.
    Database::CreateTable<PlayerSeasonLeague>();
    static constexpr std::string_view roles[] = {"GK",  "GK",  "CB",  "CB",  "LB", "CF",  "SS",  "CF",  "SS",  "CMF",
                                                 "DMF", "AMF", "CMF", "DMF", "RB", "RMF", "LMF", "RWF", "LWF", "CB",
                                                 "GK",  "AMF", "CMF", "LB",  "RB", "CF",  "SS",  "CB"};
    std::set<int> taken;
    for (int i = 0; i < 84; i++) {
        const std::string_view role = roles[static_cast<std::size_t>(i) % std::size(roles)];
        const auto found = std::ranges::find_if(market, [&](const Player* player) {
            return player->card.POSITION == role && player->card.OVR >= 60 && player->card.OVR <= 66 && !taken.contains(player->card.ID);
        });
        if (found == market.end()) throw std::runtime_error("The season league lacks a player for " + std::string(role));
        taken.insert((*found)->card.ID);
        Database::Insert(PlayerSeasonLeague{i + 1, (*found)->card.ID, 1, std::string(role)});
    }
}
