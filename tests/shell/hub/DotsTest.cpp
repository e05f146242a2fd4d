// Every kind of reward, from the hub to its button: each step of the way bears a dot, and claiming puts them out.
#include <doctest/doctest.h>

#include <ranges>

#include "buildings/camps/Camp.h"
#include "buildings/tactics/TacticSlots.h"
#include "data/events/EventReponsitory.h"
#include "data/tables/NameNational.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/timeline/quests/EventQuestLogic.h"
#include "passes/StarPassDataManager.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "passes/battle/BattlePassLogic.h"
#include "rewards/mailbox/MailLogic.h"
#include "rewards/missions/MissionScreen.h"
#include "rewards/missions/PointDailyMissionCtrl.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/widgets/Countdown.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "shop/packs/PackLogic.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/Chemistry.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/RichClub.h"
#include "transfer/offers/BidLogic.h"
#include "ui/Button.h"

namespace {
// Searches the current screen only, so the screen that bears the dot must already be open. A dot
// that exists but is switched off counts as missing.
Ref<Object> VisibleDot(const std::string& step) {
    std::vector<Ref<Widget>> all;
    ScreenManager::Instance->Current()->object().FindAll(all);
    for (const auto& widget : all)
        if (widget->object().name == "dot:" + step && widget->IsActive()) return widget->object();
    // The empty reference converts to false, which lets callers use the result directly as a
    // condition.
    return nullptr;
}

// What a tap on the last visible text or thing of this name does.
bool Tap(const std::string& name) {
    std::vector<Ref<Button>> buttons;
    ScreenManager::Instance->Current()->object().FindAll(buttons);
    // Goes backwards because several buttons may bear the same text, and the last one is wanted.
    for (const auto& button : buttons | std::views::reverse) {
        if (!button->IsActive() || !button->IsResponsive()) continue;
        // A button matches by its object's name or by a text shown inside it. The text is looked
        // up through Texts::Find, so callers pass the key and not the translated words.
        if (button->object().name != name && std::ranges::count(Shown({}, button->object()), Texts::Find(name)) == 0) continue;
        button->Click();
        // Gives the screen time to react before the caller looks at it or taps again.
        Pass(0.6);
        return true;
    }
    // False means that nothing fitting could be tapped. Loops that tap until nothing is left
    // depend on it to end.
    return false;
}

void GoHome() {
    ScreenManager::Instance->HideAll();
    Pass(0.8);
}

// A club that has fetched all that there is on its first day.
void FetchEverything() {
    for (const MissionKind kind : {MissionKind::Main, MissionKind::Daily})
        for (const Mission& mission : MissionLogic::List(kind)) MissionLogic::Claim(kind, mission.id);
    // Claimed daily missions bring points, and points open chests. Without this reset a chest
    // could keep the dot of the missions lit.
    RewardPreferences::SetPointDailyMission(0);
    SevenDaysLogic::Claim(0);
    BattlePassLogic::ClaimAllCollect();
    MailLogic::ClaimAll();
    while (AdQuotas::Allow()) AdQuotas::Spend();
    // The counters of free gifts are set as used up. The case of the hub's free gift later sets
    // this one back to 1 to earn its dot.
    RewardPreferences::SetNumberAds(0);
    RewardPreferences::SetEnergyAds(1);
    Buy(PackLogic::OfferOf(PackConfig::Free()));
    QuickEarn::Take(QuickEarn::Free);
    for (const auto& mission : StarPassDataManager::STAR_PASS_MISSION().ListWeeklyMission)
        StarPassMissionClaimLogic::ClaimWeeklyMission(static_cast<StarPassMissionEnum>(mission.TypeMission));
    for (const auto& quest : EventQuestLogic::Sorted()) EventQuestLogic::Claim(quest.ID);
    // Offers that have come due are fetched first, so that the loop below finds them among the
    // pending ones and can reject them.
    BidLogic::CheckTimeOffer();
    for (const Bid& bid : BidLogic::Pending()) BidLogic::Reject(bid);
    for (const auto list : {WeeklyAndMonthly::Weekly, WeeklyAndMonthly::Monthly}) WeeklyAndMonthly::Buy(list, 0);
}

struct Case {
    std::string what;
    // Runs once, on a club for which this reward is not yet due. It must touch global state only,
    // since a function pointer carries no captures.
    void (*earn)();
    std::vector<std::string> way;   // its dots, each on the button that leads to the next
    std::vector<std::string> taps;  // from there to the reward; the last one claims it, as often as it can be tapped
};
}  // namespace

