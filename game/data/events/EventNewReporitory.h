#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The nodes of the timeline event's roads. Phase 1 is Christmas, phase 0 New Year.
class EventNewReporitory : public BaseRepository {
public:
    static inline Ref<EventNewReporitory> Instance;
    void init() override { Instance = this; }

    std::vector<EventNew> GetListEventByPhase(int Phase);
    std::vector<EventNew> GetListEventByPhaseAndType(int Phase, int Type);
    std::optional<EventNew> GetEventNewByIDTaem(int idTeam);  // the match against that club
    void DropTable() { Drop("EventNew"); }
};
