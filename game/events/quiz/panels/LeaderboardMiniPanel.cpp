/*
 * Requests the quiz ranking on the first call, keeps the answer in the panel and draws the user's
 * own row and the scrolling list from it. ShowQuizRank fills both kinds of row from an entry and
 * its rank. When the download brings no ranking, the panel is still drawn, from the empty list it
 * holds, so the loading indicator goes away then too.
 */
#include "events/quiz/panels/LeaderboardMiniPanel.h"

#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "base/Numbers.h"
#include "shell/frames/ClubRow.h"
#include "ui/lists/LongList.h"

COMPONENT(LeaderboardMiniPanel, QuizPanel, FIELDS(userElement, scrollLeaderboard, loadingIndicator, leaderboardHolder, noRanking))

static void ShowQuizRank(ClubRow& row, const MiniGameLeaderboardDataModel& entry, int rank, bool isUser) {
    constexpr int firstUnranked = 500;
    // A rank of 499 is shown as it is; 500 and beyond become place 0, the same as a user who isn't
    // in the list.
    row.Show({.place = rank < firstUnranked ? rank : 0,
              .club = entry.IdClub,
              .name = entry.NameUser,
              .nation = std::to_string(entry.IdNation),
              .figures = {N0(entry.Point)},
              .isOwn = isUser});
    // The own row is left out because its rank may be 0.
    if (!isUser && rank <= 3) row.Find<Image>()->SetLook("quizRank" + std::to_string(rank));
}

void LeaderboardMiniPanel::DownloadLeaderboard() {
    // The flag is set before the reply arrives, so calls during the download, or after a failed
    // one, do nothing.
    if (std::exchange(isAsked, true)) return;
    LoadDataFromServerProgress::DownloadLeaderboardMiniGame([panel = Ref(this)](std::optional<LeaderboardMiniGame> ranking) {
        if (!panel) return;
        if (ranking) panel->LeaderboardMiniGameData = std::move(*ranking);
        panel->SetUiOnOpen();
    });
}

void LeaderboardMiniPanel::SetUiOnOpen() {
    const auto& entries = LeaderboardMiniGameData.ListUserDataModel;
    loadingIndicator->SetActive(false);
    leaderboardHolder->SetActive(true);
    noRanking->SetActive(entries.empty());

    // A guest has no id, and no entry.
    const MiniGameLeaderboardDataModel user = DataSeverSaveLoad::GetMiniGameUserDataRank();
    const auto own = user.UserId.empty() ? entries.end() : std::ranges::find(entries, user.UserId, &MiniGameLeaderboardDataModel::UserId);
    if (own == entries.end())
        ShowQuizRank(*userElement, user, 0, true);
    else
        ShowQuizRank(*userElement, *own, static_cast<int>(own - entries.begin()) + 1, true);
    // The row callback keeps a reference to the entries. They belong to the panel, so it stays
    // valid after this method returns; a local copy would not.
    scrollLeaderboard->Show<ClubRow>(std::ssize(entries),
                                     [&entries](ClubRow& row, int i) { ShowQuizRank(row, entries.at(i), i + 1, false); });
}
