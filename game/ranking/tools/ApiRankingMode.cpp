/*
 * Sends hand-made requests to the ranking cloud functions and shows the answers on the panel. The
 * buttons take their input from the two fields or from fixed trial values, build one text with its
 * parts parted by bars, and pass it to Send. Only SaveTest changes the game's own user and server.
 * The static makers supply trial records for the join and challenge requests.
 */
#include "ranking/tools/ApiRankingMode.h"

#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Split.h"
#include "base/Utf8.h"
#include "ranking/api/DataUserChallenge.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/JsonFields.h"

COMPONENT(ApiRankingMode, Component,
          FIELDS(userId, indexServer, replyText) HANDLERS(CallApi, SaveTest, DownloadFile, OnJoin, OnSaveChallenge, OnDeleteTickets))

void ApiRankingMode::Send(const char* function, const std::string& value, const std::string& key) {
    RequestServerFirebase::DownloadFileAsync(
        function, key, value, [] { Log::Info("Download success"); }, [] { Log::Info("Download failed"); })
        .Then([label = replyText](const HttpAnswer& answer) {
            // The answer may come after the panel has gone, so the lambda holds its own reference
            // to the label and tests it. Body and error are joined and cut to 300 to fit.
            if (label) label->SetText(std::to_string(answer.Status()) + " " + CutToUtf16(answer.Body() + answer.Error(), 300));
        });
}

void ApiRankingMode::SaveTest() {
    int server = 0;
    // A server that isn't a number leaves both preferences as they were, so user and server change
    // together or not at all.
    if (!ReadNumber(indexServer->GetText(), server)) return;
    ProfilePreferences::SetUserIdPlayer(userId->GetText());
    ProfilePreferences::SetCurrentIndexServer(server);
}

void ApiRankingMode::DownloadDataAllUser() { Send(RankingFunctionUrls::GetByPathUrl, "3|RankingModeSavePath/UserID_Test_70.json"); }

void ApiRankingMode::DeleteDataUser(const std::string& pathDelete, int server) {
    Send(RankingFunctionUrls::DeleteFileUrl, std::to_string(server) + "|" + pathDelete);
}

void ApiRankingMode::OnDeleteTickets() {
    // The server comes from the field here; without a readable number nothing is sent.
    if (int server = 0; ReadNumber(indexServer->GetText(), server))
        DeleteDataUser(RankingFolders::FileOf(RankingFolders::tickets, userId->GetText()), server);
}

// The one request sent under the key "email" instead of the default.
void ApiRankingMode::GetUserIdTest(const std::string& email) { Send(RankingFunctionUrls::UserIdByEmailUrl, email, "email"); }

// The leading 4 is fixed, so the typed server has no effect here. The user's id stands both in the
// request and in the record.
void ApiRankingMode::CheckOrJoinRoom(const std::string& id, int elo) {
    Send(RankingFunctionUrls::JoinRoomUrl, "4|" + id + "|" + Json::Write(CreateDataUser(elo, id)));
}

void ApiRankingMode::SaveDataUserRankingChallenge(const std::string& id) {
    Send(RankingFunctionUrls::SaveByPathUrl,
         "4|" + RankingFolders::FileOf(RankingFolders::challenge, id) + "|" + Json::WriteFields(CreateDataUserRankingChallenge()));
}

DataUser ApiRankingMode::CreateDataUser(int elo, const std::string& id) {
    // Static, so the list is split only on the first call. It must hold single words, as each
    // space begins a new name.
    static const std::vector<std::string> names = Split(
        "An Bảo Bình Châu Cường Dũng Đạt Giang Hải Hiếu Hoa Hùng Khánh Lan Linh Long Mai Minh Nam Phúc Quân Sơn Thảo Trang Tuấn "
        "Alice Ben Carol David Emma Frank Grace Henry Isla Jack Kate Liam Mia Noah Olivia Peter Quinn Rose Sam Tom Una Victor Wendy Will "
        "Zoe",
        ' ');
    RandomStream& random = Random("ranking trials");
    DataUser user = DataUserChallenge::CreateDataUser();
    user.UserId = id;
    user.nameUser = random.Pick(names);
    user.national = random.Pick(names);
    // Adds to the strength the trial record already has: the 0 from OnJoin leaves it unchanged,
    // 500 raises it by 500.
    user.collectiveStrength += elo;
    user.idclub = random.Between(1, 199);
    user.idNation = random.Between(1, 99);
    return user;
}

DeckDataRanking ApiRankingMode::CreateDataUserRankingChallenge() {
    DeckDataRanking deck = DataUserChallenge::CreateDataUserRankingChallenge();
    // Draws from the stream of the same name as CreateDataUser.
    deck.idclub = Random("ranking trials").Between(1, 199);
    return deck;
}
