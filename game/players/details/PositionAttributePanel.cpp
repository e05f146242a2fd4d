/*
 * Shows thirteen position ratings and highlights two of them. Both LoadInformation variants fetch
 * a row from their own source and pass it to SetPositionMasteryData, which finds the player's own
 * column and the best other one and gives both to each PositionMasteryItem. The item compares them
 * with its own column to choose its colours.
 */
#include "players/details/PositionAttributePanel.h"

#include "data/players/PositionAttributeRepository.h"
#include "players/details/ValueBand.h"
#include "state/common/HomeAsset.h"

COMPONENT(PositionMasteryItem, Component, FIELDS(tmpAttribute, imgBackground) OPTIONAL(tmpPosition, position))
COMPONENT(PositionAttributePanel, Component, FIELDS(ltPositionMasteryItem))

namespace {
// The order is shared with the names in GetValueRole and with the items of the layout; a change in
// one place must be made in all three.
constexpr std::array<int PositionAttributeUse::*, 13> Columns{
    &PositionAttributeUse::GK,  &PositionAttributeUse::LB,  &PositionAttributeUse::RB,  &PositionAttributeUse::CB,
    &PositionAttributeUse::DMF, &PositionAttributeUse::LMF, &PositionAttributeUse::RMF, &PositionAttributeUse::CMF,
    &PositionAttributeUse::AMF, &PositionAttributeUse::LWF, &PositionAttributeUse::RWF, &PositionAttributeUse::SS,
    &PositionAttributeUse::CF};
}

void PositionMasteryItem::OnCreate() {
    if (tmpPosition) tmpPosition->SetText(position);
}

// The band is moved up by one because 0 is Gray, the tier of columns that are not chosen.
AttributeColorBg PositionMasteryItem::GetColor(int value) { return static_cast<AttributeColorBg>(1 + ValueBand(value)); }

void PositionMasteryItem::LoadInfo(int value, int pos, int pos1, int pos2) {
    static constexpr std::array<Color, 5> colors{{{52, 64, 62}, {86, 13, 13}, {83, 41, 7}, {38, 71, 12}, {8, 56, 53}}};
    const bool isChosen = pos == pos1 || pos == pos2;
    const int tier = static_cast<int>(isChosen ? GetColor(value) : AttributeColorBg::Gray);
    tmpAttribute->SetText(value);
    imgBackground->SetPicture(HomeAsset::stateColorMasteryAttribute.at(tier));
    // An item without a position label keeps the text colour it has.
    if (!tmpPosition) return;
    tmpAttribute->SetColor(colors[tier]);
    tmpPosition->SetColor(isChosen ? Color() : Color{185, 210, 195});
}

int PositionAttributePanel::GetValueRole(const std::string& role) {
    static constexpr std::array names{"GK", "LB", "RB", "CB", "DMF", "LMF", "RMF", "CMF", "AMF", "LWF", "RWF", "SS"};
    // "CB" is found at 3 and gives 4. "CF" is not among the names, so the search ends at 12 and
    // gives 13, its column.
    return 1 + static_cast<int>(std::find(names.begin(), names.end(), role) - names.begin());
}

int PositionAttributePanel::GetMaxValue(const PositionAttributeUse& po, int remove) {
    int best = 0, highest = 0;
    for (int column = 1; column <= 13; column++) {
        const int rating = po.*Columns[column - 1];
        // Only a strictly higher rating replaces the best, so the earlier column wins a tie and a
        // rating of 0 is not picked. If nothing is picked, the result 0 matches no item, as their
        // columns start at 1.
        if (column == remove || rating <= highest) continue;
        best = column;
        highest = rating;
    }
    return best;
}

void PositionAttributePanel::LoadInformation(const Footballer& footballer) {
    SetPositionMasteryData(footballer, PositionAttributeRepository::GetPositionAttributeByID(footballer.ID));
}
void PositionAttributePanel::LoadInformation2(const Footballer& footballer) {
    SetPositionMasteryData(footballer, PositionAttributeRepository::GetPositionAttributeByIDFromPositionAttribute(footballer.ID));
}

void PositionAttributePanel::SetPositionMasteryData(const Footballer& footballer, const std::optional<PositionAttributeUse>& ratings) {
    posPlayer = footballer.POSITION;
    // The row must exist: value() throws on an empty optional.
    const PositionAttributeUse row = ratings.value();
    const int own = GetValueRole(posPlayer), best = GetMaxValue(row, own);
    for (std::size_t i = 0; i < Columns.size(); i++)
        ltPositionMasteryItem.at(i)->LoadInfo(row.*Columns[i], static_cast<int>(i) + 1, own, best);
}
