/*
 * Writes one goal into a list, either with the scorer's card or as a plain line. AddTo picks the
 * form by the number of goals, and the setters then follow whether the row has a card.
 */
#include "matchday/result/GoalItem.h"

#include "matchday/result/FadingRows.h"
#include "players/cards/PlayerCardPitchHome.h"

COMPONENT(GoalItem, Component, FIELDS(tmpPlayerName, tmpTime) OPTIONAL(card))

Ref<GoalItem> GoalItem::AddTo(FadingRows& list, std::ptrdiff_t goals) {
    constexpr int mostCards = 4;
    // Four goals still get cards; with five the GoalLine template is used.
    return goals <= mostCards ? list.Add<GoalItem>() : list.Add<GoalItem>(Template::Load("matchday/result/GoalLine"));
}

void GoalItem::SetTexts(const std::string& time, const std::optional<PlayersUse>& player) {
    if (card) card->object().SetActive(player.has_value());
    // Beside a card NAME is shown, on a line without one DISPLAYNAME.
    tmpPlayerName->SetText(!player ? "" : card ? player->NAME : player->DISPLAYNAME);
    tmpTime->SetText(time);
}

void GoalItem::SetInfo(const std::string& time, const std::optional<PlayersUse>& player) {
    SetTexts(time, player);
    if (player && card) card->SetDataPlayer(*player);
}

void GoalItem::SetInfoRightTeam(const std::string& time, const std::optional<PlayersUse>& player, const PlayerMatch* played) {
    SetTexts(time, player);
    // The match's own data comes first, and the repository row is used when the player wasn't
    // found in it.
    if (player && card) played ? card->SetDataPlayerOtherTeam(*played) : card->SetDataPlayerOtherTeam(*player);
}
