/*
 * Puts each coin on the spot of the claim, sends them one after another to the target while they
 * shrink, and raises onLanded a moment after the last has landed.
 */
#include "rewards/missions/AnimClaimCoins.h"

COMPONENT(AnimClaimCoins, Component, FIELDS(coins) OPTIONAL(onLanded))

void AnimClaimCoins::ShowAnimClaim(const Object& begin, const Object& target) {
    constexpr double seconds = 0.5, apart = 0.05;
    flight.Cancel();
    rect().SetWorldPosition(begin.rect.WorldPosition());
    flight = Tween::Sequence(*this);
    for (const auto& coin : coins) {
        coin->rect.SetLocalPosition({});
        coin->rect.SetScale(1);
        coin->SetActive(true);
        // Append alone would start a coin when the one before has landed. The negative wait of
        // 0.05 - 0.5 = -0.45 s pulls the start back, so the coins leave 0.05 s apart.
        if (coin != coins.front()) flight.Wait(apart - seconds);
        flight.Append(Tween::MoveWorld(coin, target.rect.WorldPosition(), seconds).Ease(Ease::OutCubic))
            .Join(Tween::Scale(coin, 0, seconds));
    }
    flight.Then([this] {
        if (IsActive()) Wait();
    });
}

Routine AnimClaimCoins::Wait() {
    co_await Seconds{0.75};
    onLanded.Raise();
}
