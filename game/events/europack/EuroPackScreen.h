#pragma once
#include "shell/screens/BaseScreen.h"

class EuroOpenings;
class PlayerCardSquadlistScript;
struct Offer;

// The European pack: three of its cards on show, and the openings.
class EuroPackScreen : public BaseScreen {
public:
    void ClickBuyGold();  // asks first
    void OpenCardByGold();
    void OpenCardX1();
    void OpenCardX5();

private:
    void OnStart() override;
    void CheckBuy();
    void OpenPackEuro(const Offer& offer);

    std::vector<Ref<PlayerCardSquadlistScript>> list3Card;
    std::vector<Ref<EuroOpenings>> openings;  // on the screen, and beside the list of all cards
    REFLECTED
};
