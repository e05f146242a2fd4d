/*
 * Plays the daily league against a controlled clock: match days, missed days, scores, the table,
 * rewards and the step to the next tier. Ten clubs meet in 90 fixtures, 5 a round and 3 rounds a
 * day, so six match days are followed by a seventh for the results. Tests arrange the stored
 * state, run the day check and read back the table, the mails and the wallet. Club 0 is the user,
 * and the bound is the number of fixtures that count so far.
 */
#include <doctest/doctest.h>

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/TeamRepository.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/daily/LeagueScreen.h"
#include "leagues/daily/PopupFinalResultLeague.h"
#include "leagues/daily/RankLeagueController.h"
#include "leagues/daily/older/FilterTeamLeague.h"
#include "leagues/daily/older/LeaguePreferConfig.h"
#include "leagues/fixtures/MatchDayLeague.h"
#include "onboarding/FirstRun.h"
#include "rewards/mailbox/MailLogic.h"
#include "shell/widgets/ClubLabel.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/random/RandomPlayer.h"

namespace {

using Rules = CheckNewDayLeague;
using Stored = CompetitionPreferences;

// The last day check, on that match day, was so many days ago.
void StandAt(int matchDay, int bound, int daysAgo = 0) {
    // Day 2 with bound 20 means the 15 fixtures of day 1 and one round of day 2. The claim isn't
    // touched, so a claimed league stays claimed. The table is worked out last because it depends
    // on the bound.
    Stored::SetKickedLeague(1);
    Stored::SetMatchDayInLeague(matchDay);
    Stored::SetIDInLeague(bound);
    DatetimePreferConfig::SetLeagueDay(CustomTimeManager::GetCurrentTime().AddDays(-daysAgo));
    Rules::UpdateRank();
}

// The user loses to so many clubs, who also win against all others; the rest draw.
void ArrangeRank(int rank) {
    // The map starts with the user, so rank 3 gives strength 2 to two clubs, and the rest get 0 on
    // first use below. The strengths become the score: the user loses 1-2 to the strong clubs and
    // beats the others 1-0. The table follows when StandAt updates it, so that call must come
    // after this one.
    std::map<int, int> strength{{0, 1}};
    for (const NewLeague& club : NewLeagueReporitory::GetAllTeam())
        if (club.IDHOME != 0 && std::ssize(strength) < rank) strength[club.IDHOME] = 2;
    for (NewLeague match : NewLeagueReporitory::GetAllLeague()) {
        match.RESULTHOME = strength[match.IDHOME];
        match.RESULTAWAY = strength[match.IDAWAY];
        NewLeagueReporitory::UpdateScore(match);
    }
}

std::vector<MailBox> LeagueMails() {
    std::vector<MailBox> mails = MailLogic::List();
    // The name is stored with a trailing space, and without it nothing would match.
    std::erase_if(mails, [](const MailBox& mail) { return mail.NAME != "League Reward "; });
    return mails;
}

void StartLeague() {
    StartOnTheHub();
    PassMatchTutorials();
    ProfilePreferences::SetPlayerLevel({15, 0}, false);
}

// Only what the disk has is left, and the hub makes the day check.
void RestartAt(DateTime time) {
    Storage::Close();
    CustomTimeManager::Instance->firstLoad = false;
    // The clock must be set before the hub loads, because the day check compares the stored date
    // with this time.
    WakeAt(time);
    Scenes::Load("Home");
    Pass(1);
}

// Whatever he leaves or misses keeps the score that was drawn.
void CheckMissedMatchesAreLost() {
    // The user has 18 matches, home and away against nine clubs, and each comparison that holds
    // adds 1.
    int lost = 0;
    for (const NewLeague& match : NewLeagueReporitory::GetAllLeague())
        lost += (match.IDHOME == 0 && match.RESULTHOME < match.RESULTAWAY) || (match.IDAWAY == 0 && match.RESULTHOME > match.RESULTAWAY);
    CHECK(lost == 18);
}

std::set<int> Opponents() {
    std::set<int> clubs;
    for (const NewLeague& club : NewLeagueReporitory::GetAllTeam()) clubs.insert(club.IDHOME);
    clubs.erase(0);
    return clubs;
}

// The table against the user's own scores, by fixture; those that he missed count as they were drawn.
void CheckTable(const std::map<int, int>& leads) {
    const int bound = Stored::GetIDInLeague();
    int points = 0, balance = 0, goals = 0;
    for (const NewLeague& match : NewLeagueReporitory::GetMatchIDToMatchday(0, bound + 1)) {
        // The lead is seen from the user's side: a score of 1-2 is -1 if he is at home and 1 if he
        // is away.
        const int drawn = (match.RESULTHOME - match.RESULTAWAY) * (match.IDHOME == 0 ? 1 : -1);
        const int lead = leads.contains(match.ID) ? leads.at(match.ID) : drawn;
        points += lead > 0 ? 3 : lead == 0;
    }
    for (const RankLeague& row : Rules::Standings()) {
        CHECK(row.P == bound / 5);
        if (row.ID == 0) CHECK(row.PTS == points);
        // One club's win is another's loss, and the same goes for goal differences, so both sums
        // over the table must be 0.
        balance += row.W - row.L;
        goals += row.GD;
    }
    CHECK(std::pair{balance, goals} == std::pair{0, 0});
}

}  // namespace

