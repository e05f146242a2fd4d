/*
 * Draws the cover clipped to its own side, then restores the painter.
 */
#include "onboarding/overlay/SideCover.h"

#include "media/Painter.h"

COMPONENT(SideCover, CutOut, )

void SideCover::Draw(Painter& painter) {
    painter.Save();
    painter.Clip(side);
    CutOut::Draw(painter);
    painter.Restore();
}
