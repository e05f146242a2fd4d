// The leaderboard's list, its rows, and the choice that a row offers.
#pragma once
#include "ranking/leaderboard/LeaderBoardElementRanking.h"
#include "scene/Component.h"

class LongList;

enum class FilerLeaderBoardEnum { None = -1, Global, Country };

class LeaderBoardElement : public Component {
public:
    // `isOwnRow` is the one below the list; the user's club in the list looks like the others.
    void SetUi(int rank, const LeaderBoardElementRanking& club, bool isOwnRow);
    void OnClickCompare();

private:
    Ref<Object> compareButton;
    LeaderBoardElementRanking shown;
    REFLECTED
};

class LeaderBoardRankPanel : public Component {
public:
    void OnClickFilterButton(int filter);
    void OnOpenLeaderBoard(FilerLeaderBoardEnum filter);

private:
    Ref<LongList> managerScrollRect;
    Ref<LeaderBoardElement> userElement;
    FilerLeaderBoardEnum currentFilter = FilerLeaderBoardEnum::None;
    REFLECTED
};

class ViewOptionPanelLeaderboard : public Component {
public:
    void OnOpenOptionPanel(Vec2 newPos, const LeaderBoardElementRanking& elementRanking);
    void OnCompare();
    void OnViewSquad();
    void OnClosePanel();

private:
    Ref<Object> holder;
    LeaderBoardElementRanking chosen;
    REFLECTED
};
