// What a first win adds, in three cells: the raised reward, tactic books and bond.
#pragma once
#include "rewards/shown/ItemRank.h"

struct RankBonus;

void ShowFirstWin(const std::vector<Ref<ItemRank>>& cells, const RankBonus& bonus, bool isReceived);
