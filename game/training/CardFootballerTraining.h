// The card of the training screen: a list card that can show another rank than the player's, with the light of an upgrade.
#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"

class CardFootballerTraining : public Component {
public:
    void SetDataCard(const Footballer& footballer);
    void SetDataCardNextStar(const Footballer& footballer);  // he isn't remembered
    const Footballer& GetFootbalerInCard() const { return _footballer; }

    void SetUiCard(int star) { SetCardRare(std::max(star - 1, 0)); }
    void SetCardRare(int frame);  // 0 is the lowest
    void SetStars(int count) { card->SetStars(count); }
    void SetConditionAndNational(const Information& information) { card->SetConditionAndNational(information); }
    void SetOvr(int ovr) { card->SetOvr(ovr); }

    void RunAnim();
    void StopAnim() { fxUpgrade->SetActive(false); }

private:
    void Show(const Footballer& footballer);

    Ref<PlayerCardSquadlistScript> card;
    Ref<Object> fxUpgrade;
    Footballer _footballer;
    REFLECTED
};
