/*
 * Fetches a user's cloud save into a CloudCopy and, as a separate step, makes it the device's
 * game. StartDownLoad asks whether the user exists on the copy's server, then ReadSave gets the
 * files one by one and parses them together. How it ended stands in copy->download. Callers go on
 * to PrepareGameFromData only after Done, where a copy without a save means a new game.
 */
#include "account/LoadDataFromServerProgress.h"

#include "account/AccountPreferences.h"
#include "account/DataSeverSaveLoad.h"
#include "account/StartOver.h"
#include "account/cloud/CloudCopy.h"
#include "account/cloud/CloudRecords.h"
#include "account/cloud/RequestServerFirebase.h"
#include "account/save/SaveLink.h"
#include "account/screens/ProgressLine.h"
#include "base/Log.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/Storage.h"

COMPONENT(LoadDataFromServerProgress, Component, )

static Transfer FailedDownload(const HttpAnswer& answer) { return answer.Status() == 0 ? Transfer::Unreachable : Transfer::Failed; }

Routine LoadDataFromServerProgress::StartDownLoad(std::shared_ptr<CloudCopy> copy) {
    const std::string user = ProfilePreferences::GetUserIdPlayer();
    ProgressLine::UpdateProgressUI(0, "Loading..");
    auto asked = RequestServerFirebase::DownloadFileAsync("getUserExists", "DataSummary", std::to_string(copy->server) + "|" + user);
    co_await asked;
    const auto state = RecordOfAnswer<StateExistUser>(asked.Body());
    if (!state.exist) {
        // An answer that says nothing of it is no "no".
        const bool saysNo = state.success && asked.Body().find("\"exist\"") != std::string::npos;
        // Done without a save lets a new game begin, so it takes an explicit "no". A body without
        // the "exist" field counts as a failed download.
        copy->download = saysNo ? Transfer::Done : FailedDownload(asked);
        co_return;
    }
    // Another device may upload meanwhile. Then the files are of two games, and whole at the next try.
    bool isSecondTry = false;
    // The exchange yields false the first time and true the second, so an unreadable save is read
    // at most twice. Network failures aren't repeated here.
    do {
        auto reading = ReadSave(copy, CloudPaths::UserFolder(user));
        co_await reading;
    } while (copy->download == Transfer::Unreadable && !std::exchange(isSecondTry, true));
}

Routine LoadDataFromServerProgress::ReadSave(std::shared_ptr<CloudCopy> copy, std::string folder) {
    CloudSave::Texts texts;
    for (std::size_t i = 0; i < texts.size(); ++i) {
        auto file = RequestServerFirebase::ReadFile(copy->server, folder + CloudPaths::saveFiles[i]);
        co_await file;
        if (!file.Succeeded()) {
            // The user is known to exist by now, so a missing file means an incomplete save and
            // not a new player.
            const bool isDamaged = CloudFiles::IsMissing(file) || file.Status() == HttpRefusal::TooLarge;
            copy->download = isDamaged ? Transfer::Unreadable : FailedDownload(file);
            co_return;
        }
        texts[i] = file.Body();
        Log::Info(std::string("File downloaded: ") + CloudPaths::saveFiles[i]);
        // The casts prevent integer division: with four files the first would give 0.25, not 0.
        ProgressLine::UpdateProgressUI(static_cast<float>(i + 1) / static_cast<float>(texts.size()), "Loading..");
    }
    // Parsing waits until all texts are in. If it throws, neither the save nor the checksum is
    // set.
    try {
        copy->save = CloudSave::RevertDataFromString(texts);
        copy->checksum = CloudCopy::ChecksumOf(copy->server, texts);
        copy->download = Transfer::Done;
        Log::Info("All files downloaded successfully.");
    } catch (const UnsoundSave& fault) {
        copy->download = Transfer::Unreadable;
        Log::Warning(std::string("Download failed: ") + fault.what());
    }
}

bool LoadDataFromServerProgress::PrepareGameFromData(const CloudCopy& copy) {
    const bool isRestored = Guard("restore", [&] {
        Transaction transaction;
        copy.save ? copy.save->Restore() : StartOver::InitDataForChangeServer();
        // The mark 1 is written along with the game and goes back to 0 only after FollowSave. A
        // run cut off in between leaves it standing, and LoginManager::Finish then drops the
        // checksum.
        AccountPreferences::SetStateInitData(1);
        AccountPreferences::SetCloudChecksum(copy.checksum);
        AccountPreferences::SetUserWhoDeleted("");
        // The server index changes in the same transaction as the game, so that the two can't come
        // apart.
        ProfilePreferences::SetCurrentIndexServer(copy.server);
        transaction.Commit();
    });
    StartOver::FollowSave();  // also after a failure, which may have left a deck in memory
    if (isRestored) AccountPreferences::SetStateInitData(0);
    return isRestored;
}
