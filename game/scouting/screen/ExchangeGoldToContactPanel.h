// Sells the tickets that a scout lacks, for gems. When all of them are bought the scout follows.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "ui/Text.h"

class ExchangeGoldToContactPanel : public Component {
public:
    void OnOpenPanel(ContactTypeEnum contactTypeEnum, int missingPartContact, int playersToScout);
    void OnClickConfirmButton();

private:
    void Describe(int amount);

    ContactTypeEnum kind = ContactTypeEnum::Standard_Contact;
    int missing = 0, players = 0;
    Ref<Text> titleText, descriptionText, quantityContactText;
    REFLECTED
};
