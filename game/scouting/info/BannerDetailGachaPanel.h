// The window that tells about a contract: its players, its rules and the recent draws. It is filled when it opens.
#pragma once
#include "scene/Component.h"
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"

class DropRuleGachaPanel;
class HistoryGachaPanel;
class ItemListGachaPanel;
class TabStrip;
class Text;

class BannerDetailGachaPanel : public Component {
public:
    void Open(ContactTypeEnum kind, const PoolPlayerSilverContact& today);
    void OnClickButton(int page);

private:
    void ShowPage(int page);

    Ref<Text> titleText;
    Ref<TabStrip> listButtons;
    Ref<ItemListGachaPanel> itemListGachaPanel;
    Ref<DropRuleGachaPanel> dropRuleGachaPanel;
    Ref<HistoryGachaPanel> historyGachaPanel;
    REFLECTED
};
