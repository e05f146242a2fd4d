#pragma once

// Sends the device's game to the cloud.
class PrepareAndPushDataToServer {
public:
    // The user's entries of the two rankings; nobody waits for them. The global one is that of the last download. It isn't sent with a
    // starter whom the catalogue doesn't know, nor for the user of the setting "ExcludedLeaderboardUserId".
    static void UploadLeaderboardFile();
    static void UploadLeaderboardMiniGameFile();
};
