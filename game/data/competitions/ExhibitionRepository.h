#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The older cups: three with three matches each, played in order.
class ExhibitionRepository : public TableRepository<Exhibition> {
public:
    static inline Ref<ExhibitionRepository> Instance;
    void init() override { Instance = this; }

    using TableRepository::AddDataToTable;
    void SetNew9Exhibition();
    void SetExhibition();
    void AddDataToTable(int id, int opId, int status, int type, int claim);
    std::vector<Exhibition> GetExhibitionByID(int id);  // the matches of one cup
    std::optional<Exhibition> GetExhibitionByOpponentID(int opId);
    std::optional<Exhibition> GetExhibiitonByTeamId(int opponentID) { return GetExhibitionByOpponentID(opponentID); }
    std::vector<Exhibition> GetExhibition();
    void UpdateCLaimTo1(int type);  // the cup's reward can be taken
    void UpdateClaimTo0(int type);  // it was taken
    void UpdateScore(int opponentID, int myScore, int opponentScore);
    void UpdatereadyNextMatch(int type);
    void SetExhibitionOnUpdate(const std::vector<Exhibition>& exhibitions);
};
