// Before the kick-off every player's form of the day is told, one by one.
#pragma once
#include "data/lineup/LineUp.h"
#include "scene/Routine.h"
#include "ui/Button.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// One player's row. Face, name and position are set at once; the picture and name of his condition
// follow when the wait is over.
class PlayerConditionSummaryElement : public Component {
public:
    void SetUi(const PlayerMatch& player, bool inPitch);
    bool IsReady() const { return reveal.IsDone(); }

private:
    Routine Reveal(int grade);
    Ref<Image> facePlayerImage, conditionImage;
    Ref<Text> namePlayerText, nameConditionText, positionText;
    // The running wait, which IsReady looks at.
    Routine reveal;
    REFLECTED
};

class PlayerConditionSummaryPanel : public Component {
public:
    void OnOpenPanel();
    void ClosePanel();

private:
    Routine CountReady();
    void MoveButtonConfirmOnStart();
    Ref<Object> list;
    Template pbRow;
    Ref<Text> totalPlayerReadyText;
    Ref<Button> confirmButton;
    // The starters first, then the bench. CountReady holds the confirm button back until each of
    // these is ready.
    std::vector<Ref<PlayerConditionSummaryElement>> _listElements;
    REFLECTED
};
