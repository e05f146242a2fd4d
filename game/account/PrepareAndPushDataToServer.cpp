#include "account/PrepareAndPushDataToServer.h"

#include "account/AccountPreferences.h"
#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/cloud/CloudCopy.h"
#include "account/cloud/RequestServerFirebase.h"
#include "account/screens/ProgressLine.h"
#include "base/Log.h"
#include "onboarding/FirstRun.h"
#include "ranking/rules/RankingRewards.h"
#include "state/clock/ClockEvents.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/Storage.h"

COMPONENT(PrepareAndPushDataToServer, Component, )

template <class Step>
static bool TryForUpload(const Step& step) {
    try {
        step();
        return true;
    } catch (const std::exception& fault) {
        Log::Error(std::string("The game can't be uploaded: ") + fault.what());
        return false;
    }
}

// None if the game can't be gathered. It is gathered in one frame, so that all files tell of the same moment.
static std::optional<CloudSave::Texts> PrepareDataSave() {
    std::optional<CloudSave::Texts> texts;
    TryForUpload([&] { texts = CloudSave::Gather().Write(); });
    return texts;
}

// What couldn't be read back must never replace a save that can.
static bool CanBeReadBack(const CloudSave::Texts& texts) {
    return TryForUpload([&] { CloudSave::RevertDataFromString(texts); });
}

Routine PrepareAndPushDataToServer::PrepareAndPushingData(std::shared_ptr<const CloudCopy> replaced) {
    outcome = Transfer::Failed;
    ProgressLine::UpdateProgressUI(1 / 7.0f, "Preparing Data...");
    co_await NextFrame{};
    const auto texts = PrepareDataSave();
    const RankingCloud::Marks marks = RankingCloud::KeptMarks();
    co_await NextFrame{};
    if (!texts || !CanBeReadBack(*texts)) co_return;
    const std::string user = ProfilePreferences::GetUserIdPlayer();
    CloudFiles::Files files;
    for (std::size_t i = 0; i < texts->size(); ++i) files[CloudPaths::UserFolder(user) + CloudPaths::saveFiles[i]] = (*texts)[i];
    // A game that has no club yet may follow one that was deleted, which leaves the rankings with it.
    const bool hasClub = FirstRun::Reached() == FirstRun::HasCaptain;
    if (!hasClub) files[CloudPaths::LeaderboardEntry(user)] = files[CloudPaths::MiniGameEntry(user)] = "";

    // The answer may never come, or the program end before it: then the cloud holds one of these two, and both are this game's.
    const std::string checksum = CloudCopy::ChecksumOf(replaced->server, *texts);
    const std::string before = replaced->checksum.empty() ? AccountPreferences::GetCloudChecksum().substr(0, 64) : replaced->checksum;
    AccountPreferences::SetCloudChecksum(before + " " + checksum);
    AccountPreferences::SetStateInitData(0);
    ProfilePreferences::SetCurrentIndexServer(replaced->server);
    ProgressLine::UpdateProgressUI(6 / 7.0f, "Preparing Data...");
    co_await NextFrame{};

    Storage::Commit();  // a power cut may take the device's last moments, and the cloud's save would be a stranger's
    auto answer = RequestServerFirebase::WriteFiles(replaced->server, files);
    co_await answer;
    if (!CloudFiles::IsStored(answer)) {
        if (answer.Status() == 0) outcome = Transfer::Unreachable;
        co_return;
    }
    AccountPreferences::SetCloudChecksum(checksum);
    outcome = Transfer::Done;
    unattended.reset();
    AccountPreferences::SetUserWhoDeleted("");
    ProgressLine::UpdateProgressUI(1, "Preparing Data...");
    Log::Info("All files uploaded successfully.");
    RankingRewards::FollowUpload(marks);
    if (hasClub)
        UploadLeaderboardMiniGameFile();
    else
        RankingCloud::Call(RankingFunctionUrls::DeleteFileUrl, RankingCloud::OwnFile(RankingFolders::challenge));
}

Routine PrepareAndPushDataToServer::BringUpToDate(std::shared_ptr<CloudCopy> copy) {
    const Routine before = underWay;
    co_await before;
    if (!copy->verdict) {
        const std::string user = ProfilePreferences::GetUserIdPlayer();
        auto download = LoadDataFromServerProgress::Instance->StartDownLoad(copy);
        co_await download;
        if (copy->download != Transfer::Done || user != ProfilePreferences::GetUserIdPlayer()) co_return;
        while (HeldDay::Exists()) co_await NextFrame{};  // a match is booked first
        copy->verdict = copy->Judge();
    }
    if (copy->verdict == CloudCopy::Verdict::Ask) {
        AccountPreferences::SetCloudChecksum("");
        AccountPreferences::SetChecksumAsked(copy->checksum);
    }
    if (copy->verdict != CloudCopy::Verdict::Upload) co_return;
    auto upload = PrepareAndPushingData(copy);
    co_await upload;
}

Transfer PrepareAndPushDataToServer::EndOf(const CloudCopy& copy) const {
    return copy.verdict == CloudCopy::Verdict::Upload ? outcome : copy.download;
}

bool PrepareAndPushDataToServer::HasFailedUnheard() const {
    return unattended && !underWay.IsRunning() && EndOf(*unattended) != Transfer::Done;
}

Routine PrepareAndPushDataToServer::EventPreapareDataTemporayOption() {
    ProgressLine::UpdateProgressUI(0, "Preparing Data...");
    co_await Seconds{0.25};
    ProgressLine::UpdateProgressUI(0.7f, "Preparing Data...");
    co_await Seconds{0.5};
    ProgressLine::UpdateProgressUI(1, "Preparing Data...");
    co_await Seconds{0.2};
}
