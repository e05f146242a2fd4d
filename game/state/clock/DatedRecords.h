// What lives by dates: the passes, the cups, both leagues, the login calendar and the end of the 7 days. A clock that is wrong for a while
// would end all of them. So a copy is kept aside when the clock jumps; once it stands nearer to the copy's day than to the present one's,
// the two change places. After an honest absence nobody asks for the copy. The features only name the preferences that they have for
// themselves.
#pragma once
#include "storage/Preference.h"

namespace DatedRecords {
bool Add(const PreferenceKey& key);  // for a preference that a feature has for itself
void FollowClock(DateTime now);      // before anybody reads or renews them
void Forget();                       // the copy, which is another club's
}  // namespace DatedRecords
