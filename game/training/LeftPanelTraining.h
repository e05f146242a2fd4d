// The trained player's portrait and the four tabs. A tab is filled from the save whenever it opens, and keeps nothing when it is left.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

class LeftPanelTraining : public Component {
public:
    void SetDataFirst(const Footballer& footballer);  // and opens the first tab
    void CLickButton(int tab);
    void ReLoadData();  // the portrait and the open tab
    void Refresh();     // the same tab after a visit elsewhere, with what was selected on it

private:
    void Open(int tab);
    void ShowPlayer();

    Ref<Text> txtNamePlayer, txtOvrPlayer, txtROlePlayer;
    Ref<Image> imgNation, imgFacePlayer, imgBack, imgFront;
    Ref<class RankStars> stars;
    Ref<class TabStrip> tabs;
    Ref<Object> objRightPanel;  // its children are the tabs' panels, in their order
    Ref<class MidPanelTraining> midLevelPanel;
    Ref<class RankUpPanelTraining> rankUpPanelTraining;
    Ref<class PersonalityPanelTraining> personalityPanelTraining;
    Ref<class TacticalPanelTraining> tacticalPanelTraining;
    Footballer _footballer;
    REFLECTED
};
