#pragma once
#include "ui/Button.h"

class PlayerConditionSummaryPanel;

// The game plan of a match: its first page, a popup during play, and again at half-time.
class GamePlanMatch : public Component {
public:
    static inline Ref<GamePlanMatch> Instance;

    void OnOpenGamePlaneBreakTime();
    void ClickMain();
    void Back();
    void SetTimeToNext();  // straight into the second half

    // Whether this match begins with an advertisement; it counts the match.
    static bool TakeAdTurn();

private:
    void OnEnable() override;
    void OnStart() override;

    Ref<Button> btnReady;
    Ref<Object> objTimeToNext, btnQuickBuild;  // one in the other's place
    Ref<PlayerConditionSummaryPanel> playerConditionSummaryPanel;
    REFLECTED
};
