// The older daily ladder: nothing in the game hands it decks or opens it, so these tests do.
#include <doctest/doctest.h>

#include "backend/MadeUpManagers.h"
#include "base/Log.h"
#include "gameplan/cards/PlayerFormationScript.h"
#include "matchday/MatchKind.h"
#include "ranking/older/LoadRanking.h"
#include "ranking/older/PopupCtrlRanking.h"
#include "ranking/older/PopupMatchRanking.h"
#include "ranking/older/PopupRanking.h"
#include "ranking/older/PopupRewardRanking.h"
#include "ranking/older/RankingScreen.h"
#include "rewards/mailbox/MailLogic.h"
#include "services/Device.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Countdown.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/ranking/RankedClub.h"
#include "ui/lists/LongList.h"

namespace {
// The squad, name and nation come from the made-up manager "rival-<number>", while the club id and
// the points are set here so that a test can tell decks apart. value() throws when there is no
// line-up for that name.
FirebaseDeckData LadderDeck(int number, int elo) {
    const DeckDataRanking lineUp = MadeUpManagers::LineUp("rival-" + std::to_string(number)).value();
    FirebaseDeckData deck;
    deck.ListMain = lineUp.ListMain;
    deck.ListSub = lineUp.ListSub;
    deck.formation = lineUp.formation;
    deck.collectiveStrength = lineUp.collectiveStrength;
    deck.idFlagNation = lineUp.idNation;
    deck.name = lineUp.nameUser;
    deck.national = lineUp.national;
    deck.idclub = number;
    deck.eloRank = elo;
    return deck;
}

// Club n has 10 n points, so they come in the wrong order. The user has a deck in the cloud too.
void HandOutDecks(int others, int ownElo) {
    // These lists are static and outlive a test case, so leftovers from the previous one have to
    // go first.
    LoadRanking::allDeckDataPlayers.clear();
    for (int n = 1; n <= others; n++) LoadRanking::allDeckDataPlayers.push_back(LadderDeck(n, 10 * n));
    // The id 200 lies above the largest number of others used here, 120, so the user's deck can't
    // be mistaken for a rival. His points live both in this deck and in the preferences, and start
    // out equal; some tests then change just one of them.
    LoadRanking::MydataDeckforRanking = LadderDeck(200, ownElo);
    CompetitionPreferences::SetEloRanking(ownElo);
}

// The layout is hung below the hub, so StartOnTheHub must have run before.
Ref<RankingScreen> OpenLadder() {
    return FindOn<RankingScreen>(*Layout::Instantiate("ranking/older/RankingScreen", &NewHomeScreen::Instance->object()));
}

std::string LadderText(const Ref<RankingScreen>& screen, const char* part, const char* name) {
    return screen->object().FindChild(part)->FindChild(name)->Find<Text>()->GetText();
}
}  // namespace

TEST_CASE("Ladder: the day's opponents are the user's neighbours") {
    StartOnTheHub();
    // Up to two clubs above the user come first, the nearest leading, then the nearest below;
    // whichever side runs short is filled from the other. With 55 points that gives 6 (60), 7 (70)
    // and 5 (50). With 85 only club 9 is above, so 8 and 7 follow. Equal points count as above:
    // with 50, club 5 leads. The order is part of the expectation, and fewer than three clubs give
    // a shorter list.
    const struct {
        int others, ownElo;
        std::vector<int> clubs;
    } cases[] = {{9, 95, {9, 8, 7}}, {9, 85, {9, 8, 7}}, {9, 55, {6, 7, 5}}, {9, 0, {1, 2, 3}}, {9, 15, {2, 3, 1}},
                 {3, 0, {1, 2, 3}},  {9, 50, {5, 6, 4}}, {1, 0, {1}},        {0, 0, {}}};
    for (const auto& [others, ownElo, clubs] : cases) {
        HandOutDecks(others, ownElo);
        LoadRanking::Find3TeamMatch();
        std::vector<int> picked;
        for (const auto& opponent : LoadRanking::Load3TeamRankings()) picked.push_back(opponent.idclub);
        CHECK(picked == clubs);
    }
}

