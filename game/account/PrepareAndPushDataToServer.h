#pragma once
#include "scene/Routine.h"

enum class Transfer;
struct CloudCopy;

// Sends the device's game to the cloud.
class PrepareAndPushDataToServer : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<PrepareAndPushDataToServer> Instance;

    // In place of that copy: all six files, or none; then the user's entry in the quiz's ranking. A game without a club takes the one
    // before out of all rankings. One upload runs at a time.
    Routine PrepareAndPushingData(std::shared_ptr<const CloudCopy> replaced);
    Transfer outcome{};  // of the last one
    // Downloads that copy and judges it, unless that is done, and uploads the device's game if it went on from there. It follows the player
    // into other scenes.
    Routine BringUpToDate(std::shared_ptr<CloudCopy> copy);
    Routine underWay;                             // the last of these. Nothing else may be settled with the cloud before its end
    Transfer EndOf(const CloudCopy& copy) const;  // of that copy's, which was the last one

    // Nobody has waited for the end of this one. The hub tells the player if it failed.
    std::shared_ptr<const CloudCopy> unattended;
    bool HasFailedUnheard() const;
    // A guest has nothing to send: only the bar moves.
    Routine EventPreapareDataTemporayOption();

    // The user's entries of the two rankings; nobody waits for them. The global one is that of the last download. It isn't sent with a
    // starter whom the catalogue doesn't know, nor for the user of the setting "ExcludedLeaderboardUserId". Neither is sent while the cloud
    // may hold another game of his.
    static void UploadLeaderboardFile();
    static void UploadLeaderboardMiniGameFile();
    REFLECTED
};
