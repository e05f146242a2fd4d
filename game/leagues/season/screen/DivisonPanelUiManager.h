// The page of the user's division: how far he has come in it, and the season's matches that brought him there.
#pragma once
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class Animator;
class CountBar;
class LongList;
class SeasonClubFace;

// The congratulation on a promotion.
class DivisionLevelUpPanel : public Component {
public:
    void OnOpenPanel(EDivision division);

private:
    Routine ProgressEffect();

    Ref<Text> divisionText, descriptionText;
    Ref<Image> imageDivision;
    Ref<Animator> rankUpAnimator;
    REFLECTED
};

class ProgressDivisionLeftUi : public Component {
public:
    void SetUpOnOpen(bool isAfterMatch);

private:
    Ref<Text> dayRemainText, divisionNameText, currentExpDivisionText, currentBonusExpDivisionText, currentTargetExpDivisionText;
    Ref<CountBar> progress;
    Ref<Image> divisionIconImage;
    REFLECTED
};

// One match of the user's.
class HistoryDivisionElement : public Component {
public:
    struct Match {
        int result, opponent, goals, goalsAgainst;
        EDivision division;  // by the points that he had then
    };
    void SetUi(const Match& match);

private:
    Ref<Text> resultText, scoreText;
    Ref<SeasonClubFace> opponent;
    Ref<Image> divisionImage;
    REFLECTED
};

class DivisionMiddllePanel : public Component {
public:
    void OnOpenPanel();

private:
    Ref<LongList> history;
    Ref<Object> noticeNoHistory;
    Ref<Text> winsText, drawText, lossText;
    REFLECTED
};

class DivisonPanelUiManager : public Component {
public:
    void OnOpenPanel(bool isEndMatch);

private:
    Ref<ProgressDivisionLeftUi> progressDivisionLeftUi;
    Ref<DivisionMiddllePanel> divisionMiddllePanel;
    REFLECTED
};
