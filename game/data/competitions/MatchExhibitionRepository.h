#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The matches of the knock-out cups, drawn in advance: 31 for each mode, over the rounds 0 to 4.
class MatchExhibitionRepository : public TableRepository<MatchExhibition> {
public:
    static void SetNewMatchExhibition();
    static void CreateMode(std::vector<NewExhibition> listDataExhibitions);
    static MatchExhibition CreateItemMatch(const NewExhibition& item1, const NewExhibition& item2, int indexMatch);
    // All or none. A failure is only logged: reading the mode's matches draws them again.
    static void SetTableData(const std::vector<MatchExhibition>& listResults);

    static std::vector<MatchExhibition> GetMatchByModeAndIndex(int mode, int index);
    static std::vector<MatchExhibition> GetMatchByModeAndIndexFinal(int mode, int index);  // this round and the later ones
    static std::optional<MatchExhibition> GetMatchByIDHomeAndIdAway(int idHome, int idAway);
    static void UpdateMatchExhibition(const MatchExhibition& matchExhibition) { Database::Update(matchExhibition); }

private:
    static void AddMissingMatches(int mode);
};
