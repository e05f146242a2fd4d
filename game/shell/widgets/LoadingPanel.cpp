/*
 * Turns rectRotate at an even pace, so that repeated turns join smoothly.
 */
#include "shell/widgets/LoadingPanel.h"

COMPONENT(LoadingPanel, Component, FIELDS(rectRotate) OPTIONAL(Speed))

void LoadingPanel::RotateRect() { turn = Tween::Rotate(rectRotate, -360, Speed).From(0).Ease(Ease::Linear).Repeat(); }
