/*
 * Reveals one card in a single timed routine: the front spins in, gives way to particles, and the
 * player fades in with his facts. The data has to be set before the flip, which only shows it.
 */
#include "shop/reveal/CardItem.h"

#include "motion/Tween.h"

COMPONENT(CardItem, Component, FIELDS(card, particleSysIceBomb, cardFront, cardBack, cardInfomation, facts))

void CardItem::SetCardRare(int ovr) { cardFront->SetPicture(Rarities::Back(Rarities::Alone(ovr))); }

void CardItem::SetData(const PlayersUse& player) {
    cardInfomation->SetCardInfo(player);
    facts->SetPlayer(player);
}

Routine CardItem::CalculateFlip() {
    constexpr float size = 1.15f, growing = 0.35f, turning = 0.5f;
    // The width follows the absolute cosine through one full turn in 0.5 s, edge-on at 0.125 and
    // 0.375 s, while the size reaches 1.15 at 0.35 s.
    const auto spin = [this](float time) {
        const float scale = size * std::min(time / growing, 1.0f);
        card->rect.SetScale({scale * std::abs(std::cos(2 * std::numbers::pi_v<float> * time / turning)), scale});
    };
    rect().SetScale(1.08f);
    spin(0);
    Tween::Number(*this, 0, turning, turning, spin).Ease(Ease::Linear);
    co_await Seconds{turning};
    cardFront->object().SetActive(false);
    particleSysIceBomb->SetActive(true);
    onSwapped.Raise();
    co_await Seconds{0.3};
    cardBack->object().SetActive(true);
    Tween::Fade(cardBack, 1, 0.1).From(0).Then([this] { particleSysIceBomb->SetActive(false); });
    facts->ShowAll();
    co_await Seconds{0.2};
    Tween::Scale(*this, 1, 0.35).Ease(Ease::Linear);
}
