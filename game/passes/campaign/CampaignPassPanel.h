// The campaign pass in the store: a tab for each type of the campaign, and its rows.
#pragma once
#include "motion/Tween.h"
#include "ui/Text.h"

class CampaignPassPanel : public Component {
public:
    void Refresh();  // every row takes its state again

private:
    void OnCreate() override;
    void OnEnable() override;
    void ClickType(int type);
    void SetDataType(int type);
    void GlideTo(int row);

    Ref<class TabStrip> tabs;
    Ref<class LongList> list;
    std::vector<Ref<Object>> nextMatch;  // what only a next match needs
    Ref<Text> txtNameMatchCurrent, txtNameLeagueCurrent;
    int _type = 0;  // at first the one that is played now
    Tween glide;
    REFLECTED
};
