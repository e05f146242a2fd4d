#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The older cups: three with three matches each, played in order.
class ExhibitionRepository : public TableRepository<Exhibition> {
public:
    using TableRepository::AddDataToTable;
    static void SetNew9Exhibition();
    static void SetExhibition();
    static void AddDataToTable(int id, int opId, int status, int type, int claim);
    static std::vector<Exhibition> GetExhibitionByID(int id);  // the matches of one cup
    static std::optional<Exhibition> GetExhibitionByOpponentID(int opId);
    static std::optional<Exhibition> GetExhibiitonByTeamId(int opponentID) { return GetExhibitionByOpponentID(opponentID); }
    static std::vector<Exhibition> GetExhibition();
    static void UpdateCLaimTo1(int type);  // the cup's reward can be taken
    static void UpdateClaimTo0(int type);  // it was taken
    static void UpdateScore(int opponentID, int myScore, int opponentScore);
    static void UpdatereadyNextMatch(int type);
    static void SetExhibitionOnUpdate(const std::vector<Exhibition>& exhibitions);
};
