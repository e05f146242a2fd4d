/*
 * Fills its object with one cell for each player and each amount of a Reward; both ways of showing
 * clear the old cells first and then build new ones through Add.
 */
#include "rewards/shown/RewardCells.h"

#include "rewards/shown/ItemRank.h"

COMPONENT(RewardCells, Component, FIELDS(cell) OPTIONAL(cellSize))

void RewardCells::Show(const Reward& reward, bool isReceived) {
    object().DestroyChildren();
    Add(reward, isReceived);
}

void RewardCells::ShowOneOf(const std::vector<Reward>& outcomes) {
    object().DestroyChildren();
    for (const Reward& outcome : outcomes) Add(outcome, false);
}

void RewardCells::Add(const Reward& reward, bool isReceived) {
    const auto add = [&](RewardKind kind, int count) {
        const auto item = cell.Make<ItemRank>(&object());
        item->rect().SetSize({cellSize, cellSize});
        item->SetReward(kind, count);
        item->SetReceived(isReceived);
    };
    // For a player the count carries the id, so each one gets a cell of his own.
    for (const int player : reward.players) add(RewardKind::Player, player);
    for (const auto& [kind, amount] : reward.Amounts()) add(kind, amount);
}
