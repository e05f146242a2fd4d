// The live page: clubs, score and buttons around the pitch, and the way from its appearance to the kick-off.
#pragma once
#include "scene/Routine.h"
#include "ui/Button.h"
#include "ui/Text.h"

class EndSituationsAnimation;
class TacticalHolder;

class NewInMatchScreen : public Component {
public:
    static inline Ref<NewInMatchScreen> Instance;

    const Picture& Crest(bool isHome) const { return (isHome ? imgHomeTeam : imgAwayTeam)->GetPicture(); }
    void ShowScore();
    void ShowFigures();
    void ShowIntro();  // the logo wipe
    void ShowPressingLine(float x);
    void OpenTacticalHolder();

    void BreakTime() { ChangeSkipButtonStateTutorial(false); }
    void SecondHalf();
    void EndTime() { blockUiPanel->SetActive(true); }

    void ChangeSubButtonStateTutorial(bool state);
    void ChangePauseButtonStateTutorial(bool state);
    void ChangeSkipButtonStateTutorial(bool state) { btnSkip->SetResponsive(state); }

private:
    void OnCreate() override;
    void OnStart() override { Open(); }
    void OnPause(bool paused) override;
    Routine Open();
    void SetDataTeamInMatch();
    void SetLogoInPitch(bool userAttacksRight);

    Ref<Text> tmpScore, tmpHomeTeam, tmpAwayTeam, tmpHomePoss, tmpAwayPoss, tmpShots, tmpOnTarget, tmpCorners;
    Ref<Image> imgHomeTeam, imgAwayTeam, logoLeftPitchImage, logoRightPitchImage, imgHomePoss;
    Ref<Button> btnSkip, btnPause;
    std::vector<Ref<Button>> listBtn;  // closed during the first match; the last is for substitutions
    std::vector<Ref<Object>> ltLock;
    Ref<Object> pauseLock, blockUiPanel, linePressingObject;
    Ref<TacticalHolder> tacticalHolder;
    Ref<EndSituationsAnimation> endSituationsAnimation;
    REFLECTED
};
