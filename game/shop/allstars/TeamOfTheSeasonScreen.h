// The all-star teams of five leagues, a page for each.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "shop/allstars/ItemChapter.h"
#include "shop/offers/CatalogueCard.h"
#include "state/wallet/Purchase.h"

class PopupTeamofTheSeasonCtrl;

class TeamOfTheSeasonScreen : public BaseScreen {
public:
    void ClickChapter(int k);
    void ShowTeam();
    void OpenPackX1();
    void OpenPackX5();
    void ClickBuyGold();  // asks first
    void OpenCardByGold();

private:
    void OnCreate() override;
    void OnStart() override { LoadData(); }
    void LoadData();
    void Take(const Offer& offer);

    int chapter = 0;
    Ref<Text> txtTitle;
    std::vector<Ref<PlayerCardSquadlistScript>> list3Card;
    Ref<ItemChapter> offers;
    Ref<PopupTeamofTheSeasonCtrl> popups;
    REFLECTED
};
