/*
 * Shows one condition by its index from 0. The check behind it also updates the day's Qualified,
 * so calling this refreshes more than the text.
 */
#include "matchday/prepare/MatchCondition.h"

#include "matchday/daily/DailyMatchLogic.h"

COMPONENT(MatchCondition, Component, FIELDS(objQualified, tmpCondition))

void MatchCondition::SetCondition(int index) {
    const bool isMet = DailyMatchLogic::CheckCondition(index);
    tmpCondition->SetText(DailyMatchLogic::GetConditionText(index));
    tmpCondition->SetColor(isMet ? Color{151, 255, 105, 255} : Color{137, 144, 166, 255});
    objQualified->SetActive(isMet);
}
