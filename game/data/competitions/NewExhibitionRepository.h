#pragma once
#include "base/time/DateTime.h"
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The entrants of the five knock-out cups, in the order of their bracket. The user is club 0.
class NewExhibitionRepository : public TableRepository<NewExhibition> {
public:
    static constexpr TimeSpan period{5 * TimeSpan::day};
    static void SetNewExhibition();  // begins a new one
    static void SetExhibition();
    static void CreateMode(const std::vector<int>& listTeamKick, int mode);
    static std::vector<int> GenerateRandomList(const std::vector<int>& excludedList);
    static std::vector<NewExhibition> GetListExhibitionByMode(int mode);
    static std::vector<NewExhibition> GetAllExhibition();
    static void SetDataAfterLoadExhibition(const std::vector<NewExhibition>& listResults);
};
