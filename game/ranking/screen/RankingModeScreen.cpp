/*
 * Runs the user's ranking room: it joins through the server, fetches rewards and then the table,
 * and shows both. OnOpenScreen is the way in for the first opening, a retry and a new day, and
 * sets the room path that DownloadDataAllUser sends. A match result arrives through
 * MatchLogicManager's event, is booked, and brings a fresh table with new opponents. OnUpdate
 * watches the clock for a new day or new results. Rewards and notices are stored as they arrive
 * and shown after a table that holds the user.
 */
#include "ranking/screen/RankingModeScreen.h"

#include "matchday/rules/MatchLogicManager.h"
#include "ranking/RankingTexts.h"
#include "ranking/api/DataUserChallenge.h"
#include "ranking/popups/BuyTicketPanel.h"
#include "ranking/popups/ChooseOpponentPopup.h"
#include "ranking/popups/DerankPopup.h"
#include "ranking/popups/GolobalRankingPopup.h"
#include "ranking/popups/HistoryRankingModePopup.h"
#include "ranking/popups/NotificationChangeEloPopup.h"
#include "ranking/popups/RewardInformationPopup.h"
#include "ranking/popups/RewardPanel.h"
#include "ranking/rules/EloGainLogic.h"
#include "ranking/rules/RankingClock.h"
#include "ranking/rules/RankingMissions.h"
#include "ranking/screen/RightUiRankingMode.h"
#include "ranking/screen/TopUiRankingMode.h"
#include "ranking/screen/UserDataElement.h"
#include "rewards/shown/ClaimRewardAnimCtrl.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/clock/ClockEvents.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/JsonFields.h"
#include "ui/lists/LongList.h"

COMPONENT(RankingModeScreen, BaseScreen,
          FIELDS(listDataAllUser, objectTable, loadingMarker, objectNoTable, objectResetRankingTime, seasonOverText, userDataElement,
                 rightUiRankingMode, topUiRankingMode, chooseOpponentPopup, notificationChangeEloPopup, buyTicketPanel, rewardPanel,
                 derankPopup, historyRankingModePopup, rewardInformationPopup, golobalRankingPopup)
              HANDLERS(OnRetry, OnOpenChooseOpponentPopup, OnOpenBuyTicketPanel, OnOpenHistoryPanel, OnOpenGlobalRankPopup,
                       OnOpenRewardElementPopup))

void RankingModeScreen::OnCreate() {
    MatchLogicManager::OnBooked.Add(*this, [this](const BookedResult& result) {
        // SaveResultMatch empties kickedOffAgainst before it first waits, so a repeated event for
        // the same match isn't booked again.
        if (result.kind == MatchKind::Ranking && !kickedOffAgainst.empty()) SaveResultMatch(result.myScore, result.opponentScore);
    });
}

const DataUser* RankingModeScreen::Own() const { return _dataAllUserInOneTable.Find(ProfilePreferences::GetUserIdPlayer()); }

static std::optional<DateTime> RankingDay() {
    const auto now = RankingClock::GetUtc7Time();
    return now ? std::optional(now->Date()) : std::nullopt;
}

// Not under a match: its result counts for the room that it was kicked off in.
void RankingModeScreen::OnUpdate() {
    // The loading marker stands for a join or a booking under way; without this test a frame in
    // between could start another.
    if (!joinedDay || HeldDay::Exists() || loadingMarker->IsActive() || ScreenManager::Instance->Current() != this) return;
    // Past this test the time is known, because a set joinedDay equals RankingDay(). That is why
    // the next condition may dereference GetUtc7Time(). An open opponent choice puts the refresh
    // off, so the table doesn't change beneath it.
    if (joinedDay != RankingDay())
        Reload();
    else if (nextResults && *RankingClock::GetUtc7Time() >= *nextResults && !chooseOpponentPopup->IsActive())
        DownloadDataAllUser(false);
}

bool RankingModeScreen::Reload() {
    chooseOpponentPopup->object().SetActive(false);
    // The set belongs to the old room. With none in hand, the next table download fetches one
    // again.
    _dataOpponent.reset();
    OnOpenScreen();
    return true;
}

