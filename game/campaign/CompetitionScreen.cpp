/*
 * Going back leaves the screen first, then reloads the career screen if there is one.
 */
#include "campaign/CompetitionScreen.h"

#include "shell/frames/ScreenFrame.h"
#include "shell/hub/CareerScreen.h"

COMPONENT(CompetitionScreen, BaseScreen, HANDLERS(Back))

void CompetitionScreen::Back() {
    Find<ScreenFrame>()->LeaveScreen();
    if (CareerScreen::Instance) CareerScreen::Instance->LoadData();
}
