/*
 * Scales the object from 0.85 to 1, overshooting a little, at each enabling.
 */
#include "shell/screens/PopIn.h"

#include "motion/Tween.h"

COMPONENT(PopIn, Component, )

void PopIn::OnEnable() { Tween::Scale(object(), 1, 0.26).From(0.85f).Ease(Ease::OutBack); }
