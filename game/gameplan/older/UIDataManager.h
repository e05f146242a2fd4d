#pragma once
#include <optional>

#include "gameplan/older/TacticsAdapter.h"
#include "scene/Component.h"

// Holds the game plan's three records, of the chosen tactic slot or as they were saved last.
class UIDataManager : public Component {
public:
    static inline Ref<UIDataManager> Instance;
    static inline std::optional<Formation> formation;
    static inline std::optional<Instructions> instructions;
    static inline std::optional<PlayerRoles> playerRoles;

    void LoadOnInit();
    void OnTacticLoadDone(const std::optional<Tactics>& tactics);
    Tactics GetTacticData() const;  // the three records as a slot

protected:
    void OnStart() override;
    REFLECTED
};
