/*
 * Checks the back end's side of the ranking: joining rooms, settling days and weeks, booking
 * results, and who may ask for what. Some tests work on RankingRooms directly, others send
 * requests as a signed-in account. The rooms live in the back end's files and follow the clock, so
 * a test moves the time, opens the rooms again and reads what was settled from the reward and
 * notice files. A result counts only after a kick-off against the same opponent.
 */
#include <future>

#include "ranking/rules/ArenaConfig.h"
#include "tests/ranking/RankedClub.h"

namespace {
// Opening and storing the rooms also settles what is due at the present time, and some tests call
// this for that alone. The id must already be in a room, as the entry found is dereferenced
// unchecked.
DataUser EntryOf(const std::string& id) {
    RankingRooms rooms(1);
    rooms.Store();
    return *rooms.Table(id).Find(id);
}

std::string FileOf(const char* folder, const std::string& id) { return Backend::Read(1, RankingFolders::FileOf(folder, id)).value_or(""); }

// Arena and place.
std::pair<int, int> WaitingFor(const char* folder, const std::string& id) {
    const auto reward = Json::TryRead<RewardDataServer>(FileOf(folder, id)).value();
    CHECK(reward.StateReceive == 0);
    return {reward.TypeRank, reward.Rank};
}
}  // namespace

TEST_CASE("Ranking: a good week leads up through all arenas, and an absence down again") {
    const DateTime tuesday(2026, 1, 6, 7);
    for (int arena = 0; arena < ArenaConfig::count; arena++) {
        CAPTURE(arena);
        const ArenaConfig& config = ArenaConfig::Of(arena);
        SetUtc7(tuesday.AddDays(7 * arena));
        WinInRoom("anna", 0);
        CHECK(EntryOf("anna").Rank == arena);
        CHECK(EntryOf("anna").Elo == 0);
        if (arena > 0) CHECK(FileOf(RankingFolders::notice, "anna") == Json::Write(PromoteRankNotice{arena, 1, 0}));

        SetUtc7(tuesday.AddDays(7 * arena + 6).AddHours(16));
        const std::vector<DataUser> rows = RankingRooms(1).Table("anna").Rows();
        REQUIRE(std::ssize(rows) == config.roomSize);
        // Rows count from 0, so with 5 promoted this would read row 4, the fifth place. Where
        // promoted is negative, firstRelegated is used instead. At 3 Elo a win, the allowed 17 to
        // 36 means 6 to 12 wins.
        const int needed = rows.at(std::max(config.promoted, config.promoted < 0 ? config.firstRelegated : 0) - 1).Elo;
        CHECK((needed >= 17 && needed <= 36));
        WinInRoom("anna", 40);
    }
    // Six weeks after 6 January is 17 February. The climb was one arena a week, so the week from
    // 27 January, in which the month ended, was spent in arena 3, which the season's reward shows.
    SetUtc7(tuesday.AddDays(7 * 6));
    CHECK(EntryOf("anna").Rank == 5);
    CHECK(WaitingFor(RankingFolders::dailyReward, "anna") == std::pair(5, 1));
    CHECK(WaitingFor(RankingFolders::seasonalReward, "anna").first == 3);  // on 31 January

    SetUtc7(tuesday.AddDays(3000));
    CHECK(EntryOf("anna").Rank == 1);
    CHECK(FileOf(RankingFolders::notice, "anna") == Json::Write(PromoteRankNotice{1, -1, 0}));
}

