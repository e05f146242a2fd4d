// The second step after a match: its points and rank, and what it earned.
#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CoachDivisionPanel;
class FadingRows;
class PopupBreakdownPoint;
class RankedRewards;
struct MatchOutcome;
struct MatchReward;

class EndMatchReward : public Component {
public:
    // Call this before SkipAnim, as it starts the animations and the timer that SkipAnim ends.
    void RunReward(const MatchOutcome& outcome);
    // Finishes both animations at once. OfferSkip comes here too when its time is up.
    void SkipAnim();
    // Opens the popup whose figures RunReward has filled, so it has to come after that.
    void ShowBreakdown();

private:
    void SetPanelWinLoseGame(const MatchOutcome& outcome);
    void SetRankLine(const MatchOutcome& outcome);
    void SetUiReward(const MatchReward& reward);
    Routine OfferSkip();

    Ref<Object> objWinGame, objLoseGame, objVictory, objTut, objNoReward, btnSkip;
    Ref<Text> tmpHeader, txtLose, rankText, nameClubText;
    Ref<Image> clubImage;
    Ref<RankedRewards> rankedPanel;
    Ref<FadingRows> itemRandom;
    Ref<CoachDivisionPanel> coachPanel;
    Ref<PopupBreakdownPoint> popupInfo;
    // The running timer. It is held here so that it can be stopped from outside the routine.
    Routine skipOffer;
    REFLECTED
};
