#pragma once
#include "base/time/DateTime.h"
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The entrants of the five knock-out cups, in the order of their bracket. The user is club 0.
class NewExhibitionRepository : public TableRepository<NewExhibition> {
public:
    static inline Ref<NewExhibitionRepository> Instance;
    void init() override { Instance = this; }

    static constexpr TimeSpan period{5 * TimeSpan::day};
    void SetNewExhibition();  // begins a new one
    void SetExhibition();
    void CreateMode(const std::vector<int>& listTeamKick, int mode);
    std::vector<int> GenerateRandomList(const std::vector<int>& excludedList);
    std::vector<NewExhibition> GetListExhibitionByMode(int mode);
    std::vector<NewExhibition> GetAllExhibition();
    void SetDataAfterLoadExhibition(const std::vector<NewExhibition>& listResults);
};
