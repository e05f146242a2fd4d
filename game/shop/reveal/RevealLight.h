// The floodlight behind pack and cards: turning rays in a rarity's colour, and what bursts out of them.
#pragma once
#include "motion/Particles.h"
#include "shop/reveal/Rarity.h"
#include "ui/Image.h"

class RevealLight : public Component {
public:
    void Glow(Rarity rarity);   // the rarer, the brighter
    void Pulse(Rarity rarity);  // the same, with a ring
    void Burst(Rarity rarity);  // and sparks; for the two best a flash and confetti

private:
    void OnCreate() override;

    Ref<Image> rays, halo, ring, flash;
    Ref<Particles> sparks;
    std::vector<Ref<Particles>> confetti;
    REFLECTED
};