TEST_CASE("Whatever can be claimed lights its way from the hub, and claiming puts it out") {
    // The cases share one club and run in this order, so each must leave its own last dot dark.
    // What one case earns stays in the save for those after it.
    const Case cases[]{
        {"a mission of the star pass",
         [] { StarPassMissionClaimLogic::UpdateLevelUpTacticalMission(); },
         {"StarPassScreen", "StarPassQuests"},
         {"Claim"}},
        {"a quest of the winter event",
         [] { Database::Execute("UPDATE DAILYEVENTMISSION SET STATUS = 1, COMPLETED = TARGET WHERE ID = 3"); },
         {"EventNewScreen", "EventQuests"},
         {"Claim"}},
        {"an offer that nobody has looked for yet",
         [] { MarketPreferences::SetRandomTimeOffer(""); },
         {"TransferMarketScreen", "Bids"},
         {"Reject", "Reject"}},
        {"a mission of the day",
         [] {
             // Finishes exactly one mission, the unclaimed one with the highest ID, whichever
             // missions the day has drawn.
             Database::Execute(
                 "UPDATE DAILYMISSION SET STATUS = 1, COMPLETED = TARGET WHERE ID = (SELECT MAX(ID) FROM DAILYMISSION WHERE CLAIM = 0)");
         },
         {"MissionScreen", "Daily missions"},
         {"Claim"}},
        {"the battle pass", [] { BattlePassPreferConfig::AddExpBattlePass(1000); }, {"StarPassScreen", "BattlePassScreen"}, {"Claim all"}},
        {"the campaign pass", [] { BeatUpTo(2, 5); }, {"StoreScreen", "CampaignPass", "CampaignPass0"}, {"Claim"}},
        {"the special reward of the seven days",
         [] {
             RewardPreferences::SetReward7DaysSpecial(SevenDaysLogic::special);
             CompetitionPreferences::SetLevelAllTactical({5, 0, 0, 0, 0, 0});
             CompetitionPreferences::SetLeagueCampaign(4);
         },
         {"Reward7DaysScreen"},
         {"Claim"}},
        {"the hub's free gift", [] { RewardPreferences::SetNumberAds(1); }, {"FreeRewardScreen"}, {"btnGift"}},
        {"a mail that was read",
         [] {
             // The new mail is taken to be the first of the list. Reading it must not put the dot
             // out, because its 100 coins are still to be claimed.
             MailLogic::Post("Cup", "Well done", {.coins = 100});
             MailLogic::MarkAsRead(MailLogic::List().front().ID);
         },
         {"MailBoxScreen"},
         {"Claim"}},
        {"a finished campaign", [] { BeatUpTo(12, 3); }, {"CareerScreen", "CampaignScreen", "CampaignTypes"}, {"Claim"}},
        {"a side quest of a chapter that is over",
         [] {
             // The subquery picks a single quest of chapter 3, so one claim is enough to put the
             // dot out.
             Database::Execute(
                 "UPDATE CampaignQuest SET STATUS = 1, COMPLETED = TARGET WHERE ID = (SELECT MAX(ID) FROM CampaignQuest WHERE CHAPTER = "
                 "3)");
         },
         {"CareerScreen", "CampaignScreen", "SideQuests"},
         {"Claim"}},
        {"a match of the chapter event",
         [] {
             EventReponsitory::UpdateScore(ChapterEventLogic::MatchAt(0).OPPONENID, 2, 1);
             ChapterEventLogic::CheckDayEvent();
         },
         {"EventNewScreen", "EventScreen"},
         {"Play", "Match rewards", "Claim"}},
        {"a tactic that is ready",
         [] {
             // Only the first slot is occupied, with tactic 1, and all six tactics get 100
             // matches. The way therefore leads to TacticSlot0 and to no other slot.
             PlayerPreferBuildingConfig::SetDataSlotTrainingTactic({1, TacticSlots::none, TacticSlots::none, TacticSlots::none});
             CompetitionPreferences::SetNumberMatchAllTacticall(Ints(6, 100));
         },
         {"BuildingScreen", "TrainingHouse", "TacticSlot0"},
         {"btnUpgrade"}},
        {"a free quick earn",
         [] { PlayerPreferBuildingConfig::SetnumberQuickAds(1); },
         {"BuildingScreen", "QuickEarn"},
         {"Quick earn", "Free"}},
        {"a gift on a winter road",
         [] { PlayerPreferConfigNew::SetChrismasMAIN(10); },
         {"EventNewScreen", "ChristmasRoad"},
         {"10", "Claim"}},
        {"a cup", [] { PlayerPreferConfigNew::SetLeagueExhibition(1); }, {"CareerScreen", "ExhibitionScreen"}, {"Easy Mode", "Claim"}},
        {"a nation's chemistry",
         [] {
             const int brazil = NameNational::IndexOf("Brazil");
             Chemistry::Choose(Chemistry::National, 0, brazil);
             // The bond is exactly the price of one upgrade. The upgrade spends it all, and
             // without bond the dot has to go out.
             FinancePreferConfig::SetBondChemistry(Chemistry::GetUpgradeCost(Chemistry::National, brazil));
         },
         {"CoachManagerScreen", "Chemistry", "Chemistry1"},
         {"Brazil", "Upgrade", "txtNumberNeedResources"}},
    };
    StartRich();
    CloseBanners();
    // Must come before the cases: each of them expects its last dot to be dark until its own
    // reward is earned.
    FetchEverything();
    for (const Case& c : cases) {
        CAPTURE(c.what);
        GoHome();
        const bool wasLit = bool(VisibleDot(c.way.front()));  // for something else that lies there
        // If this dot were already lit, finding it after the reward was earned would prove
        // nothing.
        CHECK_FALSE(Dots::IsLit(c.way.back()));
        c.earn();
        // Returning to the hub again lets it show what has just changed, and starts the way from
        // the right screen.
        GoHome();
        for (const std::string& step : c.way) {
            CAPTURE(step);
            const auto dot = VisibleDot(step);
            // REQUIRE ends the test here, because the next lines use the dot and a missing one
            // would be an empty reference.
            REQUIRE(dot);
            if (step == "TrainingHouse" || step == "TacticSlot0") CHECK(LookAt("dot-" + step) == "");
            // The dot sits inside the button it marks. Clicking the nearest button above it opens
            // the screen on which the next dot is looked for.
            dot->FindAbove<Button>()->Click();
            Pass(1);
        }
        for (const std::string& tap : c.taps) {
            CAPTURE(tap);
            CHECK(Tap(tap));
        }
        // Some rewards take several claims. The dot is asked before each further tap, so nothing
        // is tapped once it is out, and the limit of 60 ends the loop if it never goes out.
        for (int more = 0; more < 60 && Dots::IsLit(c.way.back()) && Tap(c.taps.back()); more++) continue;
        CHECK_FALSE(Dots::IsLit(c.way.back()));
        GoHome();
        // Compared with the state from before and not with dark, since another reward behind the
        // same button may still be waiting.
        CHECK(bool(VisibleDot(c.way.front())) == wasLit);
    }
}

