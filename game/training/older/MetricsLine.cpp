#include "training/older/MetricsLine.h"

#include "base/Texts.h"

COMPONENT(MetricsLine, Component, FIELDS(imgBonus, tmpBonus, tmpMetricsValue, tmpTitle))

void MetricsLine::SetValue(const std::string& title, int oldValue, int newValue) {
    const int _bonusValue = newValue - oldValue;
    tmpTitle->SetKey(title);
    tmpMetricsValue->SetText(newValue <= 99 ? std::to_string(newValue) : Texts::Find("MAX"));
    tmpBonus->SetText(_bonusValue);
    for (Object* part : {imgBonus.Get(), &tmpBonus->object()}) part->SetActive(_bonusValue != 0);
}
