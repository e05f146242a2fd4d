/*
 * Fills a long list with the match's reserves, sorted by rating or by role, and shows a substitute
 * object when there are none. The list is filled when the panel is enabled, and the tabs choose
 * the order.
 */
#include "match/plan/ReservesPopupPanel.h"

#include "match/plan/PlayerPitch.h"
#include "match/rules/MatchDeck.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingMatch.h"
#include "ui/lists/LongList.h"

COMPONENT(ReservesPopupPanel, Component, FIELDS(list, objEmpty) HANDLERS(ClickFilter))

void ReservesPopupPanel::ClickFilter(int tab) {
    SoundMaster::SoundClick(UiSound::Drop);
    if (std::exchange(byRating, tab == 0) != byRating) FillPlayer();
}

void ReservesPopupPanel::FillPlayer() {
    const MatchPlayers& reserves = LocalCachingMatch::listReservesFootballer;
    objEmpty->SetActive(reserves.empty());
    const MatchPlayers players = byRating ? MatchDeck::ByRating(reserves) : MatchDeck::ByRole(reserves);
    // The sorted players and the check for barred ones are captured by value, so the callback does
    // not depend on this method's locals.
    list->Show<PlayerPitch>(std::ssize(players), [players, isBarred = MatchDeck::Barred()](PlayerPitch& card, int i) {
        // A copy, so that the mark set below reaches the card but not the cached reserve.
        PlayerMatch player = *players.at(i);
        player.wasSwap = isBarred(player);
        card.SetData(player, PlayerPitch::Kind::RESERVE);
    });
}
