// The rankings and the details of listed clubs come down.
#include "account/LoadDataFromServerProgress.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/SharedFile.h"
#include "base/Texts.h"
#include "state/preferences/ProfilePreferences.h"

// Counts the calls of ForgetLeaderboard. A request remembers the number it started with: asked at
// 3 and answered at 4, it belongs to a game that has since been replaced.
static int leaderboardsForgotten = 0;

// The user's own entry is added only if the downloaded list lacks his id; a row that is already
// there stays as it came. The fresh entry is kept apart in any case, and that is the one
// UploadLeaderboardFile sends.
static void CalculateLeaderboardAfterDownload(LeaderBoardPelloran ranking) {
    const LeaderBoardDataModel own = DataSeverSaveLoad::GetLeaderboardToSave();
    auto& clubs = ranking.ListUserDataModel;
    if (std::ranges::count(clubs, own.UserId, &LeaderBoardDataModel::UserId) == 0) clubs.push_back(own);
    ranking.Rank();
    DataSeverSaveLoad::UserDataModelLeaderboard = own;
    DataSeverSaveLoad::LeaderBoardPelloran = std::move(ranking);
}

void LoadDataFromServerProgress::LoadingLeaderBoard() {
    if (ProfilePreferences::IsFirstTime() <= 2 || isStartLoadingLeaderboard || ProfilePreferences::GetUserIdPlayer().empty()) return;
    isStartLoadingLeaderboard = true;
    SharedFile::Download<LeaderBoardPelloran>(CloudPaths::leaderboard, [askedAt = leaderboardsForgotten](auto ranking) {
        // Leaves the flags untouched too, because by now they may describe a newer request.
        if (askedAt != leaderboardsForgotten) return;
        isStartLoadingLeaderboard = false;  // whatever fails from here on can be tried again
        hasLeaderboardFailed = !ranking;
        if (!ranking) return;
        CalculateLeaderboardAfterDownload(std::move(*ranking));
        PrepareAndPushDataToServer::UploadLeaderboardFile();
        // The start flag stays up after a success, so further calls return at once until
        // ForgetLeaderboard lowers it.
        isStartLoadingLeaderboard = isCompletedDownloadRanking = true;
    });
}

void LoadDataFromServerProgress::ForgetLeaderboard() {
    leaderboardsForgotten++;
    isStartLoadingLeaderboard = isCompletedDownloadRanking = hasLeaderboardFailed = false;
    DataSeverSaveLoad::LeaderBoardPelloran = {};
    DataSeverSaveLoad::UserDataModelLeaderboard = {};
}

std::string LoadDataFromServerProgress::WhyNoLeaderboard() {
    if (ProfilePreferences::GetUserIdPlayer().empty()) return Texts::Find("You need to login");
    if (isCompletedDownloadRanking) return "";
    // "Loading" is also the answer when no download has been started yet, since the failure flag
    // is down then too.
    return Texts::Find(hasLeaderboardFailed ? "The cloud can't be reached" : "Loading Leaderboard");
}

void LoadDataFromServerProgress::DownloadLeaderboardMiniGame(std::function<void(std::optional<LeaderboardMiniGame>)> done) {
    SharedFile::Download(CloudPaths::miniGameLeaderboard, std::move(done));
}

void LoadDataFromServerProgress::DownloadFileLeaderboardDetailAsync(const std::string& userId,
                                                                    std::function<void(std::optional<DetailAllLeaderboard>)> done) {
    // The id becomes part of a path, so "a/b" or an empty one is answered with nothing and no
    // request is made.
    if (!CloudPaths::IsId(userId)) return Jobs::Post([done] { done(std::nullopt); });
    SharedFile::Download(CloudPaths::clubDetails + userId + ".json", std::move(done));
}
