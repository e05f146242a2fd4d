#pragma once
#include <vector>

#include "data/players/FootballerRepository.h"

// Where the squad's screens read the user's players.
class ISquadList {
public:
    virtual ~ISquadList() = default;
    virtual std::vector<Footballer> LoadMyFootballerTeam() = 0;
};

class ISquadListImpl : public ISquadList {
public:
    std::vector<Footballer> LoadMyFootballerTeam() override { return FootballerRepository::GetListFootballer(); }
};
