#pragma once
#include "account/leaderboard/LeaderboardRecords.h"
#include "scene/Component.h"

// Where the signed-in user stands in the cloud, for the whole run.
class DataSeverSaveLoad : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<DataSeverSaveLoad> Instance;

    // From now on this game server's files are meant. Raises std::out_of_range for one that has no bucket, and changes nothing.
    void SetStorageRef(int indexServer);

    int StateLogin = 0;            // 1: the user asked to sign in again
    bool isFirebaseReady = false;  // a user is signed in, and the cloud has said which game server is his
    int currentServerIndex = 0;    // from 1; 0 for a guest

    // The user's entries of the two rankings, as the device has him now.
    static LeaderBoardDataModel GetLeaderboardToSave();
    static MiniGameLeaderboardDataModel GetMiniGameUserDataRank();
    // Both are replaced by each download of the global ranking. The list is ranked and holds the user, maybe as he was at his last start.
    static inline ::LeaderBoardPelloran LeaderBoardPelloran;
    static inline LeaderBoardDataModel UserDataModelLeaderboard;
    REFLECTED
};
