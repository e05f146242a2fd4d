/*
 * Runs the season league's screen: it loads the data, switches between four pages and opens panels
 * and pop-ups besides them. After a match the user is led along a path: the match's result, all
 * results of that day, then the division page with a promotion if there is one. isAfterMatch marks
 * that path from EnableMatchSeasonLeague until OnCloseAllMatchResultScorePanel clears it, and it
 * changes what Back and the end of a phase do. On that path CalculateResultMatchDay waits until
 * the day's results have been filled in.
 */
#include "leagues/season/screen/SeasonLeagueScreen.h"

#include "base/Texts.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "leagues/season/screen/DivisonPanelUiManager.h"
#include "leagues/season/screen/EndMatchUiController.h"
#include "leagues/season/screen/LeagueTableLeaderBoardPanel.h"
#include "leagues/season/screen/MainPanelUi.h"
#include "leagues/season/screen/MatchesPanelUi.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "shell/frames/ScreenFrame.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Countdown.h"
#include "shell/widgets/Overlay.h"

COMPONENT(SeasonLeagueScreen, BaseScreen,
          FIELDS(mainPanelUi, clubsMatchDaySeasonLeague, externalAtributeUi, timeText, phaseText, missNote, btnPlay, divisionNameText,
                 divisionIconImage, confirmMatchPopUp, matchesPanelUi, endMatchResultScorePanel, leagueTableLeaderBoardPanel,
                 divisionPanelUiManager, divisionLevelUpPanel, endMatchUiController)
              HANDLERS(Back, OnBackMainPanel, OnOpenConfirmPopUp, OpOpenMatchesPanel, OnOpenLatestMatchResult,
                       OnOpenAllMatchResultScorePanel, OnCloseAllMatchResultScorePanel, OnOpenDivisionPanel, OnOpenLeagueTablePanel,
                       OnOpenGamePlanScreen))

static SeasonLeagueDataManager& Data() { return *SeasonLeagueDataManager::Instance; }

void SeasonLeagueScreen::OnStart() {
    // The data has to be loaded before the calls below read it.
    Data().Load();
    Data().onPhaseEnd.Add(*this, [this] { OnPhaseEnd(); });
    ShowMatchDay();
    ShowPromotion();
}

void SeasonLeagueScreen::OnPhaseEnd() {
    if (isAfterMatch) return ShowMatchDay();  // the results that he is led through stay
    // The results are worked out before anything is filled again, so what is open shows the new
    // state. Hidden pages are skipped, since opening them fills them anyway.
    Data().CalculateResultMatchDay();
    ShowMatchDay();
    if (confirmMatchPopUp->IsActive()) AskForMatch();
    if (matchesPanelUi->IsActive()) matchesPanelUi->OnOpenMatchesPanel();
    if (endMatchResultScorePanel->IsActive()) endMatchResultScorePanel->OnOpenMatchesPanel();
    if (leagueTableLeaderBoardPanel->IsActive()) leagueTableLeaderBoardPanel->Refresh();
    if (divisionPanelUiManager->IsActive()) divisionPanelUiManager->OnOpenPanel(false);
    if (endMatchUiController->IsActive()) endMatchUiController->OnOpenMatchResultEndMatch(false);
}

void SeasonLeagueScreen::ShowMatchDay() {
    const EDivision division = SeasonLeagueCoeffiction::GetDivisionForExperience(Data().DIVISION_PLAYER().CurrentExpDivision);
    clubsMatchDaySeasonLeague->SetUi(Data().FixtureOfUser(Data().NextToPlay()), Data().LIST_MATCH_LEAGUE(), Data().IsOver());
    externalAtributeUi->SetUi(Data().EXTERNAL_CONDITION_MATCH_DAY());
    divisionNameText->SetText(SeasonLooks::NameOf(division));
    divisionIconImage->SetPicture(SeasonLooks::IconOf(division));
    // The playing window is tested first. Outside it, the text depends on whether the season is
    // over or another match is to come.
    phaseText->SetKey(Data().IN_TIME_VALID() ? "Time left to play" : Data().IsOver() ? "Next season begins in" : "Next match in");
    missNote->SetActive(!Data().IsOver());
    timeText->StartOnDevice(Data().PhaseEnd());
    btnPlay->Label()->SetKey(Data().IN_TIME_VALID() ? "Play" : "Opens at 14:00");
    if (Data().IN_TIME_VALID())
        btnPlay->SwitchToYellow();
    else
        btnPlay->SwitchToGray();
}

