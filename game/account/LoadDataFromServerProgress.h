#pragma once
#include "account/leaderboard/LeaderboardRecords.h"

// Writes a cloud save back into the game.
class LoadDataFromServerProgress {
public:
    static inline bool isStartLoadingLeaderboard = false;   // in this run
    static inline bool isCompletedDownloadRanking = false;  // the leaderboard can be shown
    // Downloads and ranks the global list, then uploads the user's entry: once, but again after a failure. Nothing for a guest, or during
    // the onboarding.
    static void LoadingLeaderBoard();
    static void ForgetLeaderboard();  // for another server or user; also a download that is under way

    // `done` always comes, in a later frame; with none if the file couldn't be had or read.
    static void DownloadLeaderboardMiniGame(std::function<void(std::optional<LeaderboardMiniGame>)> done);
    static void DownloadFileLeaderboardDetailAsync(const std::string& userId,
                                                   std::function<void(std::optional<DetailAllLeaderboard>)> done);
};
