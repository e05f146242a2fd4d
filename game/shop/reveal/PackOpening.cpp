/*
 * Runs a closed pack until it is torn. Offer starts two routines side by side, one for the pack's
 * fall and hovering, one for the light's climb through the steps, and keeps them so that Tear can
 * stop them wherever they are. Offer needs at least one step, since both BuildUp and Tear read the
 * last.
 */
#include "shop/reveal/PackOpening.h"

#include "shell/sound/SoundMaster.h"

COMPONENT(PackOpening, Component, FIELDS(light, packCard, tmpTapOpen, openCardPack))

void PackOpening::Offer(std::vector<Rarity> value) {
    steps = std::move(value);
    openCardPack->object().SetActive(true);
    packCard->SetActive(true);
    tmpTapOpen->SetActive(true);
    light->Glow(Rarity::Grey);
    dropping = ActiveCardPack();
    building = BuildUp();
}

Routine PackOpening::ActiveCardPack() {
    Tween::MoveY(packCard, 0, 0.75).From(1100).Ease(Ease::Linear);
    co_await Seconds{1};
    Tween::MoveY(packCard, 30, 1.25).BackAndForth();
}

// Each step makes the player wait a little longer, and hope for one more.
Routine PackOpening::BuildUp() {
    // As long as the fall takes, so the drop sound of the first step meets the landing.
    co_await Seconds{0.75};
    for (std::size_t i = 0; i < steps.size(); i++) {
        const float strength = static_cast<float>(steps[i]);
        SoundMaster::SoundClick(i == 0 ? UiSound::Drop : UiSound::QuizStep);
        light->Pulse(steps[i]);
        // Strength is the rarity's number: Grey shakes by 2 degrees and waits 0.35 s, Yellow
        // shakes by 8 and waits 0.67 s.
        Shake(2 + 1.5f * strength);
        Tween::Scale(packCard, 1 + 0.03f * strength, 0.3).From(1.1f + 0.03f * strength).Ease(Ease::OutBack);
        Tween::Tint(packCard->FindChild("seam")->Find<Image>(), Rarities::Light(steps[i]), 0.2);
        co_await Seconds{0.35 + 0.08 * strength};
    }
    for (int shakes = 0; shakes < 4 && steps.back() >= Rarity::Purple; shakes++) {  // it can hardly hold him
        co_await Seconds{0.9};
        Shake(3);
    }
}

void PackOpening::Shake(float degrees) {
    Tween::Number(*this, 0, 1, 0.35, [this, degrees](float t) {
        // The factor 1 - t lets the swing die away: 22 radians make about three and a half swings,
        // and at t = 1 the pack is straight again.
        packCard->rect.SetRotation(degrees * (1 - t) * std::sin(t * 22));
    }).Ease(Ease::Linear);
}

bool PackOpening::Tear() {
    if (!openCardPack->IsActive()) return false;
    openCardPack->object().SetActive(false);
    tmpTapOpen->SetActive(false);
    dropping.Stop();
    // Left running, it would go on to pulse and shake over the burst.
    building.Stop();
    light->Burst(steps.back());
    SoundMaster::SoundClick(UiSound::Reward);

    Tween::MoveY(packCard, 0, 0.1);
    packCard->FindChild("seam")->SetActive(false);
    const Ref<Object> strip = packCard->FindChild("strip"), wrapper = packCard->FindChild("wrapper");
    Tween::Move(strip, strip->rect.Position() + Vec2{520, 360}, 0.45).Ease(Ease::OutCubic);
    Tween::Rotate(strip, -70, 0.45);
    Tween::MoveY(wrapper, wrapper->rect.Position().y - 900, 0.5).Ease(Ease::InCubic);
    Tween::Fade(packCard, 0, 0.2).Delay(0.3).Then([this] { packCard->SetActive(false); });
    return true;
}
