/*
 * Fills the goal card with scorer, minute, score and crests, and has the commentary name the
 * scorer. MatchTimer books the goal and slows the clock before the card opens; Close gives the
 * clock its full rate back.
 */
#include "match/live/PlayerGoal.h"

#include "match/live/MatchCard.h"
#include "match/live/MatchTimer.h"
#include "match/live/NewInMatchScreen.h"
#include "match/live/NoticePopup.h"
#include "match/live/OverView.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(PlayerGoal, Component,
          FIELDS(cardPlayer, tmpPlayerName, tmpTime, tmpLeftScore, tmpRightScore, imgLeftTeam, imgRightTeam, flyingWords, objConfetti)
              HANDLERS(Close))

void PlayerGoal::SetData(const PlayerMatch& player, bool isUsers, const std::string& time) {
    // Off and on again, so that a card still open from an earlier goal starts anew. The confetti
    // is set in between, before the card appears.
    object().SetActive(false);
    objConfetti->SetActive(isUsers);
    object().SetActive(true);
    flyingWords->ShowPopup();
    FillMatchCard(*cardPlayer, player, isUsers);
    OverView::Instance->RandomCommentGoal(player);
    tmpPlayerName->SetText(player.playerName);
    tmpTime->SetText(time);
    tmpLeftScore->SetText(LocalCachingMatch::scoreMatch.homeScore);
    tmpRightScore->SetText(LocalCachingMatch::scoreMatch.awayScore);
    imgLeftTeam->SetPicture(NewInMatchScreen::Instance->Crest(true));
    imgRightTeam->SetPicture(NewInMatchScreen::Instance->Crest(false));
}

void PlayerGoal::Close() {
    object().SetActive(false);
    MatchTimer::Instance->SetTimeScale();
}
