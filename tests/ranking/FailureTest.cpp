/*
 * Plays the ranking mode while requests fail, are refused or bring damaged text, and checks that
 * tickets, gems, coins, rewards and Elo still add up. The usual course is to put known files in
 * the cloud, break a request through an Outage or an added handler, act through Played scripts or
 * the rules themselves, and compare what the device holds with the cloud. Clock, preferences and
 * cloud are shared, so the order of writing, opening and passing time matters.
 */
#include "account/save/CloudSave.h"
#include "backend/MadeUpManagers.h"
#include "base/Failures.h"
#include "ranking/rules/ForeignLineUp.h"
#include "ranking/rules/RankingRewards.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "storage/JsonFields.h"
#include "storage/Storage.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/ranking/RankedClub.h"
#include "tests/storage/KillTest.h"
#include "ui/Button.h"
#include "ui/Layout.h"

namespace {
using namespace RankingFunctionUrls;
using Tickets = RankingTicketLogic;
constexpr RewardDataServer seasonsBest{0, 5, 1};  // 80,000 coins

// One number, name or sign of the text becomes something else.
std::string Damaged(std::string text, RandomStream& random) {
    static const std::array<std::string, 12> values{
        "-1", "0", "5", "13", "28", "10000", "2147483647", "1e99", "null", "[]", "\"<color=\\n\"", "{}"};
    // The search starts at a random place and takes the next quote and colon. In {"a":7} with at =
    // 1 it finds value = 3, so the text from 5 up to the closing brace, the 7, is replaced.
    const std::size_t at = random.Below(static_cast<int>(text.size())), value = text.find("\":", at);
    if (random.Chance(0.1) || value == text.npos) return text.erase(at, random.Chance(0.5) ? 1 : text.npos);
    // The value ends at the first comma or brace. Of a nested list or object just the beginning is
    // replaced, and the rest left behind can break the JSON itself.
    return text.replace(value + 2, text.find_first_of(",}", value) - value - 2, random.Pick(values));
}
}  // namespace

