#pragma once
#include "base/Pending.h"
#include "scene/Component.h"

// The coach's styles and their levels.
class CoachManagerDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<CoachManagerDataManager> Instance;
    bool stateInit = false;  // loaded in this run

    void InitDataManager() { PENDING(void(), "coach styles"); }
    void InitDataOnRemove() { PENDING(void(), "coach styles of a new game"); }

    // The style in use: its level, and those of its ten tactics. None before the data was loaded.
    struct Style {
        int level = 0;
        std::vector<int> tactics;
    };
    std::optional<Style> GetChosenStyle() { return PENDING(std::nullopt, "coach styles: the one in use"); }
    // The ten values of the style in use, which count in a match.
    static std::vector<int> GetListStrategy() { return PENDING(std::vector<int>(10), "coach styles: their values in a match"); }

protected:
    void OnCreate() override;
    REFLECTED
};
