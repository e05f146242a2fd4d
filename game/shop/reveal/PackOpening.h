// A closed pack: it drops in, and its light climbs from colour to colour, up to that of the best card inside. A tap may tear it at any
// time.
#pragma once
#include "motion/Tween.h"
#include "scene/Routine.h"
#include "shop/reveal/RevealLight.h"
#include "ui/Button.h"

class PackOpening : public Component {
protected:
    void Offer(std::vector<Rarity> steps);  // the last one is the best card's
    bool Tear();                            // false if it is open already

    Ref<RevealLight> light;
    Ref<Object> packCard, tmpTapOpen;

private:
    Routine ActiveCardPack();
    Routine BuildUp();
    void Shake(float degrees);

    Ref<Button> openCardPack;
    std::vector<Rarity> steps;
    Routine dropping, building;
    REFLECTED
};
