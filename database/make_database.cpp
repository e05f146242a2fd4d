// Makes the database that the game ships with: make_database SOURCES OUTPUT
#include <iostream>

#include "Checks.h"
#include "World.h"
#include "base/Random.h"
#include "storage/Storage.h"

int main(int count, char** arguments) try {
    if (count != 3) throw std::runtime_error("usage: make_database SOURCES OUTPUT");
    // Set before the first club is made, so that the random choices can be repeated from run to
    // run.
    SetRandomSeed(2024);
    World world;
    world.sources = arguments[1];
    MakeClubs(world);
    MakePlayers(world);

    const std::filesystem::path output = arguments[2], work = output / "unfinished";
    // Clears what a failed run left behind.
    std::filesystem::remove_all(work);
    std::filesystem::create_directories(work);
    Storage::SetFolder(work);
    Database::Open(work / "game.db");
    WritePlayers(world);
    // Needs the players in the database and changes the world, so it stands between WritePlayers
    // and the writers that store clubs.
    RateClubs(world);
    WriteClubs(world);
    WritePools(world);
    WriteLeague(world);
    WriteTables(world);
    WriteMissions(world);
    WriteEvents(world);
    WriteRunTimeTables();
    const std::vector<std::string> faults = FindFaults();
    for (const std::string& fault : faults) std::cerr << "database: " << fault << "\n";
    if (!faults.empty()) return 1;
    WriteManagers(world, output / "managers");
    Storage::Close();
    WriteFiles(world, output);
    // The finished database replaces the old one only here, after the checks and with the storage
    // closed. A run that fails earlier leaves the old game.db in place.
    std::filesystem::rename(work / "game.db", output / "game.db");
    std::filesystem::remove_all(work);
} catch (const std::exception& error) {
    std::cerr << "database: " << error.what() << "\n";
    return 1;
}
