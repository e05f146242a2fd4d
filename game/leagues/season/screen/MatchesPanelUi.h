#pragma once
#include "ui/Text.h"

class FixtureList;

// The whole season, match day by match day, opened at the present one. A day shows its scores once it has all of them.
class MatchesPanelUi : public Component {
public:
    void OnOpenMatchesPanel();

private:
    Ref<FixtureList> matches;
    REFLECTED
};

// The results of the last match day that has all of them.
class EndMatchResultScorePanel : public Component {
public:
    void OnOpenMatchesPanel();

private:
    Ref<FixtureList> matches;
    Ref<Text> matchDayText;
    REFLECTED
};
