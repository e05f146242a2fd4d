/*
 * Plays the ranking mode as a user would, with the screen, the cloud files, the wallet and the
 * clock working together. A case starts from StartRanked, puts the cloud files it needs in place,
 * opens the ranking and then runs scripted steps, where an empty answer means that all of them
 * went through. Files have to be in the cloud before OpenRanking, since the screen works from what
 * it loads then. After a step the result is looked up in the cloud, the room's history or the
 * wallet as well as on the screen.
 */
#include "data/missions/StarPassMissionRepository.h"
#include "ranking/tools/ApiRankingMode.h"
#include "shell/widgets/Overlay.h"
#include "state/clock/CustomTimeManager.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/ranking/RankedClub.h"

namespace {
void GoToUtc7(DateTime time) {
    SetUtc7(time);
    CustomTimeManager::Instance->UpdateServerTime();
    Pass(0.2);
}

// From the screen before the match.
void FinishMatch(int scored, int conceded) {
    ScreenManager::Instance->Hide("PrepareScreen");
    PlayMatch(scored, conceded);
}

// The mission for the period and kind must exist, because its pointer is followed at once.
int ProgressOf(int period, int kind) { return StarPassMissionRepository::GetMissionByInformation(2, period, kind)->Progress; }
}  // namespace

TEST_CASE("Ranking: room, opponents, a match, tickets, a reward and a promotion are played through") {
    const std::string id = StartRanked();
    const DateTime now = DateTime::UtcNow();
    // The thirty wins are booked two days back, so that they count as history and not as something
    // done today. The clock has to be put right again before the screen opens.
    Clock::Set(now.AddDays(-2));
    WinInRoom(id, 30);
    Clock::Set(now);
    ProfilePreferences::SetPlayerName("Alex");
    ProfilePreferences::SetNationFlag(1);
    ScreenManager::Instance->HideAll();
    Pass(1);
    Object::Create("impatient", &Object::Root())->Add<Impatient>();
    CHECK(PlayJourney("ranking/ranking") == "");
    // Just the end is compared, as the file begins with the day, and this case runs on the real
    // date.
    CHECK(CloudText(RankingFolders::tickets).ends_with(R"("totalTicket":6,"totalCanBuyOneDay":1})"));
    // Thirty wins from before and the one match of the journey.
    CHECK(RankingRooms(1).History(id).listResult.size() == 31);
    CHECK(ProgressOf(1, 2) == 1);
}

