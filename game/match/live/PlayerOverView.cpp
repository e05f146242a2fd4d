#include "match/live/PlayerOverView.h"

#include "match/live/MatchCard.h"
#include "match/live/MatchTimer.h"
#include "match/live/NewInMatchScreen.h"
#include "match/live/StaminaBar.h"
#include "match/rules/Stamina.h"

COMPONENT(PlayerOverView, Component, FIELDS(cardPlayer, objCards, imgTeam, tmpPlayerName, stamina))

void PlayerOverView::SetDataPlayer(const PlayerMatch& player, bool isUsers) {
    stamina->Show(Stamina::OnPitch(player, MatchTimer::GetTimeMin(), MatchTimer::IsSecondHalf()));
    Ref<Object>& card = cards[{isUsers, player.id, player.attribute}];
    if (card && card.Get() == shown.Get()) return;
    if (!card) {
        card = cardPlayer.Instantiate(objCards.Get());
        FillMatchCard(*FindOn<PlayerCardPitchHome>(*card), player, isUsers);
    }
    if (shown) shown->SetActive(false);
    shown = card;
    shown->SetActive(true);
    imgTeam->SetPicture(NewInMatchScreen::Instance->Crest(isUsers));
    tmpPlayerName->SetText(player.displayName);
}
