#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ButtonSwitch;
class ClubsMatchDaySeasonLeague;
class ConfirmMatchPopUp;
class Countdown;
class DivisionLevelUpPanel;
class DivisonPanelUiManager;
class EndMatchResultScorePanel;
class EndMatchUiController;
class ExternalAtributeUi;
class LeagueTableLeaderBoardPanel;
class MatchesPanelUi;

// The season league. Its main page has the next fixture and the time until its window opens or shuts; the division, the tables and the
// last match take that page's place. A played match leads on to the day's results, and those to the division.
class SeasonLeagueScreen : public BaseScreen {
public:
    void Back();  // one step: to the main page, and from there out
    void OnBackMainPanel();
    void OnOpenConfirmPopUp();
    void EnableMatchSeasonLeague();
    void OpOpenMatchesPanel();
    void OnOpenLatestMatchResult();
    void OnOpenAllMatchResultScorePanel();
    void OnCloseAllMatchResultScorePanel();
    void OnOpenDivisionPanel(bool isEndMatch);
    void OnOpenLeagueTablePanel();
    void OnOpenGamePlanScreen();

private:
    void OnStart() override;
    void OnPhaseEnd();
    void ShowMatchDay();
    void AskForMatch();
    void ShowPage(Object& page);
    void ShowPromotion();  // once, if there was one

    bool isAfterMatch = false;  // from the match until the division has been shown

    Ref<Object> mainPanelUi, missNote;
    Ref<ClubsMatchDaySeasonLeague> clubsMatchDaySeasonLeague;
    Ref<ExternalAtributeUi> externalAtributeUi;
    Ref<Countdown> timeText;
    Ref<ButtonSwitch> btnPlay;
    Ref<Text> phaseText, divisionNameText;
    Ref<Image> divisionIconImage;
    Ref<ConfirmMatchPopUp> confirmMatchPopUp;
    Ref<MatchesPanelUi> matchesPanelUi;
    Ref<EndMatchResultScorePanel> endMatchResultScorePanel;
    Ref<LeagueTableLeaderBoardPanel> leagueTableLeaderBoardPanel;
    Ref<DivisonPanelUiManager> divisionPanelUiManager;
    Ref<DivisionLevelUpPanel> divisionLevelUpPanel;
    Ref<EndMatchUiController> endMatchUiController;
    REFLECTED
};
