/*
 * Shows one starter pack at a time, with a button to buy it, open it or say why neither can be
 * done. The only choice the screen keeps is page. SetActive draws the rest anew from StarterPacks,
 * so whatever changes page or a pack's state has to call it afterwards. Buying and opening are two
 * separate steps, and the screen is redrawn after each of them.
 */
#include "shop/starter/StarterPackScreen.h"

#include "players/details/PlayerInfoPopup.h"
#include "shell/frames/TabStrip.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/offers/OfferLines.h"
#include "shop/packs/OpenPackAfterPurchase.h"
#include "shop/packs/PackLogic.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"

COMPONENT(StarterPackScreen, BaseScreen,
          FIELDS(tabs, waitingDots, players, txtName, txtLimit, txtWhyNot, lines, btnOffer, showcase, btnOpen, btnSoldOut, inforPlayer)
              HANDLERS(ClickOpenPack, OpenPack, ShowWhyNot, SetDataPopupPlayerInfo))

using State = StarterPacks::State;
static constexpr const char* needsOthers = "You need to buy all previous packages!";

void StarterPackScreen::Open(int idxPack) {
    // The screen has to be shown first, because the page is turned on the component found in what
    // Show returns.
    ScreenManager::Instance->Show("StarterScreen")->Find<StarterPackScreen>()->ClickOpenPack(idxPack);
}

void StarterPackScreen::ClickOpenPack(int id) {
    SoundMaster::SoundClick();
    page = id;
    SetActive();
}

void StarterPackScreen::SetActive() {
    const Pack& pack = StarterPacks::At(page);
    tabs->Select(page);
    // The dots stand in the order of the packs: dot 0 tells whether pack 0 is paid for and still
    // unopened, whichever page is open.
    for (int index = 0; const auto& dot : waitingDots) dot->SetActive(StarterPacks::StateOf(index++) == State::Waiting);
    txtName->SetKey(pack.name);
    lines->Show(pack.reward, OfferLines::PlayersOf(pack));
    ShowPlayers(pack.reward.players);

    const State state = StarterPacks::StateOf(page);
    const Offer offer = StarterPacks::OfferOf(page);
    // A pack that isn't obtained can still be bought while its offer is in stock. Only when both
    // fail is it locked behind the packs before it.
    const bool isLocked = state == State::NotObtained && !offer.inStock();
    const char* const limit = page == StarterPacks::last ? "A second card of each, for rank-ups." : "Only once";
    // The lock goes before everything else, then a pack that waits to be opened. The ordinary
    // limit is left for a pack that can be bought or was opened already.
    txtLimit->SetKey(isLocked ? needsOthers : state == State::Waiting ? "It's yours. Open it!" : limit);
    txtWhyNot->SetKey(isLocked ? "Locked" : "Sold Out");
    btnSoldOut->SetActive(isLocked || state == State::Opened);
    btnOpen->SetActive(state == State::Waiting);
    btnOffer->object().SetActive(offer.inStock());
    // Once it is paid, the store is refreshed only if there is one, since this screen can be open
    // without it. SetActive then reads the new state, and a pack that now waits gets its open
    // button.
    btnOffer->SetOffer(offer, [this](const Purchase&) {
        SoundMaster::SoundClick(UiSound::Reward);
        if (StoreScreen::Instance) StoreScreen::Instance->LoadAfterPurchase();
        SetActive();
    });
}

// The fewer they are, the larger.
void StarterPackScreen::ShowPlayers(const std::vector<int>& ids) {
    // Slots beyond the number of players are hidden, as they may still show those of another page.
    // With two ids, slots 0 and 1 are filled and the rest go dark; ids beyond the last slot aren't
    // shown.
    for (std::size_t i = 0; i < players.size(); i++) {
        players[i]->object().SetActive(i < ids.size());
        if (i < ids.size()) ShowOwnedOrNot(*players[i], ids[i]);
    }
    const float scale = ids.size() <= 2 ? 1.7f : 1;
    showcase->rect.SetScale({scale, scale});
}

void StarterPackScreen::OpenPack() {
    // page is a place among the starter packs, while OpenPack wants the pack's own id, so it is
    // looked up here.
    OpenPackAfterPurchase::OpenPack(StarterPacks::At(page).id);
    SetActive();
}

void StarterPackScreen::ShowWhyNot() {
    SoundMaster::SoundClick();
    // The button is shown for an opened pack or a locked one, so whatever isn't opened is locked.
    PopupStore::ShowNotice(StarterPacks::StateOf(page) == State::Opened ? "SOLD OUT!" : needsOthers);
}

void StarterPackScreen::SetDataPopupPlayerInfo(Ref<PlayerCardSquadlistScript> card) {
    SoundMaster::SoundClick();
    // The popup is made at the first tap on a card and used again for later ones, with only the
    // footballer changed.
    if (!details) details = inforPlayer.Instantiate(&object());
    details->SetActive(true);
    details->Find<PlayerInfoPopup>()->SetDataFootballer6(card->_Footballer().ID);
}
