/*
 * Shows what each wishlist slot holds and lets the player change it. A slot asks Wishlist for its
 * state in SetUi, and a click on an unlocked one opens the picker, whose two events lead back to
 * Save. The slot keeps no copy of the player, so the view follows what Wishlist returns.
 */
#include "scouting/favorite/SelectFavoritePlayerUiHome.h"

#include "base/Texts.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "scouting/draw/Wishlist.h"
#include "scouting/favorite/Candidates.h"
#include "scouting/favorite/SelectPlayerGachaManager.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Layout.h"

COMPONENT(ButtonOpenSelectPlayerPanel, Component,
          FIELDS(notValidConditionObject, emptyObject, ticketRemainText, cardPlayerSelect) OPTIONAL(Type) HANDLERS(OnClickButton))
COMPONENT(SelectFavoritePlayerUiHome, Component, FIELDS(listButtons))

void ButtonOpenSelectPlayerPanel::SetUi() {
    const int missing = Wishlist::PullsToUnlock(Type);
    // A locked slot isn't asked for its player, so it shows neither a card nor the empty sign.
    // With 3 pulls missing just the lock and its text appear; with 0 it is the card or the empty
    // sign.
    const auto player = missing > 0 ? std::nullopt : Wishlist::In(Type);
    notValidConditionObject->SetActive(missing > 0);
    ticketRemainText->SetText(Texts::Format("{0} pulls\n to unlock", missing));
    emptyObject->SetActive(missing == 0 && !player);
    cardPlayerSelect->object().SetActive(player.has_value());
    if (player) cardPlayerSelect->SetCardInfo(*player);
}

void ButtonOpenSelectPlayerPanel::OnClickButton() {
    if (const int missing = Wishlist::PullsToUnlock(Type); missing > 0)
        return GachaPlayerScreen::ShowNotice(Texts::Format("{0} pulls remain to unlock", missing));
    SoundMaster::SoundClick();
    GachaPlayerScreen& screen = *GachaPlayerScreen::Instance;
    const auto popup = Template::Load("scouting/favorite/WishlistPicker").Make<SelectPlayerGachaManager>(&screen.object());
    popup->closeEvent.Add(*this, [this](int idPlayer) { Save(idPlayer, "Select Successfully!"); });
    // 0 stands for nobody; the picker confirms ids from 1 up.
    popup->clearEvent.Add(*this, [this] { Save(0, "Reset Successfully!"); });
    popup->Open(Candidates::OfTheDay(screen.POOL_PLAYER_SILVER_CONTACT));
}

void ButtonOpenSelectPlayerPanel::Save(int idPlayer, const char* noticeKey) {
    // Stored first, because SetUi reads the slot back from Wishlist.
    Wishlist::Set(Type, idPlayer);
    SetUi();
    GachaPlayerScreen::ShowNotice(Texts::Find(noticeKey));
}

void SelectFavoritePlayerUiHome::SetUi() {
    for (const auto& button : listButtons) button->SetUi();
}
