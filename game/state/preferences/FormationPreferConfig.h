/*
 * Stores the formations played, the team spirit and the league table history. The history can be
 * set as a record or as ready text, both under one key.
 */
#pragma once
#include "storage/Preference.h"

// Which formations the user has played.
struct FormationPreferConfig {
    PREFERENCE(FormationLast, int, "FormationLast", 1)
    PREFERENCE_AS(FormationStatics, GetFormationStatics, SetListFormationStatics, Ints, "FormationStatics", Zeros(31), emptyIsAbsent,
                  padded)
    PREFERENCE(TeamSpirit, float, "TeamSpirit", 1.0f)
};

struct StandingObject {
    int teamID = 0, ranking = 0;
    RECORD(StandingObject, teamID, ranking)
};
struct StandingListObject {
    // Copying the list copies pointers only, so both copies share the same rows.
    std::vector<std::shared_ptr<StandingObject>> listStanding;
    RECORD(StandingListObject, listStanding)
};
struct StandingPreferConfig {
    PREFERENCE(LeagueStandingListHistory, StandingListObject, "StandingHistory", {}, flush)
    static void SetLeagueStandingHistory(const std::string& value) {
        // Must be text in the form the record above is stored in, since its getter reads the same
        // key.
        Preferences::SetText("StandingHistory", value);
        Preferences::Flush();
    }
};
