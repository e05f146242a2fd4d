/*
 * Pins down when dots on the hub are lit and when its features unlock. Several cases hand Check a
 * dot's name and a list of steps: each step changes preferences, tables or the clock, and
 * Dots::IsLit is then asked afresh. That state is global and nothing is undone between steps, so a
 * step builds on the ones before it, and reordering them changes what is tested. The clock belongs
 * to that state, because due offers, daily tickets and playing hours are measured against it.
 * Numeric limits are probed from both sides, with the last value that fails next to the first that
 * passes.
 */
#include <doctest/doctest.h>

#include "matchday/daily/DailyMatchLogic.h"
#include "ranking/rules/RankingClock.h"
#include "ranking/rules/RankingRewards.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "scene/Frame.h"
#include "shop/monthly/MonthlyPass.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/RichClub.h"
#include "tests/leagues/Season.h"

// The same dot before and after each step.
struct Step {
    std::string what;
    // A plain function pointer, so the lambdas given here cannot capture anything; whatever they
    // change has to be reachable globally.
    void (*change)();
    bool isOn;
};
static void Check(std::string_view dot, std::initializer_list<Step> steps) {
    for (const Step& step : steps) {
        // The captured name is printed with a failed CHECK. CHECK does not stop the test, so later
        // steps still run, on the state that the failed one left behind.
        CAPTURE(step.what);
        step.change();
        CHECK(Dots::IsLit(dot) == step.isOn);
    }
}

TEST_CASE("Dots: each rule, before and after what it waits for") {
    GameData data;
    // A step with an empty change asks about the state as it stands, before anything was altered.
    Check("MissionScreen", {{"logged in today", [] {}, true},
                            {"claimed",
                             [] {
                                 // Only finished rows are marked as claimed. Unfinished missions
                                 // stay claimable later, which the last step needs when it
                                 // finishes ID 5 and expects the dot to come back.
                                 for (const char* table : {"DAILYMISSION", "MAINMISSION"})
                                     Database::Execute("UPDATE " + std::string(table) + " SET CLAIM = 1 WHERE STATUS = 1");
                             },
                             false},
                            {"39 points and a claimed chest",
                             [] {
                                 // The first chest is already taken, so the points count towards
                                 // the second: 39 leave the dot dark, and 40 in the next step
                                 // light it.
                                 RewardPreferences::SetPointDailyMission(39);
                                 RewardPreferences::SetRewardDailyMission({1, 0, 0, 0, 0});
                             },
                             false},
                            {"40 points", [] { RewardPreferences::SetPointDailyMission(40); }, true},
                            {"both chests claimed",
                             [] {
                                 // The points stay at 40 here. The dot goes out because the second
                                 // chest is now marked as taken too, not because the points are
                                 // gone.
                                 RewardPreferences::SetRewardDailyMission({1, 1, 0, 0, 0});
                             },
                             false},
                            {"the mission that is never listed",
                             [] { MainMissionRepository::UpdateListMissionsByType(MainMissions::LeaderboardRank, 1); }, false},
                            {"a main mission done", [] { Database::Execute("UPDATE MAINMISSION SET STATUS = 1 WHERE ID = 5"); }, true}});

    Check("MailBoxScreen", {{"no mail", [] {}, false},
                            {"a new one", [] { MailBoxRepository::AddDataToTable(MailBox()); }, true},
                            {"read", [] { Database::Execute("UPDATE MailBox SET READED = 1"); }, false}});

    Check("TransferMarketScreen", {{"nothing open", [] {}, false},
                                   {"a negotiation",
                                    [] {
                                        // One of the nine entries differs from -1, and that is
                                        // enough to count as an open negotiation.
                                        MarketPreferences::SetInformationNegotiate({-1, 0, -1, -1, -1, -1, -1, -1, -1});
                                    },
                                    true}});

    Check("Ads", {{"nothing known", [] {}, false},
                  {"an advertisement left",
                   [] {
                       // The total and the hub's own share are both set to one. The following step
                       // stores a fresh object instead, which has to read as nothing left.
                       auto left = std::make_shared<QuantityDailyAds>();
                       left->Quantity = left->Home = 1;
                       RewardPreferences::SetAdsDailyQuantity(left);
                   },
                   true},
                  {"none left", [] { RewardPreferences::SetAdsDailyQuantity(std::make_shared<QuantityDailyAds>()); }, false},
                  {"a monthly pass of yesterday", [] { RewardPreferences::SetTimeClaimMonthlyPass2(DateTime(2024, 4, 30)); }, false}});
    CHECK_FALSE(Dots::IsLit("Reward7DaysScreen"));  // neither is due while nobody knows the day
    // Until now no clock was synchronised, so the pass claimed on 30 April stayed dark in the last
    // step above. Once the time is known the same stored date makes it due, with no further change
    // to the preferences.
    Object::Create("clock", &Object::Root())->Add<CustomTimeManager>()->firstLoad = true;
    while (!CustomTimeManager::IsSynchronised()) Frame::Step(0.01);
    CHECK(Dots::IsLit("StoreScreen"));
    // The date was stored through SetTimeClaimMonthlyPass2, so it is pass 2 that must be named as
    // the one to claim.
    CHECK(MonthlyPass::FirstToClaim() == 2);
    CHECK(Dots::IsLit("Reward7DaysScreen"));

    // Bond alone is not enough and neither is a chosen club. The dot needs both at once, so the
    // last step takes the bond away again while club 7 stays in its slot.
    Check("CoachManagerScreen", {{"empty slots", [] { FinancePreferConfig::SetBondChemistry(1'000'000); }, false},
                                 {"a club to raise",
                                  [] {
                                      PlayerPreferConfigNew::SetClubChemistryUse({0, 7, 0, 0, 0});
                                  },
                                  true},
                                 {"no bond", [] { FinancePreferConfig::SetBondChemistry(0); }, false}});
}