TEST_CASE("The dot of the daily missions stays for a chest that the last claim has opened") {
    StartRich();
    CloseBanners();
    // One point below the first chest, so the next mission that brings points opens it. The dot
    // then has to stay although no mission is left to claim.
    RewardPreferences::SetPointDailyMission(MissionConfig::chests[0].points - 1);
    MissionScreen::Open(MissionKind::Daily);
    Pass(0.6);
    while (Tap("Claim")) CHECK(VisibleDot("Daily missions"));
    const auto chests = ScreenManager::Instance->Current()->FindBelow<PointDailyMissionCtrl>();
    // Takes the chests in order from the first and stops when none is due, which is the moment the
    // dot must be gone.
    for (int chest = 0; MissionLogic::HasChest(); chest++) chests->ClickReward(chest);
    Pass(0.3);
    CHECK_FALSE(VisibleDot("Daily missions"));
}

TEST_CASE("A dot on the hub follows whatever is paid there, and asks nothing while the club is at rest") {
    StartRich();
    CloseBanners();
    // Static, so that the rule below can count without a capture and the counter still exists if
    // the rule is asked after this test.
    static int asked = 0;
    // Counts how often it is asked and never lights anything: the count starts at 0 and grows, so
    // it is not below 0.
    Dots::Add("CoachManagerScreen/Test", [] { return asked++ < 0; });
    // Both currencies are emptied so that the dot starts dark. The books paid below are then the
    // only thing that can have lit it.
    FinancePreferConfig::SetBondChemistry(0);
    FinancePreferConfig::SetTacticBook(0);
    Pass(0.1);
    CHECK_FALSE(VisibleDot("CoachManagerScreen"));
    FinancePreferConfig::SetTacticBook(500);
    Pass(0.1);
    CHECK(VisibleDot("CoachManagerScreen"));
    // Lets the effects of the payment settle before the counter is set back; otherwise they would
    // be counted as questions at rest.
    Pass(5);
    asked = 0;
    // Fifty seconds are shorter than the minute between two regular questions, so at most one of
    // them can fall into this span.
    Pass(50);
    CHECK(asked <= 1);  // once a minute for what comes with the time
}

