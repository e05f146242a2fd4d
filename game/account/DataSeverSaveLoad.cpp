/*
 * Keeps which user and game server the cloud calls refer to, and adds up the time played. CallAPI
 * leaves its answer in lookUp, and FindCloud, like the login scene, decides from it whether
 * SetStorageRef may follow and turn isFirebaseReady on. The summary request reads
 * currentServerIndex, so it belongs after SetStorageRef. The time played is counted from changes
 * of focus and needs no cloud.
 */
#include "account/DataSeverSaveLoad.h"

#include "account/cloud/CloudPaths.h"
#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "base/time/TimeSpanText.h"
#include "scene/Scenes.h"
#include "services/IdentityProviders.h"
#include "state/clock/ClockEvents.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(DataSeverSaveLoad, Component, )

void DataSeverSaveLoad::SetStorageRef(int indexServer) {
    if (!CloudPaths::IsServer(indexServer)) throw std::out_of_range("no such game server");
    currentServerIndex = indexServer;
    isFirebaseReady = true;
}

void DataSeverSaveLoad::SignIn() { SocialPlatform::Get().AuthenticateLocalUser(); }

Routine DataSeverSaveLoad::CallAPI(std::string userId) {
    // Both questions are put before the first wait, so neither is held up by the other's answer.
    auto ban = RequestServerFirebase::DownloadFileAsync("getBanState", "DataSummary", userId);
    auto server = RequestServerFirebase::DownloadFileAsync("getUserServer", "userId", userId);
    co_await ban;
    co_await server;
    const int index = RecordOfAnswer<VersionServerData>(server.Body()).indexServer;
    // A status of 0 means that no answer came. It is kept apart from an answer that names no
    // existing server, since both leave server at 0.
    lookUp = {.isBanned = RecordOfAnswer<DataUserBan>(ban.Body()).BanState == 1,
              .isAnswered = server.Status() != 0,
              .server = CloudPaths::IsServer(index) ? index : 0};
}

Routine DataSeverSaveLoad::FindCloud(std::function<void()> done) {
    const std::string userId = ProfilePreferences::GetUserIdPlayer();
    if (!isFirebaseReady && !userId.empty()) {
        auto asking = CallAPI(userId);
        co_await asking;
        const int held = ProfilePreferences::GetCurrentIndexServer();
        // With 2 held and 3 on record the login scene takes over. With 0 on record nothing
        // happens, and isFirebaseReady stays false for `done` to see.
        if (lookUp.isBanned || (lookUp.server != 0 && lookUp.server != held)) {
            while (HeldDay::Exists()) co_await NextFrame{};  // the hub asks unbidden, and he may have kicked off since
            Scenes::Load("LoginScene");
        } else if (lookUp.server != 0) {
            // Here held equals lookUp.server, which CallAPI has checked, so this can't throw.
            SetStorageRef(held);
            RequestDataUserSummaryInServer(false);
        }
    }
    if (done) done();
}

Routine DataSeverSaveLoad::RequestDataUserSummaryInServer(bool isChangeServer) {
    const DataUserSummaryInOneServer own{ProfilePreferences::GetUserIdPlayer(), currentServerIndex, ProfilePreferences::LoadTeamIDPrefers(),
                                         ProfilePreferences::GetPlayerLevel().at(0), ProfilePreferences::GetPlayerName()};
    // Cleared until the new list is in, or a reader would take the former one for it.
    isFinishGetDataSummary = false;
    auto answer =
        RequestServerFirebase::DownloadFileAsync("getSummaries", "DataSummary", Json::Write(own) + (isChangeServer ? "|1" : "|0"));
    co_await answer;
    DataUserSummaryInAllServers = RecordOfAnswer<::DataUserSummaryInAllServers>(answer.Body());
    isFinishGetDataSummary = true;
}

void DataSeverSaveLoad::OnFocus(bool gained) {
    // The stretch has to be counted before its start is overwritten. Without focus there is no
    // start, so quitting from the background adds nothing twice.
    CountTimePlayed();
    _dateTimeOpenGame = gained ? std::optional(Frame::RealNow()) : std::nullopt;
}

void DataSeverSaveLoad::CountTimePlayed() {
    if (!_dateTimeOpenGame) return;
    // The count restarts at now, so calls may come at any time: begun at 100 and called at 130 and
    // 135, it adds 30 and then 5.
    const double since = std::exchange(*_dateTimeOpenGame, Frame::RealNow());
    const std::string stored = ProfilePreferences::GetTotalTimePlay();
    const std::optional<TimeSpan> before = ParseTimeSpan(stored);
    if (!before && !stored.empty()) Log::Warning("Invalid TimeSpan format: " + stored);
    // A stored total that can't be parsed counts as zero, and is replaced by the new stretch
    // alone.
    ProfilePreferences::SetTotalTimePlay(ToText(before.value_or(TimeSpan()) + TimeSpan::FromSeconds(*_dateTimeOpenGame - since)));
}
