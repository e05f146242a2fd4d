// What moves in the press conference.
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"

// The question, then its three answers; they can be tapped when all are there.
class QuesAnim : public Component {
    void OnCreate() override { ShowAns(); }
    Routine ShowAns();
    Ref<Group> objQues;
    std::vector<Ref<Group>> objAns;
    REFLECTED
};

// The reporter, his name and his question slide in.
class InterAnim : public Component {
public:
    void StopAnim() { StopRoutines(); }

private:
    void OnCreate() override { ShowAnim(); }
    Routine ShowAnim();
    Ref<Group> objInter, objName, objQues;
    int role = 1;  // -1 for one who stands on the right
    float interPosX = -700, namePosX = 550, questionPosX = 950;
    REFLECTED
};

// The photographers.
class FlashScript : public Component {
    void OnUpdate() override;
    Routine RunFlash();
    std::vector<Ref<Object>> flashes;
    double _timeFlash = 0;
    REFLECTED
};
