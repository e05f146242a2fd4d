/*
 * Lists the recent draws of one contract. InitUi picks that contract's list out of the stored
 * history, and each row formats its own entry.
 */
#include "scouting/info/HistoryGachaPanel.h"

#include "base/Figures.h"
#include "base/time/DateTime.h"
#include "scouting/data/GachaDataManager.h"

COMPONENT(HistoryGachaElement, Component, FIELDS(namePlayerText, timeScoutText))
COMPONENT(HistoryGachaPanel, Component, FIELDS(historyGachaScrollRect, noHistory))

void HistoryGachaElement::SetUi(const HistoryGachaModel& historyGachaModel) {
    namePlayerText->SetText(historyGachaModel.NamePlayer);
    const auto time = DateTime::Parse(historyGachaModel.TimeScout);
    // A time that can't be parsed is shown as it was stored.
    timeScoutText->SetText(time ? ShownDateAndTime(*time) : historyGachaModel.TimeScout);
}

void HistoryGachaPanel::InitUi(ContactTypeEnum kind) {
    // The contract's history is a pointer to a member, which selects its list here without a
    // switch over kinds.
    const auto& entries = GachaDataManager::Instance->HISTORY_GACHA().*GachaConfig::Of(kind).history;
    noHistory->SetActive(entries.empty());
    // The capture copies the entries although the name is a reference, so rows filled later keep
    // to the list they were counted from.
    historyGachaScrollRect->Show<HistoryGachaElement>(std::ssize(entries),
                                                      [entries](HistoryGachaElement& row, int i) { row.SetUi(entries.at(i)); });
    historyGachaScrollRect->ScrollToTop();
}
