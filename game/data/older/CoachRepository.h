#pragma once
#include "data/club/BuildingRows.h"
#include "data/store/BaseRepository.h"

// The clubs' coaches. No screen shows them.
class CoachRepository : public TableRepository<Coach> {
public:
    static std::optional<Coach> GetCoachByID(int ID);  // ID is the club
    static std::vector<Coach> GetListCoaches();
};
