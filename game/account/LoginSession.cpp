// What the login scene settles with the cloud. The device's game is replaced only when it is safe on a server, when nothing was played in
// it, or when the player says so; the same holds for the cloud's.
#include "account/AccountPreferences.h"
#include "account/DataSeverSaveLoad.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/LoginManager.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/CloudCopy.h"
#include "account/cloud/GameServers.h"
#include "account/cloud/RequestServerFirebase.h"
#include "account/screens/SaveLoadDataScreen.h"
#include "base/Texts.h"
#include "onboarding/FirstRun.h"
#include "scene/Frame.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"

// Expects a copy whose download is Done. Without a save in it, a new game begins.
static Transfer RestoreFrom(const CloudCopy& copy) {
    return LoadDataFromServerProgress::PrepareGameFromData(copy) ? Transfer::Done : Transfer::Failed;
}

void LoginManager::TestLoginAgain() {
    if (!isBusy && !ProfilePreferences::GetUserIdPlayer().empty()) OpenSession(false);
}

// Settles the device's game with its own server first, and only then moves to the one on record.
// With 1 held and 2 on record it runs Synchronise(1) and, if that ends in Done, MoveTo(2, false).
Routine LoginManager::OpenSession(bool isLookedUp) {
    const Ref<DataSeverSaveLoad> cloud = DataSeverSaveLoad::Instance;
    const int held = ProfilePreferences::GetCurrentIndexServer();
    ShowProgress();
    // Stays off if the user is banned or no server is found, so that FindCloud can ask again
    // later.
    cloud->isFirebaseReady = false;
    cloud->currentServerIndex = held;
    if (!isLookedUp) {
        auto asking = cloud->CallAPI(ProfilePreferences::GetUserIdPlayer());
        co_await asking;
    }
    if (cloud->lookUp.isBanned) {
        // Finish is left out on purpose: the tap to play stays hidden and isBusy stays on behind
        // the notice.
        OnOpenBanObject(ProfilePreferences::GetUserIdPlayer());
        co_return;
    }
    const int onRecord = cloud->lookUp.server;
    if (onRecord == 0) {
        // Finish shows only a short notice for Unreachable, but opens the error window for Failed.
        outcome = cloud->lookUp.isAnswered ? Transfer::Failed : Transfer::Unreachable;
        Finish(false);
        co_return;
    }

    // Another device may have changed the server: what was played here goes to the old one first.
    cloud->SetStorageRef(CloudPaths::IsServer(held) ? held : onRecord);
    // Where only an upload is to be expected, nobody waits for a slow line.
    const bool isOwn = !AccountPreferences::GetCloudChecksum().empty() && AccountPreferences::GetStateInitData() == 0;
    // The limit of 10 seconds needs a stored user, a known checksum, no unfinished restore, the
    // same server and a club. After a fresh sign-in isLookedUp is true, so the wait has no end:
    // the answer may replace the game or raise a question.
    const bool mayGoOn = !isLookedUp && isOwn && held == onRecord && FirstRun::Reached() == FirstRun::HasCaptain;
    auto settling = Synchronise(cloud->currentServerIndex, mayGoOn ? 10 : INFINITY);
    co_await settling;
    // Moving replaces the device's game, so it needs Done. After a failure, a postponed choice or
    // a wait cut short, the old server may lack what was played here.
    if (outcome == Transfer::Done && cloud->currentServerIndex != onRecord) {
        auto moving = MoveTo(onRecord, false);
        co_await moving;
    }
    Finish(false);
}

Routine LoginManager::ChangeServer(int server) {
    ShowProgress();
    // Stands if FindCloud finds no cloud. Otherwise Synchronise overwrites it.
    outcome = Transfer::Unreachable;
    auto search = DataSeverSaveLoad::Instance->FindCloud();
    co_await search;
    if (DataSeverSaveLoad::Instance->isFirebaseReady) {
        auto settling = Synchronise(DataSeverSaveLoad::Instance->currentServerIndex);
        co_await settling;
    }
    if (outcome == Transfer::Done) {
        auto moving = MoveTo(server, true);
        co_await moving;
    }
    if (outcome == Transfer::Unreachable) outcome = Transfer::Failed;  // he asked for it, so he must hear of it
    Finish(true);
}

