// The main missions, the missions of the day and their chests: what is listed, and what a claim does.
#pragma once
#include <optional>
#include <string>

#include "rewards/missions/MissionConfig.h"
#include "state/wallet/Reward.h"

enum class MissionState { Open, Ready, Claimed };

// A mission of either kind, as the player sees it.
struct Mission {
    MissionKind kind = MissionKind::Main;
    int id = 0, type = 0;
    std::string caption;  // in his language
    int completed = 0, target = 0;
    Reward reward;
    int points = 0;
    MissionState state = MissionState::Open;

    float Share() const;           // of the way; 1 once it is finished
    std::string Progress() const;  // "(3/10)"
};

namespace MissionLogic {
// Those to be claimed first, then by how far they are. Claimed daily missions come last; ended main missions aren't listed.
std::vector<Mission> List(MissionKind kind);
std::optional<Mission> Find(MissionKind kind, int id);
int CountReady(MissionKind kind);
// Before a mission can lead to that screen; empty if nothing is. Unlike the hub's buttons, a mission waits until the feature's tutorial is
// over.
std::string WhatIsMissing(std::string_view screen);
// Books and pays it, and leaves a notice for the hub. Returns it as it was; none if it wasn't ready.
std::optional<Mission> Claim(MissionKind kind, int id);

MissionState StateOfChest(int chest);
bool HasChest();  // one is ready
Reward RewardOfChest(int chest);
std::optional<Reward> ClaimChest(int chest);

// A step of the main missions for leagues, chapters and trained players begins at nothing, though the club may be past it already.
void CatchUp(int id);
void CatchUp();  // all three
// Counts the squad's players who have the level that the training mission asks for now.
void CheckMissionMainType11();
// The missions for a team role's stars, the squad's size and the strength follow the squad as it is.
void CountSquad();
}  // namespace MissionLogic
