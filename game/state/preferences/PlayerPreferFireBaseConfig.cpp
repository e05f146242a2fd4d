/*
 * Stores the number of matches started and reports the first five to analytics.
 */
#include "state/preferences/PlayerPreferFireBaseConfig.h"

#include "services/Services.h"

void PlayerPreferFireBaseConfig::SetNumberMatch(int idx) {
    static constexpr const char* events[] = {"Progress_1st_Match_Start", "Progress_2nd_Match_Start", "Progress_3rd_Match_Start",
                                             "Progress_4th_Match_Start", "Progress_5th_Match_Start"};
    // Leaves before storing, so the saved count stops at 5.
    if (idx > 5) return;
    StoreNumberMatch(idx);
    // Match 1 sends events[0]; 0 is stored without an event.
    if (idx >= 1) Analytics::Get().Send(events[idx - 1]);
}