TEST_CASE("Dots: what has come due is told before anybody has looked") {
    // The time is set before the club starts, so that whatever the start stores is dated to this
    // morning.
    WakeAt({2024, 5, 1, 10});
    StartRich();
    // The first step changes nothing and still expects light: the rule must find the due offer by
    // itself, without the offers' page having been opened. The last step leaves only goalkeepers
    // in the squad, and then even a due offer does not count.
    Check("Bids", {{"an offer is due", [] {}, true},
                   {"the next one comes in an hour",
                    [] { MarketPreferences::SetRandomTimeOffer(CustomTimeManager::GetCurrentTime().AddHours(1).ToText()); }, false},
                   {"that hour has passed",
                    [] {
                        // The next offer was set for an hour after about 10:00, so 11:01 lies just
                        // past it.
                        WakeAt({2024, 5, 1, 11, 1});
                    },
                    true},
                   {"nobody can be spared", [] { Database::Execute("DELETE FROM Footballer WHERE POSITION <> 'GK'"); }, false}});
    Check("DailyMatch", {{"the match of the day", [] {}, true},
                         {"won",
                          [] {
                              // The win is booked for 1 May. Moving the clock to 2 May in the next
                              // step has to light the dot again without any reset by hand.
                              LocalCachingHome::DailyMatch.Qualified = 1;
                              DailyMatchLogic::BookWin(2, 0, 1);
                          },
                          false},
                         {"the next day's",
                          [] {
                              WakeAt({2024, 5, 2, 10});
                          },
                          true}});
    Check("RankingModeScreen", {{"the day's tickets", [] {}, true},
                                {"none is left",
                                 [] {
                                     // The day is checked before the count is set to zero, so that
                                     // zero is the last word on this day's tickets. The step
                                     // before shows that tickets count even when nobody has run
                                     // this check.
                                     RankingTicketLogic::CheckDay();
                                     CompetitionPreferences::SetTicketRankingMode(0);
                                 },
                                 false},
                                {"one was bought", [] { CompetitionPreferences::SetTicketRankingMode(1); }, true},
                                {"the mode has closed",
                                 [] {
                                     // The day is marked as done one minute before closing, so the
                                     // light at 17:00 comes from the period that has just ended.
                                     // Marking it again in the next step puts the dot out,
                                     // although the ticket count was last set to 1: a ticket is of
                                     // no use once the mode is closed.
                                     WakeAt({2024, 5, 2, 16, 59}), RankingRewards::MarkDayAsDone(), WakeAt({2024, 5, 2, 17});
                                 },
                                 true},
                                {"the reward of his place was claimed", [] { RankingRewards::MarkDayAsDone(); }, false}});
    Check("EventGifts", {{"a gift of points",
                          [] {
                              // Only the third entry is set, the gift of points. It lights the dot
                              // as long as a road can still use the points.
                              PlayerPreferConfigNew::SetLimitFree_Event({0, 0, 1});
                          },
                          true},
                         {"both roads are done",
                          [] {
                              using Roads = PlayerPreferConfigNew;
                              // All six road counters are set to 99, which leaves points without a
                              // use. The gift is still there, yet the dot must go out.
                              Roads::SetChrismasMAIN(99), Roads::SetChrismasSIDE1(99), Roads::SetChrismasSIDE2(99);
                              Roads::SetNewYearMAIN1(99), Roads::SetNewYearMAIN2(99), Roads::SetNewYearSIDE(99);
                          },
                          false},
                         {"one with coins",
                          [] {
                              // The first entry adds a gift with coins. Coins keep their worth
                              // after the roads are done, so the dot returns.
                              PlayerPreferConfigNew::SetLimitFree_Event({1, 0, 1});
                          },
                          true}});
}