TEST_CASE("Ladder: the list is stored as it came, with the user last, however often it is built") {
    StartOnTheHub();
    CHECK(LoadRanking::LoadRankings().empty());
    // Stored text that breaks off in the middle must read as an empty list instead of throwing.
    Preferences::SetText("Rankings", "[{");
    CHECK(LoadRanking::LoadRankings().empty());

    LoadRanking::allDeckDataPlayers = {LadderDeck(1, 10), LadderDeck(2, 20)};
    // Building twice has to replace the list: two clubs and the user make 3 entries, where
    // appending would leave 6.
    LoadRanking::GetRankingNewDayAfterGet();
    LoadRanking::GetRankingNewDayAfterGet();
    const auto stored = LoadRanking::LoadRankings();
    REQUIRE(stored.size() == 3);
    // The weaker club stays in front because storing doesn't sort. The decks were set without
    // HandOutDecks, so no points were given to the user and his entry holds 0.
    CHECK(std::tuple(stored[0].elo, stored[1].elo, stored[2].elo) == std::tuple(10, 20, 0));
    CHECK(stored[2].nameClub == ProfilePreferences::GetTeamName());
    CHECK(stored[2].listMain.size() == 11);
    CHECK(stored[2]._playTime == "00:00:00");
}

TEST_CASE("Ladder: a new day opens, and its three tabs lead to a club's squad and to a match") {
    StartOnTheHub();
    HandOutDecks(120, 1175);
    LoadRanking::GetRankingNewDayAfterGet();
    LoadRanking::Find3TeamMatch();
    // No ranking day has been stored yet, so opening the screen counts as a new day: it must wipe
    // these three values and store today's date. They are set again below because the journey
    // needs them.
    CompetitionPreferences::SetMatchDayRankingFist({1, 0, 3});
    const auto screen = OpenLadder();
    CHECK(CompetitionPreferences::GetMatchDayRanking() == Ints{0, 0, 0});
    CHECK(DatetimePreferConfig::GetRankingDay().Date() == DateTime::Now().Date());
    CompetitionPreferences::SetMatchDayRankingFist({1, 0, 3});

    CHECK(PlayJourney("ranking/ladder") == "");
    // 121 entries are stored, 120 clubs and the user, but the list stops at 100.
    CHECK(screen->FindBelow<PopupRanking>()->FindBelow<LongList>()->Count() == 100);
    CHECK(MatchSource::Next() == MatchKind::Ranking);
    // With 1175 points the opponents are 118 (1180), 119 (1190) and 117 (1170), so the journey has
    // led to the second of them.
    CHECK(DeckPrefers::GetDeckDataRanking()->idclub == 119);
    RankingMatchItem::BackToHome();
    Pass(0.5);
    CHECK(Played("screen NewHomeScreen\nsee popupMatch") == "");

    const auto club = screen->FindBelow<PopupInforRanking>();
    club->SetImageSpirit(71);
    CHECK(club->object().FindChild("imgSpirit")->Find<Image>()->GetPicture().Name() == "icons/spirit-2");
}

TEST_CASE("Ladder: the first whole day tells the user's real place, once") {
    StartOnTheHub();
    HandOutDecks(9, 500);
    LoadRanking::GetRankingNewDayAfterGet();
    // The list was built while he had 500. With 55, clubs 6 to 9 are ahead and he is fifth;
    // counting his own stored 500 as another club would make him sixth.
    CompetitionPreferences::SetEloRanking(55);  // his stored entry is no rival
    CompetitionPreferences::SetMatchDayRankingFist({1, 2, 3});
    // With today already stored, opening the ladder doesn't start a new day and the three match
    // values aren't wiped.
    DatetimePreferConfig::SetRankingDay(DateTime::Now());
    const auto screen = OpenLadder();
    CHECK(PlayJourney("ranking/ladder-first-day") == "");
    CHECK_FALSE(screen->IsActive());

    // The call has no effect until the LoadComplete preference is set. After that the screen comes
    // up, and the popup of the first day must not come with it again.
    screen->ActiveRanking();
    CHECK_FALSE(screen->IsActive());
    Preferences::SetInt("LoadComplete", 1);
    screen->ActiveRanking();
    Pass(2.5);
    CHECK(screen->IsActive());
    CHECK_FALSE(screen->FindBelow<PopupFirstRanking>()->IsActive());
}

TEST_CASE("Ladder: without a network and without a list the cover goes, and the day stays") {
    StartOnTheHub();
    Device::PretendOnline(false);
    CompetitionPreferences::SetMatchDayRankingFist({1, 0, 0});
    const auto screen = OpenLadder();
    Pass(2.5);
    CHECK_FALSE(screen->object().FindChild("loading")->IsActive());
    // No new day may begin without a list, so the values stay as they were, unlike in the online
    // test above, where opening wiped them.
    CHECK(CompetitionPreferences::GetMatchDayRanking() == Ints{1, 0, 0});
    CHECK(screen->FindBelow<PopupRanking>()->FindBelow<LongList>()->Count() == 0);
    CHECK(LadderText(screen, "myTeam", "placeText") == "N/A");
    screen->ShowTab(RankingScreen::Matches);
    CHECK(screen->object().FindChild("noOpponents")->IsActive());
    CHECK(Log::FirstError() == "");
}

