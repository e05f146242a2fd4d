/*
 * Lists both teams with their formations, one row per player in order of role. Every showing
 * clears the rows and builds them afresh from the cached match, so cards and stamina are those of
 * the moment.
 */
#include "match/popups/LineupInMatch.h"

#include "data/lineup/ERole.h"
#include "data/players/PlayerRepository.h"
#include "data/tables/FormationConfig.h"
#include "match/live/MatchTimer.h"
#include "match/live/StaminaBar.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/MatchSides.h"
#include "match/rules/Stamina.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(PlayerItem, Component, FIELDS(imgPos, tmpPosition, tmpPlayerName, card, stamina, opaqueCurtain))
COMPONENT(LineupInMatch, Component, FIELDS(tmpFormation, listPlayerInMatch, pbPlayerItem))

constexpr int sentOff = 2;

void PlayerItem::SetDataPlayer(const PlayerMatch& player, bool isOpponent) {
    imgPos->SetPicture(PlayerCardPitchHome::SetCarDot(player.role));
    tmpPosition->SetText(std::string(RoleName(player.role)));
    tmpPlayerName->SetText(player.playerName);
    // An opponent's card is drawn from the match record alone. The user's players are looked up by
    // id, and value() throws if the repository does not have one.
    if (isOpponent)
        card->SetDataPlayerOtherTeam(player);
    else
        card->SetDataPlayer(PlayerRepository::GetPlayerByIdx(player.id).value());
    // Stamina is worked out from the minute and the half at the time of the call; the row does not
    // follow the clock afterwards.
    stamina->Show(Stamina::OnPitch(player, MatchTimer::GetTimeMin(), MatchTimer::IsSecondHalf()));
    if (player.card == sentOff) HasRedCard();
}

void LineupInMatch::OnEnable() {
    // Team 0 is the user's and team 1 the opponent's; SetDataTeam relies on these numbers to
    // choose the kind of card.
    SetDataTeam(0, LocalCachingMatch::formationPicked, LocalCachingMatch::listMainFootballer);
    SetDataTeam(1, MatchSides::Opponent().formation, LocalCachingMatch::listOpFootballer);
}

void LineupInMatch::SetDataTeam(std::size_t team, int formation, const MatchPlayers& players) {
    tmpFormation.at(team)->SetText(std::string(FormationConfig::names.at(formation)));
    Object& list = *listPlayerInMatch.at(team);
    // Without this each showing would add another set of rows below the last.
    list.DestroyChildren();
    for (const auto& player : MatchDeck::ByRole(players)) pbPlayerItem.Make<PlayerItem>(&list)->SetDataPlayer(*player, team == 1);
}
