#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The matches of the chapter events, ten for each chapter.
class EventReponsitory : public TableRepository<EventMatch> {
public:
    static inline Ref<EventReponsitory> instance;
    void init() override { instance = this; }

    std::vector<EventMatch> GetListEventMatches();
    std::vector<EventMatch> GetListLeagueByChapter(int chapter);
    std::optional<EventMatch> GetEventMatchByID(int id);
    std::optional<EventMatch> GetEventMatchByOpponentID(int id);
    void UpdateScore(int opponentID, int myScore, int opponentScore);  // won: its reward can be taken
    void UpdateClaim(int id);                                          // it was taken
    void AddTeamToTable(const EventMatch& match) { AddDataToTable(match); }
};
