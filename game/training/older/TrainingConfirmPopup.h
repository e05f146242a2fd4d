// A preview of several levels at once: the card as it would be, and every value that grows.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Layout.h"
#include "ui/Text.h"

struct TrainingDataCache {
    Footballer _footballer;
    AbilityUse OriginAbilityUse, PreviewAbilityUse;
    std::pair<int, int> originalTarget;  // the level before and after
    int ovrGain = 0;
};

class TrainingConfirmPopup : public Component {
public:
    static inline Ref<TrainingConfirmPopup> Instance;
    void LoadData(const TrainingDataCache& cache, int newOvr);

private:
    Ref<class CardFootballerTraining> card;
    Ref<Text> tmpOriginalLevel, tmpTargetLevel, tmpOvrPlus;
    Ref<Object> objOvrPlus, metricsContainer, fxCardYellow, fxCardPurple;
    Ref<class ScrollView> scrollbar;
    Template metricPb;
    REFLECTED
};
