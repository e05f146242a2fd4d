/*
 * Lists the user's past ranked matches against players of the given room. Opening stores the room
 * table and starts the download; the answer is parsed into _historyRankingMode, and SetUi filters
 * it and builds the rows. The rows read that member by index, so it has to stay in step with the
 * list.
 */
#include "ranking/popups/HistoryRankingModePopup.h"

#include "ranking/RankingTexts.h"
#include "ranking/api/RankingCloud.h"
#include "shell/widgets/PairText.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/lists/LongList.h"

COMPONENT(HistoryElement, Component,
          FIELDS(resultText, nameUserText, nameOpponentText, scoreText, eloChangeText, backgroundImage, userClubImage, opponentClubImage,
                 homeObject, awayObject))
COMPONENT(HistoryRankingModePopup, Component, FIELDS(listHistory, loadingObject, objectNoMatches))

void HistoryElement::SetUi(const DataResultMatch& match, const DataUser& user, const DataUser& opponent) {
    struct Look {
        const char *word, *ground;
        Color color;
    };
    static constexpr Look loss{"Loss", "historyLoss", {0xff, 0x69, 0x69}}, draw{"Draw", "historyDraw", {0xaa, 0xaa, 0xb3}},
        win{"Win", "historyWin", {0x67, 0xff, 0x84}};
    // Turns the score to the user's side: 1-3 with IsHome false becomes 3 scored and 1 conceded, a
    // win.
    const auto [scored, conceded] =
        match.IsHome ? std::pair(match.HomeScore, match.AwayScore) : std::pair(match.AwayScore, match.HomeScore);
    const Look& look = scored < conceded ? loss : scored == conceded ? draw : win;
    backgroundImage->SetLook(look.ground);
    resultText->SetKey(look.word);
    resultText->SetColor(look.color);
    eloChangeText->SetText("(" + RankingTexts::EloChange(match.EloChange) + ")");
    // A change of 0 takes the win colour too.
    eloChangeText->SetColor(match.EloChange < 0 ? loss.color : win.color);

    scoreText->SetText(PairText(scored, conceded));
    nameUserText->SetText(user.national);
    nameOpponentText->SetText(opponent.national);
    userClubImage->SetPicture(ResourceLoadUtils::LoadTeamImageByID(user.idclub));
    opponentClubImage->SetPicture(ResourceLoadUtils::LoadTeamImageByID(opponent.idclub));
    homeObject->SetActive(match.IsHome);
    awayObject->SetActive(!match.IsHome);
}

void HistoryRankingModePopup::OnOpenPopup(const RoomTable& table) {
    // Old rows go first, because they belong to the former table and history.
    listHistory->Clear();
    _listDataUser = table;
    object().SetActive(true);
    objectNoMatches->SetActive(false);
    DownloadHistory();
}

Routine HistoryRankingModePopup::DownloadHistory() {
    loadingObject->SetActive(true);
    auto answer = RankingCloud::Call(RankingFunctionUrls::MatchHistoryUrl, ProfilePreferences::GetUserIdPlayer());
    co_await answer;
    loadingObject->SetActive(false);
    const auto text = RankingCloud::Unquoted(answer);
    // An empty answer counts as a history without matches. A missing one also reaches the parser
    // as empty text, and whatever fails to parse ends in the connection notice.
    const auto history = text == "" ? HistoryRankingMode() : Json::TryRead<HistoryRankingMode>(text.value_or(""));
    if (!history) co_return RankingTexts::ShowNoConnection();
    _historyRankingMode = *history;
    SetUi();
}

void HistoryRankingModePopup::SetUi() {
    // Both players must be in the room table. The row callback below dereferences Find for each of
    // them without a test, so this filter has to come first, and the notice for no matches counts
    // what remains.
    std::erase_if(_historyRankingMode.listResult,
                  [this](const DataResultMatch& match) { return !_listDataUser.Find(match.HomeId) || !_listDataUser.Find(match.AwayId); });
    objectNoMatches->SetActive(_historyRankingMode.listResult.empty());
    listHistory->Show<HistoryElement>(std::ssize(_historyRankingMode.listResult), [this](HistoryElement& row, int i) {
        const DataResultMatch& match = _historyRankingMode.listResult.at(i);
        const DataUser &home = *_listDataUser.Find(match.HomeId), &away = *_listDataUser.Find(match.AwayId);
        // The user is the home side if IsHome is set, otherwise the away side; the row expects him
        // first.
        row.SetUi(match, match.IsHome ? home : away, match.IsHome ? away : home);
    });
    listHistory->ScrollToTop();
}
