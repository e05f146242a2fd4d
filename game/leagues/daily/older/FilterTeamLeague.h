#pragma once
#include "scene/Component.h"

class MatchDayLeague;

// One tab of fixture cards, against the clubs that its layout names.
class TeamLeague : public Component {
public:
    void SetOn() { containerMatch->SetActive(true); }
    void SetOff() { containerMatch->SetActive(false); }

private:
    void OnEnable() override;

    Ref<Object> containerMatch;
    std::vector<Ref<MatchDayLeague>> listTeams;
    std::vector<int> idTeams;
    REFLECTED
};

// Tabs of fixture cards, in place of the pages of the league's screen.
class FilterTeamLeague : public Component {
public:
    void ClickFilter(int tab);

private:
    std::vector<Ref<TeamLeague>> listFilterLeague;
    REFLECTED
};