Routine LoginManager::TakeChosenSave(std::shared_ptr<CloudCopy> copy) {
    ShowProgress();
    // The restore runs without yielding, so the progress display gets its frames beforehand.
    co_await Seconds{0.2};
    outcome = RestoreFrom(*copy);
    Finish(false);
}

Routine LoginManager::Synchronise(int server, double patience) {
    // The download and the question share one copy, so the player decides on the very save that
    // was fetched.
    const auto copy = std::make_shared<CloudCopy>(server);
    auto update = BringUpToDate(copy, patience);
    co_await update;
    // In a damaged save's place he may put a new club, or a guest's, which is on no server yet.
    const bool isFree = FirstRun::Reached() < FirstRun::HasCaptain || ProfilePreferences::GetCurrentIndexServer() == 0;
    // An unreadable save that isn't free to be replaced remains Unreadable, and Finish reports it
    // as an error.
    const bool mustChoose = outcome == Transfer::Done && copy->verdict == CloudCopy::Verdict::Ask;
    if (!mustChoose && !(outcome == Transfer::Unreadable && isFree)) co_return;
    auto question = AskPlayer(copy);
    co_await question;
}

Routine LoginManager::BringUpToDate(std::shared_ptr<CloudCopy> copy, double patience) {
    const Ref<PrepareAndPushDataToServer> cloud = PrepareAndPushDataToServer::Instance;
    using Verdict = CloudCopy::Verdict;
    // A deletion made in this session is itself the player's decision, so the verdict is set
    // beforehand. The stored mark alone isn't enough.
    if (AccountPreferences::HasDeleted() && LocalCachingHome::NumberDeleteDataOneSession > 0) copy->verdict = Verdict::Upload;
    const Routine work = cloud->underWay = cloud->BringUpToDate(copy);
    // This loop only watches the work, which runs on when the time is up. With INFINITY the end is
    // never reached.
    for (const double end = Frame::RealNow() + patience; work.IsRunning() && Frame::RealNow() < end;) co_await NextFrame{};
    outcome.reset();
    // Work that outlasts the wait leaves its copy here and the outcome empty, so the player goes
    // on without a notice.
    cloud->unattended = work.IsRunning() ? copy : nullptr;
    if (cloud->unattended) co_return;
    outcome = cloud->EndOf(*copy);
    // A restore is made only while the player still waits, never after he has been let into the
    // game.
    if (outcome == Transfer::Done && copy->verdict == Verdict::Restore) outcome = RestoreFrom(*copy);
}

Routine LoginManager::AskPlayer(std::shared_ptr<CloudCopy> copy) {
    using Choice = SaveLoadDataScreen::Choice;
    Choice choice = Choice::None;
    // Before the player has a captain there is no club to compare, so he is asked only whether a
    // new one may take the save's place.
    if (FirstRun::Reached() < FirstRun::HasCaptain) {
        auto question = OfferNewClub(copy->server);
        co_await question;
        if (outcome == Transfer::Done) choice = Choice::Save;
    } else {
        // An unreadable save can't be loaded, so only keeping the device's game is offered.
        comparison->Compare(*copy, outcome == Transfer::Unreadable ? Choice::Save : Choice::Either);
        while (comparison->IsOpen()) co_await NextFrame{};
        choice = comparison->Chosen();
    }
    // The outcome still tells of the download or of the answer. Without clearing it, a player who
    // chose nothing would seem to be done.
    outcome.reset();
    if (choice == Choice::Load) outcome = RestoreFrom(*copy);
    if (choice != Choice::Save) co_return;
    auto upload = Upload(copy);
    co_await upload;
}

