/*
 * Writes a value after a training and its growth: up to 99 as a number, above that as the key MAX,
 * so 100 shows MAX. With no difference the bonus and its picture are hidden.
 */
#include "training/older/MetricsLine.h"

COMPONENT(MetricsLine, Component, FIELDS(imgBonus, tmpBonus, tmpMetricsValue, tmpTitle))

void MetricsLine::SetValue(const std::string& title, int oldValue, int newValue) {
    const int _bonusValue = newValue - oldValue;
    tmpTitle->SetKey(title);
    newValue <= 99 ? tmpMetricsValue->SetText(std::to_string(newValue)) : tmpMetricsValue->SetKey("MAX");
    tmpBonus->SetText(_bonusValue);
    for (Object* part : {imgBonus.Get(), &tmpBonus->object()}) part->SetActive(_bonusValue != 0);
}
