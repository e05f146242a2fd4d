// What the onboarding stores. Each step is all or nothing, and may be taken twice without harm.
#pragma once
#include <array>
#include <string>

struct FirstRun {
    enum Progress { New, Named, HasClub, HasCaptain };  // as stored; the first three are the onboarding's pages too
    static constexpr std::array<int, 8> captains{7651, 7652, 7653, 7654, 7655, 7656, 7657, 7658};

    static int Reached();
    // The starting squad with its deck, the cups and the league table. A squad that exists stays, whatever any flag says.
    static void SeedNewGame();
    static void StoreNames(const std::string& manager, const std::string& club);
    static void ConfirmNames(const std::string& manager, const std::string& club);
    static void StoreClub(int clubId, int leagueId);
    // Before the captain is chosen this also prepares the career; afterwards it is only a change of club.
    static void ConfirmClub(int clubId, int leagueId);
    static void PrepareCareer();
    static void OpenWallet();  // empty, unless there is one
    // Returns the captain: this one, unless the squad has one already.
    static int ConfirmCaptain(int playerId);
};