TEST_CASE("Ranking: a full room is followed by another, and a day is settled once") {
    RankingRooms rooms(1);
    std::set<std::string> paths;
    // The loop joins 31 players: u0 to u29 fill the first room, and u30 opens the second. The 500
    // and 4 they bring along aren't taken over, as the check on u0 shows.
    for (int i = 0; i <= 30; i++) paths.insert(rooms.Join({"u" + std::to_string(i), 500, 4, "", "", "", 0, 0, 0, 0}));
    rooms.Store();
    CHECK(paths.size() == 2);
    CHECK(rooms.Table("u0").Find("u29"));
    CHECK_FALSE(rooms.Table("u0").Find("u30"));
    CHECK((EntryOf("u0").Elo == 0 && EntryOf("u0").Rank == 0));
    CHECK(FileOf(RankingFolders::dailyReward, "u0") == "");

    SetUtc7({2024, 5, 2, 0});
    EntryOf("u0");
    CHECK(WaitingFor(RankingFolders::dailyReward, "u2") == std::pair(0, 3));
    Backend::Write(1, {{RankingFolders::FileOf(RankingFolders::dailyReward, "u2"), "claimed"}});
    // Later the same day, a month back, and the same day again: settling anew at any of these
    // times would overwrite "claimed".
    for (const DateTime time : {DateTime(2024, 5, 2, 23), DateTime(2024, 4, 1), DateTime(2024, 5, 2, 9)}) {
        SetUtc7(time);
        EntryOf("u0");
    }
    CHECK(FileOf(RankingFolders::dailyReward, "u2") == "claimed");
}

TEST_CASE("Ranking: whoever was in the room at the kick-off can be beaten, once, whoever joins and whatever midnight passes") {
    using namespace RankingFunctionUrls;
    const auto join = [](const std::string& account) {
        const std::string id = SignInAs(account);
        REQUIRE(Awaited(RankingCloud::Call(JoinRoomUrl, id + "|{}")).Succeeded());
        return id;
    };
    const auto table = [] {
        return RoomTable(Json::TryRead<DataAllUserInOneTable>(Awaited(RankingCloud::Call(RoomTableUrl, "")).Body())->listDataUser);
    };
    // Asking for the opponent's challenge file is itself the kick-off: a result against him is
    // refused with 403 before this request and accepted after it.
    const auto kickOff = [](const std::string& away) {
        return Awaited(RankingCloud::Call(GetByPathUrl, RankingFolders::FileOf(RankingFolders::challenge, away))).Succeeded();
    };
    const auto win = [](const std::string& home, const std::string& away, int goals) {
        const auto [first, second] = EloGainLogic::ResultsOf(home, away, goals, 0);
        return Awaited(RankingCloud::Call(SaveMatchResultUrl, Json::Write(first) + "|" + Json::Write(second))).Status();
    };

    std::string anna, bea;
    std::vector<std::string> gone;
    {
        const BackendProgram monday("2024-05-06T15:00:00Z");  // 22:00 in the rooms' zone
        anna = join("anna");
        const RoomTable before = table();
        bea = join("bea");
        const std::string cleo = join("cleo");
        for (const DataUser& user : before.Rows())
            if (!table().Find(user.UserId)) gone.push_back(user.UserId);
        REQUIRE(gone.size() == 2);

        SignInAs("anna");
        CHECK(win(anna, gone[0], 1) == 403);
        for (const std::string& away : {gone[0], cleo}) {
            CHECK(kickOff(away));
            // The same result sent twice is accepted twice but booked once, so a repeated request
            // does no harm: two opponents give 6 Elo, not 12. A different score for the same match
            // is refused.
            for (int request = 0; request < 2; request++) CHECK(win(anna, away, 1) == 200);
            CHECK(win(anna, away, 2) == 403);
        }
        CHECK(table().Find(anna)->Elo == 6);
        CHECK(kickOff(bea));
        CHECK(kickOff(gone[1]));
    }
    const BackendProgram tuesday("2024-05-06T17:30:00Z");  // after the promotions
    CHECK(win(anna, bea, 1) == 200);
    CHECK(win(anna, gone[1], 1) == 200);
    // Elo starts from 0 in the new week, so this 6 is made of the two late wins at 3 each.
    // Monday's 6 would have made it 12.
    CHECK(table().Find(anna)->Elo == 6);
}

TEST_CASE("Ranking: a match whose room is lost is refused, and the next one counts") {
    WinInRoom("anna", 1);
    const std::string rival = RankingRooms(1).Table("anna").Rows().back().UserId;
    const auto [home, away] = EloGainLogic::ResultsOf("anna", rival, 1, 0);
    RankingRooms rooms(1);
    rooms.KickOff("anna", rival);
    rooms.Store();
    Backend::Write(1, {{"RankingMode/Rooms.json", "{"}});
    CHECK_THROWS_AS(RankingRooms(1).Book(home, away), HttpRefusal);
    WinInRoom("anna", 1);
    // Just the new win counts; the first one's 3 Elo went with the unreadable file.
    CHECK(EntryOf("anna").Elo == 3);
}

