// The eight players of whom a new manager signs one as his captain.
#pragma once
#include "ui/Layout.h"

class ConfirmCaptainTutorial;
class PlayerCardSquadlistScript;
class PlayerInformationTutorial;

class GeneraterCaptainTutorial : public Component {
public:
    void OnClickPlayerCard(Ref<Object> transformChosen);
    void EventSelect();  // asks about the highlighted one

private:
    void OnStart() override { GenerateCaptain(); }
    void GenerateCaptain();
    void SetActiveOnlyButtonChosen(int index);

    Template pbCard;
    Ref<Object> parentCaptainCard;
    Ref<PlayerInformationTutorial> playerInformationTutorial;
    Ref<ConfirmCaptainTutorial> confirmCaptainTutorial;
    int chosenId = 0;
    REFLECTED
};
