#include "shop/reveal/RevealLight.h"

#include "motion/Tween.h"

COMPONENT(RevealLight, Component, FIELDS(rays, halo, ring, flash, sparks, confetti))

void RevealLight::OnCreate() { Tween::Rotate(rays, -360, 60).Ease(Ease::Linear).Repeat(); }

void RevealLight::Glow(Rarity rarity) {
    const float size = 0.68f + 0.08f * static_cast<float>(rarity);
    for (const auto& part : {rays, halo}) {
        Tween::Tint(part, Rarities::Light(rarity), 0.2);
        Tween::Scale(part, size, 0.35).Ease(Ease::OutBack);
    }
}

void RevealLight::Pulse(Rarity rarity) {
    Glow(rarity);
    ring->SetColor(Rarities::Light(rarity));
    Tween::Scale(ring, 2.2f, 0.55).From(0.6f).Ease(Ease::OutCubic);
    Tween::Fade(ring, 0, 0.55);
}

void RevealLight::Burst(Rarity rarity) {
    Pulse(rarity);
    sparks->Start();
    if (rarity < Rarity::Purple) return;
    flash->SetColor(WithOpacity(Rarities::Light(rarity), 0.6f));
    Tween::Fade(flash, 0, 0.45);
    for (const auto& cannon : confetti) cannon->Start();
}
