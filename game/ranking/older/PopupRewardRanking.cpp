/*
 * Fills the ladder's reward table. SetData asks the list for one row per entry of rewardList, and
 * SetItem writes that entry straight to the row's widgets, so a row keeps no data of its own.
 */
#include "ranking/older/PopupRewardRanking.h"

#include "base/Numbers.h"
#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "ranking/older/LadderRewardConfig.h"
#include "ranking/older/PopupRanking.h"
#include "ui/lists/LongList.h"

COMPONENT(ItemReward, Component, FIELDS(txtRank, txtCoin, txtGem, lisTextPack, imgCard, imgTop))
COMPONENT(PopupRewardRanking, Component, FIELDS(listItem))

void PopupRewardRanking::SetData() {
    listItem->Show<ItemReward>(std::ssize(LadderRewardConfig::rewardList),
                               [](ItemReward& row, int k) { row.SetItem(k + 1, LadderRewardConfig::rewardList.at(k)); });
}

void ItemReward::SetItem(int i, const RewardRank& item) {
    Find<Image>()->SetLook(i % 2 == 1 ? "ladderRow" : "ladderRowOdd");
    txtRank->SetText(item.rank);
    txtRank->SetColor(RankingItem::ColorOfPlace(i));
    txtCoin->SetText("x" + N0(item.coin));
    txtGem->SetText("x" + N0(item.gem));
    for (const auto& pack : lisTextPack) pack->SetText(N0(item.exp));
    // Places 1 to 3 load a medal such as medals/2; from 4 on an empty picture replaces whatever
    // the row showed before.
    imgTop->SetPicture(i <= 3 ? Picture::Load("medals/" + std::to_string(i)) : Picture());

    // Id 0 means no player. Without one the card is hidden and the row shrinks from 172 to 92.
    const auto player = item.id != 0 ? PlayerRepository::GetPlayerWithID(item.id) : std::nullopt;
    rect().SetHeight(player ? 172 : 92);
    imgCard->object().SetActive(player.has_value());
    if (player) imgCard->SetDataPlayerEventReward(*player);
}