TEST_CASE("Ranking: whoever changes nothing doesn't wait for others' changes") {
    using namespace RankingFunctionUrls;
    const std::string anna = SignInAs("anna");
    REQUIRE(Awaited(RankingCloud::Call(JoinRoomUrl, anna + "|{}")).Succeeded());
    for (const auto& [function, fields] : {std::pair(JoinRoomUrl, anna + "|{}"),
                                           {RoomTableUrl, ""},
                                           {GetByPathUrl, RankingFolders::FileOf(RankingFolders::tickets, anna)}}) {
        CAPTURE(function);
        const HttpParameters parameters{{"DataSummary", "1|" + fields}, {HttpFunction::token, SignIn::Get().Token()}};
        // Declared before change, so that it is destroyed after it. If REQUIRE throws, the lock is
        // released first; otherwise the future's destructor would wait for a request that itself
        // waits for the lock.
        std::future<HttpFunction::Reply> reply;
        const auto change = Backend::OneAtATime();
        reply = std::async(std::launch::async, [&] { return HttpFunction::Answer(function, parameters); });
        REQUIRE(reply.wait_for(std::chrono::seconds(10)) == std::future_status::ready);
        CHECK(reply.get().status == 200);
    }
}

TEST_CASE("Ranking: nobody acts in another's name") {
    using namespace RankingFunctionUrls;
    const std::string bea = SignInAs("bea"), anna = SignInAs("anna");
    WinInRoom(bea, 0);
    WinInRoom(anna, 0);
    const auto match = [](const std::string& home, const std::string& away, int elo = 3) {
        auto [first, second] = EloGainLogic::ResultsOf(home, away, 1, 0);
        first.EloChange = elo;
        return Json::Write(first) + "|" + Json::Write(second);
    };
    // anna is signed in, as the last to do so. The bar separates fields, yet a name containing one
    // must survive, and the foreign UserId beside it is ignored. Reading bea's challenge file is
    // allowed and counts as a kick-off, so the last case fails for its 300 Elo alone.
    const struct {
        const char* function;
        std::string fields;
        int status;
    } cases[] = {{JoinRoomUrl, bea + "|{}", 403},
                 {JoinRoomUrl, anna + R"(|{"nameUser":"A|B","UserId":"other"})", 200},
                 {MatchHistoryUrl, bea, 403},
                 {GetByPathUrl, "RankingModeDataChallange/" + bea + ".json", 200},
                 {GetByPathUrl, "DataTicketRankingMode/" + bea + ".json", 403},
                 {GetByPathUrl, "RankingModeDataChallange/../users/" + bea + "/Store.json", 403},
                 {GetByPathUrl, "RankingMode/Rooms.json", 403},
                 {SaveByPathUrl, "RankingModeDataChallange/" + bea + ".json|{}", 403},
                 {SaveByPathUrl, "RankingModeDataChallange/" + anna + ".json|" + std::string(70000, ' '), 413},
                 {DeleteFileUrl, "PromoteRankNotice/" + bea + ".json", 403},
                 {SaveMatchResultUrl, match(bea, anna), 403},
                 {SaveMatchResultUrl, match(anna, anna), 403},
                 {SaveMatchResultUrl, match(anna, "rival-290"), 403},
                 {SaveMatchResultUrl, match(anna, bea, 300), 400}};
    for (const auto& [function, fields, status] : cases) {
        // Cut short, so that the case with 70,000 spaces doesn't flood the report.
        CAPTURE(fields.substr(0, 120));
        CHECK(Awaited(RankingCloud::Call(function, fields)).Status() == status);
    }
    CHECK((EntryOf(anna).nameUser == "A|B" && EntryOf(anna).Elo == 0));
    SignIn::Get().End();
    CHECK(Awaited(RankingCloud::Call(GetByPathUrl, "RankingModeDataChallange/" + bea + ".json")).Status() == 401);
}
