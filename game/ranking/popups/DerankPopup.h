// The user has gone up or down an arena.
#pragma once
#include "motion/Tween.h"
#include "ranking/api/RankingRecords.h"
#include "ui/Image.h"
#include "ui/Text.h"

class DerankPopup : public Component {
public:
    void OnShowUp(const PromoteRankNotice& notice);

private:
    void OnDisable() override;
    void OnClosePopup();
    void Burst();

    Ref<Image> rankImage, bubbleImage, rotateRect, ribbon;
    Ref<class Particles> sparks;
    Ref<Text> titleText, detailText, rankText;
    // Kept from OnShowUp on, since Burst reads its State later and OnClosePopup marks it as shown.
    PromoteRankNotice _promoteRankNotice;
    // Held so that OnDisable can cancel them.
    Tween landing, turn;
    REFLECTED
};
