// A new player, played by lines of a script.
#pragma once
#include <doctest/doctest.h>

#include <fstream>

#include "data/players/FootballerRepository.h"
#include "onboarding/FirstRun.h"
#include "scene/Scenes.h"
#include "state/preferences/ProfilePreferences.h"
#include "tests/fixtures/Pass.h"
#include "tests/fixtures/Played.h"

inline void Play(const std::string& lines) { REQUIRE(Played(lines) == ""); }

// Starts the game, or starts it again, with so much of the onboarding done.
inline void StartAt(int progress) {
    Scenes::Load("LoginScene");
    Pass(0.2);
    ProfilePreferences::SetFirstTime(progress);
    Scenes::Load("Home");
    Pass(0.5);
}

// A second card of a player has an id of its own, and his as its origin.
inline int CountCaptains() {
    return Database::Scalar<int>("SELECT COUNT(*) FROM Footballer WHERE ID BETWEEN ?1 AND ?2 OR IDORIGIN BETWEEN ?1 AND ?2",
                                 FirstRun::captains.front(), FirstRun::captains.back());
}
