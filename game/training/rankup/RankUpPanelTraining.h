// The rank-up tab: the player now and one star higher, the slots for his copies, and the chance that they give.
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Routine.h"
#include "ui/Layout.h"

class CardMaterial;

class RankUpPanelTraining : public Component {
public:
    static inline Ref<RankUpPanelTraining> Instance;

    void SetInfoCard(const Footballer& footballer);  // with empty slots
    void CheckButtonUpgradeAndNumberRate();
    std::vector<Footballer> UnplacedCopies() const;
    // From a success until the tab is filled again. The slots show cards that are gone, so nothing answers meanwhile.
    bool IsRising() const { return isRising; }

    void Training();  // asks first if a card has been trained
    void UseUp();
    void CLickAutoFill();

private:
    std::vector<int> GetListIDCardMaterial() const;
    void SetTextTrainingCapacity(bool isMax);
    void SetMaterialrequired();
    void SetTextColorRate(int numberRateSuccess);
    Routine AnimUpgrade();

    std::vector<Ref<class CardFootballerTraining>> card;      // now, and one star higher
    std::vector<Ref<class TrainingAbility>> trainingAbility;  // his stars, and his highest level
    Template cardMaterial;
    Ref<Object> objContainerCard, btnAutoFill, objRate, objMaterial;
    std::vector<Ref<Object>> objTopRank;
    Ref<class ButtonSwitch> btnTrain;
    Ref<class Text> TxtRateSuccess;

    std::vector<Ref<CardMaterial>> listCardMaterials;
    Footballer _footballer;
    int starCurrent = 0;
    bool isRising = false;
    Routine rise;
    REFLECTED
};
