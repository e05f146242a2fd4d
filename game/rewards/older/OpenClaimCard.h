// A popup that pays training experience, coins and players, and shows them as cards.
#pragma once
#include "scene/Routine.h"
#include "ui/Layout.h"

class CardRewardItem;

class OpenClaimCard : public Component {
public:
    static inline Ref<OpenClaimCard> Instance;

    // Experience of goalkeepers, defenders, midfielders and forwards, coins; then the ids of players.
    void SetReward(std::vector<int> ltReward);
    void SetActiveBtnContinue() { ActiveButtonContinue(); }
    void ClickContinued();

private:
    void OnStart() override;
    Routine ActiveButtonContinue();

    Ref<Object> tmpClickToOpenCard, btnContinue, objRoot;
    Template pbPlayerCard;
    std::vector<Ref<CardRewardItem>> ltRwItem;
    REFLECTED
};
