#include "shop/reveal/RevealLight.h"

#include "motion/Tween.h"

COMPONENT(RevealLight, Component, FIELDS(rays, halo, ring, flash, sparks, confetti))

// With each new card the rays turn on a little, and come to rest.
static void TurnRays(const Ref<Image>& rays) { Tween::Rotate(rays, rays->rect().Rotation() - 24, 5).Ease(Ease::OutSine); }

void RevealLight::OnCreate() { TurnRays(rays); }

// The pictures keep their size: at each new one they would be drawn again, and they are large.
void RevealLight::Glow(Rarity rarity) {
    TurnRays(rays);
    for (const auto& part : {rays, halo}) {
        Tween::Tint(part, Rarities::Light(rarity), 0.2);
        Tween::Fade(part, 0.4f + 0.15f * static_cast<float>(rarity), 0.2);
    }
}

void RevealLight::Pulse(Rarity rarity) {
    Glow(rarity);
    ring->object().SetActive(true);
    ring->SetColor(Rarities::Light(rarity));
    Tween::Scale(ring, 2.2f, 0.55).From(0.6f).Ease(Ease::OutCubic);
    Tween::Fade(ring, 0, 0.5).Then([this] { ring->object().SetActive(false); });
}

void RevealLight::Burst(Rarity rarity) {
    Pulse(rarity);
    sparks->Start();
    if (rarity < Rarity::Purple) return;
    flash->SetOpacity(0.7f);
    Tween::Fade(flash, 0, 0.35);
    for (const auto& cannon : confetti) cannon->Start();
}
