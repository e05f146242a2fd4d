// Plays the game without knowing any screen: taps, drags, types and goes back at random, often impatiently, and puts the phone away for
// hours. He prefers what he has tried least. The same plan always plays the same way, up to the first kill.
//
//     CHECK(RandomPlayer::Play({.seed = 3, .steps = 200, .enter = [] { ScreenManager::Instance->Show("StoreScreen"); }}) == "");
#pragma once
#include <filesystem>
#include <functional>
#include <string>

namespace RandomPlayer {

struct Plan {
    int seed = 1;
    int steps = 300;
    bool isRich = true;  // a club of level 30 with all to spend; otherwise the very first start
    // Leads from the hub to where he should play. It is called again whenever he has found his way back.
    std::function<void()> enter = {};
    int patience = 300;       // steps that he may take to get back to the hub
    bool keepsFaults = true;  // beside the program: a picture of what he saw, and the save that he had last started from
    // In place of those two clubs: a copy of this folder, at the time in its "time.txt". `isRich` then fills the wallet at each start.
    std::filesystem::path save = {};
    // If set, life is rough. After about so many steps the game is killed at any moment and started again; the clock also goes back and
    // into winter, the zone changes, the network fails, and a guest is asked again how he wants to play.
    int stepsToKill = 0;
    std::filesystem::path tally = {};  // what he does is added to this file: see Tally.h
};

// In a process of its own, so that a crash is told like any other fault. The faults are: a logged error, a sanitizer's report, a negative
// balance, and a place from which the hub can't be reached. Returns the first one with the last steps; empty if there was none.
std::string Play(const Plan& plan);

}  // namespace RandomPlayer
