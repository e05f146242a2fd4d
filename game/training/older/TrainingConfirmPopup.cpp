/*
 * Fills the preview from a cache worked out beforehand: the card with its new rating and frame, a
 * line for each listed value that grows, and the levels before and after. It only reads the cache
 * and trains nothing.
 */
#include "training/older/TrainingConfirmPopup.h"

#include "training/CardFootballerTraining.h"
#include "training/SkillWords.h"
#include "training/older/MetricsLine.h"
#include "ui/lists/ScrollView.h"

COMPONENT(TrainingConfirmPopup, Component,
          FIELDS(card, tmpOriginalLevel, tmpTargetLevel, tmpOvrPlus, objOvrPlus, metricsContainer, fxCardYellow, fxCardPurple, scrollbar,
                 metricPb))

void TrainingConfirmPopup::LoadData(const TrainingDataCache& cache, int newOvr) {
    // One frame for every ten points from 60 on, held within 0 to 3: 59 gives 0, 75 gives 1, 85
    // gives 2 and 93 gives 3. The top two have an effect of their own.
    const int frame = std::clamp(newOvr / 10 - 6, 0, 3);
    card->SetDataCard(cache._footballer);
    card->SetOvr(newOvr);
    card->SetCardRare(frame);
    fxCardPurple->SetActive(frame == 2);
    fxCardYellow->SetActive(frame == 3);

    constexpr int lastListed = 28;  // the keeper's last three skills never are
    // The popup is used again, so the lines of the last preview go first.
    metricsContainer->DestroyChildren();
    // Counts from 1, so column 0 is never compared.
    for (int column = 1; column <= lastListed; column++) {
        const int before = Fields::Integer(cache.OriginAbilityUse, column), after = Fields::Integer(cache.PreviewAbilityUse, column);
        if (before < after) metricPb.Make<MetricsLine>(metricsContainer.Get())->SetValue(SkillWords::OfColumn(column), before, after);
    }
    scrollbar->SetPosition(1);

    tmpOriginalLevel->SetText(cache.originalTarget.first);
    tmpTargetLevel->SetText(cache.originalTarget.second);
    tmpOvrPlus->SetText("+" + std::to_string(cache.ovrGain));
    objOvrPlus->SetActive(cache.ovrGain > 0);
}
