// The strategy buttons under the pitch, and the announcements of both sides beside it. Those of the rival change nothing in the match.
#pragma once
#include "scene/Routine.h"

class ControlBoardButton;
class ControlBoardSlider;
class TacticalElementInMatch;

class ControlBoardManager : public Component {
public:
    static inline Ref<ControlBoardManager> Instance;

    Routine ShowOnStartGame();
    void ShowRandomEffectOther();
    void SetCsState();  // the strengths were measured
    void ChangeEnds();

    void OnClickControlBoardButton(int category);
    void SetNotActiveAllControlBoard();
    void ChangeAreaAttackButtonStateTutorial(bool state);
    void Choose(int category, int option);

private:
    struct Announcement {
        int category, option;
        std::optional<int> value;
    };
    struct Strip {
        std::deque<Announcement> waiting;
        Routine announcing;
    };
    void OnCreate() override;
    void ShowChoices();
    void AddNewNotification(bool isUsers, Announcement announcement);
    Routine StartNotify(bool isUsers);
    Routine CloseSoon();                          // once a choice was seen
    int ValueOf(int category, int option) const;  // what the coach adds for it

    std::vector<Ref<ControlBoardButton>> listControlBoardButtons;
    std::vector<Ref<TacticalElementInMatch>> listTactical, listTacticalOther;  // the first of each is for the strength
    Ref<ControlBoardSlider> sliderControlObject;
    Ref<Object> panelCloseAll;
    std::vector<int> choices, values;
    int tactic = 0;
    Strip own, other;
    Routine closing;
    REFLECTED
};
