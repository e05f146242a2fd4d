// The pages of the event shop: the free one, and three under the tab "Exchange", which folds them out.
#pragma once
#include "ui/Button.h"
#include "ui/Layout.h"

class EventOfferCard;

class MidShopEventPanel : public Component {
public:
    void ButtonFuntionCall(int i);
    void ButtonFuntionCallLimit(int i);
    void SetLimitAndSoldOut();

private:
    void OnCreate() override;
    void OnEnable() override;
    void ShowPage(int page);

    std::vector<Ref<Button>> listButtonMain, listButtonChildLimited;
    std::vector<Ref<Object>> ltPopUpMidPanel;
    Ref<Object> recChildLimitedPack, dotFree;
    Ref<Image> imgArrow;
    Ref<Text> txtWinterPoints, txtWinterExchange, txtGems;
    Template pbOffer;
    std::vector<Ref<EventOfferCard>> offers;
    int popUpCurrent = 0;
    bool isOpenLimit = false;
    REFLECTED
};