TEST_CASE("Daily league: days move it on") {
    StartOnTheHub();
    struct Case {
        int day, daysAgo, thenDay, thenBound;
    };
    // From day 2 with bound 20, one day completes day 2 and 30 fixtures count; three days make it
    // day 5 with four days of 15 behind it, which is 60. Day 7 and bound 90 are the end. The
    // absurd gap of the last case moves nothing and just renews the date.
    for (const Case c : {Case{2, 0, 2, 20}, {2, 1, 3, 30}, {2, 3, 5, 60}, {6, 1, 7, 90}, {3, 4, 7, 90}, {2, 739'000'000, 2, 20}}) {
        CAPTURE(c.daysAgo);
        StandAt(c.day, 20, c.daysAgo);
        Rules::CheckNewDay();
        CHECK(std::pair{Stored::GetMatchDayInLeague(), Stored::GetIDInLeague()} == std::pair{c.thenDay, c.thenBound});
        CHECK(DatetimePreferConfig::GetLeagueDay() == CustomTimeManager::GetCurrentTime());
        for (const RankLeague& row : Rules::Standings()) CHECK(row.P == c.thenBound / 5);
    }
    CHECK(Stored::GetEndMatchResultMatch() == 1);
    StandAt(1, 0, 30);
    // StandAt marks the league as kicked off, so this has to follow it. A league that hasn't begun
    // waits on day 1 even after 30 days.
    Stored::SetKickedLeague(0);
    Rules::CheckNewDay();
    CHECK(std::pair{Stored::GetMatchDayInLeague(), Stored::GetNumberExponentLeague()} == std::pair{1, 0});
}

TEST_CASE_FIXTURE(GameData, "Daily league: it stands still without the server's time") {
    Stored::SetKickedLeague(1);
    DatetimePreferConfig::SetLeagueDay(DateTime(2024, 5, 1));
    Rules::CheckNewDay();
    CHECK(std::pair{Stored::GetKickedLeague(), Stored::GetNumberExponentLeague()} == std::pair{1, 0});
}

TEST_CASE("Daily league: each league pays once, by button or by mail, and the tiers rise to the last") {
    StartOnTheHub();
    // Eight leagues run on the tiers 0 to 6, so the last tier is played twice. Leagues 4 and 7 are
    // claimed by button, and the others are left to the mail.
    for (int league = 0; league < 8; league++) {
        CAPTURE(league);
        const int tier = std::min(league, 6), rank = tier == 4 ? 2 : 3;
        const bool claims = league == 4 || league == 7;
        const std::size_t mails = LeagueMails().size();
        ArrangeRank(rank);
        StandAt(3, 35);
        CHECK_FALSE(Rules::Claim(Rules::RankOfUser()).has_value());
        if (claims) {
            StandAt(6, 90);
            const int silver = Wallet::Held(RewardKind::Silver);
            // A rank that isn't the user's is refused and doesn't use up the claim, which the
            // right rank then takes.
            CHECK_FALSE(Rules::Claim(1).has_value());
            const Reward paid = Rules::Claim(rank).value();
            if (tier == 4) CHECK(paid == Reward{.gk = 350, .df = 350, .mf = 350, .fw = 350, .silver = 3, .gold = 2});
            CHECK_FALSE(Rules::Claim(rank).has_value());
            CHECK(Wallet::Held(RewardKind::Silver) == silver + paid.silver);
        }
        // Five days on from day 3 is past day 7, so the first check closes the league. The second
        // finds a fresh one and must neither pay nor raise the tier again.
        StandAt(3, 35, 5);
        Rules::CheckNewDay();
        Rules::CheckNewDay();
        CHECK_FALSE(Rules::Claim(rank).has_value());
        REQUIRE(LeagueMails().size() == mails + !claims);
        const MailBox mail = LeagueMails().front();
        if (tier == 2)
            CHECK(std::tuple{mail.EXP, mail.TICKET, mail.INFOR.ends_with("(TOP 3)")} == std::tuple{"300,300,300,300", "5,1,0", true});

        CHECK(Stored::GetNumberExponentLeague() == std::min(tier + 1, 6));
        CHECK(Stored::GetKickedLeague() + Stored::GetIDInLeague() + Stored::GetClaimedLeague() + Stored::GetEndMatchResultMatch() == 0);
        const std::vector<RankLeague> table = Rules::Standings();
        REQUIRE(table.size() == 10);
        CHECK(std::tuple{table[0].ID, table[0].PTS, table[9].P} == std::tuple{0, 0, 0});
        std::set<std::pair<int, int>> pairs;
        for (const NewLeague& match : NewLeagueReporitory::GetAllLeague()) {
            // The column with the outcome depends on the tier: 1 is a home win, 0 a draw with
            // goals, anything else an away win. A match whose score disagrees stays out of the
            // set, and a repeated pair adds nothing, so 90 entries mean that ten clubs meet nine
            // others at home as their rows say.
            const int code = tier < 2 ? match.RESULTMATCH23 : tier < 4 ? match.RESULTMATCH34 : match.RESULTMATCH5;
            const int home = match.RESULTHOME, away = match.RESULTAWAY;
            if (code == 1 ? home > away : code == 0 ? home == away && home > 0 : home < away) pairs.insert({match.IDHOME, match.IDAWAY});
        }
        CHECK(pairs.size() == 90);
        CheckMissedMatchesAreLost();
    }
    Texts::Select(2);
    CHECK(MailLogic::Shown(LeagueMails().front().INFOR).ends_with("pour votre 3e place dans la ligue."));
}

