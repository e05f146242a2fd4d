/*
 * Hides a popup with a click sound, and passes the exit warning's confirmation on to the quiz
 * screen, which does the actual closing.
 */
#include "events/quiz/panels/QuizPanel.h"

#include "events/quiz/MiniGameScreen.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(QuizPanel, Component, HANDLERS(OnClosePanel))
COMPONENT(TutorialMiniGamePanel, Component, HANDLERS(OnClosePanel))
COMPONENT(WarningExitPanel, QuizPanel, HANDLERS(OnClickCloseButton))

void QuizPanel::OnClosePanel() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}

void WarningExitPanel::OnClickCloseButton() { MiniGameScreen::Instance->OnCloseScreenConfirm(); }
