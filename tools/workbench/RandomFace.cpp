/*
 * Sorts the players into two portrait pools by nation, with the highest rated set apart, then
 * writes the new IMAGEIDs back through PlayerRepository. The nation comes from
 * InformationRepository, matched by ID, and its pool from the text file. Both maps must be full
 * before the players are sorted, and the pools are numbered only after that.
 */
#include "RandomFace.h"

#include <fstream>

#include "base/Random.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"

struct Pool {
    std::string prefix;
    int portraits, round;
    std::vector<PlayersUse> players = {};

    // Each portrait comes once before one comes again.
    void Assign() {
        std::vector<int> numbers;
        const int count = static_cast<int>(players.size());
        // Adds whole shuffled decks until they outnumber the players, which holds while round is
        // not above portraits: 1188 players at round 1188 get two decks, 2376 numbers.
        for (int i = 0; i < 1 + count / round; i++) {
            std::vector<int> all(static_cast<std::size_t>(portraits));
            std::iota(all.begin(), all.end(), 1);
            Random("portraits").Shuffle(all);
            numbers.insert(numbers.end(), all.begin(), all.end());
        }
        for (std::size_t i = 0; i < players.size(); i++) players[i].IMAGEID = prefix + std::to_string(numbers[i]);
        PlayerRepository::UpdateListPlayer(players);
    }
};

void RandomFace::Assign(const std::filesystem::path& nations) {
    std::ifstream file(nations);
    if (!file) throw std::runtime_error("can't read " + nations.string());
    std::map<std::string, std::string> poolOf;
    // Lines without a tab are skipped. Five characters are enough for either pool name and drop a
    // trailing carriage return.
    for (std::string line; std::getline(file, line);)
        if (const std::size_t tab = line.find('\t'); tab != line.npos) poolOf[line.substr(0, tab)] = line.substr(tab + 1, 5);
    std::map<int, std::string> nationOf;
    for (const Information& row : InformationRepository::GetAllInfos()) nationOf[row.ID] = row.NATIONAL;

    Pool white{"w", 1188, 1188}, black{"bl", 609, 608};
    std::vector<PlayersUse> stars;  // have portraits of their own
    for (PlayersUse& player : PlayerRepository::GetListPlayer()) {
        const auto known = poolOf.find(nationOf[player.ID]);
        if (player.OVR > 84) {
            player.IMAGEID = std::to_string(player.ID);
            // Copied after IMAGEID is set, since the update below writes this list.
            stars.push_back(player);
        } else if (known == poolOf.end() || known->second == "WHITE")
            white.players.push_back(player);
        else if (known->second == "BLACK")
            black.players.push_back(player);
    }
    PlayerRepository::UpdateListPlayer(stars);
    white.Assign();
    black.Assign();
}
