// The rows of a card of the squad, as they are stored now. Each throws for a card that isn't there.
#pragma once
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"

struct TrainedPlayer {
    static Footballer Card(int id) { return FootballerRepository::GetFootballerInDbByID(id).value(); }
    static FootballerTeamRole Role(int id) { return FootballerTeamRoleRepository::GetFootballerTeamRoleByID(id).value(); }
    static AbilityUse Ability(int id) { return AbilityRepository::GetAbilityInDbByIndex(id).value(); }
    static int Star(int id) { return Role(id).TYPE; }
};
