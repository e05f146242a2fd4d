#include "matchday/result/FigureRow.h"

COMPONENT(FigureRow, Component, FIELDS(tmpFigure, tmpValue) OPTIONAL(tmpAwayValue, homeShare, awayShare))

void FigureRow::Set(const std::string& key, const std::string& value) {
    tmpFigure->SetKey(key);
    tmpValue->SetText(value);
}

void FigureRow::SetSides(const std::string& key, const std::string& home, const std::string& away) {
    Set(key, home);
    tmpAwayValue->SetText(away);
}

void FigureRow::SetShares(int home, int away) {
    const auto sum = static_cast<float>(std::max(home + away, 1));
    homeShare->SetFill(static_cast<float>(home) / sum);
    awayShare->SetFill(static_cast<float>(away) / sum);
}
