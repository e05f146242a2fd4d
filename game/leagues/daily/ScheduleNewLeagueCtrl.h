#pragma once
#include "scene/Component.h"

class FixtureList;

// All fixtures of the daily league, round by round.
class ScheduleNewLeagueCtrl : public Component {
public:
    void SetDataSchedule();

private:
    Ref<FixtureList> schedule;
    REFLECTED
};