TEST_CASE("Dots: the season league's is lit while its match can be played, whether or not its page was seen") {
    StartOnTheHub();
    // This lambda captures nothing and therefore converts to the function pointer that Step wants.
    // It holds a CHECK of its own, since a match that failed to start would make the dark dot
    // afterwards meaningless.
    const auto play = [] {
        SeasonLeagueDataManager::Instance->Load();
        CHECK(SeasonLeagueDataManager::Instance->PlayMatchOfToday());
    };
    // The window includes 14:01 and 14:29 but no longer 14:30. After the match is played, loading
    // the hub scene again must not relight the dot, so the played match has to be remembered
    // beyond the scene.
    Check("SeasonLeagueScreen", {{"before the window", [] { WakeAt(OnDay(1, 13, 59)); }, false},
                                 {"in it", [] { WakeAt(OnDay(1, 14, 1)); }, true},
                                 {"played", play, false},
                                 {"the game was started again", [] { Scenes::Load("Home"), Pass(1); }, false},
                                 {"the next day's", [] { WakeAt(OnDay(2, 14, 29)); }, true},
                                 {"missed", [] { WakeAt(OnDay(2, 14, 30)); }, false}});
}

TEST_CASE("Dots: the squad's asks for enough experience and ten coins for each point") {
    GameData data;
    // The squad is emptied so that the single player inserted below decides the result; another
    // one who could be trained would light the dot as well.
    Database::Execute("DELETE FROM Footballer");
    Database::Execute("DELETE FROM FOOTBALLERTEAMROLE");
    Footballer player;
    player.ID = 1;
    player.POSITION = "CB";
    player.LEVEL = 3;  // 50 to the next one
    Database::Insert(player);
    Database::Insert(FootballerTeamRole{1, 0, 1, 20, ""});
    TutorialModelData steps;
    // Stores the lesson reached in the squad list. Below, 3 opens the feature and 1 keeps it
    // locked.
    const auto open = [&](int lesson) {
        steps.SquadlistStep_1 = lesson;
        TutorialPlayerPrefef::SaveTutorialData(steps);
    };
    open(3);
    struct Case {
        int experience, coins;
        bool isOn;
    };
    // Each row misses by one or just fits: 29 points are too few, 30 points with 299 coins are one
    // coin short, and 30 with 300 suffice at ten coins a point.
    for (const Case& c : {Case{29, 300, false}, {30, 299, false}, {30, 300, true}}) {
        ProfilePreferences::SetTrainingXp({0, c.experience, 0, 0});
        FinancePreferConfig::StoreCoins(c.coins);
        CHECK(Dots::IsLit("SquadListScreen") == c.isOn);
    }
    // The level is capped by the stars: one star stops at 15 and seven at 80. Experience and coins
    // are refilled in abundance each time, so the cap alone decides.
    for (const auto& [stars, level, isOn] : {std::tuple(1, 14, true), {1, 15, false}, {7, 79, true}, {7, 80, false}}) {  // as on a card
        ProfilePreferences::SetTrainingXp({0, 1'000'000, 0, 0});
        FinancePreferConfig::StoreCoins(100'000'000);
        Database::Execute("UPDATE Footballer SET LEVEL = ?", level);
        Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TYPE = ?", stars);
        CHECK(Dots::IsLit("SquadListScreen") == isOn);
    }
    // The seven stars and the riches of the last round remain, so level 3 lights the dot. That
    // proves the dark dot below comes from the lesson alone.
    Database::Execute("UPDATE Footballer SET LEVEL = 3");
    CHECK(Dots::IsLit("SquadListScreen"));
    open(1);
    CHECK_FALSE(Dots::IsLit("SquadListScreen"));  // its button bears a padlock
}

