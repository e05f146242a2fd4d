#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The matches of the knock-out cups, drawn in advance: 31 for each mode, over the rounds 0 to 4.
class MatchExhibitionRepository : public BaseRepository {
public:
    static inline Ref<MatchExhibitionRepository> Instance;
    void init() override { Instance = this; }

    void SetNewMatchExhibition();
    void CreateMode(std::vector<NewExhibition> listDataExhibitions);
    MatchExhibition CreateItemMatch(const NewExhibition& item1, const NewExhibition& item2, int indexMatch);
    // All or none. A failure is only logged: reading the mode's matches draws them again.
    void SetTableData(const std::vector<MatchExhibition>& listResults);

    std::vector<MatchExhibition> GetMatchByModeAndIndex(int mode, int index);
    std::vector<MatchExhibition> GetMatchByModeAndIndexFinal(int mode, int index);  // this round and the later ones
    std::optional<MatchExhibition> GetMatchByIDHomeAndIdAway(int idHome, int idAway);
    void UpdateMatchExhibition(const MatchExhibition& matchExhibition) { Database::Update(matchExhibition); }
    void DropTable() { Drop("MatchExhibition"); }

private:
    void AddMissingMatches(int mode);
};
