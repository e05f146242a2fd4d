/*
 * Runs a page that sells draws from the all-star team of the chosen league. The chapter is the
 * shared state: ClickChapter changes it, and LoadData redraws the title, cards, offers and open
 * popup from it. The buying handlers build a fresh offer for that chapter and pass it to Take,
 * which buys, redraws and then shows the pack or the refusal.
 */
#include "shop/allstars/TeamOfTheSeasonScreen.h"

#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/allstars/LogicOpenTeamOfTheSeason.h"
#include "shop/allstars/PopupPlayerSeasonContain.h"
#include "shop/allstars/PopupTeamofTheSeasonCtrl.h"
#include "shop/packs/OpenPackAfterPurchase.h"
#include "state/session/EventHubs.h"

COMPONENT(TeamOfTheSeasonScreen, BaseScreen,
          FIELDS(txtTitle, list3Card, offers, popups)
              HANDLERS(ClickChapter, ShowTeam, OpenPackX1, OpenPackX5, ClickBuyGold, OpenCardByGold))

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
    // The cards show the team from its start; more cards than players would make at() throw.
    for (std::size_t i = 0; i < list3Card.size(); i++) ShowCatalogueCard(*list3Card[i], LogicOpenTeamOfTheSeason(chapter).Team().at(i));
    offers->LoadData(chapter);
    popups->Refresh(chapter);
}

void TeamOfTheSeasonScreen::ShowTeam() {
    SoundMaster::SoundClick();
    popups->ShowPanelContain(chapter);
}

void TeamOfTheSeasonScreen::OpenPackX1() { Take(LogicOpenTeamOfTheSeason(chapter).OpenPackX1()); }
void TeamOfTheSeasonScreen::OpenPackX5() { Take(LogicOpenTeamOfTheSeason(chapter).OpenPackX5()); }
void TeamOfTheSeasonScreen::OpenCardByGold() { Take(LogicOpenTeamOfTheSeason(chapter).OpenCardByGold()); }

// Nothing is paid here: the offer is built for its stock and price, and OpenCardByGold builds
// another to buy.
void TeamOfTheSeasonScreen::ClickBuyGold() {
    const Offer offer = LogicOpenTeamOfTheSeason(chapter).OpenCardByGold();
    if (!offer.inStock()) return;
    SoundMaster::SoundClick();
    offer.price.CanBePaid() ? popups->ShowPanelConfirm(offer.price.amount) : popups->ShowPanelNotEnough();
}

void TeamOfTheSeasonScreen::Take(const Offer& offer) {
    const Purchase purchase = Buy(offer);
    popups->CloseQuestions();
    // Done after a refusal too, and before the pack opens, so that the page beneath shows the new
    // counts.
    LoadData();
    if (purchase) return OpenPackAfterPurchase::ClaimPack(purchase);
    purchase.refusal == Purchase::Refusal::TooDear ? popups->ShowPanelNotEnough() : Overlay::Notice(purchase.Notice());
}
