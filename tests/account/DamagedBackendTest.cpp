// One damaged file of the back end, whichever it is, and those who use it afterwards.
#include "account/cloud/RequestServerFirebase.h"
#include "base/Random.h"
#include "rewards/giftcode/GiftCodeRecords.h"
#include "services/IdentityToken.h"
#include "tests/fixtures/Leaderboard.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/ranking/RankedClub.h"

namespace {
using Cloud = RequestServerFirebase;

// Signs the same user in anew with each call and returns the answer's text. The random nonce makes
// each credential a new one, and it runs out after five minutes, so it is made here and not kept.
std::string TokenByProvider() {
    const std::string credential =
        IdentityToken{"playGames", std::to_string(Random("nonce").Below(INT_MAX)), DateTime::UtcNow().AddMinutes(5).Ticks()}.SignedWith(
            "anna");
    return Awaited(
               Http::Call("signInWithCredential", {{"provider", "playGames"}, {HttpFunction::credential, credential}, {"nonce", ""}}, 5))
        .Body();
}

// A ranked match against the first who is offered, and back. Tells what failed.
std::string PlayRanked() {
    OpenRanking();
    // Played gives an empty text on success, so the first failure is handed on and the match isn't
    // begun from the wrong screen.
    const std::string failure = Played("tap \"Play\"\ntap OnClickKickOffButton\nscreen PrepareScreen");
    if (!failure.empty()) return failure;
    ScreenManager::Instance->Hide("PrepareScreen");
    PlayMatch(2, 1);
    return Played("see \"Victory\"\nunseen loadingMarker\nunseen notBookedText");
}
}  // namespace

TEST_CASE("Account: whichever file of the back end is damaged, all of it works again at the next visit") {
    // The steps from here on use one function of the back end after another, so that each leaves
    // its files behind for the loop to damage.
    const std::string id = StartRanked();
    Backend::Write(2, {{CloudPaths::UserFolder(id) + "Store.json", "{}"}});
    Backend::Write(Backend::allServers, {{"gift-codes.json", Json::Write(GiftCodeModelDownload())}});
    REQUIRE(Awaited(Cloud::DownloadFileAsync("saveUserServer", "userId", id + " 2")).Succeeded());
    const std::string token = TokenByProvider();
    WinInRoom(id, 1);
    PutInCloud(RankingFolders::tickets, Json::Write(DataTicketRankingMode{"05/01/2024 09:00:00", 99, 3}));
    PutEntry(ClubEntry(id, 9000));
    // A first round on sound files; if this failed, the loop would say nothing about damage.
    REQUIRE(PlayRanked() == "");

    std::vector<std::filesystem::path> files;
    // Empty files are left out because one byte is taken from each below, and there is none to
    // take. The list is complete before the folder is first deleted.
    for (const auto& entry : std::filesystem::recursive_directory_iterator("cloud"))
        if (entry.is_regular_file() && entry.file_size() > 0) files.push_back(entry);
    CHECK(files.size() > 12);
    std::filesystem::copy("cloud", "whole", std::filesystem::copy_options::recursive);
    for (const auto& file : files) {
        CAPTURE(file.string());
        // The folder is built anew from the whole copy each time, so one file alone is damaged and
        // traces of the last round are gone.
        std::filesystem::remove_all("cloud");
        std::filesystem::copy("whole", "cloud", std::filesystem::copy_options::recursive);
        std::filesystem::resize_file(file, std::filesystem::file_size(file) - 1);

        // The requests come in a fixed order and each must succeed at its first try, whichever
        // file lacks its last byte. The server must still be the 2 that was saved above, and the
        // token the same as before.
        const std::string server = Awaited(Cloud::DownloadFileAsync("getUserServer", "userId", id)).Body();
        CHECK(RecordOfAnswer<VersionServerData>(server).indexServer == 2);
        CHECK(TokenByProvider() == token);
        CHECK(Awaited(Cloud::DownloadFileAsync("getGiftCodes", "DataSummary", "1")).Succeeded());
        CHECK(DownloadLeaderboard());
        CHECK(PlayRanked() == "");
        CHECK(Awaited(RankingCloud::Call(RankingFunctionUrls::MatchHistoryUrl, id)).Succeeded());
    }
}
