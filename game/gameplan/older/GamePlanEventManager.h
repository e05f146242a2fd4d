/*
 * Connects the code that loads or changes game plan records with the code that shows them, so that
 * neither needs to know the other. Each method raises the one matching event with the record it
 * was given, and the class keeps no copy.
 */
#pragma once
#include "gameplan/older/TacticsAdapter.h"
#include "scene/Component.h"

// Tells whoever listens about the game plan's records.
class GamePlanEventManager : public Component {
public:
    static inline Ref<GamePlanEventManager> Instance;

    Event<const std::optional<Tactics>&> OnTacticsLoadDone;  // nothing for an empty slot
    // Formations and instructions have a second event, so a listener can tell a change from a
    // load.
    Event<const Formation&> OnLoadFormation, OnUpdateFormation;
    Event<const PlayerRoles&> OnLoadPlayerRoles;
    Event<const Instructions&> OnLoadInstructions, OnUpdateInstructions;

    void TacticsLoadDone(const std::optional<Tactics>& tactics) { OnTacticsLoadDone.Raise(tactics); }
    void LoadFormation(const Formation& formation) { OnLoadFormation.Raise(formation); }
    void LoadPlayerRoles(const PlayerRoles& playerRoles) { OnLoadPlayerRoles.Raise(playerRoles); }
    void LoadInstructions(const Instructions& instructions) { OnLoadInstructions.Raise(instructions); }
    void UpdateFormation(const Formation& formation) { OnUpdateFormation.Raise(formation); }
    void UpdateInstructions(const Instructions& instructions) { OnUpdateInstructions.Raise(instructions); }

protected:
    void OnCreate() override;
    REFLECTED
};
