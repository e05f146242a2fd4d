/*
 * Fills the live page and leads it to the kick-off. OnCreate sets names, crests and tutorial
 * locks; Open then shows the figures, plays the logo wipe, waits until nothing holds the clock and
 * starts the MatchTimer. From then on MatchTimer calls back for score, figures, break, second half
 * and end. The crest images double as storage: Crest reads their pictures for the pitch logos, the
 * goal card and the player cards.
 */
#include "match/live/NewInMatchScreen.h"

#include "base/Texts.h"
#include "match/board/ControlBoardManager.h"
#include "match/board/TacticalHolder.h"
#include "match/live/EndSituationsAnimation.h"
#include "match/live/MatchTimer.h"
#include "match/live/SituationsManager.h"
#include "match/popups/PopupMatchController.h"
#include "match/popups/ScoreBoard.h"
#include "match/rules/MatchFigures.h"
#include "match/rules/MatchSides.h"
#include "shell/widgets/PairText.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/TutorialPlayerPrefef.h"

COMPONENT(NewInMatchScreen, Component,
          FIELDS(tmpScore, tmpHomeTeam, tmpAwayTeam, tmpHomePoss, tmpAwayPoss, tmpShots, tmpOnTarget, tmpCorners, imgHomeTeam, imgAwayTeam,
                 logoLeftPitchImage, logoRightPitchImage, imgHomePoss, btnSkip, btnPause, pauseLock, listBtn, ltLock, blockUiPanel,
                 linePressingObject, tacticalHolder, endSituationsAnimation)
              HANDLERS(OpenTacticalHolder, ChangeSubButtonStateTutorial, ChangePauseButtonStateTutorial, ChangeSkipButtonStateTutorial))

void NewInMatchScreen::OnCreate() {
    SetDataTeamInMatch();
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    for (const auto& button : listBtn) button->SetResponsive(steps.MatchStep_1);
    for (const auto& lock : ltLock) lock->SetActive(!steps.MatchStep_1);
    // Pausing needs both tutorial steps done, while the buttons in listBtn open after the first.
    ChangePauseButtonStateTutorial(steps.MatchStep_1 && steps.MatchStep_2);
}

Routine NewInMatchScreen::Open() {
    ShowScore();
    ShowFigures();
    // Has to run before DoStart, since it chooses the dot on the ball and begins the strengths
    // that the clock asks for.
    SituationsManager::Instance->FirstInitData();
    co_await Seconds{0.75};
    ShowIntro();
    // The wipe takes 0.5 + 1 + 0.45 = 1.95 seconds, so it is over before the clock can start. A
    // hold set in the meantime, for instance by the tutorial, delays the start further.
    co_await Seconds{2};
    while (MatchTimer::Instance->Clock().IsHeld()) co_await NextFrame{};
    MatchTimer::Instance->DoStart();
}

void NewInMatchScreen::SetDataTeamInMatch() {
    const MatchSide user = MatchSides::User(), opponent = MatchSides::Opponent();
    tmpHomeTeam->SetText(Texts::Format("{0} (You)", user.name));
    tmpAwayTeam->SetText(opponent.name);
    imgHomeTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(user.id));
    imgAwayTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(opponent.id));
    // Comes last, because Crest returns the pictures that were set just above.
    SetLogoInPitch(true);
}

// Each crest lies in the half that its club defends.
void NewInMatchScreen::SetLogoInPitch(bool userAttacksRight) {
    logoLeftPitchImage->SetPicture(Crest(userAttacksRight));
    logoRightPitchImage->SetPicture(Crest(!userAttacksRight));
}

void NewInMatchScreen::ShowScore() { tmpScore->SetText(ScoreBoard::ScoreText()); }

void NewInMatchScreen::ShowFigures() {
    const auto& [home, away] = MatchFigures::Current();
    tmpHomePoss->SetText(home.possession);
    tmpAwayPoss->SetText(away.possession);
    // Before the home side's first pass the bar rests at half instead of showing a share; later a
    // possession of 55 fills 0.55 of it.
    Tween::Fill(imgHomePoss, home.passes ? static_cast<float>(home.possession) / 100 : 0.5f, 0.45).Ease(Ease::OutCubic);
    tmpShots->SetText(PairText(home.shots, away.shots));
    tmpOnTarget->SetText(PairText(home.shotsOnTarget, away.shotsOnTarget));
    tmpCorners->SetText(PairText(home.cornerKicks, away.cornerKicks));
}

void NewInMatchScreen::ShowIntro() { endSituationsAnimation->StartOnEnable(); }

void NewInMatchScreen::ShowPressingLine(float x) {
    Tween::MoveX(linePressingObject, x, 0.15);
    // InQuint keeps the line bright for long and drops it at the end: halfway, at 0.75 seconds,
    // only 0.5^5, about 3 percent, of the fade is done.
    Tween::Fade(linePressingObject, 0, 1.5).From(1.0f).Ease(Ease::InQuint);
}

void NewInMatchScreen::OpenTacticalHolder() { tacticalHolder->OnOpenTacticalHolder(); }

void NewInMatchScreen::SecondHalf() {
    // BreakTime closed the skip button; it opens again only for a user who has finished the first
    // tutorial step.
    ChangeSkipButtonStateTutorial(TutorialPlayerPrefef::GetTutorialData().MatchStep_1);
    SetLogoInPitch(false);
    ControlBoardManager::Instance->ChangeEnds();
}

void NewInMatchScreen::ChangePauseButtonStateTutorial(bool state) {
    btnPause->SetResponsive(state);
    pauseLock->SetActive(!state);
}

void NewInMatchScreen::ChangeSubButtonStateTutorial(bool state) {
    // Button and lock are paired by their place at the end of each list, so both lists need at
    // least one entry and the same order.
    listBtn.back()->SetResponsive(state);
    ltLock.back()->SetActive(!state);
}

void NewInMatchScreen::OnPause(bool paused) {
    // With the clock already held or not yet started there is nothing to pause, so no popup is put
    // on top.
    if (paused && MatchTimer::Instance->Clock().IsRunning()) PopupMatchController::Instance->OpenPopup("Pause");
}