TEST_CASE("Ranking: whichever request fails, tickets, gems and rewards add up") {
    StartRanked();
    OpenRanking();
    const std::string tickets = Json::Write(DataTicketRankingMode{"05/01/2024 09:00:00", 2, 3});
    const std::string claim = "tap \"Claim\"\nwait 0.4\n", buy = "tap OnOpenBuyTicketPanel\ntap OnClickConfirmButton\nwait 0.4\n",
                      kickOff = "tap \"Play\"\ntap OnClickKickOffButton\n", leave = "screen PrepareScreen\n";
    // A case fails those requests to function whose data contain part; an empty part matches all
    // of them. bought and spent are the tickets gained and used in spite of the failure, and the
    // sums below are reckoned from them.
    const struct {
        const char *function, *part;
        std::string steps;
        int bought, spent;
    } cases[] = {
        {JoinRoomUrl, "", "see \"Try again\"\n" + buy, 3, 0},
        {RoomTableUrl, "", "tap \"Try again\"\nsee \"Try again\"\n", 0, 0},
        {GetByPathUrl, "Seasonal", buy, 3, 0},
        {GetByPathUrl, "DataTicket", claim + "tap OnOpenBuyTicketPanel\ntap \"Play\"\nwait 0.4\nsee \"-/5\"\nunseen \"Kick off\"\n", 0, 0},
        {GetByPathUrl, "DataOpponent", claim + "tap \"Play\"\nwait 0.4\nunseen \"Kick off\"\n", 0, 0},
        {GetByPathUrl, "Challange", claim + kickOff + "see \"No connection. Try again later.\"\nsee \"Kick off\"\n", 0, 0},
        {SaveByPathUrl, "", claim + buy + kickOff + leave, 3, 1},
        {MatchHistoryUrl, "", claim + "tap \"History\"\nsee \"No connection. Try again later.\"\n", 0, 0}};
    for (const auto& [function, part, steps, bought, spent] : cases) {
        CAPTURE(function + std::string(" ") + part);
        FinancePreferConfig::SetCoinBudget(0, false);
        FinancePreferConfig::SetGemBudget(100, false);
        PutInCloud(RankingFolders::tickets, tickets);
        PutInCloud(RankingFolders::seasonalReward, Json::Write(seasonsBest));
        // Kept for the last check: the opponents in the cloud have to change exactly when a ticket
        // was spent on a kick-off.
        const std::string set = CloudText(RankingFolders::opponents);
        {
            const Outage outage(function, part);
            OpenRanking();
            CHECK(Played(steps + "unseen loadingMarker\nunseen loadingObject") == "");
            // Without a hit no request would have failed, and the case would pass without proving
            // anything.
            CHECK(outage.hits > 0);
            if (spent > 0) OpenRanking();  // the cloud still has the old files
            // 2 tickets plus 3 bought less 1 spent make 4, although the cloud's file still says 2.
            // What the device remembers has to win over that file, for the claimed reward too.
            if (spent > 0) CHECK(Played("see \"4/5\"\nunseen \"Claim\"") == "");
        }
        OpenRanking();
        // Coins still at zero mean that the steps didn't claim during the outage; the reward must
        // then still be there to take.
        if (Wallet::Held(RewardKind::Coins) == 0) CHECK(Played(claim) == "");
        CHECK(Played("unseen \"Claim\"") == "");
        CHECK(Wallet::Held(RewardKind::Coins) == 80000);
        CHECK(Wallet::Held(RewardKind::Gems) == 100 - 20 * bought);
        CHECK(Tickets::Held() == 2 + bought - spent);
        CHECK(Json::TryRead<DataTicketRankingMode>(CloudText(RankingFolders::tickets))->totalTicket == Tickets::Held());
        CHECK(CloudText(RankingFolders::seasonalReward) == Json::Write(seasonsBest));  // until the coins are in the cloud too
        // Tells the rewards that the marks kept so far have been uploaded. Only now may the
        // reward's file change, its first number going from 0 to 1; marked earlier, it could be
        // gone before the coins were in the cloud.
        RankingRewards::FollowUpload(RankingCloud::KeptMarks());
        Pass(0.1);
        CHECK(CloudText(RankingFolders::seasonalReward) == Json::Write(RewardDataServer{1, 5, 1}));
        CHECK((CloudText(RankingFolders::opponents) == set) == (spent == 0));
    }
}

TEST_CASE("Ranking: the Elo notice comes whatever fails") {
    StartRanked();
    // The cases build on one another. An empty answer fails the request, and "<html>" arrives but
    // can't be read; both lose the result. The third case books 3 Elo but can't fetch the table,
    // so 0 is still shown, and the fourth books 3 more and shows 6.
    const struct {
        const char* function;
        std::optional<std::string> answer;
        const char* shown;
    } cases[] = {{SaveMatchResultUrl, {}, "see \"This result may not have been counted.\"\nis currentEloText \"0 Elo\""},
                 {SaveMatchResultUrl, "<html>", "see \"This result may not have been counted.\""},
                 {RoomTableUrl, {}, "unseen notBookedText\nis currentEloText \"0 Elo\""},
                 {MatchHistoryUrl, {}, "is currentEloText \"6 Elo\""}};
    const auto winAgainst = [](const auto& fail, const std::string& shown) {
        OpenRanking();
        REQUIRE(Played("tap \"Play\"\ntap OnClickKickOffButton\nscreen PrepareScreen") == "");
        // Starts after the kick-off, so that just the requests at the match's end fail. An Outage
        // lives on here until the notice has been checked.
        [[maybe_unused]] const auto failure = fail();
        ScreenManager::Instance->Hide("PrepareScreen");
        PlayMatch(2, 1);
        CHECK(Played("see \"Victory\"\nunseen loadingMarker\n" + shown) == "");
    };
    for (const auto& [function, answer, shown] : cases) winAgainst([&] { return std::make_unique<Outage>(function, "", answer); }, shown);

    const auto refuse = [](const HttpParameters&) -> std::string { throw HttpRefusal(HttpRefusal::Forbidden, "he wasn't kicked off"); };
    winAgainst([&] { return HttpFunction::Add(SaveMatchResultUrl, refuse); }, "see \"This result wasn't accepted.\"");
}

