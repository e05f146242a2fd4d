#pragma once
#include "ui/Text.h"

// A player's training level on a plate.
class TrainingLevelPanel : public Component {
public:
    static inline Ref<TrainingLevelPanel> Instance;
    void SetFirstLoadLevel(int level) { tmpLevel->SetText(level); }
    void SetLevelTraining(int level) { SetFirstLoadLevel(level + 1); }  // the one that he is trained to

private:
    Ref<Text> tmpLevel;
    REFLECTED
};
