#pragma once
#include "account/leaderboard/LeaderboardRecords.h"
#include "scene/Routine.h"

struct CloudCopy;

// What comes down from the cloud.
class LoadDataFromServerProgress : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<LoadDataFromServerProgress> Instance;

    // Fills in what the copy's server holds for the user, and ends at the first failure. Nothing on the device changes.
    Routine StartDownLoad(std::shared_ptr<CloudCopy> copy);
    // Its save, or a new game where it has none, becomes the device's game. False: the old one is as it was. Only in the login scene.
    static bool PrepareGameFromData(const CloudCopy& copy);

    static inline bool isStartLoadingLeaderboard = false;   // in this run
    static inline bool isCompletedDownloadRanking = false;  // the leaderboard can be shown
    // Downloads and ranks the global list, then uploads the user's entry: once, but again after a failure. Nothing for a guest, or during
    // the onboarding.
    static void LoadingLeaderBoard();
    static void ForgetLeaderboard();        // for another server or user; also a download that is under way
    static std::string WhyNoLeaderboard();  // for the player; empty once it can be shown

    // `done` always comes, in a later frame; with none if the file couldn't be had or read.
    static void DownloadLeaderboardMiniGame(std::function<void(std::optional<LeaderboardMiniGame>)> done);
    static void DownloadFileLeaderboardDetailAsync(const std::string& userId,
                                                   std::function<void(std::optional<DetailAllLeaderboard>)> done);

private:
    Routine ReadSave(std::shared_ptr<CloudCopy> copy, std::string folder);
    static inline bool hasLeaderboardFailed = false;  // the last time
    REFLECTED
};
