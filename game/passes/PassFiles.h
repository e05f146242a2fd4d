// The records of the star passes are read from their files whenever they are needed: so a Transaction that fails leaves no trace of
// itself in memory.
#pragma once
#include "data/store/JsonDataManager.h"
#include "passes/StarPassRecords.h"

namespace PassFiles {
// None if the file is missing or damaged. A damaged one has been logged and moved aside.
template <class Record>
std::optional<Record> Load(TypeJsonData file) {
    if (!JsonDataManager::Instance->CheckExistFile(file)) return {};
    try {
        return *JsonDataManager::Instance->LoadDataJsonFileByType<Record>(file);
    } catch (const JsonError&) {
        return {};
    }
}

// Each track has all its entries, whatever the file held.
template <class History>
std::optional<History> LoadHistory(TypeJsonData file) {
    std::optional<History> history = Load<History>(file);
    if (history)
        for (HistoryClaimPackStarPass* pack : history->Packs()) pack->ListClaim.resize(HistoryClaimPackStarPass::entries);
    return history;
}

void Save(const auto& record, TypeJsonData file) { JsonDataManager::Instance->SaveDataJsonFileByType(record, file); }
}  // namespace PassFiles
