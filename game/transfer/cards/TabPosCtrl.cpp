/*
 * Keeps all players for sale and, apart from them, those of the current tab. List filters the
 * first into the second and hands the rows to the list, whose callback reads listed and chosen
 * anew at each refill.
 */
#include "transfer/cards/TabPosCtrl.h"

#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "transfer/MarketLogic.h"
#include "transfer/cards/CardTransfers.h"
#include "ui/lists/LongList.h"

COMPONENT(TabPosCtrl, Component, FIELDS(tabs, listCard, objEmpty) HANDLERS(CLickTab, ClickCard))

void TabPosCtrl::Show(std::vector<PlayersUse> forSale) {
    players = std::move(forSale);
    List();
}

void TabPosCtrl::ShowFromTheTop(std::vector<PlayersUse> forSale) {
    tab = chosen = 0;
    tabs->Select(0);
    Show(std::move(forSale));
    listCard->ScrollToTop();
}

void TabPosCtrl::List() {
    listed = players;
    std::erase_if(listed, [&](const PlayersUse& player) { return tab != 0 && MarketLogic::GroupOf(player.POSITION) != tab; });
    objEmpty->SetActive(listed.empty());
    listCard->Show<CardTransfers>(std::ssize(listed), [this](CardTransfers& row, int i) {
        row.SetData2(listed.at(i));
        listed[i].ID == chosen ? row.SetClick() : row.SetNotClick();
        // Comes after the mark, because a host's ShowPrice relies on it.
        fill(row);
    });
}

void TabPosCtrl::Choose(int id) {
    chosen = id;
    listCard->Refill();
}

void TabPosCtrl::CLickTab(int k) {
    SoundMaster::SoundClick(UiSound::Tab);
    tab = k;
    List();
    listCard->ScrollToTop();
    // Raised last, so that listeners already find the new group in Listed.
    onTab.Raise();
}

void TabPosCtrl::ClickCard(Ref<Object> row) {
    // A copy, since Choose refills the rows while the player is still needed for onTap.
    const PlayersUse player = row->FindAbove<CardTransfers>()->GetData();
    Choose(player.ID);
    onTap.Raise(player);
}