TEST_CASE("Ranking: \"Try again\" fetches the tickets too") {
    StartRanked();
    {
        const Outage join(JoinRoomUrl), tickets(GetByPathUrl, "DataTicket");
        OpenRanking();
        CHECK(Played("see \"Try again\"\nsee \"-/5\"") == "");
    }
    CHECK(Played("tap \"Try again\"\nsee \"5/5\"") == "");
}

TEST_CASE("Ranking: without the server's time the tickets stay as they are") {
    const HttpFunction::Handler time = HttpFunction::Find("getServerTime");
    HttpFunction::Add("getServerTime", [](const HttpParameters&) -> std::string { throw std::runtime_error("no network"); });
    StartRanked();
    const std::string tickets = Json::Write(DataTicketRankingMode{"05/01/2024 09:00:00", 2, 0});
    PutInCloud(RankingFolders::tickets, tickets);
    OpenRanking();
    CHECK(Played("tap \"Play\"\nwait 0.5\nunseen \"Kick off\"\nsee \"-/5\"\nis timeEndSeasonText \"--\"") == "");
    HttpFunction::Add("getServerTime", time);
    CHECK(Played("tap \"Play\"\nsee \"2/5\"") == "");
}

TEST_CASE("Ranking: a claim that wasn't confirmed counts once, and doesn't swallow the next reward for the same place") {
    const PlayingClub club;
    const std::string id = SignInAs("anna");
    // With no wins WinInRoom just joins and stores, which settles the days before. What waits on 2
    // May is thus the reward for 1 May, and on 1 May there is none.
    const auto waitingOn = [&](int dayOfMay) {
        SetUtc7({2024, 5, dayOfMay, 18});
        WinInRoom(id, 0);  // without strength and Elo he is always last
        const auto reward = RankingRewards::WaitingReward(Awaited(RankingRewards::ReadReward(RankingRewardConfig::DailyReward)));
        Pass(0.1);
        return reward;
    };
    CHECK_FALSE(waitingOn(1));
    const RewardDataServer first = waitingOn(2).value();
    {
        const Outage outage(SaveByPathUrl);
        CHECK(RankingRewards::Claim(RankingRewardConfig::DailyReward, first));
        CHECK_FALSE(waitingOn(2));
    }
    // This reward has the same place as the claimed one, so the rank alone can't tell them apart.
    // The second round shows that looking at it doesn't use it up.
    for (int opening = 0; opening < 2; opening++) CHECK(waitingOn(3).value().Rank == first.Rank);
}

TEST_CASE("Ranking: what one device hasn't sent yet brings no played tickets back on another, and no claimed reward") {
    StartRanked();
    PutInCloud(RankingFolders::tickets, Json::Write(DataTicketRankingMode{"05/01/2024 09:00:00", 4, 3}));
    PutInCloud(RankingFolders::seasonalReward, Json::Write(seasonsBest));
    REQUIRE(Tickets::Load(Awaited(Tickets::Read())));
    std::optional<CloudSave> save;
    {
        const Outage outage(SaveByPathUrl);
        CHECK(Tickets::Spend([] {}));
        CHECK(RankingRewards::Claim(RankingRewardConfig::SeasonReward, seasonsBest));
        Pass(0.1);
        save = CloudSave::Gather();
    }
    PutInCloud(RankingFolders::tickets, Json::Write(DataTicketRankingMode{"05/01/2024 09:00:00", 0, 3}));  // he has played on
    Preferences::DeleteAll();                                                                              // as on the other device
    SignInAs("anna");
    save->Restore();
    CHECK(Tickets::Load(Awaited(Tickets::Read())));
    // The save was gathered with 3 tickets left and the cloud says 0; taking the 3 would give back
    // tickets played since. The reward's file is still unclaimed, so just the mark carried in the
    // save holds the reward back.
    CHECK(Tickets::Held() == 0);
    CHECK_FALSE(RankingRewards::WaitingReward(Awaited(RankingRewards::ReadReward(RankingRewardConfig::SeasonReward))));
}

