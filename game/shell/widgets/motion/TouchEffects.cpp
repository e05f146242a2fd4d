/*
 * Puts a randomly picked effect where a finger was lifted, and removes objects after a set time.
 * The update looks at the first touch alone, and acts only in the phase Ended.
 */
#include "shell/widgets/motion/TouchEffects.h"

#include "base/Random.h"
#include "ui/Touch.h"

COMPONENT(ManagerTouch, Component, FIELDS(effectTouch, touchList))
COMPONENT(DestroyObject, Component)
COMPONENT(DestroyMagicTouch, DestroyObject)

int ManagerTouch::RandomEffect() const { return Random("touch").Below(static_cast<int>(effectTouch.size())); }

void ManagerTouch::OnUpdate() {
    // Drawn anew at each update, before the touches are looked at, so successive touches can get
    // different effects.
    idx = RandomEffect();
    const auto& touches = Touches::All();
    if (touches.empty() || touches[0].phase != Touch::Phase::Ended) return;
    const Ref<Object> effect = effectTouch.at(idx).Instantiate(touchList.Get());
    effect->rect.SetScale(20);
    effect->rect.SetWorldPosition(touches[0].position);
}

Routine DestroyObject::Live() {
    // Lifetime is virtual: the same routine waits 1 second for the base class and 0.27 for
    // DestroyMagicTouch.
    co_await Seconds{Lifetime()};
    object().Destroy();
}