void SeasonLeagueScreen::ShowPage(Object& page) {
    // Pages are compared by address, so the given one is switched on and the other three off. The
    // pop-ups and the two match lists aren't among them and stay as they are.
    for (Object* other :
         {mainPanelUi.Get(), &leagueTableLeaderBoardPanel->object(), &divisionPanelUiManager->object(), &endMatchUiController->object()})
        other->SetActive(other == &page);
}

void SeasonLeagueScreen::Back() {
    if (mainPanelUi->IsActive()) return Find<ScreenFrame>()->LeaveScreen();
    // After a match, going back leads on to the day's results instead, so that the division page
    // isn't skipped.
    if (isAfterMatch) return OnOpenAllMatchResultScorePanel();
    OnBackMainPanel();
}

void SeasonLeagueScreen::OnBackMainPanel() {
    SoundMaster::SoundClick();
    ShowPage(*mainPanelUi);
}

void SeasonLeagueScreen::OnOpenConfirmPopUp() {
    SoundMaster::SoundClick();
    confirmMatchPopUp->object().SetActive(true);
    AskForMatch();
}

void SeasonLeagueScreen::AskForMatch() {
    // OnPhaseEnd asks again while the pop-up is open, so a question turns into a notice once the
    // window has shut, and a notice into a question once it opens.
    if (Data().IN_TIME_VALID())
        confirmMatchPopUp->SetUi("Are you Ready?", "Your team plays it at once with your game plan.",
                                 [this] { EnableMatchSeasonLeague(); });
    else
        confirmMatchPopUp->SetUi("Out of game time!", "One match a day, between 14:00 and 14:30.", {});
}

void SeasonLeagueScreen::EnableMatchSeasonLeague() {
    // The window may have shut while the question was waiting.
    if (!Data().PlayMatchOfToday()) return Overlay::Notice(Texts::Find("Out of game time!"));
    isAfterMatch = true;
    ShowMatchDay();
    ShowPage(endMatchUiController->object());
    endMatchUiController->OnOpenMatchResultEndMatch(true);
}

void SeasonLeagueScreen::OpOpenMatchesPanel() {
    SoundMaster::SoundClick();
    matchesPanelUi->OnOpenMatchesPanel();
}

void SeasonLeagueScreen::OnOpenLatestMatchResult() {
    SoundMaster::SoundClick();
    ShowPage(endMatchUiController->object());
    endMatchUiController->OnOpenMatchResultEndMatch(false);
}

// Filled first: after a match it is that match's day that the player wants to see, not the next.
void SeasonLeagueScreen::OnOpenAllMatchResultScorePanel() {
    OnBackMainPanel();
    endMatchResultScorePanel->OnOpenMatchesPanel();
    // This makes up for the calculation that OnPhaseEnd leaves out while isAfterMatch is set.
    Data().CalculateResultMatchDay();
}

void SeasonLeagueScreen::OnCloseAllMatchResultScorePanel() {
    endMatchResultScorePanel->object().SetActive(false);
    // The flag is read and cleared in one step, so only the first closing after a match goes on to
    // the division page. At other times the panel is just hidden.
    if (std::exchange(isAfterMatch, false)) OnOpenDivisionPanel(true);
}

void SeasonLeagueScreen::OnOpenDivisionPanel(bool isEndMatch) {
    SoundMaster::SoundClick();
    ShowPage(divisionPanelUiManager->object());
    divisionPanelUiManager->OnOpenPanel(isEndMatch);
    ShowPromotion();
}

void SeasonLeagueScreen::ShowPromotion() {
    // This is asked at the start and at each opening of the division page. The panel gets the
    // stored division, while ShowMatchDay works out its own from the points.
    if (Data().TakePromotion()) divisionLevelUpPanel->OnOpenPanel(static_cast<EDivision>(Data().DIVISION_PLAYER().CurrentDivision));
}

void SeasonLeagueScreen::OnOpenLeagueTablePanel() {
    // There is no click sound here because OnOpenPage plays it.
    ShowPage(leagueTableLeaderBoardPanel->object());
    leagueTableLeaderBoardPanel->OnOpenPage(LeagueTableLeaderBoardPanel::Clubs);
}

void SeasonLeagueScreen::OnOpenGamePlanScreen() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("GamePlanScreen");
}
