// What a card can show over its player: his condition or his energy, and the club, nation or league that he shares with a chemistry.
#pragma once
#include "ui/Image.h"

class CardViews : public Component {
public:
    enum View { Condition = 1, Energy, Main };
    void Show(int view, int playerId);
    // The type is one of Chemistry::Type.
    void ActiveChemistry(int type, int id, int playerId);
    void DeActiveChemistry() { imgChemistry->object().SetActive(false); }

    void SetSliderStamina(int val);
    void SetValueEnergy(int energy);

private:
    Ref<Object> objCondition, objEnergy;
    Ref<Image> imgCondition, sliderStamina, imgBarEnergy, imgChemistry;
    REFLECTED
};
