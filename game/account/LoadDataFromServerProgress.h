#pragma once
#include "base/Pending.h"

// Writes a cloud save back into the game.
class LoadDataFromServerProgress {
public:
    static inline bool isStartLoadingLeaderboard = false;   // in this run
    static inline bool isCompletedDownloadRanking = false;  // the leaderboard can be shown
    static void LoadingLeaderBoard() { return PENDING(void(), "download of the leaderboard"); }
};
