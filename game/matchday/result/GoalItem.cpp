#include "matchday/result/GoalItem.h"

#include "players/cards/PlayerCardPitchHome.h"

COMPONENT(GoalItem, Component, FIELDS(card, tmpPlayerName, tmpTime))

void GoalItem::SetTexts(const std::string& time, const std::optional<PlayersUse>& player) {
    card->object().SetActive(player.has_value());
    tmpPlayerName->SetText(player ? player->NAME : "");
    tmpTime->SetText(time);
}

void GoalItem::SetInfo(const std::string& time, const std::optional<PlayersUse>& player) {
    SetTexts(time, player);
    if (player) card->SetDataPlayer(*player);
}

void GoalItem::SetInfoRightTeam(const std::string& time, const std::optional<PlayersUse>& player) {
    SetTexts(time, player);
    if (player) card->SetDataPlayerOtherTeam(*player);
}