// The order guards both games: download, then the cloud's record, then the device, and last the
// upload of a new game. Each step needs the one before, so a failed download or a refused record
// leaves the device untouched.
Routine LoginManager::MoveTo(int server, bool tellsCloud) {
    const auto copy = std::make_shared<CloudCopy>(server);
    auto download = LoadDataFromServerProgress::Instance->StartDownLoad(copy);
    co_await download;
    outcome = copy->download;
    if (outcome == Transfer::Unreadable) {
        auto question = OfferNewClub(server);
        co_await question;
    }
    if (outcome != Transfer::Done) co_return;

    if (tellsCloud) {
        loadingPanel->SetActive(true);
        const std::string value = ProfilePreferences::GetUserIdPlayer() + " " + std::to_string(server);
        auto answer = RequestServerFirebase::DownloadFileAsync("saveUserServer", "userId", value);
        co_await answer;
        loadingPanel->SetActive(false);
        // The change counts only if the answer names the very server asked for. The device hasn't
        // changed yet, so its game still belongs to the old one.
        if (RecordOfAnswer<VersionServerData>(answer.Body()).indexServer != server) {
            outcome = Transfer::Failed;
            co_return;
        }
    }
    outcome = RestoreFrom(*copy);
    if (outcome != Transfer::Done) co_return;
    DataSeverSaveLoad::Instance->SetStorageRef(server);
    // A restored save is already on that server. A new game, also one that replaces an unreadable
    // save, isn't there until it is uploaded.
    if (copy->save) co_return;
    auto upload = Upload(copy);
    co_await upload;
}

Routine LoginManager::Upload(std::shared_ptr<CloudCopy> replaced) {
    auto upload = PrepareAndPushDataToServer::Instance->PrepareAndPushingData(replaced);
    co_await upload;
    // The routine itself returns no result, so it is fetched from the component once the wait is
    // over.
    outcome = PrepareAndPushDataToServer::Instance->outcome;
}

Routine LoginManager::OfferNewClub(int server) {
    // If the player closes the notice without agreeing, the outcome stays empty and callers stop
    // there.
    outcome.reset();
    unreadableText->SetText(Texts::Format(
        "Your game on {0} can't be read. If another device still has it, save it to the cloud from there.", GameServers::FullName(server)));
    unreadableSave->SetActive(true);
    while (unreadableSave->IsActive()) co_await NextFrame{};
}

void LoginManager::ReplaceUnreadable() {
    // Set before the notice closes, because OfferNewClub stops waiting as soon as it is inactive.
    outcome = Transfer::Done;
    OnClosePopupConfirm(unreadableSave);
}

void LoginManager::Finish(bool hasChangedServer) {
    // A restore that couldn't be made again mustn't be made later, over what he plays now: he will be asked.
    if (AccountPreferences::GetStateInitData() != 0) AccountPreferences::SetCloudChecksum("");
    // Comes for each outcome, so the player can go on even after a failure. The requests below
    // aren't waited for.
    TurnOnTabToPlayButton();
    if (outcome == Transfer::Done) {
        DataSeverSaveLoad::Instance->RequestDataUserSummaryInServer(hasChangedServer);
        LoadDataFromServerProgress::LoadingLeaderBoard();
    } else if (outcome) {
        // An empty outcome never gets here: who put off his choice, or didn't have to wait, sees
        // no error.
        if (outcome != Transfer::Unreachable) OnOpenSomethingWentWrongObject();
        if (FirstRun::Reached() < FirstRun::HasCaptain && !AccountPreferences::HasDeleted())
            OfferAnotherTry();
        else if (outcome == Transfer::Unreachable)
            Overlay::Notice(Texts::Find("The cloud can't be reached"));
    }
}

// Waits for the error window to close, so the two don't cover each other. If none was opened, it
// goes on at once.
Routine LoginManager::OfferAnotherTry() {
    while (somethingWentWrongObject->IsActive()) co_await NextFrame{};
    object().FindChild("clubAwaited")->SetActive(true);
}
