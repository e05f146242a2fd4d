#pragma once
#include "campaign/quick/GenerateRewardQuickMatch.h"
#include "scene/Routine.h"
#include "ui/Layout.h"

class ItemRank;

// What one skipped match has paid.
class HolderRewardElement : public Component {
public:
    void SetUi(const QuickReward& amounts);

private:
    std::vector<Ref<ItemRank>> listRewardElements;
    REFLECTED
};

// A row for each skipped match, one after another.
class ResultQuickRewardPopup : public Component {
public:
    std::function<void()> closeEvent;
    void OnOpenPopup(const std::vector<QuickReward>& listResult);
    void OnClose();

private:
    Routine InitUiIE(std::vector<QuickReward> listResult);

    Template holderRewardPrefab;
    Ref<Object> parentHolder, celebration, oneRow, manyRows;
    REFLECTED
};
