// Who deletes his game is rid of it everywhere, and loses no other.
#include "account/AccountPreferences.h"
#include "account/DataSeverSaveLoad.h"
#include "account/save/CloudSave.h"
#include "ranking/api/DataUserChallenge.h"
#include "ranking/api/RankingCloud.h"
#include "tests/account/Devices.h"
#include "tests/account/OtherDevice.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/Played.h"

// Deletes a game by setting a flag on the errand and starting again, then checks what is left on
// the device, in the cloud and in the rankings. The cases differ in the state of the cloud at that
// moment: sound, damaged, undecided between two games, out of reach, or refusing the upload. A
// deletion that fails halfway must be completed by a later run, unless the game was played on
// elsewhere in the meantime. Where a second run is needed, Storage is closed first, because that
// run works on the same folder.
static void DeleteWhen(void (*cloudIsSo)()) {
    const std::string id = UploadGameWith(100);
    Pass(0.2);
    REQUIRE_FALSE(Backend::Read(1, CloudPaths::LeaderboardEntry(id)).value().empty());
    Awaited(RankingCloud::Call(RankingFunctionUrls::JoinRoomUrl, id + "|" + Json::Write(DataUserChallenge::CreateDataUser())));
    // Asked before and after the deletion: the table of the room is given only while the user sits
    // in one, so the first call shows that there was a seat to lose.
    const auto sitsInRoom = [] { return Awaited(RankingCloud::Call(RankingFunctionUrls::RoomTableUrl, "")).Succeeded(); };
    CHECK(sitsInRoom());
    // Comes last, so that the leaderboard entry and the seat exist before the cloud is put into
    // the state under test.
    cloudIsSo();
    DataSeverSaveLoad::Instance->errand.deletes = true;
    StartAgain();
    Pass(0.2);
    CHECK_FALSE(Shows("unreadableSave"));
    CHECK(DataSeverSaveLoad::UserDataModelLeaderboard.UserId == "");
    CHECK(ProfilePreferences::IsFirstTime() == 0);
    CHECK(CloudHasCoins(1, 1));
    // The entry is emptied and not removed, so an empty text is expected here and not a missing
    // file.
    CHECK(Backend::Read(1, CloudPaths::LeaderboardEntry(id)) == "");
    CHECK(Backend::Read(1, CloudPaths::MiniGameEntry(id)) == "");
    CHECK_FALSE(sitsInRoom());
}

TEST_CASE("Account: who deletes his game leaves the cloud and its rankings") {
    DeleteWhen([] {});
}
TEST_CASE("Account: who deletes his game leaves the cloud and its rankings, though his save there is damaged") {
    DeleteWhen([] { Backend::Write(1, {{SaveFilePath("Store.json"), "{"}}); });
}
TEST_CASE("Account: who deletes his game leaves the cloud and its rankings, before he has chosen one of two games") {
    DeleteWhen([] { AccountPreferences::SetCloudChecksum(""); });
}

TEST_CASE("Account: who deletes his game without a network isn't offered it again, and the cloud follows") {
    UploadGameWith(100);
    // The noted checksum no longer fits the cloud's save, so the run below finds two games and
    // asks which to keep.
    AccountPreferences::SetCloudChecksum("another game's");
    Storage::Close();
    PlayOnDevice(".", "see \"Which game do you want to keep?\"\nback\nsee \"Tap to play\"\n");  // put off in an earlier run
    { const BackendProgram gone; }
    DataSeverSaveLoad::Instance->errand.deletes = true;
    StartAgain();
    // The deletion goes through on the device alone. The missing connection is told, and the club
    // that is gone isn't reported as one that failed to load.
    CHECK(Played("see \"The cloud can't be reached\"\nunseen \"Your club hasn't loaded\"") == "");
    Storage::Close();
    // The next run reaches the cloud again and must finish the deletion by itself, without asking
    // about the old game, which the single coin of the new one then replaces.
    PlayOnDevice(".", "see \"Tap to play\"\n");
    CHECK(CloudHasCoins(1, 1));
}

TEST_CASE("Account: beside another game a deleted one has no club and no figures") {
    UploadGameWith(100);
    CloudSave deleted = CloudSave::Gather();
    // No club has been founded in this save, yet it still carries a name. The comparison must go
    // by the former and not show the latter.
    deleted.dataDeck.isFirstTime = 0;
    deleted.dataDeck.national = "MyTeam";
    WriteSaveToCloud(1, deleted);
    StartAgain();
    CHECK(Played("see \"Which game do you want to keep?\"\nunseen \"MyTeam\"\nwait 1") == "");
    CHECK(LookAt("account-deleted-game") == "");
}

static void DeleteWhileCloudFails(bool isPlayedElsewhere) {
    UploadGameWith(100);
    CloudSave newer = CloudSave::Gather();
    newer.dataFormation.coin = 200;
    AccountPreferences::SetCloudChecksum("another game's");
    StartAgain();
    REQUIRE(Comparison());
    // The question is put off, so the deletion below meets a cloud whose game this device hasn't
    // accepted.
    Comparison()->ClosePopup();
    Settle();
    const HttpFunction::Handler write = HttpFunction::Find("writeFiles");
    HttpFunction::Add("writeFiles", FailToAnswer);
    DataSeverSaveLoad::Instance->errand.deletes = true;
    // The device's game is deleted, but the upload that should tell the cloud fails, and the user
    // sees the notice.
    StartAgain();
    CHECK(Shows("somethingWentWrongObject"));
    HttpFunction::Add("writeFiles", write);
    // Another device saves 200 coins before this one gets through. The deletion was meant for the
    // older game, so the last check expects the 200 to stay; without them the new game's single
    // coin goes up.
    if (isPlayedElsewhere) WriteSaveToCloud(1, newer);
    Storage::Close();
    PlayOnDevice(".", "see \"Tap to play\"\n");
    CHECK(CloudHasCoins(1, isPlayedElsewhere ? 200 : 1));
}

TEST_CASE("Account: who deletes his game while the cloud fails isn't given it back") { DeleteWhileCloudFails(false); }
TEST_CASE("Account: a game that goes on elsewhere outlives a deletion that the cloud didn't hear of") { DeleteWhileCloudFails(true); }
