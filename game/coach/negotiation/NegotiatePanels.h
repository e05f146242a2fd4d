// The negotiation page: four groups of players at the left, the chosen one's level beside them.
#pragma once
#include "coach/CoachManagerRecords.h"
#include "shell/frames/PriceTag.h"
#include "shell/frames/TabStrip.h"

// Plain, it shows the present level. Asked for an offer, it shows the next one beside it, with its price.
class NegotiateManagerPanel : public Component {
public:
    void SetUiOnOpen(NegotiatePositionEnum positionEnum);
    void OnClickChooseOptionButton();
    void OnClickUpgradeButton();

private:
    void ShowOffer(bool isShown);

    Ref<Text> namePositionChosenText, currentLevelText, nextLevelText, levelText;
    Ref<class CountBar> levelBar;
    Ref<Image> positionImage;
    std::vector<Ref<Object>> listNextLevel;
    Ref<class Button> chooseOptionButton;
    Ref<PriceTag> upgradeButton;
    NegotiatePositionEnum _currentEnum = NegotiatePositionEnum::Fw;
    REFLECTED
};

class MiddleNegotiatePanel : public Component {
public:
    void OnOpenPanel();  // on the forwards
    void OnSelectButton(int tab);
    void OnUpgradeNegotiate();

private:
    void SetUi();

    Ref<TabStrip> listButtonSelect;
    std::vector<Ref<Text>> listLevelPostitionText;
    Ref<NegotiateManagerPanel> negotiateManagerPanel;
    REFLECTED
};
