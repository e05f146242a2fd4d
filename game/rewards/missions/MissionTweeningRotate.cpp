/*
 * Starts an endless turn with linear easing, so the speed stays even from one turn to the next.
 */
#include "rewards/missions/MissionTweeningRotate.h"

#include "motion/Tween.h"

COMPONENT(MissionTweeningRotate, Component, OPTIONAL(rotationSpeed))

void MissionTweeningRotate::OnStart() { Tween::Rotate(*this, -360, rotationSpeed).Ease(Ease::Linear).Repeat(); }