TEST_CASE("Ladder: August mails the reward of the user's rank once") {
    StartOnTheHub();
    // Returns how many mails two checks in a row have added. HandOutDecks replaces the user's
    // deck, so the rank has to be set after it. It also gives him back his 55 points, and this
    // fresh state is what lets the next case be paid in the same month.
    const auto mailsFor = [](int rank) {
        const std::size_t before = MailLogic::List().size();
        HandOutDecks(3, 55);
        LoadRanking::MydataDeckforRanking.numberRank = rank;
        LoadRanking::CheckIfFirstDayOfMonth();
        LoadRanking::CheckIfFirstDayOfMonth();
        return MailLogic::List().size() - before;
    };
    CHECK(mailsFor(1) == 0);
    // The 17th will do: despite the method's name, the mail doesn't wait for the first day of
    // August.
    Clock::Set(DateTime(2024, 8, 17, 0, 0, 0, DateTime::Kind::Utc));
    // Rank 0 gets no mail, and then the points must not be wiped either.
    CHECK(mailsFor(0) == 0);
    CHECK(CompetitionPreferences::GetEloRanking() == 55);

    // Ranks 100 and 101 stand on either side of a step in the rewards, and just the first two
    // ranks carry a player. The space that ends each shown text matters: without it "No. 1" would
    // also be found in "No. 10".
    const struct {
        int rank, coins, gems;
        std::string exp, player, shown;
    } cases[] = {{1, 5000, 500, "5000,5000,5000,5000", "7052", "No. 1 "}, {2, 3000, 300, "3000,3000,3000,3000", "7056", "No. 2 "},
                 {10, 1000, 50, "1000,1000,1000,1000", "", "No. 10 "},    {100, 800, 30, "500,500,500,500", "", "No. 100 "},
                 {101, 200, 20, "500,500,500,500", "", "No. 101 "},       {1001, 100, 5, "500,500,500,500", "", "No. 1001 "}};
    for (const auto& [rank, coins, gems, exp, player, shown] : cases) {
        REQUIRE(mailsFor(rank) == 1);
        const MailBox mail = MailLogic::List().front();
        CHECK(std::tie(mail.CASH, mail.GEM, mail.EXP, mail.LISTPLAYER) == std::tie(coins, gems, exp, player));
        // The three fields are joined without separators, so this reads as the date 2024-07-30
        // followed by the tickets 0,0,0. A mail sent in August is dated in July.
        CHECK(mail.NAME + mail.DATE + mail.TICKET == "Ranked Reward 2024-07-300,0,0");
        CHECK(MailLogic::Shown(mail.INFOR).find(shown) != std::string::npos);
        // Payment sets both the points and the user's entry, the last in the list, to 0. Nothing
        // else here builds the list, so the check itself must have stored it, or back() would have
        // no entry to read.
        CHECK(CompetitionPreferences::GetEloRanking() + LoadRanking::LoadRankings().back().elo == 0);
    }
}

TEST_CASE("Ladder: the hub's check builds the list once a day, and in August sends the mail") {
    Clock::Set(DateTime(2024, 8, 17, 10, 0, 0, DateTime::Kind::Utc));
    StartOnTheHub();
    HandOutDecks(3, 55);
    LoadRanking::MydataDeckforRanking.numberRank = 4;
    const std::size_t mails = MailLogic::List().size();
    Device::PretendOnline(false);
    NewHomeScreen::Instance->CheckInternetAndLoadRanking();
    CHECK(LoadRanking::LoadRankings().empty());

    Device::PretendOnline(true);
    NewHomeScreen::Instance->CheckInternetAndLoadRanking();
    // Two more clubs arrive on the same day. A rebuilt list would have 6 entries; the expected 4
    // are the first three clubs and the user.
    HandOutDecks(5, 55);
    NewHomeScreen::Instance->CheckInternetAndLoadRanking();
    CHECK(LoadRanking::LoadRankings().size() == 4);
    CHECK(MailLogic::List().size() == mails + 1);
}