TEST_CASE("Ranking: after a kill a purchase, kick-off or claim has happened whole, or not at all") {
    struct ClubWithDate : PlayingClub {
        ClubWithDate() {
            Object::Create("clock", &Object::Root())->Add<CustomTimeManager>();
            Pass(0.1);
        }
    };
    // The kill falls right after the act, before the cloud stores the save, after it has stored
    // but not yet answered, or once the answer has been dealt with.
    enum Moment { InTheTap, BeforeTheCloudHasIt, BeforeItsAnswer, AfterItsAnswer };
    // Reckoned from 5 tickets, 100 gems and no coins: buying 3 tickets costs 60 gems, a kick-off
    // takes one ticket, and the claim pays 80,000 coins.
    const struct {
        void (*act)();
        std::array<int, 3> after;  // tickets, gems, coins
    } actions[] = {{[] { Tickets::BuyTickets(3); }, {8, 40, 0}},
                   {[] { Tickets::Spend([] {}); }, {4, 100, 0}},
                   {[] { RankingRewards::Claim(RankingRewardConfig::SeasonReward, seasonsBest); }, {5, 100, 80000}}};
    for (const auto& action : actions)
        for (const Moment moment : {InTheTap, BeforeTheCloudHasIt, BeforeItsAnswer, AfterItsAnswer}) {
            CAPTURE(moment);
            const auto work = [&](const auto&) {
                Storage::SetFolder(".");
                const ClubWithDate club;
                SignInAs("anna");
                FinancePreferConfig::SetCoinBudget(0, false);
                FinancePreferConfig::SetGemBudget(100, false);
                PutInCloud(RankingFolders::tickets, "");
                PutInCloud(RankingFolders::seasonalReward, Json::Write(seasonsBest));
                CompetitionPreferences::SetTicketRankingMode(0);
                Tickets::Load(Awaited(Tickets::Read()));
                Pass(0.1);
                Storage::Commit();
                // save is looked up while the lambda is made, before Add replaces the handler, so
                // it calls the real one. Adding the wrapper after the set-up and its Commit keeps
                // the kill out of the starting state.
                HttpFunction::Add(SaveByPathUrl, [moment, save = HttpFunction::Find(SaveByPathUrl)](const HttpParameters& parameters) {
                    if (moment == BeforeTheCloudHasIt) raise(SIGKILL);
                    const HttpText answer = save(parameters);
                    if (moment == BeforeItsAnswer) raise(SIGKILL);
                    return answer;
                });
                action.act();
                if (moment != InTheTap) Pass(0.1);
                raise(SIGKILL);
            };
            // The next run, in a process of its own too, writes down what it finds.
            const auto nextRun = [](const auto&) {
                Storage::SetFolder(".");
                const ClubWithDate club;
                Tickets::Load(Awaited(Tickets::Read()));
                const bool waits =
                    RankingRewards::WaitingReward(Awaited(RankingRewards::ReadReward(RankingRewardConfig::SeasonReward))).has_value();
                Pass(0.1);
                Storage::Commit();
                std::ofstream("found") << Tickets::Held() << ' ' << Wallet::Held(RewardKind::Gems) << ' ' << Wallet::Held(RewardKind::Coins)
                                       << ' ' << waits;
            };
            // An old file would let a failed run pass with the former numbers. Without one, found
            // stays zero and waits false, which the checks below reject.
            std::filesystem::remove("found");
            KillAndCheck(1, 0, work, [&] { KillAndCheck(1, 0, nextRun, [] {}); });
            std::array<int, 3> found{};
            bool waits = false;
            std::ifstream("found") >> found[0] >> found[1] >> found[2] >> waits;
            const bool isClaim = action.after[2] > 0;  // the cloud doesn't hear of it yet, so nothing hurries it to the disk
            // Purchase and kick-off must have happened whatever the moment. Just a claim may be
            // lost, if the kill falls in the tap, and then its reward still waits.
            CHECK((found == action.after || (isClaim && moment == InTheTap && waits)));
            CHECK(waits == (found[2] == 0));
        }
}

