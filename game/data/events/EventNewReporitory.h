#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The nodes of the timeline event's roads. Phase 1 is Christmas, phase 0 New Year.
class EventNewReporitory : public TableRepository<EventNew> {
public:
    static std::vector<EventNew> GetListEventByPhase(int Phase);
    static std::vector<EventNew> GetListEventByPhaseAndType(int Phase, int Type);
    static std::optional<EventNew> GetEventNewByIDTaem(int idTeam);  // the match against that club
};
