// The global ranking of clubs, as it was downloaded. From a row the player compares that club with his own, or looks at its squad.
#pragma once
#include "ranking/leaderboard/LeaderBoardElementRanking.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class CompareLeaderBoardPanel;
class DetailControlPanel;
class LeaderBoardRankPanel;
class ViewOptionPanelLeaderboard;
struct ControlExplanation;

class LeaderBoardScreen : public BaseScreen {
public:
    static inline Ref<LeaderBoardScreen> Instance;

    const std::vector<LeaderBoardElementRanking>& LIST_LEADER_BOARD_RANKING() const { return _listLeaderBoardRanking; }
    const LeaderBoardElementRanking& USER_RANKING() const { return userRanking; }

    void OnOpenViewOptionPanel(Vec2 newPos, const LeaderBoardElementRanking& awayElement);
    void OnOpenComparePanel(const LeaderBoardElementRanking& awayElement);
    void OnCloseComparePanel();
    void OnOpenDetailScreen(const LeaderBoardElementRanking& awayElement);
    void OnOpenDetailControl(const ControlExplanation& explanation, Vec2 position);
    void OnCloseScreen();  // the comparison first, if it is open

private:
    void OnStart() override;
    void InitListLeaderBoardRanking();

    Ref<LeaderBoardRankPanel> leaderBoardRankPanel;
    Ref<CompareLeaderBoardPanel> compareLeaderBoardPanel;
    Ref<DetailControlPanel> detailControlPanel;
    Ref<ViewOptionPanelLeaderboard> viewOptionPanelLeaderboard;
    Template detailTemplate;
    std::vector<LeaderBoardElementRanking> _listLeaderBoardRanking;
    LeaderBoardElementRanking userRanking;
    REFLECTED
};
