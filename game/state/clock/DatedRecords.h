// What lives by dates: the passes, the cups, both leagues and the login calendar. A clock that is wrong for a while would end all of their
// seasons. So a copy is kept aside when the clock jumps; once it stands nearer to the copy's day than to the present one's, the two change
// places. After an honest absence nobody asks for the copy. The features know nothing of it.
#pragma once
#include "base/time/DateTime.h"

namespace DatedRecords {
void FollowClock(DateTime now);  // before anybody reads or renews them
void Forget();                   // the copy, which is another club's
}  // namespace DatedRecords
