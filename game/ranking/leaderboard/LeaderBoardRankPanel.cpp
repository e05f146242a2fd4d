/*
 * Fills the ranking list and the user's own row from the data that LeaderBoardScreen holds, and
 * passes a clicked club on. A row keeps a copy of its club and hands it to the screen, which opens
 * the option panel; that panel keeps a copy too and sends it back to the screen for the comparison
 * or the squad. The screen needs its rows and the user's entry in place before a list is opened.
 */
#include "ranking/leaderboard/LeaderBoardRankPanel.h"

#include "base/Numbers.h"
#include "ranking/RankingTexts.h"
#include "ranking/leaderboard/LeaderBoardScreen.h"
#include "shell/frames/ClubRow.h"
#include "shell/sound/SoundMaster.h"
#include "ui/lists/LongList.h"

COMPONENT(LeaderBoardElement, Component, FIELDS(compareButton) HANDLERS(OnClickCompare))
COMPONENT(LeaderBoardRankPanel, Component, FIELDS(managerScrollRect, userElement) HANDLERS(OnClickFilterButton))
COMPONENT(ViewOptionPanelLeaderboard, Component, FIELDS(holder) HANDLERS(OnCompare, OnViewSquad, OnClosePanel))

void LeaderBoardElement::SetUi(int rank, const LeaderBoardElementRanking& club, bool isOwnRow) {
    // A rank above 499 goes to the row as place 0, and so does the 501 that LeaderBoardScreen
    // gives a user who isn't listed.
    constexpr int lastNumbered = 499;
    shown = club;
    Find<ClubRow>()->Show({.place = rank <= lastNumbered ? rank : 0,
                           .club = club.idClub,
                           .name = club.namePlayer,
                           .nation = std::to_string(club.idFlag),
                           .figures = {RankingTexts::Strength(club.collectiveStrength), N0(club.cost)},
                           .isOwn = isOwnRow,
                           .look = !isOwnRow && rank <= 3 ? "leaderRow" + std::to_string(rank) : ""});
    compareButton->SetActive(!club.isUser);
}

void LeaderBoardElement::OnClickCompare() {
    if (shown.isUser) return;
    SoundMaster::SoundClick();
    LeaderBoardScreen::Instance->OnOpenViewOptionPanel(compareButton->rect.WorldPosition(), shown);
}

void LeaderBoardRankPanel::OnClickFilterButton(int filter) {
    SoundMaster::SoundClick();
    if (FilerLeaderBoardEnum{filter} != currentFilter) OnOpenLeaderBoard(FilerLeaderBoardEnum{filter});
}

void LeaderBoardRankPanel::OnOpenLeaderBoard(FilerLeaderBoardEnum filter) {
    constexpr std::size_t mostListed = 100;
    const LeaderBoardElementRanking& user = LeaderBoardScreen::Instance->USER_RANKING();
    std::vector<LeaderBoardElementRanking> clubs;
    // Keeps the order of the screen's rows. The limit of 100 counts just the clubs that pass the
    // filter, so a country's list can reach far below global place 100.
    for (const auto& club : LeaderBoardScreen::Instance->LIST_LEADER_BOARD_RANKING())
        if (clubs.size() < mostListed && (filter == FilerLeaderBoardEnum::Global || club.idFlag == user.idFlag)) clubs.push_back(club);

    managerScrollRect->Clear();
    // Places are counted within the filtered list: a club of global rank 40 gets place 1 if it
    // leads its country. The lambda holds its own copy of `clubs`, because the local one is gone
    // when this method returns.
    managerScrollRect->Show<LeaderBoardElement>(std::ssize(clubs),
                                                [clubs](LeaderBoardElement& row, int i) { row.SetUi(i + 1, clubs.at(i), false); });
    managerScrollRect->ScrollToTop();
    // Keeps the global rank under either filter.
    userElement->SetUi(user.rank, user, true);
    currentFilter = filter;
}

void ViewOptionPanelLeaderboard::OnOpenOptionPanel(Vec2 newPos, const LeaderBoardElementRanking& elementRanking) {
    chosen = elementRanking;
    holder->rect.SetWorldPosition(newPos);
}

void ViewOptionPanelLeaderboard::OnCompare() {
    OnClosePanel();
    LeaderBoardScreen::Instance->OnOpenComparePanel(chosen);
}

void ViewOptionPanelLeaderboard::OnViewSquad() {
    OnClosePanel();
    LeaderBoardScreen::Instance->OnOpenDetailScreen(chosen);
}

void ViewOptionPanelLeaderboard::OnClosePanel() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
