#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ButtonSwitch;
class Countdown;
class GroundStrip;
class HomeTopPanel;
class MatchDayLeague;
class Pager;
class RankLeagueController;

// The daily league: the day's three fixtures as pages, to be played in their order, beside the table.
class LeagueScreen : public BaseScreen {
public:
    static inline Ref<LeagueScreen> instance;

    void LoadData(int = 0);
    bool Reload() override;
    void OnUncovered() override;  // the page that was turned to stays
    void SetIdMatch();            // selects the fixture of the page that is shown
    void ClickLeft() { TurnPage(-1); }
    void ClickRight() { TurnPage(1); }
    void GoToPrepare();
    void UpdateRank();
    void SetIsKickOffAfterEndMatch();
    void LoadDataResource();

private:
    enum class CardState { Locked = -1, Next, Played };
    struct Card {
        int fixture, rival;
        CardState state;
    };

    void OnCreate() override { instance = this; }
    void OnStart() override;
    void LoadCards();
    int MatchesLeft() const;  // of the day
    void TurnPage(int by);
    void SetKickOff();
    void CheckTimeReset();

    std::vector<Card> cards;
    int shown = 0;

    Ref<HomeTopPanel> topPanel;
    Ref<Pager> pageTeams;
    std::vector<Ref<MatchDayLeague>> matchDays;
    std::vector<Ref<Image>> listDot;
    std::vector<Ref<Object>> listObjLeftRight, listObjButtonAndTime;
    Ref<GroundStrip> ground;
    Ref<RankLeagueController> panelRank;
    Ref<ButtonSwitch> btnKickOff;
    Ref<Text> txtDay, txtTimeMatchRemain;
    Ref<Countdown> txtTimeRemain;
    REFLECTED
};