TEST_CASE("Daily league: a match that the user leaves is lost, whatever outcome its row holds") {
    StartOnTheHub();
    // The ids modulo 3 spread the codes 0, 1 and 2 over the rows, so the user's own fixtures hold
    // wins and draws too.
    Database::Execute("UPDATE NewLeague SET RESULTMATCH23 = ID % 3, RESULTMATCH34 = ID % 3, RESULTMATCH5 = ID % 3");
    for (int tier = 0; tier < Rules::lastTier; tier++) {
        Rules::SetNewLeague();
        CheckMissedMatchesAreLost();
    }
}

TEST_CASE("Daily league: the user never meets his own club, whenever he chooses it") {
    StartOnTheHub();
    CheckMissedMatchesAreLost();
    for (int tier = 0; tier <= Rules::lastTier; tier++) {
        CAPTURE(tier);
        for (const int club : Opponents()) {
            FirstRun::StoreClub(club, 1);
            CHECK(std::pair{Opponents().size(), Opponents().contains(club)} == std::pair<std::size_t, bool>{9, false});
            CHECK(Rules::Standings().size() == 10);
            // SetNewLeague goes one tier up, so stepping back first draws the same tier again.
            // Tier 0 can't be reached that way and keeps its league.
            Stored::SetNumberExponentLeague(std::max(tier - 1, 0));
            if (tier > 0) Rules::SetNewLeague();  // drawn anew, in which he might come
            CHECK(std::pair{Opponents().size(), Opponents().contains(club)} == std::pair<std::size_t, bool>{9, false});
        }
        Stored::SetNumberExponentLeague(tier);
        Rules::SetNewLeague();
    }
}

TEST_CASE("Daily league: three are played through missed days and restarts") {
    // What the user finds, how many matches he plays and when he returns. In the first league day
    // 1 plus 2 is day 3, plus 3 is day 6, plus 1 is day 7, and one more day opens the next league.
    struct Visit {
        int matchDay, matches, daysToNext;
    };
    // The first is claimed on its last match day, the second never, the third on its results day.
    const std::vector<Visit> leagues[]{
        {{1, 3, 2}, {3, 1, 3}, {6, 3, 1}, {7, 0, 1}}, {{1, 2, 2}, {3, 3, 9}}, {{1, 1, 0}, {1, 2, 6}, {7, 0, 2}}};
    DateTime now(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc);
    WakeAt(now);
    StartOnTheHub();
    ProfilePreferences::SetFirstTime(3);  // or each start would set up the dates of a new game
    const int silver = Wallet::Held(RewardKind::Silver);
    std::vector<Reward> claims;
    for (int tier = 0; tier < 3; tier++) {
        std::map<int, int> leads;
        for (const auto [matchDay, matches, daysToNext] : leagues[tier]) {
            CAPTURE(now.ToText());
            REQUIRE(std::pair{Stored::GetNumberExponentLeague(), Stored::GetMatchDayInLeague()} == std::pair{tier, matchDay});
            for (int played = 0; played < matches; played++) {
                // The bound divided by 5 gives the rounds behind him, and the rest after division
                // by 3 his place in the day: 20 fixtures are 4 rounds, so the second of the day's
                // three is next.
                const int fixture = NewLeagueReporitory::GetListIDforDay(matchDay).at(Stored::GetIDInLeague() / 5 % 3);
                leads[fixture] = 2 - played;
                Rules::KickOff(fixture);
                Rules::BookScore(fixture, 3, 1 + played);
            }
            CheckTable(leads);
            if (const auto paid = Rules::Claim(Rules::RankOfUser())) claims.push_back(*paid);
            RestartAt(now = now.AddDays(daysToNext));
        }
        // The second league goes unclaimed, so the claims number 1, 1 and 2 after the three
        // leagues, and the mails 0, 1 and 1.
        CHECK(std::pair{std::ssize(claims), std::ssize(LeagueMails())} ==
              std::pair<std::ptrdiff_t, std::ptrdiff_t>{1 + tier / 2, tier > 0});
    }
    CHECK(Stored::GetNumberExponentLeague() == 3);
    CHECK(Wallet::Held(RewardKind::Silver) == silver + claims.at(0).silver + claims.at(1).silver);
}

