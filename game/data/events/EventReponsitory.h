#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The matches of the chapter events, ten for each chapter.
class EventReponsitory : public TableRepository<EventMatch> {
public:
    static std::vector<EventMatch> GetListEventMatches();
    static std::vector<EventMatch> GetListLeagueByChapter(int chapter);
    static std::optional<EventMatch> GetEventMatchByID(int id);
    static std::optional<EventMatch> GetEventMatchByOpponentID(int id);
    static void UpdateScore(int opponentID, int myScore, int opponentScore);  // won: its reward can be taken
    static void UpdateClaim(int id);                                          // it was taken
    static void AddTeamToTable(const EventMatch& match) { AddDataToTable(match); }
};
