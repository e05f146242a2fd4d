// A player's rating at each of the thirteen positions. His own and the best other one are coloured.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

enum class AttributeColorBg { Gray, Red, Yellow, Green, Blue };

class PositionMasteryItem : public Component {
public:
    // The column `pos` is coloured if it is `pos1` or `pos2`.
    void LoadInfo(int value, int pos, int pos1, int pos2);
    static AttributeColorBg GetColor(int value);

private:
    void OnCreate() override;
    Ref<Text> tmpAttribute, tmpPosition;
    Ref<Image> imgBackground;
    std::string position;  // what tmpPosition says
    REFLECTED
};

class PositionAttributePanel : public Component {
public:
    static inline Ref<PositionAttributePanel> Instance;  // the copy that was shown last

    void LoadInformation(const Footballer& footballer);   // his present ratings
    void LoadInformation2(const Footballer& footballer);  // those of the shipped catalogue

    // The columns of a rating row count from 1. An unknown position is the last one.
    static int GetValueRole(const std::string& role);
    // The column with the highest rating apart from `remove`; 0 if there is none.
    static int GetMaxValue(const PositionAttributeUse& po, int remove);

private:
    void SetPositionMasteryData(const Footballer& footballer, const std::optional<PositionAttributeUse>& ratings);
    void OnEnable() override { Instance = this; }

    std::vector<Ref<PositionMasteryItem>> ltPositionMasteryItem;  // in the order of the columns
    std::string posPlayer;
    REFLECTED
};
