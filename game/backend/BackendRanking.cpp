// The cloud functions of the ranking mode. This back end knows no e-mail addresses, so it has no function that looks one up.
#include "account/cloud/CloudPaths.h"
#include "backend/Backend.h"
#include "backend/MadeUpManagers.h"
#include "backend/RankingRooms.h"
#include "base/Guard.h"
#include "ranking/rules/EloGainLogic.h"
#include "ranking/rules/ForeignLineUp.h"
#include "storage/JsonFields.h"

namespace {
void MustOwnRankingFile(const BackendRequest& request, const std::string& path) {
    using namespace RankingFolders;
    request.MustBeSignedIn();
    for (const char* folder : {challenge, opponents, dailyReward, seasonalReward, notice, tickets})
        if (path == FileOf(folder, request.user)) return;
    throw HttpRefusal(HttpRefusal::Forbidden, "that is another user's");
}

std::string RankingFileText(const BackendRequest& request, int server, const std::string& path) {
    request.MustBeSignedIn();
    const std::string id = std::filesystem::path(path).stem();
    if (!CloudPaths::IsId(id) || path != RankingFolders::FileOf(RankingFolders::challenge, id))
        MustOwnRankingFile(request, path);
    else {
        const auto lock = Backend::OneAtATime();
        RankingRooms rooms(server);
        rooms.KickOff(request.user, id);  // line-ups are only fetched to be played against
        rooms.Store();
        if (const auto lineUp = MadeUpManagers::LineUp(id)) return Json::WriteFields(*lineUp);
    }
    return Backend::Read(server, path).value_or("");
}

// Who finds nothing to change in the rooms waits for nobody. On a full disk they can still be read: what has changed in them since is
// settled again by the next request.
template <class Answer>
std::string AnswerFromRooms(int server, Answer answer) {
    {
        RankingRooms rooms(server);
        std::string text = answer(rooms);
        if (!rooms.HasChanged()) return text;
    }
    const auto lock = Backend::OneAtATime();
    RankingRooms rooms(server);
    std::string text = answer(rooms);
    Guard("ranking rooms", [&] { rooms.Store(); });
    return text;
}

const bool joinsRooms = Backend::AddFunction(RankingFunctionUrls::JoinRoomUrl, [](const BackendRequest& request) {
    const auto fields = request.Fields(3);
    request.MustBe(fields[1]);
    DataUser user = request.Record<DataUser>(fields[2]);
    user.UserId = request.user;
    user.PathSave.clear();
    for (std::string* name : {&user.nameUser, &user.national}) *name = ForeignLineUp::Name(*name);

    return AnswerFromRooms(Backend::ServerOf(fields[0]), [&](RankingRooms& rooms) {
        DataPath answer;
        answer.isResetTime = rooms.IsResetTime();
        if (!answer.isResetTime) answer.pathSave = rooms.Join(user);
        return Json::Write(answer);
    });
});

// Whichever room he names, he gets his own: a promotion may have moved him since he joined.
const bool listsRooms = Backend::AddFunction(RankingFunctionUrls::RoomTableUrl, [](const BackendRequest& request) {
    request.MustBeSignedIn();
    return AnswerFromRooms(Backend::ServerOf(request.Fields(2)[0]),
                           [&](RankingRooms& rooms) { return Json::Write(DataAllUserInOneTable{rooms.Table(request.user).Rows()}); });
});

const bool booksMatches = Backend::AddChange(RankingFunctionUrls::SaveMatchResultUrl, [](const BackendRequest& request) {
    const auto fields = request.Fields(3);
    const auto home = request.Record<DataResultMatch>(fields[1]), away = request.Record<DataResultMatch>(fields[2]);
    request.MustBe(home.HomeId);
    if (std::pair(home, away) != EloGainLogic::ResultsOf(home.HomeId, home.AwayId, home.HomeScore, home.AwayScore))
        throw HttpRefusal(HttpRefusal::BadRequest, "the Elo doesn't fit the score");
    RankingRooms rooms(Backend::ServerOf(fields[0]));
    rooms.Book(home, away);
    rooms.Store();
    return CloudFiles::stored;
});

const bool tellsHistory = Backend::AddFunction(RankingFunctionUrls::MatchHistoryUrl, [](const BackendRequest& request) {
    const auto fields = request.Fields(2);
    request.MustBe(fields[1]);
    return Json::Write(Json::Write(RankingRooms(Backend::ServerOf(fields[0])).History(request.user)));
});

const bool getsByPath = Backend::AddFunction(RankingFunctionUrls::GetByPathUrl, [](const BackendRequest& request) {
    const auto fields = request.Fields(2);
    const std::string text = RankingFileText(request, Backend::ServerOf(fields[0]), fields[1]);
    return text.empty() ? text : Json::Write(text);
});

const bool savesByPath = Backend::AddFunction(RankingFunctionUrls::SaveByPathUrl, [](const BackendRequest& request) {
    constexpr std::size_t largest = 64 << 10;  // a line-up takes an eighth of it
    const auto fields = request.Fields(3);
    MustOwnRankingFile(request, fields[1]);
    if (fields[2].size() > largest) throw HttpRefusal(HttpRefusal::TooLarge, "the file is too large");
    Backend::Write(Backend::ServerOf(fields[0]), {{fields[1], fields[2]}});
    return CloudFiles::stored;
});

// An empty file reads as none. Without a line-up nobody can play against him, so he leaves his room too.
const bool deletesByPath = Backend::AddChange(RankingFunctionUrls::DeleteFileUrl, [](const BackendRequest& request) {
    const auto fields = request.Fields(2);
    const int server = Backend::ServerOf(fields[0]);
    MustOwnRankingFile(request, fields[1]);
    Backend::Write(server, {{fields[1], ""}});
    if (fields[1] == RankingFolders::FileOf(RankingFolders::challenge, request.user)) {
        RankingRooms rooms(server);
        rooms.Leave(request.user);
        rooms.Store();
    }
    return CloudFiles::stored;
});
}  // namespace
