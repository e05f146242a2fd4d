// The user's place and arena, and what leads out of it.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class GolobalRankingPopup : public Component {
public:
    void SetUi(int ranking, int typeRank);

private:
    Ref<Text> rankingText, typeRankText, tipsText, relegationText;
    Ref<Image> rankImage;
    REFLECTED
};