TEST_CASE("Daily league: one that fails while it closes stays whole, and closes at the next check") {
    StartOnTheHub();
    StandAt(7, 90, 1);
    // The trigger makes the draw of the next league fail at row 60, when other rows may already be
    // written. Tier, claim and mails must still be as they were.
    Database::Execute("CREATE TRIGGER full BEFORE UPDATE ON NewLeague WHEN new.ID = 60 BEGIN SELECT RAISE(ABORT, 'full'); END");
    CHECK_THROWS(Rules::CheckNewDay());
    CHECK(std::tuple{Stored::GetNumberExponentLeague(), Rules::CanClaim(), LeagueMails().empty()} == std::tuple{0, true, true});
    Database::Execute("DROP TRIGGER full");
    // This check still finds a day to catch up on, so the failed one can't have kept the new date.
    Rules::CheckNewDay();
    CHECK(Stored::GetNumberExponentLeague() == 1);
    CHECK(LeagueMails().size() == 1);
}

TEST_CASE("Daily league: a club's three letters are its own") {
    // Words such as FC, AS, Pol. and Atlético are passed over when a name follows them. Letters
    // are counted and not bytes: the ô of Côt takes two bytes in UTF-8. Shorter names come back
    // whole.
    const std::pair<const char*, const char*> names[] = {{"FC Lindehaven", "Lin"},
                                                         {"Tarnside FC", "Tar"},
                                                         {"Atlético Olmeda", "Olm"},
                                                         {"Pol. Colleverde", "Col"},
                                                         {"AS Côte d'Ambre", "Côt"},
                                                         {"Ace FC", "Ace"},
                                                         {"Real FC", "Rea"},
                                                         {"AB", "AB"},
                                                         {"", ""}};
    for (const auto& [name, letters] : names) CHECK(RankItemLeague::GetFirstThreeCharacters(name) == letters);
}

TEST_CASE("Daily league: cards, a match and the table") {
    StartLeague();
    EndMatchesAt({2});
    CHECK(PlayJourney("leagues/daily-league") == "");
    const NewLeague played = NewLeagueReporitory::GetMatchForPlayer(1).value();
    CHECK((played.IDHOME == 0 ? played.RESULTHOME - played.RESULTAWAY : played.RESULTAWAY - played.RESULTHOME) == 1);
    for (const RankLeague& row : Rules::Standings()) CHECK(row.P == 1);

    ScreenManager::Instance->HideCurrent();
    Pass(0.5);
    const std::vector<int> today = NewLeagueReporitory::GetListIDforDay(1);
    const NewLeague next = NewLeagueReporitory::GetMatchForPlayer(today.at(1)).value();
    CHECK(TextOf(ScreenManager::Instance->GetScreenByName("CareerScreen")->object(), "tmpLeagueOpponent") ==
          ClubLabel::NameOf(next.IDHOME == 0 ? next.IDAWAY : next.IDHOME));

    // Kicking off the other two uses up the day's three turns even without a score, so the way to
    // the next match is refused.
    for (const int fixture : {today.at(1), today.at(2)}) Rules::KickOff(fixture);
    ScreenManager::Instance->Show("LeagueScreen");
    Pass(0.5);
    LeagueScreen::instance->GoToPrepare();
    CHECK(Sees("You have used up your turns for today's game!"));
}

