#include "shop/allstars/TeamOfTheSeasonScreen.h"

#include "shell/sound/SoundMaster.h"
#include "shop/allstars/LogicOpenTeamOfTheSeason.h"
#include "shop/allstars/PopupPlayerSeasonContain.h"
#include "shop/allstars/PopupTeamofTheSeasonCtrl.h"
#include "shop/packs/DrawQuestion.h"
#include "shop/packs/OpenPackAfterPurchase.h"
#include "state/session/EventHubs.h"

COMPONENT(TeamOfTheSeasonScreen, BaseScreen,
          FIELDS(txtTitle, list3Card, offers, popups, question)
              HANDLERS(ClickChapter, ShowTeam, OpenPackX1, OpenPackX5, ClickBuyGold, OpenPack))

void TeamOfTheSeasonScreen::OnCreate() {
    // The store may be opened over it, and gems be won there.
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Add(*this, [this] { offers->LoadData(chapter); });
}

void TeamOfTheSeasonScreen::ClickChapter(int k) {
    SoundMaster::SoundClick(UiSound::Tab);
    chapter = k;
    LoadData();
}

void TeamOfTheSeasonScreen::LoadData() {
    txtTitle->SetKey(PopupPlayerSeasonContain::TitleOf(chapter));
    for (std::size_t i = 0; i < list3Card.size(); i++) ShowCatalogueCard(*list3Card[i], LogicOpenTeamOfTheSeason(chapter).Team().at(i));
    offers->LoadData(chapter);
    popups->Refresh(chapter);
}

void TeamOfTheSeasonScreen::ShowTeam() {
    SoundMaster::SoundClick();
    popups->ShowPanelContain(chapter);
}

void TeamOfTheSeasonScreen::OpenPackX1() { Ask(LogicOpenTeamOfTheSeason(chapter).OpenPackX1(), 1); }
void TeamOfTheSeasonScreen::OpenPackX5() { Ask(LogicOpenTeamOfTheSeason(chapter).OpenPackX5(), 5); }
void TeamOfTheSeasonScreen::ClickBuyGold() { Ask(LogicOpenTeamOfTheSeason(chapter).OpenCardByGold(), 1); }

void TeamOfTheSeasonScreen::Ask(Offer offer, int players) {
    SoundMaster::SoundClick();
    question->Ask(std::move(offer), players);
}

void TeamOfTheSeasonScreen::OpenPack() {
    const Purchase purchase = question->Take();
    LoadData();
    if (purchase) OpenPackAfterPurchase::ClaimPack(purchase);
}