TEST_CASE("Dots: ranked mode's follows its hours, and the online rewards' the time played") {
    // The hours run across midnight in UTC, from 23:00 inclusive to 17:00 exclusive.
    for (const auto& [hour, minute, isOn] : {std::tuple(22, 59, false), {23, 0, true}, {16, 59, true}, {17, 0, false}})
        CHECK(RankingClock::CheckLocalTimeZone(RankingClock::FromUtc(DateTime(2024, 5, 1, hour, minute))) == isOn);
    // The level is exactly the one the gate asks for, so that only the seconds played decide
    // below.
    ProfilePreferences::StorePlayerLevel({HubGates::levels[HubGates::OnlineReward], 0});
    // The first reward is due at 300 seconds, not at 299. With that one claimed, 599 seconds are
    // not yet enough for another.
    for (const auto& [seconds, claimed, isOn] : {std::tuple(299, 0, false), {300, 0, true}, {599, 1, false}}) {
        RewardPreferences::SetTimeOnlineReward(seconds);
        RewardPreferences::SetOnlineRewardClaim({claimed});
        CHECK(Dots::IsLit("OnlineRewardScreen") == isOn);
    }
}

TEST_CASE("Features of the hub open one after another") {
    using Gates = HubGates;
    struct Case {
        int squad, transfer, club, level;
        const char* user;
        std::array<bool, 5> open;  // by gate
    };
    // The rows raise lessons and level together, then separate the two demands of ranked mode:
    // level 20 without a user and level 19 with one both leave it shut, and only level 20 with a
    // user opens it.
    for (const Case& c : {Case{0, 0, 0, 1, "", {false, false, false, false, false}},
                          {1, 1, 1, 5, "", {false, true, false, false, false}},
                          {2, 2, 2, 6, "", {true, true, true, true, false}},
                          {3, 2, 3, 20, "", {true, true, true, true, false}},
                          {3, 2, 3, 19, "me", {true, true, true, true, false}},
                          {3, 2, 3, 20, "me", {true, true, true, true, true}}}) {
        TutorialModelData steps;
        steps.SquadlistStep_1 = c.squad;
        steps.Transfer_1 = c.transfer;
        steps.ClubStep_1 = c.club;
        TutorialPlayerPrefef::SaveTutorialData(steps);
        ProfilePreferences::StorePlayerLevel({c.level, 0});
        ProfilePreferences::SetUserIdPlayer(c.user);
        // Relies on the five gates being consecutive values from SquadList to RankingMode.
        // Subtracting the first turns a gate into an index of the array, so a gate added between
        // them needs another entry in each row.
        for (int gate = Gates::SquadList; gate <= Gates::RankingMode; gate++) {
            CAPTURE(gate);
            CHECK(Gates::IsOpen(static_cast<Gates::Gate>(gate)) == c.open[gate - Gates::SquadList]);
        }
    }
    CHECK(Gates::Notice(Gates::RankingMode) == "Ranked mode is unlocked at level 20");
}
