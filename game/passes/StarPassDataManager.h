#pragma once
#include "passes/DateChecker.h"

// The running season of the star pass.
class StarPassDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<StarPassDataManager> Instance;
    Ref<DateChecker> dateChecker;

    void InitDataOnStart() { PENDING(void(), "star pass: season and claims"); }
    void CalculateDataSummary() { PENDING(void(), "star pass: summary of the rewards"); }

    // What was claimed of the running season, by track and pass level; 0 is unclaimed. None before the data was loaded.
    struct Claims {
        int totalExp = 0;
        std::array<std::vector<int>, 3> tracks;
        bool missionReady = false;  // a mission's reward can be taken
    };
    std::optional<Claims> GetClaims() { return PENDING(std::nullopt, "star pass: rewards to claim"); }

protected:
    void OnCreate() override;
    REFLECTED
};