Routine RankingModeScreen::OnOpenScreen() {
    joinedDay = RankingDay();
    const std::string userId = ProfilePreferences::GetUserIdPlayer();
    if (userId.empty()) co_return ShowNoTable();
    objectNoTable->SetActive(false);
    objectResetRankingTime->SetActive(false);
    loadingMarker->SetActive(true);

    auto join = RankingCloud::Call(RankingFunctionUrls::JoinRoomUrl, userId + "|" + Json::Write(DataUserChallenge::CreateDataUser()));
    co_await join;
    const DataPath room = Json::TryRead<DataPath>(join.Body()).value_or(DataPath());
    if (room.isResetTime) {
        using namespace RankingClock;
        // The coming midnight of UTC+7, on the player's own clock: 19:00 for someone in UTC+2.
        const std::string begins = OnPlayersClock(FromUtc(DateTime::UtcNow()).Date().AddDays(1));
        seasonOverText->SetText(Texts::Format("The season is over and the places are being counted. The new one begins at {0}.", begins));
        objectResetRankingTime->SetActive(true);
        loadingMarker->SetActive(false);
        co_return;
    }
    if (room.pathSave.empty()) co_return ShowNoTable();
    _pathRoom = room.pathSave;

    // Awaited before the table, because the table's download ends by showing what this one has
    // stored.
    auto rewards = DownloadRewardData();
    co_await rewards;
    auto table = DownloadDataAllUser(false);
    co_await table;
    // If this one gets lost, others meet the line-up of the last opening.
    RankingCloud::Call(RankingFunctionUrls::SaveByPathUrl, RankingCloud::OwnFile(RankingFolders::challenge) + "|" +
                                                               Json::WriteFields(DataUserChallenge::CreateDataUserRankingChallenge()));
}

void RankingModeScreen::OnRetry() {
    // Tickets aren't part of OnOpenScreen, so a retry has to ask for them as well.
    topUiRankingMode->LoadTickets();
    OnOpenScreen();
}

// Of two rewards the season's is shown; the daily one waits for the next opening.
Routine RankingModeScreen::DownloadRewardData() {
    // The daily reward is read first and the season's overwrites it, which is how the season's
    // wins.
    for (int type = RankingRewardConfig::DailyReward; type <= RankingRewardConfig::SeasonReward; type++) {
        auto file = RankingRewards::ReadReward(RankingRewards::Type(type));
        co_await file;
        if (const auto waiting = RankingRewards::WaitingReward(file)) {
            _rewardDataServer = waiting;
            _typeReward = RankingRewards::Type(type);
        } else if (type == RankingRewardConfig::DailyReward && !file.Failed()) {
            // Nothing waits, so the hub's dot can go out. After a failed read that isn't known,
            // and the day stays open.
            RankingRewards::MarkDayAsDone();
        }
    }
    auto file = RankingRewards::ReadNotice();
    co_await file;
    _promoteRankNotice = RankingRewards::WaitingNotice(file);
}

Routine RankingModeScreen::DownloadDataAllUser(bool isCreateNew) {
    // Set before the request, so that OnUpdate doesn't ask again in each frame until the answer is
    // there. After a failure the next try by the clock waits for the following reset.
    if (const auto now = RankingClock::GetUtc7Time()) nextResults = *now + RankingClock::GetCountdownToNextEvent(*now);
    auto answer = RankingCloud::Call(RankingFunctionUrls::RoomTableUrl, _pathRoom);
    co_await answer;
    // An answer that can't be read becomes an empty table, which the next line turns away before
    // the last good one is replaced.
    RoomTable table(Json::TryRead<DataAllUserInOneTable>(answer.Body()).value_or(DataAllUserInOneTable()).listDataUser);
    if (table.Rows().empty()) co_return ShowNoTable();
    _dataAllUserInOneTable = std::move(table);
    ShowTable();
    // A finished match draws a new set, whereas a refresh leaves the one in hand alone.
    if (isCreateNew)
        SaveOpponentData(DrawOpponents());
    else if (!_dataOpponent)
        opponentDownload = DownloadOpponentData();
    // A user who isn't in the table has no place to report; his news stays stored.
    if (!Own()) co_return;
    RankingMissions::ReportPlace(*Own());
    ShowWaitingNews();
}

