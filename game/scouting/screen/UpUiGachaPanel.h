// The top bar of the scouting screen: money, advertisements left today, and the tickets, with a mark on the one that is spent here.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "ui/Text.h"

class UpUiGachaPanel : public Component {
public:
    void SetTextOnLoad(ContactTypeEnum chosen);

private:
    Ref<Text> coinText, gemText, adsRemainText;
    std::vector<Ref<Text>> contactTexts;  // Standard, Silver, Gold, Platinum
    std::vector<Ref<Object>> marks;
    REFLECTED
};
