/*
 * Turns the downloaded entries into ranked rows at the start, then opens and closes the panels as
 * the rows and buttons ask for them. The list and the comparison take turns: opening the
 * comparison hides the list, and closing it brings the list back. The user's entry is kept apart
 * from the rows, so that there is one even if he isn't among them.
 */
#include "ranking/leaderboard/LeaderBoardScreen.h"

#include "account/DataSeverSaveLoad.h"
#include "ranking/leaderboard/CompareLeaderBoardPanel.h"
#include "ranking/leaderboard/ControlLeaderBoardElement.h"
#include "ranking/leaderboard/DetailInformationPlayerLeaderboard.h"
#include "ranking/leaderboard/LeaderBoardRankPanel.h"
#include "shell/frames/ScreenFrame.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(LeaderBoardScreen, BaseScreen,
          FIELDS(leaderBoardRankPanel, compareLeaderBoardPanel, detailControlPanel, viewOptionPanelLeaderboard, detailTemplate)
              HANDLERS(OnCloseScreen))

void LeaderBoardScreen::OnStart() {
    // Has to come first, since OnOpenLeaderBoard reads both the rows and the user's entry from
    // this screen.
    InitListLeaderBoardRanking();
    leaderBoardRankPanel->OnOpenLeaderBoard(FilerLeaderBoardEnum::Global);
}

void LeaderBoardScreen::InitListLeaderBoardRanking() {
    constexpr int unlisted = 501;
    const LeaderBoardDataModel& own = DataSeverSaveLoad::UserDataModelLeaderboard;
    const auto& entries = DataSeverSaveLoad::LeaderBoardPelloran.ListUserDataModel;
    auto& rows = _listLeaderBoardRanking;
    rows.reserve(entries.size());
    // The rank is the position in the download, from 1; nothing is sorted here, so the entries
    // have to arrive in order. Rows are added to what is there, which is why the list must be
    // empty before.
    for (int rank = 1; const auto& entry : entries) rows.emplace_back(entry, rank++).isUser = entry.UserId == own.UserId;

    const auto listed = std::ranges::find(rows, true, &LeaderBoardElementRanking::isUser);
    // Rank 501 lies beyond the last numbered place of a row, 499. The flag set below matters for
    // this entry built from his own data: it hides the compare button in his row.
    userRanking = listed != rows.end() ? *listed : LeaderBoardElementRanking(own, unlisted);
    userRanking.isUser = true;
}

void LeaderBoardScreen::OnOpenViewOptionPanel(Vec2 newPos, const LeaderBoardElementRanking& awayElement) {
    viewOptionPanelLeaderboard->object().SetActive(true);
    viewOptionPanelLeaderboard->OnOpenOptionPanel(newPos, awayElement);
}

void LeaderBoardScreen::OnOpenComparePanel(const LeaderBoardElementRanking& awayElement) {
    leaderBoardRankPanel->object().SetActive(false);
    compareLeaderBoardPanel->object().SetActive(true);
    compareLeaderBoardPanel->SetUi(userRanking, awayElement);
}

void LeaderBoardScreen::OnCloseComparePanel() {
    SoundMaster::SoundClick();
    compareLeaderBoardPanel->object().SetActive(false);
    leaderBoardRankPanel->object().SetActive(true);
}

void LeaderBoardScreen::OnOpenDetailScreen(const LeaderBoardElementRanking& awayElement) {
    detailTemplate.Make<DetailInformationPlayerLeaderboard>(&object())->SetUi(awayElement);
}

void LeaderBoardScreen::OnOpenDetailControl(const ControlExplanation& explanation, Vec2 position) {
    SoundMaster::SoundClick();
    detailControlPanel->object().SetActive(true);
    detailControlPanel->SetUiPanel(explanation, position);
}

void LeaderBoardScreen::OnCloseScreen() {
    // With the comparison open, the first call just returns to the list, and the next one leaves
    // the screen.
    if (compareLeaderBoardPanel->IsActive()) return OnCloseComparePanel();
    Find<ScreenFrame>()->LeaveScreen();
}
