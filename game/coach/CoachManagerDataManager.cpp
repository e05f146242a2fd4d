/*
 * Keeps the coach's styles in memory and in a JSON file, and works out what the style in use
 * gives. The record is loaded once, mended so that its lists have fixed lengths and its numbers
 * stay in range, and mended again before SaveCoachManagerData writes it. The readers index by
 * style number less one and count on that. The division record takes another way, through
 * RewardPreferences.
 */
#include "coach/CoachManagerDataManager.h"

#include "coach/CoachManagerInitData.h"
#include "coach/style/StyleLogic.h"
#include "data/store/JsonDataManager.h"
#include "state/clock/ClockEvents.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(CoachManagerDataManager, Component, )

namespace {

using Model = ManagerStyleModelSaveLoad;
// In the order of TypeManagerEnum without None: style n stands at n - 1. The table in
// GetListTacticValue must keep the same order.
constexpr std::array styles{&Model::TikiTaka, &Model::BuildUpPlay, &Model::Gegenpressing, &Model::AttackingFullBack, &Model::CounterAttack};

bool HasFile() { return JsonDataManager::Instance->CheckExistFile(TypeJsonData::ManagerType); }

// Cuts a long list, fills a short one with zeros and then clamps: {12, -3} with a count of 4 and a
// top of 10 becomes {10, 0, 0, 0}.
void Limit(std::vector<int>& levels, std::size_t count, int top) {
    levels.resize(count);
    for (int& level : levels) level = std::clamp(level, 0, top);
}

// A record may come from elsewhere: whoever reads it relies on its lengths and ranges.
void Mend(Model& model) {
    if (model.SelectedType < 1 || model.SelectedType > std::ssize(styles)) model.SelectedType = 1;
    Limit(model.ListLevelTactics, styles.size(), StyleLogic::topLevel);
    for (const auto style : styles) Limit((model.*style).ListLevelTactics, StyleLogic::nodes, StyleLogic::topNode);
}

}  // namespace

void CoachManagerDataManager::OnCreate() {
    // OnStart calls the same method; whichever comes first loads.
    ClockEvents::OnFirstSynchronised.Add(*this, [this] { InitDataManager(); });
}

void CoachManagerDataManager::InitDataManager() {
    // The flag is set before loading, so a load that fails isn't tried again in this run.
    if (std::exchange(stateInit, true)) return;
    std::shared_ptr<Model> stored;
    if (HasFile()) Guard("coach", [&] { stored = JsonDataManager::Instance->LoadDataJsonFileByType<Model>(TypeJsonData::ManagerType); });
    // Reached without a file as well as after a failed load. The new coach is written to the file
    // at once.
    if (!stored) return InitDataOnRemove();
    MANAGER_STYLE_MODEL_SAVE_LOAD = *stored;
    Mend(MANAGER_STYLE_MODEL_SAVE_LOAD);
}

void CoachManagerDataManager::InitDataOnRemove() {
    MANAGER_STYLE_MODEL_SAVE_LOAD = CoachManagerInitData::GetDefaultData();
    JsonDataManager::Instance->SaveDataJsonFileByType(MANAGER_STYLE_MODEL_SAVE_LOAD, TypeJsonData::ManagerType);
}

void CoachManagerDataManager::SaveCoachManagerData() {
    Mend(MANAGER_STYLE_MODEL_SAVE_LOAD);
    Log::Info("Value type manager: " + std::to_string(MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType));
    JsonDataManager::Instance->SaveDataJsonFileByType(MANAGER_STYLE_MODEL_SAVE_LOAD, TypeJsonData::ManagerType);
}

std::vector<int> CoachManagerDataManager::GetListTacticValue(int selectTactic) {
    using Data = CoachManagerInitData;
    static constexpr std::array values{&Data::TikiTakaTactic, &Data::BuildUpTactic, &Data::GegenpressingTactic,
                                       &Data::AttackingFullBacksTactic, &Data::CounterAttackTactic};
    // Returns a copy, so GetValues can add to it without touching the table. A negative number
    // turns into a huge index, so at() throws for it too.
    return selectTactic == 0 ? std::vector<int>() : *values.at(selectTactic - 1);
}

std::vector<int>& CoachManagerDataManager::GetListLevelTactic(int selectTactic) {
    // A reference needs something to refer to. Emptying the member each time also drops whatever
    // an earlier caller wrote into it.
    if (selectTactic == 0) return noLevels = {};
    return (MANAGER_STYLE_MODEL_SAVE_LOAD.*styles.at(selectTactic - 1)).ListLevelTactics;
}

std::vector<int> CoachManagerDataManager::GetListStrategy() {
    // Callable before the component exists or a file is there: ten zeros, so no strategy adds
    // anything.
    if (!Instance || !HasFile()) return std::vector<int>(10);
    return Instance->GetValues(Instance->MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType);
}

std::vector<int> CoachManagerDataManager::GetValues(int style) {
    std::vector<int> values = GetListTacticValue(style);
    const std::vector<int>& levels = GetListLevelTactic(style);
    // A Tiki-Taka node that starts at 5 and was raised to level 3 gives 5 + 5 * 3 = 20.
    for (std::size_t i = 0; i < levels.size(); i++) values.at(i) += CoachManagerInitData::bonusOfLevel * levels[i];
    return values;
}

void CoachManagerDataManager::UpdateListLevelTactic(std::vector<int> listLevel) {
    // Replaces the list inside the record through the reference; saving then brings its length and
    // values into range.
    GetListLevelTactic(MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType) = std::move(listLevel);
    SaveCoachManagerData();
}

CoachManagerDivision CoachManagerDataManager::GetDataExpManagerDivision() {
    // Without a record the coach starts in division 1 at level 1, and that is stored right away.
    if (const auto stored = RewardPreferences::GetExpCoachManager()) return *stored;
    const CoachManagerDivision first{.Division = 1, .Level = 1};
    SetDataExpCoachDivision(first);
    return first;
}

void CoachManagerDataManager::SetDataExpCoachDivision(const CoachManagerDivision& coachManagerDivision) {
    RewardPreferences::SetExpCoachManager(std::make_shared<CoachManagerDivision>(coachManagerDivision));
}

std::optional<CoachManagerDataManager::Style> CoachManagerDataManager::GetChosenStyle() {
    const Model& model = MANAGER_STYLE_MODEL_SAVE_LOAD;
    // Before loading, SelectedType is already 1 while the lists are still empty, so at() below
    // would throw without the check of stateInit.
    if (!stateInit || model.SelectedType == 0) return std::nullopt;
    return Style{model.ListLevelTactics.at(model.SelectedType - 1), GetListLevelTactic(model.SelectedType)};
}
