#include "match/live/PlayerOverView.h"

#include "match/live/MatchCard.h"
#include "match/live/MatchTimer.h"
#include "match/live/NewInMatchScreen.h"
#include "match/live/StaminaBar.h"
#include "match/rules/Stamina.h"

COMPONENT(PlayerOverView, Component, FIELDS(cardPlayer, objCards, imgTeam, tmpPlayerName, stamina))

Ref<Group> PlayerOverView::Prepare(const PlayerMatch& player, bool isUsers) {
    Ref<Group>& card = cards[{isUsers, player.id, player.attribute}];
    if (card) return card;
    card = cardPlayer.Make<Group>(objCards.Get());
    card->SetOpacity(0);
    FillMatchCard(*card->Find<PlayerCardPitchHome>(), player, isUsers);
    return card;
}

void PlayerOverView::SetDataPlayer(const PlayerMatch& player, bool isUsers) {
    if (shown) shown->SetOpacity(0);
    shown = Prepare(player, isUsers);
    shown->SetOpacity(1);
    imgTeam->SetPicture(NewInMatchScreen::Instance->Crest(isUsers));
    tmpPlayerName->SetText(player.displayName);
    stamina->Show(Stamina::OnPitch(player, MatchTimer::GetTimeMin(), MatchTimer::IsSecondHalf()));
}
