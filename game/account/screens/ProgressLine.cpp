/*
 * Moves the login bar to a share of 1 and writes that share as a percentage rounded up, so 0.501
 * is passed on as 51.
 */
#include "account/screens/ProgressLine.h"

#include "base/Figures.h"
#include "base/Texts.h"
#include "motion/Tween.h"

COMPONENT(ProgressLine, Component, FIELDS(progressBar, progressText))

void ProgressLine::UpdateProgressUI(float progress, const std::string& deltailProgress) {
    if (!Instance) return;
    Tween::Fill(Instance->progressBar, progress, progress == 0 ? 0 : 0.15);
    Instance->progressText->SetText(Texts::Find(deltailProgress) + Percent(std::lround(std::ceil(progress * 100))));
}
