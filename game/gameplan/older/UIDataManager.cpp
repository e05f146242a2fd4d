/*
 * Fetches the chosen tactic slot at the start and takes it in through an event. A slot that is
 * found replaces the three held records; otherwise they come from the preferences. Either way they
 * are then saved and announced.
 */
#include "gameplan/older/UIDataManager.h"

#include "gameplan/older/GamePlanEventManager.h"
#include "gameplan/older/SaveObjectImpl.h"
#include "gameplan/older/TacticsRepository.h"
#include "storage/Preferences.h"

COMPONENT(UIDataManager, Component, )

void UIDataManager::OnStart() {
    // Must come before LoadOnInit, which reports its result during the call; a listener added
    // later would miss it.
    GamePlanEventManager::Instance->OnTacticsLoadDone.Add(*this,
                                                          [this](const std::optional<Tactics>& tactics) { OnTacticLoadDone(tactics); });
    LoadOnInit();
}

void UIDataManager::LoadOnInit() { TacticsRepository::LoadTactics(Preferences::GetInt("Football_TacticsIndex", -1)); }

Tactics UIDataManager::GetTacticData() const {
    return TacticsAdapter::ConvertToTactics(formation.value_or(Formation()), instructions.value_or(Instructions()),
                                            playerRoles.value_or(PlayerRoles()));
}

void UIDataManager::OnTacticLoadDone(const std::optional<Tactics>& tactics) {
    formation = tactics ? TacticsAdapter::ConvertTacticToFormation(*tactics) : LoadObjectImpl().LoadFormationPrefers();
    instructions = tactics ? TacticsAdapter::ConvertTacticToInstructions(*tactics) : LoadObjectImpl().LoadInstructionPrefers();
    playerRoles = tactics ? TacticsAdapter::ConvertTacticToPlayerRoles(*tactics) : LoadObjectImpl().loadPlayerRolesPrefers();
    GamePlanEventManager& hub = *GamePlanEventManager::Instance;
    // A record that is still missing is neither saved nor announced. Those of a slot overwrite the
    // preferences, so a later start without a slot finds them there.
    if (formation) SaveObjectImpl().SaveObject(Formation(*formation));
    if (playerRoles) SaveObjectImpl().SaveObject(PlayerRoles(*playerRoles));
    if (instructions) SaveObjectImpl().SaveObject(Instructions(*instructions));
    // All three are held by now, so a listener that calls GetTacticData doesn't get a mix of old
    // and new.
    if (formation) hub.LoadFormation(*formation);
    if (playerRoles) hub.LoadPlayerRoles(*playerRoles);
    if (instructions) hub.LoadInstructions(*instructions);
}