TEST_CASE("Ranking: two users over HTTP share a room, and both see their match") {
    const BackendProgram backend;
    StartRanked();
    const std::string bea = SignInAs("bea");
    ProfilePreferences::SetTeamName("Bea | Söhne");
    const auto open = [] {
        OpenRanking();
        REQUIRE(Played("is ticketRankingText \"5/5\"\nsee rightUiRankingMode") == "");
        // The line-up travels over HTTP, so its arrival can't be tied to a fixed wait. The loop
        // gives up after 200 turns of 0.05.
        for (int i = 0; i < 200 && CloudText(RankingFolders::challenge).empty(); i++) Pass(0.05);
    };
    open();
    const std::string lineUp = CloudText(RankingFolders::challenge);
    CHECK(lineUp.find("IsSelected") == lineUp.npos);

    const std::string anna = SignInAs("anna");
    ProfilePreferences::SetTeamName("Anna FC");
    // Bea is put in the first slot and the other two are left empty, so opening the ranking keeps
    // her and draws the rest. Without this she might not be offered at all.
    PutInCloud(RankingFolders::opponents, Json::Write(DataOpponent{3, bea, "", ""}));
    open();
    // The offer is listed by place, so Bea's row is the number of the other two who stand above
    // her. With one above her the row is 1, and the script, which counts buttons from 1, taps the
    // second.
    const int row =
        static_cast<int>(std::ranges::count_if(std::array{&DataOpponent::IdOpponent2, &DataOpponent::IdOpponent3}, [&](auto slot) {
            const RoomTable table = RankingRooms(1).Table(anna);
            return table.PositionOf(*Json::TryRead<DataOpponent>(CloudText(RankingFolders::opponents)).*slot) < table.PositionOf(bea);
        }));
    REQUIRE(Played("tap \"Play\"\ntap OnClickKickOffButton " + std::to_string(row + 1) + "\nscreen PrepareScreen\n") == "");
    CHECK(DeckPrefers::GetDeckDataRanking()->national == "Bea | Söhne");
    // Both lead the same club.
    const auto crest = [](const char* name) {
        return ScreenManager::Instance->Current()->object().FindChild(name)->Find<Image>()->GetPicture();
    };
    CHECK(crest("imgLeftTeam") == crest("imgRightTeam"));
    FinishMatch(1, 2);
    // Anna stands at Elo 0, which can't fall further, so her loss shows as +0 and not as a
    // negative number.
    CHECK(Played(R"steps(see "Defeated"
        is changeEloText "+0 Elo"
        is currentEloText "0 Elo"
        tap "Continue"
        tap "History"
        see "Loss"
        is eloChangeText "(+0 Elo)"
        is nameOpponentText "Bea | Söhne"
        is scoreText "1 - 2"
        see homeObject)steps") == "");
    CHECK(crest("userClubImage") == crest("opponentClubImage"));

    SignInAs("bea");
    ProfilePreferences::SetTeamName("Bea | Söhne");
    open();
    // Bea never played herself: the result of Anna's match has reached her with the score turned
    // round, the win's 3 Elo and herself as the away side.
    CHECK(Played(R"steps(is eloText "3"
        tap "History"
        see "Win"
        is nameOpponentText "Anna FC"
        is scoreText "2 - 1"
        is eloChangeText "(+3 Elo)"
        see awayObject)steps") == "");
}

TEST_CASE("Ranking: the clocks count in UTC+7 in any zone") {
    // The device is set twelve hours behind UTC+7, so a countdown that used local time would be
    // far off.
    Clock::SetZone("-05:00");
    const std::string id = StartRanked();
    GoToUtc7({2024, 5, 1, 16, 30, 30});
    OpenRanking();
    // From 16:30:30 it is 5d 7h 29m to the start of 7 May, 1h 39m 30s to the reset at 18:10 and 7h
    // 29m 30s to midnight. Seconds are cut off and not rounded.
    CHECK(Played(R"(is timePromoteText "5d 7h"
        is timeEndSeasonText "425d 6h"
        is timeArenaReset "1h 39m"
        tap "Rewards"
        is timeRemainText "7h 29m"
        tap "Season"
        is timeRemainText "425d 6h")") == "");
    const DataUser own{id, 12345, 1, "", "Alex", "Alex FC", 1, 1, 0, 0};
    const Outage later(RankingFunctionUrls::RoomTableUrl, "", Json::Write(DataAllUserInOneTable{{own}}));
    // The room table would answer with Elo 12,345 by now, yet 0 stays on the screen: coming back
    // from the rewards doesn't fetch it again. The reset at 18:10 does, and the next one at 20:10
    // is then 1h 59m away.
    CHECK(Played("back\nwait 1\nis eloText \"0\"") == "");
    GoToUtc7({2024, 5, 1, 18, 10, 1});  // the others have played on
    CHECK(Played("wait 1\nis eloText \"12,345\"\nis timeArenaReset \"1h 59m\"\ntap \"Rewards\"") == "");
    // 7 May is a promotion day, and at 03:00 the countdown gives way to the notice, which lasts
    // until 06:00.
    GoToUtc7({2024, 5, 7, 3});
    CHECK(Played("back\nsee \"Promoting...\"") == "");
}

TEST_CASE("Ranking: a draw is a draw, a loss costs one, and only a match that began here is booked") {
    const std::string id = StartRanked();
    WinInRoom(id, 1);
    OpenRanking();
    REQUIRE(Played("tap \"Play\"\ntap OnClickKickOffButton\nscreen PrepareScreen") == "");
    FinishMatch(1, 1);
    CHECK(Played("see \"Draw\"\nis changeEloText \"+0 Elo\"\ntap \"Continue\"\ntap \"History\"\nsee \"Draw\" in listHistory\nback") == "");
    REQUIRE(Played("tap \"Play\"\ntap OnClickKickOffButton\nscreen PrepareScreen") == "");
    FinishMatch(0, 5);
    // The win booked at the start brought 3 Elo and the draw nothing, so the loss leaves 2.
    CHECK(Played("see \"Defeated\"\nis changeEloText \"-1 Elo\"\nis currentEloText \"2 Elo\"\ntap \"Continue\"") == "");
    // No ranked kick-off comes before this match, so its 5 - 0 mustn't be booked. The history
    // stays at three: the first win, the draw and the loss.
    PlayMatch(5, 0);
    Pass(1);
    CHECK(RankingRooms(1).History(id).listResult.size() == 3);
}

TEST_CASE("Ranking: redraws cost more each time, and a set is kept") {
    StartRanked();
    OpenRanking();
    CHECK(Played(R"(tap "Play"
        see "Free"
        tap OnResetPopup
        see "2,000"
        wait 0.5
        tap OnResetPopup
        see "4,000" in costCash)") == "");
    // The first redraw was free and the second took 2,000 of the 6,000 at the start.
    CHECK(Wallet::Held(RewardKind::Coins) == 4000);
    // One coin short of the third price must be refused, and exactly 4,000 must do. After that the
    // wallet is empty, but the message is about the three resets and not about money.
    FinancePreferConfig::SetCoinBudget(3999, false);
    CHECK(Played("wait 0.5\ntap OnResetPopup\nsee \"Not enough cash!\"") == "");
    FinancePreferConfig::SetCoinBudget(4000, false);
    CHECK(Played("wait 0.5\ntap OnResetPopup\nsee hideResetButton\nwait 0.5\ntap OnResetPopup\nsee \"You have used up 3 resets!\"") == "");
    CHECK(Wallet::Held(RewardKind::Coins) == 0);
    const std::string set = CloudText(RankingFolders::opponents);
    // Opening the ranking again must load the stored set. If it drew a new one, leaving and coming
    // back would be a free redraw.
    OpenRanking();
    CHECK(CloudText(RankingFolders::opponents) == set);
}

TEST_CASE("Ranking: a new day fills the tickets up, and nights and the season's last hour are shut") {
    StartRanked();
    // A stored day that is over lifts the tickets to 5 and the purchases left to 3, but 8 tickets
    // aren't cut down to 5. On the same day both numbers stay as stored, even with 0 tickets.
    for (const auto& [stored, expected] : {std::pair(DataTicketRankingMode{"04/30/2024 23:59:59", 2, 0}, std::pair(5, 3)),
                                           {{"04/30/2024 23:59:59", 8, 1}, {8, 3}},
                                           {{"05/01/2024 00:00:00", 0, 1}, {0, 1}}}) {
        PutInCloud(RankingFolders::tickets, Json::Write(stored));
        OpenRanking();
        CHECK(std::pair(RankingTicketLogic::Held(), RankingTicketLogic::PurchasesLeft()) == expected);
    }
    CHECK(Played("tap \"Play\"\ntap OnClickKickOffButton\nsee \"No tickets left. Five new ones come tomorrow.\"\nback") == "");

    // 05:30 in UTC+7 is before the opening at 06:00. On the device it is still 22:30 on 1 May, so
    // the tickets stay at 0/5 although the ranking's own day has changed.
    GoToUtc7({2024, 5, 2, 5, 30});
    CHECK(Played("tap \"Claim\"\nwait 2\nunseen \"Play\" in rightUiRankingMode") == "");  // yesterday's reward; and when it opens
    CHECK(LookAt("ranking-closed") == "");
    // The hours are told in the device's time: 06:00 to 23:59 in UTC+7 are 23:00 to 16:59 in UTC.
    CHECK(Played(R"(wait 1
        tap OnOpenChooseOpponentPopup
        see "Ranked matches are played from 23:00 to 16:59."
        wait 0.5
        unseen chooseOpponentPopup
        is ticketRankingText "0/5")") == "");
    GoToUtc7({2024, 5, 2, 7});  // the device's midnight, with the screen open
    // The purchase comes right after the device's day has changed, so the five new tickets must be
    // there before the bought one is added: 5 + 1 = 6, with 3 - 1 = 2 purchases left.
    CHECK(RankingTicketLogic::BuyTickets(1));
    CHECK(Played("is ticketRankingText \"6/5\"\nwait 0.2") == "");
    CHECK(CloudText(RankingFolders::tickets).ends_with(R"("totalTicket":6,"totalCanBuyOneDay":2})"));

    // The season ends at 23:00 on the last day of the month, so 23:30 falls into the hour that is
    // shut.
    GoToUtc7({2026, 2, 28, 23, 30});
    OpenRanking();
    CHECK(PlayJourney("ranking/ranking-reset") == "");
}

TEST_CASE("Ranking: no ticket is spent or bought while the game, woken on another day, still asks for the time") {
    StartRanked();
    OpenRanking();
    const auto kicksOff = [] { return RankingModeScreen::Instance->KickOff("", {}); };
    // GoToUtc7 isn't used here on purpose: its wait would let the answer in, and the time before
    // the answer is what counts.
    SetUtc7({2024, 5, 3, 12});
    CustomTimeManager::Instance->UpdateServerTime();
    CHECK_FALSE(kicksOff());
    CHECK_FALSE(RankingTicketLogic::BuyTickets(1));
    // Neither refusal may cost or bring a ticket; once the time is known, the same kick-off takes
    // one.
    CHECK(RankingTicketLogic::Held() == 5);
    Pass(0.2);
    CHECK(kicksOff());
    CHECK(RankingTicketLogic::Held() == 4);
}

TEST_CASE("Ranking: of two rewards the season's comes first, and the first place of a high arena counts once") {
    const std::string id = StartRanked();
    // Place 31 in arena 0 earns nothing, so claiming the daily reward later leaves the coins as
    // they are. The season's reward for place 1 in arena 4 brings 20,000 coins, 5 silver and 2
    // gold.
    PutInCloud(RankingFolders::dailyReward, Json::Write(RewardDataServer{0, 0, 31}));
    PutInCloud(RankingFolders::seasonalReward, Json::Write(RewardDataServer{0, 4, 1}));
    PutInCloud(RankingFolders::notice, Json::Write(PromoteRankNotice{3, -1, 0}));
    const Outage table(RankingFunctionUrls::RoomTableUrl, "",
                       Json::Write(DataAllUserInOneTable{{{id, 12345, 3, "", "Alex", "Alex FC", 1, 1, 0, 0}}}));
    OpenRanking();
    CHECK(PlayJourney("ranking/ranking-season") == "");
    // 6,000 coins from the start and 20,000 from the season.
    CHECK((Wallet::Held(RewardKind::Coins) == 26000 && Wallet::Held(RewardKind::Silver) == 5 && Wallet::Held(RewardKind::Gold) == 2));
    OpenRanking();
    // The notice of the fall was shown with the season's reward and mustn't come a second time.
    CHECK(Played("see \"Daily Reward\"\ntap \"Claim\"\nwait 0.5\nunseen derankPopup") == "");
    CHECK(Wallet::Held(RewardKind::Coins) == 26000);
    OpenRanking();
    CHECK(Played("unseen \"Claim\"") == "");
    CHECK((ProgressOf(2, 2) == 1 && ProgressOf(2, 3) == 0));
}

TEST_CASE("Ranking: a ball turns while the table is fetched") {
    StartRanked();
    ScreenManager::Instance->HideAll();
    Pass(1);
    const auto screen = ScreenManager::Instance->Show("RankingModeScreen");
    Pass(1);
    Kind::Of(*screen)->Call(screen.Get(), "OnRetry", {});
    // No time may pass between the retry and this check, because the marker stands for a fetch
    // that is still under way.
    CHECK(screen->object().FindChild("loadingMarker")->IsActive());
    CHECK(LookAt("ranking-loading") == "");
}

#ifndef NDEBUG
TEST_CASE("Ranking: the developer's panel") {
    const std::string id = StartRanked();
    Overlay::Get("ranking/ApiRankingMode");
    Pass(0.2);
    CHECK(Played("type userId \"" + id + "\"\ntype indexServer \"x\"\ntap SaveTest\ntap OnJoin\ntap OnSaveChallenge\nwait 0.2") == "");
    // "x" isn't a number, so the server's index keeps its value.
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
    CHECK(RankingRooms(4).Table(id).Find(id));
    CHECK(Backend::Read(4, RankingCloud::OwnFile(RankingFolders::challenge)));
    // The file has to exist first, or its absence at the end would say nothing about the delete
    // button.
    PutInCloud(RankingFolders::tickets, "{}");
    CHECK(Played("type indexServer \"1\"\ntap OnDeleteTickets\ntap DownloadFile\nis replyText \"403 that is another user's\"") == "");
    CHECK(CloudText(RankingFolders::tickets) == "");
    CHECK(LookAt("ranking-developer") == "");
}
#endif
