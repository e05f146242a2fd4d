#pragma once
#include "state/preferences/ProfilePreferences.h"

// How the device's game stands to the cloud's. Who the user is: ProfilePreferences.
struct AccountPreferences {
    // 1 from a restore until the whole game has taken it up. Such a game is never uploaded unasked.
    PREFERENCE(StateInitData, int, "StateInitData", 0)
    // Of the cloud save that this game went on from; none if the cloud may hold another game. While an upload is under way, that of the new
    // one follows it.
    PREFERENCE(CloudChecksum, std::string, "CloudChecksum", "", flush)
    PREFERENCE(ChecksumAsked, std::string, "CloudChecksumAsked", "")  // of the cloud's game that he was last asked about
    // He has deleted his game, and the cloud's is to go too. In a later run only if no other device has played on there.
    PREFERENCE(UserWhoDeleted, std::string, "UserWhoDeleted", "")
    static bool HasDeleted() { return GetUserWhoDeleted() == ProfilePreferences::GetUserIdPlayer(); }
};