TEST_CASE("Daily league: the champion claims on the results day, and the next league begins under his eyes") {
    StartLeague();
    Analytics::Use(std::make_unique<SentEvents>());
    ArrangeRank(1);
    StandAt(1, 5);
    // Six days on from day 1 is the results day. The further day below, after the claim, starts
    // the next league.
    Frame::Step(6 * 24 * 3600);
    ScreenManager::Instance->Show("CareerScreen");
    Pass(0.5);
    CHECK(Object::Root().FindChild("btnLeague")->Find<Button>()->Label()->Key() == "Results");
    ScreenManager::Instance->Show("LeagueScreen");
    CHECK(PlayJourney("leagues/daily-league-end") == "");
    CHECK(Stored::GetClaimedLeague() == 1);
    CHECK(SentEvents::Count("Finish_At_Top_1") == 1);

    Frame::Step(24 * 3600);
    Pass(0.5);
    CHECK(Stored::GetNumberExponentLeague() == 1);
    CHECK(LeagueScreen::instance->object().FindChild("btnKickOff")->IsActiveInTree());
    CHECK(LeagueMails().empty());
}

TEST_CASE("Daily league: a champion has his party, also if midnight comes while the final standings are open") {
    StartLeague();
    ArrangeRank(1);
    // With 90 fixtures done, the final standings open on day 6 already. Midnight then changes the
    // day beneath them without closing them.
    StandAt(6, 90);
    ScreenManager::Instance->Show("LeagueScreen");
    Pass(0.5);
    REQUIRE(Sees("Final standings"));
    Frame::Step(24 * 3600);
    Pass(0.5);
    CHECK(Stored::GetMatchDayInLeague() == 7);
    REQUIRE(Sees("Final standings"));
    AllOf<PopupFinalResultLeague>().at(0)->Clickcontinue();
    Pass(0.6);
    CHECK(Sees("Champions!"));
}

TEST_CASE("Daily league: midnight doesn't move it from under a chosen fixture") {
    StartLeague();
    StandAt(1, 0);
    ScreenManager::Instance->Show("LeagueScreen");
    Pass(0.5);
    LeagueScreen::instance->GoToPrepare();
    Pass(0.5);
    Frame::Step(24 * 3600);
    // The reload gives the league an occasion to move, but a fixture is being prepared, so the day
    // stays 1 until the screens are hidden.
    ScreenManager::Instance->GetScreenByName("NewHomeScreen")->Reload();
    CHECK(Stored::GetMatchDayInLeague() == 1);
    ScreenManager::Instance->HideAll();
    Pass(1);
    ScreenManager::Instance->Show("LeagueScreen");
    Pass(0.5);
    CHECK(Stored::GetMatchDayInLeague() == 2);
}

TEST_CASE("Daily league: a card's strength, the older tabs and the grid") {
    StartOnTheHub();
    Teams club = TeamRepository::GetTeamInDbByIndex(6).value();
    club.COLLECTIVESTRENGTH = 2001;
    club.COEFFICIENTCSLEA = 0.95f;
    TeamRepository::UpdateTeam(club);
    const auto tabs = Template::Load("leagues/daily/older/FixtureTabs").Make<FilterTeamLeague>(&Object::Root());
    tabs->ClickFilter(1);
    std::vector<Ref<MatchDayLeague>> cards;
    tabs->object().FindAll(cards);
    CHECK(std::pair{cards.at(0)->object().IsActiveInTree(), cards.at(2)->object().IsActiveInTree()} == std::pair{false, true});
    const auto strength = cards[2]->object().FindChild("txtovrTeamRival")->Find<Text>();
    CHECK(strength->GetText() == N0(2001));
    // 2001 times 0.95 is 1900.95, and the card shows 1900, so the fraction is cut off and not
    // rounded.
    cards[2]->SetRivalTeamLeague(6);
    CHECK(strength->GetText() == N0(1900));
    CHECK(LookAt("older-fixture-tabs", tabs->object()) == "");

    LeaguePreferConfig grid;
    grid.numberResult[9][6] = 4;
    LeaguePreferConfig::SaveResultArrays(grid.numberResult);
    CHECK(Preferences::GetInt("NumberArray9_6") == 4);
}

TEST_CASE("Daily league: the random player finds no fault") {
    const auto enter = [] {
        PassMatchTutorials();
        // A league not yet begun is put at its end, which brings the claim and the final standings
        // within reach of random steps. One under way is left as it is.
        if (Stored::GetKickedLeague() == 0) StandAt(6, 90);
        ScreenManager::Instance->Show("LeagueScreen");
    };
    CHECK(RandomPlayer::Play({.steps = 120, .enter = enter}) == "");
}
