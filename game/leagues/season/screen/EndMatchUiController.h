#pragma once
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "ui/Text.h"

class FadingRows;
class SeasonClubFace;

// Both clubs of a match, its score and how long it lasted.
class TopUiStatistic : public Component {
public:
    void SetUi(const Season::HistoryInMatchDay& homeHistory, const Season::HistoryInMatchDay& awayHistory, const std::string& time);

private:
    Ref<SeasonClubFace> home, away;
    Ref<Text> scoreText, timeText;
    REFLECTED
};

// The user's last match: its goals and its statistics.
class EndMatchSeasonLeagueStatisticPanel : public Component {
public:
    bool OnOpenPanel();  // false while there is none

private:
    Ref<TopUiStatistic> topUiStatistic;
    Ref<FadingRows> homeGoals, awayGoals, statistics;
    Ref<Object> noHomeGoals, noAwayGoals;
    Ref<Object> missedNote;  // in place of all that, for a match that he didn't play
    REFLECTED
};

// The page of the last match. Right after a match it leads on, otherwise back.
class EndMatchUiController : public Component {
public:
    void OnOpenMatchResultEndMatch(bool isEndMatch);

private:
    Ref<EndMatchSeasonLeagueStatisticPanel> endMatchSeasonLeagueStatisticPanel;
    Ref<Object> noResult, backButton, continueButton;
    REFLECTED
};
