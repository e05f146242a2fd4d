// Everybody's quiz points, and the user's own row. The ranking is downloaded once while the quiz is open.
#pragma once
#include "account/leaderboard/LeaderboardRecords.h"
#include "events/quiz/panels/QuizPanel.h"

class ClubRow;
class LongList;

class LeaderboardMiniPanel : public QuizPanel {
public:
    void DownloadLeaderboard();

private:
    void SetUiOnOpen();

    Ref<ClubRow> userElement;
    Ref<LongList> scrollLeaderboard;
    Ref<Object> loadingIndicator, leaderboardHolder, noRanking;
    LeaderboardMiniGame LeaderboardMiniGameData;
    bool isAsked = false;
    REFLECTED
};