TEST_CASE("Ladder: the first of a month pays for the present place once") {
    StartOnTheHub();
    // The best club has 120 points, so 500 puts the user first, and the sums below are those of
    // first place.
    HandOutDecks(12, 500);
    LoadRanking::GetRankingNewDayAfterGet();
    const auto screen = OpenLadder();
    Pass(2.5);
    const auto held = [] { return std::array{Wallet::Held(RewardKind::Coins), Wallet::Held(RewardKind::Gems)}; };
    const auto [coins, gems] = held();
    screen->CheckIfFirstDayOfMonth();
    screen->CheckIfFirstDayOfMonth();
    Pass(0.5);
    CHECK(held() == std::array{coins + 5000, gems + 500});
    // Exactly one row shows that the second check didn't grant the player again.
    CHECK(Database::Query<Footballer>("SELECT * FROM Footballer WHERE IDORIGIN = 7052").size() == 1);
    CHECK(ScreenManager::Instance->IsShowingScreen("OpenCardBattlePassScreen"));

    // The rank is overwritten by hand to reach another reward. Both days together may add 800
    // coins and 30 gems once, which makes 5800 and 530 with the first payment. The screen's table
    // is not the mail's, where rank 10 gets 1000 and 50.
    screen->FindBelow<PopupRewardRanking>()->rankMy = 10;
    for (const DateTime day : {DateTime(2024, 5, 2), DateTime(2024, 6, 1)}) {
        Clock::Set(DateTime(day.Ticks(), DateTime::Kind::Utc));
        screen->CheckIfFirstDayOfMonth();
    }
    CHECK(held() == std::array{coins + 5800, gems + 530});
}

TEST_CASE("Ladder: the countdown goes on from the stored start, and begins anew at its end or from a start that makes no sense") {
    StartOnTheHub();
    // A negative argument gives a start in the future.
    const auto startedAgo = [](double seconds) { return std::to_string(DateTime::UtcNow().AddSeconds(-seconds).Ticks()); };
    const auto shownAfter = [](const std::string& stored, double seconds) {
        // The start has to be stored before the screen opens, because the countdown picks it up
        // from there. Each screen is destroyed again so that the next case opens a new one.
        Preferences::SetText("DateQuitLiveRanking", stored);
        const auto screen = OpenLadder();
        Pass(seconds);
        const std::string shown = screen->FindBelow<Countdown>()->Find<Text>()->GetText();
        screen->object().Destroy();
        return shown;
    };
    // A round lasts 21600 seconds, six hours. Here 3726 are left, and half a second later 3725.5,
    // shown rounded down as 1h 02m 05s. In the next case the last second runs out and a new round
    // is half a second old. A start 100 seconds ahead would show over six hours if it were taken
    // as it is.
    CHECK(shownAfter(startedAgo(21600 - 3726), 0.5) == "1h 02m 05s");
    CHECK(shownAfter(startedAgo(21599), 1.5) == "5h 59m 59s");
    CHECK(shownAfter(startedAgo(-100), 0.5) == "5h 59m 59s");
    CHECK(shownAfter("", 0.5) == "5h 59m 59s");
}

TEST_CASE("Ladder: a row's own substitutes and the user's fill cards, the best first") {
    StartOnTheHub();
    RankingItem::CardSlots slots;
    for (int i = 0; i < 3; i++) slots.push_back(Template::Load("gameplan/cards/Card").Make<PlayerFormationScript>(&Object::Root()));
    const auto ratingOn = [&](int slot) { return std::stoi(slots.at(slot)->object().FindChild("tmpOvr")->Find<Text>()->GetText()); };
    const auto row = Template::Load("ranking/older/LadderRow").Make<RankingItem>(&Object::Root());
    // The ratings run parallel to the eleven starters followed by the five substitutes, so 120 has
    // 75, 123 has 74 and 121 has 73. With three slots, those are the ones that fit.
    std::vector<int> ratings(11, 60);
    ratings.insert(ratings.end(), {71, 75, 73, 72, 74});
    row->ConvertListIntByPlayer(std::vector(11, 117), {118, 120, 121, 122, 123}, std::vector(16, 2), ratings);
    CHECK(row->listMain.size() == 11);
    row->LoadSub(slots);
    CHECK(std::tuple(ratingOn(0), ratingOn(1), ratingOn(2)) == std::tuple(75, 74, 73));

    // The same slots are filled again, so the user's players must replace the row's. max_element
    // returns the first of equals, so among equally rated substitutes the first on the bench is
    // expected.
    RankingItem::LoadMySub(slots);
    const DeckPlayers bench = DeckPrefers::GetDeckData()->ListSub;
    CHECK(slots[0]->_playerFormation->_id == (*std::ranges::max_element(bench, {}, &PlayerFormation::_attribute))->_id);
}
