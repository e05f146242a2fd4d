/*
 * Keeps stored counts by mission kind until they are added to the mission records. ApplyTo only
 * reads them, so they have to be cleared once the advanced missions are saved, or they would count
 * twice.
 */
#include "passes/StarPassReports.h"

#include "base/Saturate.h"
#include "passes/StarPassRecords.h"
#include "state/clock/DatedRecords.h"

namespace {
// Has to stay above the highest kind of either list, now 14 and 12. It is also the offset of the
// seasonal counts, so Login7Day lies at 17, and another value would misplace what is already
// stored.
constexpr int kindsOfList = 16;

// By kind: the weekly ones, then those of the season.
struct ReportPreferences {
    PREFERENCE(Counts, Ints, "StarPassReports", Zeros(2 * kindsOfList), padded)
};
const bool areDated = DatedRecords::Add(ReportPreferences::CountsKey);
}  // namespace

namespace StarPassReports {
void Add(std::initializer_list<StarPassMissionEnum> weekly, std::initializer_list<StarPassMissionSeasonEnum> season, int increment) {
    Ints counts = ReportPreferences::GetCounts();
    const auto add = [&](int place) { counts.at(place) = SaturatedSum(counts.at(place), increment); };
    for (const auto kind : weekly) add(static_cast<int>(kind));
    for (const auto kind : season) add(kindsOfList + static_cast<int>(kind));
    ReportPreferences::SetCounts(counts);
}

void ApplyTo(StarPassMission& missions) {
    const Ints counts = ReportPreferences::GetCounts();
    for (const auto& [list, first] : {std::pair(&missions.ListWeeklyMission, 0), std::pair(&missions.ListSeasonMission, kindsOfList)})
        for (MissionStarPassData& mission : *list)
            if (mission.TypeMission > 0 && mission.TypeMission < kindsOfList && counts[first + mission.TypeMission] > 0)
                mission.Advance(counts[first + mission.TypeMission]);
}

bool IsEmpty() { return !ReportPreferences::CountsKey.Has(); }
void Clear() { ReportPreferences::CountsKey.Delete(); }
}  // namespace StarPassReports
