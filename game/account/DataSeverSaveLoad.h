#pragma once
#include "account/cloud/CloudRecords.h"
#include "account/leaderboard/LeaderboardRecords.h"
#include "scene/Frame.h"
#include "scene/Routine.h"

struct BattlePassData;
struct CloudCopy;
struct DataBuilding;
struct DataCampaign;
struct DataFormation;
struct EventZavoData;
struct FirebaseDeckData;
struct IncreaseMissionMain;
struct RestOfSave;
struct StoreData;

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

    // Lets the phone's own games service know its player, too. Nothing depends on it.
    void SignIn();

    // Asks whether the user is banned, and which server is his.
    Routine CallAPI(std::string userId);
    struct LookUp {
        bool isBanned = false, isAnswered = false;
        int server = 0;  // 0 if the answer names none that exists
    } lookUp;

    // For whoever needs the cloud: a run that began without a network asks for it now. Then `done` is called, and isFirebaseReady tells
    // whether it was found. If the cloud names another server than that of the device's game, the login scene has to settle it.
    Routine FindCloud(std::function<void()> done = {});

    // Tells the cloud of the club on this server, and learns of those on the others. After a failure there are none.
    Routine RequestDataUserSummaryInServer(bool isChangeServer);
    ::DataUserSummaryInAllServers DataUserSummaryInAllServers;
    bool isFinishGetDataSummary = false;

    // What the account page has sent the player to the login scene for.
    struct Errand {
        int server = 0;  // to change to
        std::shared_ptr<CloudCopy> load;
        bool deletes = false;
    } errand;

    // The records of a cloud save (account/save/), as the device has them now.
    static DataBuilding GetBuildingtoSave();
    static DataCampaign GetCampaigntoSave();
    static DataCampaign GetCampaigntoSave1();  // without the daily league and the cups
    static FirebaseDeckData GetDeckDatatoSave();
    static DataFormation GetInformationtoSave();
    static IncreaseMissionMain GetMissionMainDatatoSave();
    static StoreData GetStoreDatatoSave();
    static RestOfSave GetRestToSave();
    static BattlePassData GetBattlePasstoSava();
    static EventZavoData GetEventZavoDatatoSave();

    // The user's entries of the two rankings, as the device has him now.
    static LeaderBoardDataModel GetLeaderboardToSave();
    static MiniGameLeaderboardDataModel GetMiniGameUserDataRank();
    // Both are replaced by each download of the global ranking. The list is ranked and holds the user, maybe as he was at his last start.
    static inline ::LeaderBoardPelloran LeaderBoardPelloran;
    static inline LeaderBoardDataModel UserDataModelLeaderboard;

    // The time spent in front is added to "TotalTimePlay": whenever it ends, and before the game is compared or uploaded.
    void CountTimePlayed();

private:
    void OnFocus(bool gained) override;
    void OnQuit() override { OnFocus(false); }
    std::optional<double> _dateTimeOpenGame = Frame::RealNow();  // no clock that can be set
    REFLECTED
};
