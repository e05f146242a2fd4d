/*
 * Reads the timeline event's nodes from table EventNew, either by phase, by phase and type
 * together, or the first row that carries a given team ID.
 */
#include "data/events/EventNewReporitory.h"

std::vector<EventNew> EventNewReporitory::GetListEventByPhase(int Phase) {
    return Database::Query<EventNew>("SELECT * FROM EventNew WHERE PHASE =?", Phase);
}

std::vector<EventNew> EventNewReporitory::GetListEventByPhaseAndType(int Phase, int Type) {
    return Database::Query<EventNew>("SELECT * FROM EventNew WHERE PHASE =? AND (TYPE =?)", Phase, Type);
}

std::optional<EventNew> EventNewReporitory::GetEventNewByIDTaem(int idTeam) {
    return Database::First<EventNew>("SELECT * FROM EventNew WHERE TEAMID =?", idTeam);
}
