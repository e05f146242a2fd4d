// The quiz's popups are parts of its screen, which shows them; they hide themselves.
#pragma once
#include "scene/Component.h"

class QuizPanel : public Component {
public:
    void OnClosePanel();
    REFLECTED
};

// How a kind of question is played. It closes without a sound.
class TutorialMiniGamePanel : public Component {
public:
    void OnClosePanel() { object().SetActive(false); }
    REFLECTED
};

// Asks before a question in play is given up.
class WarningExitPanel : public QuizPanel {
public:
    void OnClickCloseButton();
    REFLECTED
};
