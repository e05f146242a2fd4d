// The last page of a match: its record, the reward and rank, the players' experience. All three only show what was booked at full time.
#pragma once
#include "matchday/rules/MatchLogicManager.h"
#include "scene/Component.h"

class EndMatchRecord;
class EndMatchReward;
class PlayerLevelUpPanel;

class EndMatchScreen : public Component {
public:
    static inline Ref<EndMatchScreen> Instance;

    // At the final whistle, while this page is still hidden: books and pays the match, once. `time` is what the clock shows.
    void OnFullTime(const std::string& time);
    void NextStep();  // after the last one the match is left
    void Skip();      // to the end of the step's entrance
    void TakeShortcut(int screen);

    // The match is left: back to where it was started, or to the squad (0), the game plan (1), the market (2).
    Event<> onLeave;
    Event<int> onShortcut;

private:
    enum Step { Record, Reward, LevelUp, Left };
    void OnEnable() override;
    void ShowStep();

    Ref<EndMatchRecord> record;
    Ref<EndMatchReward> reward;
    Ref<PlayerLevelUpPanel> final;
    std::optional<MatchOutcome> outcome;
    std::string timeText;
    int _status = Record;
    REFLECTED
};
