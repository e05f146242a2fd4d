// The page of rules: how a contract is used, what it guarantees, and the chance of each class.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class DropRuleGachaPanel : public Component {
public:
    void SetUi(ContactTypeEnum kind);

private:
    void AddChance(const std::string& who, double share);

    Ref<Text> detailText_1, detailText_2;
    Ref<Object> chances;
    Template chance;  // of one class, as a bar
    REFLECTED
};
