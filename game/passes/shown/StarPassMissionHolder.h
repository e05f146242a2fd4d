// A list of missions of either star pass.
#pragma once
#include "base/Event.h"
#include "passes/shown/PassMission.h"
#include "scene/Routine.h"

class StarPassMissionHolder : public Component {
public:
    void Show(std::vector<PassMission> missions);
    void ScrollToTop();

    // For its rows.
    void Claim(int id);
    void GoTo(const std::string& screen);  // leaves the pass, or says what is still missing

private:
    Routine Settle();

    Event<int> onClaim;  // with the mission's id
    Routine settling;
    REFLECTED
};
