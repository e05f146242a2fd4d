#pragma once
#include "shell/screens/BaseScreen.h"

class DrawQuestion;
class EuroOpenings;
class PlayerCardSquadlistScript;

// The European pack: three of its cards on show, and the openings.
class EuroPackScreen : public BaseScreen {
public:
    // These ask first.
    void ClickBuyGold();
    void OpenCardX1();
    void OpenCardX5();
    void OpenPackEuro();

private:
    void OnStart() override;
    void CheckBuy();

    std::vector<Ref<PlayerCardSquadlistScript>> list3Card;
    std::vector<Ref<EuroOpenings>> openings;  // on the screen, and beside the list of all cards
    Ref<DrawQuestion> question;
    REFLECTED
};