TEST_CASE("What a pass loses soon says on the hub how long it waits") {
    WakeAt({2024, 5, 10, 12});
    StartRich();
    CloseBanners();
    BattlePassLogic::ClaimAllCollect();
    const Ref<Object> plate = NewHomeScreen::Instance->object().FindChild("StarPassScreen")->FindChild("plate");
    // The pass starts at midnight on 10 May and lasts two days, so it ends at midnight on 12 May.
    // Seen from noon on the 10th that is 48 less 12, or 36 hours, the time expected on the plate.
    BattlePassPreferConfig::SetBattlePassTime({2024, 5, 10});
    BattlePassPreferConfig::SetBattlePassDayCount(2);
    GoHome();
    CHECK_FALSE(plate->IsActiveInTree());  // nothing to lose
    // Experience makes rewards claimable, and only then is there something to lose. The remaining
    // time is the same as in the check before.
    BattlePassPreferConfig::AddExpBattlePass(1000);
    GoHome();
    CHECK(plate->IsActiveInTree());
    CHECK(TextOf(*plate, "timeLeft") == Countdown::TextOf(TimeSpan::FromSeconds(36 * 3600), "{d}d"));
    CHECK(LookAt("pass-last-days") == "");
    // With four days there are 84 hours left. The rewards are still unclaimed, but the end is too
    // far off for the plate to show.
    BattlePassPreferConfig::SetBattlePassDayCount(4);
    GoHome();
    CHECK_FALSE(plate->IsActiveInTree());
}

TEST_CASE("The missions of a day count for the battle pass, though its page stays closed") {
    StartRich();
    // No page was opened after the start, so the progress in the second entry can only come from
    // the missions themselves.
    CHECK(BattlePassPreferConfig::GetBattlePassLevel().at(1) > 0);
}