void RankingModeScreen::ShowTable() {
    loadingMarker->SetActive(false);
    objectTable->SetActive(true);
    listDataAllUser->Show<Object>(std::ssize(_dataAllUserInOneTable.Rows()), [this](Object& item, int i) {
        const DataUser& user = _dataAllUserInOneTable.Rows().at(i);
        item.FindBelow<UserDataElement>()->SetUi(user, user.nameUser);
        // Places start at 1, so a CutOff of 0 marks no row.
        item.FindChild("cutOff")->SetActive(user.Ranking == _dataAllUserInOneTable.CutOff());
    });
    const DataUser* own = Own();
    userDataElement->object().SetActive(own);
    rightUiRankingMode->object().SetActive(own);
    if (!own) return;
    userDataElement->SetUi(*own, own->nameUser, true);
    rightUiRankingMode->SetUi(*own);
}

void RankingModeScreen::ShowNoTable() {
    loadingMarker->SetActive(false);
    // With a table from an earlier download on screen, the failure isn't announced.
    objectNoTable->SetActive(!objectTable->IsActive());
}

// Shows one piece of news per call, after any claim animation has ended. The exchange empties the
// store, so nothing is shown twice; a notice that waits behind a reward needs another call.
Routine RankingModeScreen::ShowWaitingNews() {
    while (ClaimRewardAnimCtrl::Shared()->IsPlaying()) co_await NextFrame{};
    if (const auto reward = std::exchange(_rewardDataServer, {}))
        rewardPanel->SetUi(*reward, _typeReward);
    else if (const auto notice = std::exchange(_promoteRankNotice, {}))
        derankPopup->OnShowUp(*notice);
}

Routine RankingModeScreen::SaveResultMatch(int homeScore, int awayScore) {
    const auto results =
        EloGainLogic::ResultsOf(ProfilePreferences::GetUserIdPlayer(), std::exchange(kickedOffAgainst, ""), homeScore, awayScore);
    // A copy, not a pointer: the download below replaces the table that Own() points into.
    const DataUser before = Own() ? *Own() : DataUser();
    loadingMarker->SetActive(true);
    RankingMissions::ReportMatch();
    auto booking =
        RankingCloud::Call(RankingFunctionUrls::SaveMatchResultUrl, Json::Write(results.first) + "|" + Json::Write(results.second));
    co_await booking;
    // Fetched after the booking has been answered, so that the table can include it. This also
    // hides the loading marker.
    auto table = DownloadDataAllUser(true);
    co_await table;
    // If the user is missing from the table, his old row stands in for the new one.
    notificationChangeEloPopup->SetUi(results.first.EloChange, before.Elo, Own() ? *Own() : before, booking);
}

void RankingModeScreen::OnOpenBuyTicketPanel() {
    SoundMaster::SoundClick();
    if (!topUiRankingMode->CheckLoaded()) return;
    chooseOpponentPopup->object().SetActive(false);
    buyTicketPanel->OnOpenPanel();
}

void RankingModeScreen::OnOpenHistoryPanel() {
    SoundMaster::SoundClick();
    historyRankingModePopup->OnOpenPopup(_dataAllUserInOneTable);
}

void RankingModeScreen::OnOpenGlobalRankPopup() {
    SoundMaster::SoundClick();
    // Ranking is the place in the room, Rank the arena. Both are plain numbers, so swapping them
    // would go unnoticed.
    if (const DataUser* own = Own()) golobalRankingPopup->SetUi(own->Ranking, own->Rank);
}

void RankingModeScreen::OnOpenRewardElementPopup() {
    SoundMaster::SoundClick();
    // Without a row of his own the user has no place to show rewards for, and the click does no
    // more than sound.
    if (const DataUser* own = Own()) rewardInformationPopup->OnOpenPopup(own->Ranking, own->Rank);
}
