// The leagues side by side. A tap on one leads to its clubs.
#pragma once
#include "ui/Layout.h"

class SelectTeamMidPanel;

class SelectLeagueScreen : public Component {
public:
    void InitUi();
    void OpenSelectTeam(int index);

private:
    void OnEnable() override { InitUi(); }

    Template pbLeague;
    Ref<Object> parentHolderLeague, leaguePage, clubPage;
    Ref<SelectTeamMidPanel> selectTeamMidPanel;
    REFLECTED
};
