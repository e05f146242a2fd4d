// The all-star teams of five leagues, a page for each.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "shop/allstars/ItemChapter.h"
#include "shop/offers/CatalogueCard.h"
#include "state/wallet/Purchase.h"

class DrawQuestion;
class PopupTeamofTheSeasonCtrl;

class TeamOfTheSeasonScreen : public BaseScreen {
public:
    void ClickChapter(int k);
    void ShowTeam();
    // These ask first.
    void OpenPackX1();
    void OpenPackX5();
    void ClickBuyGold();
    void OpenPack();

private:
    void OnCreate() override;
    void OnStart() override { LoadData(); }
    // Redraws the page from chapter, so chapter must be set first.
    void LoadData();
    void Ask(Offer offer, int players);

    // Goes unchecked into TitleOf and LogicOpenTeamOfTheSeason, so it must be 0 to 4.
    int chapter = 0;
    Ref<Text> txtTitle;
    // Filled from the start of the team, one player a card, so at most twenty.
    std::vector<Ref<PlayerCardSquadlistScript>> list3Card;
    Ref<ItemChapter> offers;
    Ref<PopupTeamofTheSeasonCtrl> popups;
    Ref<DrawQuestion> question;
    REFLECTED
};
