/*
 * Draws one calendar tile: SetData fills in its reward, and SetState alone switches its marks
 * later.
 */
#include "rewards/older/DailyItem.h"

#include "base/Texts.h"

COMPONENT(DailyItem, Component, FIELDS(imgDay, imgReward, tmpDay, tmpValue, objFx, objClaimed))

void DailyItem::SetData(int day, const Picture& icon, const std::string& value, bool isSpecial) {
    imgDay->SetLook(isSpecial ? "daySpecial" : "day");
    // The caption counts from 1, so day 0 reads "Day 1".
    tmpDay->SetText(Texts::Format("Day {0}", day + 1));
    imgReward->SetPicture(icon);
    tmpValue->SetText(value);
}

void DailyItem::SetState(State state) {
    // A day ahead shows neither mark.
    objFx->SetActive(state == Open);
    objClaimed->SetActive(state == Taken);
}
