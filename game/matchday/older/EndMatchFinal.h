// The earlier summary after a match: the manager's experience bar, and seven lines of rewards. It only shows what was credited.
#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class FadingRows;
struct MatchOutcome;

// One line's count.
class EndReward : public Component {
public:
    void SetValue(int cnt);

private:
    Ref<Text> tmpValue;
    REFLECTED
};

class EndMatchFinal : public Component {
public:
    void RunFinal(const MatchOutcome& outcome);
    void SkipAnim();

private:
    Routine RunBar();
    void ShowLevel(int level);
    void ShowCount(int exp);

    Ref<Text> tmpTeamName, tmpLevel, tmpCountExp, tmpCountExpAdded;
    Ref<Image> logo, expCurrent, expAdded;
    Ref<FadingRows> objTotalReward;
    std::vector<Ref<EndReward>> lines;  // coins, the manager's experience, the pass's, the four training pools
    Ref<Object> btnContinue;
    int shownLevel = 1;
    Routine bar;
    REFLECTED
};
