/*
 * Keeps one filled card per player in a map and swaps which one is visible. SituationsManager
 * calls Prepare for both teams beforehand, so SetDataPlayer normally just finds its card in the
 * map.
 */
#include "match/live/PlayerOverView.h"

#include "match/live/MatchCard.h"
#include "match/live/MatchTimer.h"
#include "match/live/NewInMatchScreen.h"
#include "match/live/Rehearsed.h"
#include "match/live/StaminaBar.h"
#include "match/rules/Stamina.h"

COMPONENT(PlayerOverView, Component, FIELDS(cardPlayer, stamina))

Ref<Rehearsed> PlayerOverView::Prepare(const PlayerMatch& player, bool isUsers) {
    // Refers to the map's own slot, so the assignment below stores the card. A changed rating
    // makes a new key and with it a freshly filled card.
    Ref<Rehearsed>& card = cards[{isUsers, player.id, player.attribute}];
    if (card) return card;
    card = cardPlayer.Make<Rehearsed>(&object());
    FillMatchCard(*card->FindBelow<PlayerCardPitchHome>(), player, isUsers);
    card->object().FindChild("imgTeam")->Find<Image>()->SetPicture(NewInMatchScreen::Instance->Crest(isUsers));
    card->object().FindChild("tmpPlayerName")->Find<Text>()->SetText(player.displayName);
    card->Rehearse();
    return card;
}

void PlayerOverView::SetDataPlayer(const PlayerMatch& player, bool isUsers) {
    // Empty until the first player is shown.
    if (shown) shown->Show(false);
    shown = Prepare(player, isUsers);
    shown->Show(true);
    stamina->Show(Stamina::OnPitch(player, MatchTimer::GetTimeMin(), MatchTimer::IsSecondHalf()));
}
