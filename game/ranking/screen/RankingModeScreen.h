// The user's room with its table. It stays under the screens of a ranked match, and books the result.
#pragma once
#include "base/time/DateTime.h"
#include "ranking/rules/RankingRewards.h"
#include "ranking/rules/RoomTable.h"
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"

class RankingModeScreen : public BaseScreen {
public:
    static inline Ref<RankingModeScreen> Instance;
    bool Reload() override;  // joins the room anew
    void OnUncovered() override {}

    // ---- For the opponent choice (RankingOpponents.cpp).
    void OnOpenChooseOpponentPopup();
    void ResetListOpponent();  // the paid redraw
    // Takes the ticket and leads to the screen before the match. False if it was refused; the player has been told why.
    bool KickOff(const std::string& idOpponent, const struct DeckDataRanking& lineUp);

    Routine ShowWaitingNews();  // the reward, and when that has been seen the notice of a new arena

private:
    void OnCreate() override;
    void OnStart() override { OnOpenScreen(); }
    void OnUpdate() override;
    Routine OnOpenScreen();
    void OnRetry();
    Routine DownloadRewardData();
    // It ends with the loading marker hidden, whatever the answer. After a failure the last table stays.
    Routine DownloadDataAllUser(bool isCreateNew);
    void ShowTable();
    void ShowNoTable();
    Routine SaveResultMatch(int homeScore, int awayScore);
    const DataUser* Own() const;

    Routine DownloadOpponentData();
    DataOpponent DrawOpponents() const;
    void SaveOpponentData(const DataOpponent& dataOpponent);
    void ShowOpponents();

    void OnOpenBuyTicketPanel();
    void OnOpenHistoryPanel();
    void OnOpenGlobalRankPopup();
    void OnOpenRewardElementPopup();

    Ref<class LongList> listDataAllUser;
    Ref<Object> objectTable, loadingMarker, objectNoTable, objectResetRankingTime;
    Ref<class Text> seasonOverText;
    Ref<class UserDataElement> userDataElement;
    Ref<class RightUiRankingMode> rightUiRankingMode;
    Ref<class TopUiRankingMode> topUiRankingMode;
    Ref<class ChooseOpponentPopup> chooseOpponentPopup;
    Ref<class NotificationChangeEloPopup> notificationChangeEloPopup;
    Ref<class BuyTicketPanel> buyTicketPanel;
    Ref<class RewardPanel> rewardPanel;
    Ref<class DerankPopup> derankPopup;
    Ref<class HistoryRankingModePopup> historyRankingModePopup;
    Ref<class RewardInformationPopup> rewardInformationPopup;
    Ref<class GolobalRankingPopup> golobalRankingPopup;

    std::string _pathRoom;
    std::optional<DateTime> joinedDay;    // of UTC+7: at its end rooms may change
    std::optional<DateTime> nextResults;  // when the others in the table will have played on
    RoomTable _dataAllUserInOneTable;
    std::optional<DataOpponent> _dataOpponent;  // none until a set is in hand
    Routine opponentDownload;
    std::string kickedOffAgainst;                       // the older ladder plays the same kind of match: only one that began here is booked
    std::optional<RewardDataServer> _rewardDataServer;  // these two wait to be shown
    std::optional<PromoteRankNotice> _promoteRankNotice;
    RankingRewards::Type _typeReward = RankingRewardConfig::DailyReward;
    REFLECTED
};