static void PlayDamagedLineUps(int count, int played) {
    StartRanked();
    const std::string whole = Json::WriteFields(MadeUpManagers::LineUp("rival-77").value());
    const long failures = CountOfFailures();
    int accepted = 0;
    for (int i = 0; i < count; i++) {
        const auto lineUp = ForeignLineUp::Read(Damaged(Damaged(whole, Random("damage")), Random("damage")));
        // A refused line-up leaves accepted alone. Those beyond played are still counted, though
        // not played, because the check after the loop needs the full number.
        if (!lineUp || accepted++ >= played) continue;
        DeckPrefers::SaveDeckDataRanking(*lineUp);
        MatchSource::Open(MatchKind::Ranking);
        REQUIRE(Played("tap ClosePanel\ntap \"Compare\"\nwait 0.3") == "");
        ScreenManager::Instance->HideAll();
        Pass(0.3);
        ShowMatch(MatchKind::Ranking);
        GoLive();
        Pass(3);
        MatchTimer::Instance->SkipMatch();
        Pass(1);
        ScreenManager::Instance->HideAll();
        Pass(0.3);
    }
    // Of 200 line-ups 21 to 179 have to be accepted, so that the damage is neither too slight nor
    // too harsh to reach both outcomes.
    CHECK((accepted > count / 10 && accepted < count * 9 / 10));
    CHECK(CountOfFailures() == failures);
}
TEST_CASE("Ranking: a damaged line-up is refused or can be played") { PlayDamagedLineUps(200, 2); }
TEST_CASE("Ranking: a thousand damaged line-ups" * doctest::skip()) { PlayDamagedLineUps(1000, 1000); }

static void OpenWithDamagedFiles(int count) {
    const std::string id = StartRanked();
    // One win first, because the answers below are taken from his own table and history.
    WinInRoom(id, 1);
    const struct {
        const char *function, *part;
        std::string text;
        bool isQuoted;
    } answers[] = {{JoinRoomUrl, "", R"({"isResetTime":false,"pathSave":"rooms/0-1"})", false},
                   {RoomTableUrl, "",
                    Json::Write(DataAllUserInOneTable{{*RankingRooms(1).Table(id).Find(id), RankingRooms(1).Table(id).Rows()[0]}}), false},
                   {GetByPathUrl, "DataTicket", Json::Write(DataTicketRankingMode{"05/01/2024 09:00:00", 2, 3}), true},
                   {GetByPathUrl, "DataOpponent", Json::Write(DataOpponent{2, "rival-1", "rival-2", "rival-3"}), true},
                   {GetByPathUrl, "DailyReward", Json::Write(seasonsBest), true},
                   {GetByPathUrl, "Promote", Json::Write(PromoteRankNotice{2, 1, 0}), true},
                   {MatchHistoryUrl, "", Json::Write(RankingRooms(1).History(id)), true}};
    const long failures = CountOfFailures();
    for (int i = 0; i < count; i++) {
        const auto& [function, part, text, isQuoted] = answers[i % std::size(answers)];
        const std::string damaged = Damaged(text, Random("damage"));
        CAPTURE(damaged);
        // A quoted answer carries its text inside a JSON string. Quoting comes after the damage,
        // so the outer string can still be read and the fault lies in the text within.
        const Outage outage(function, part, isQuoted ? Json::Write(damaged) : damaged);
        OpenRanking();
        std::vector<Ref<Button>> buttons;
        RankingModeScreen::Instance->object().FindAll(buttons);
        // button is tested anew for each operation, since a click before it may have closed or
        // removed what it belongs to.
        for (const auto& button : buttons)
            for (const char* operation : {"OnOpenChooseOpponentPopup", "OnOpenBuyTicketPanel", "OnOpenHistoryPanel",
                                          "OnOpenGlobalRankPopup", "OnOpenRewardElementPopup", "OnClaimReward", "OnClosePopup"})
                if (button && button->IsActive() && Layout::HasOperation(*button, operation)) button->Click();
        REQUIRE(Played("unseen loadingMarker\nunseen loadingObject") == "");
        REQUIRE(CountOfFailures() == failures);
    }
}
TEST_CASE("Ranking: damaged answers and files break nothing") { OpenWithDamagedFiles(14); }
TEST_CASE("Ranking: a thousand damaged answers and files" * doctest::skip()) { OpenWithDamagedFiles(1000); }
