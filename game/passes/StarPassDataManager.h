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
    REFLECTED
};
