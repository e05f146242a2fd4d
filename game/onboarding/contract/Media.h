// The press conference: twice a reporter asks, the player picks one of three answers, and the manager gives it. No answer counts.
#pragma once
#include "base/Event.h"
#include "scene/Routine.h"
#include "ui/Button.h"

class Media : public Component {
public:
    void SetAns(int idx);  // 1 or 2; any other is the third
    void NextStep();

private:
    void OnCreate() override;
    void ShowStep();
    Routine ActiveInteractableSkipButton();

    std::vector<Ref<Object>> steps;  // reporter, question and answer, twice
    std::vector<Ref<Text>> tmpAns;
    Ref<Text> objName;
    Ref<Button> btnSkip;
    Ref<Object> questionView, answerView;
    Event<> eventNextStep;
    int _count = 0, _idxAns = 0;
    REFLECTED
};
