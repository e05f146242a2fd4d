// The seconds before the question for the time is answered, at the start and after a night's sleep.
#include <doctest/doctest.h>

#include <future>

#include "buildings/BuildingLogic.h"
#include "data/missions/DailyMissionRepository.h"
#include "services/Http.h"
#include "shell/screens/ScreenManager.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/packs/PackLogic.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/RichClub.h"
#include "tests/fixtures/WaitingClock.h"
#include "transfer/scouting/ScoutRunLogic.h"

namespace {
const DateTime morning(2024, 12, 14, 8, 0, 0, DateTime::Kind::Utc);

// On the hub, a day after the last run.
Object& StartWithoutDate() {
    // The clock is made first and stays inactive until LearnDate, so the hub starts without
    // knowing the date.
    Object& clock = MakeWaitingClock();
    StartRich();
    CloseBanners();
    // The missions belong to yesterday, so they have to begin anew once the date is known.
    DatetimePreferConfig::SetMissionDay(morning.AddDays(-1));
    return clock;
}

void LearnDate(Object& clock) {
    // The clock has to be active before the app wakes, to notice it.
    clock.SetActive(true);
    WakeAt(morning);
}

bool GoesToCampaignMatch() {
    // Gives false if the match was refused. The tests then try again when the date is known.
    MatchSource::Open(MatchKind::Campaign, 1);
    Pass(0.5);
    return ScreenManager::Instance->Current()->object().name == "PrepareScreen";
}

int CampaignMatchesToday() {
    const auto missions = DailyMissionRepository::GetAllDailyMissions();
    // The mission has to be in the list, since the result of the search is dereferenced at once.
    return std::ranges::find(missions, DailyMissions::CampaignMatches, &DailyMission::TYPE)->COMPLETED;
}

// The game wakes in the morning, and its question for the time stays open until it is let through.
class LongQuestion {
public:
    LongQuestion() {
        // The usual function is looked up while the lambda is being made, before Add puts the
        // lambda in its place. Looked up later, it would find itself. The future is shared so that
        // the function can be copied and asked more than once.
        HttpFunction::Add("getServerTime",
                          [usual = HttpFunction::Find("getServerTime"), wait = arrived.get_future().share()](const auto& sent) {
                              wait.wait();
                              return usual(sent);
                          });
        // The answer is held back on purpose, so frames must go on without it until Answer turns
        // patience on again.
        Frame::SetPatient(false);
        // The device's clock already shows the morning when the focus makes the game ask.
        Clock::Set(morning);
        App::Focus(true);
    }
    void Answer() {
        // Lets the waiting question through, then steps frames until the morning has arrived in
        // the game. A promise can be fulfilled once, so each question is answered a single time.
        arrived.set_value();
        while (CustomTimeManager::GetCurrentTime() < morning) Frame::Step(0.01);
        Frame::SetPatient(true);
    }

private:
    std::promise<void> arrived;
};
}  // namespace

TEST_CASE("First seconds: whichever match comes first counts for the new day") {
    Object& clock = StartWithoutDate();
    const bool isGoing = GoesToCampaignMatch();
    LearnDate(clock);
    // Both ways are right: the match opens without the date, or it is refused and opens
    // afterwards. Either way the one match has to count for the new day.
    REQUIRE((isGoing || GoesToCampaignMatch()));
    PlayMatch(3, 0);
    ScreenManager::Instance->HideAll();
    Pass(1);
    CHECK(CampaignMatchesToday() == 1);
}

TEST_CASE("First seconds: a match after a night's sleep counts for the new day, however long the question for the time takes") {
    StartRich();
    CloseBanners();
    // Ten in the evening of the day before, so the night lies between this and the question.
    WakeAt(morning.AddHours(-10));
    LongQuestion question;
    const bool isGoing = GoesToCampaignMatch();
    question.Answer();
    REQUIRE((isGoing || GoesToCampaignMatch()));
    PlayMatch(3, 0);
    ScreenManager::Instance->HideAll();
    Pass(1);
    CHECK(CampaignMatchesToday() == 1);
}

TEST_CASE("First seconds: after a night's sleep nobody pays for a wait that is over") {
    StartRich();
    const int id = TypeBuilding::Stadium;
    const auto hurry = [&] {
        // Both are tried while the question is open, and the results are kept until it has been
        // answered.
        LongQuestion question;
        const std::pair refusals(BuildingLogic::SpeedUp(id), Buy(ScoutRunLogic::FinishOffer(ScoutRunLogic::FinishPrice())).refusal);
        question.Answer();
        return refusals;
    };
    // One o'clock at night. Four of the scouts' eight hours are taken off, so they are back by
    // five, and at eight both waits are over.
    WakeAt(morning.AddHours(-7));
    REQUIRE(BuildingLogic::Start(id) == BuildingLogic::Refusal::None);
    REQUIRE(ScoutRunLogic::Start({{2, 14, 9, 1}}));
    ScoutRunLogic::Minus4h();  // of 8, with an advertisement just before he sleeps
    // Kept to show later that the finished upgrade raised the level without costing gems.
    const int gems = FinancePreferConfig::LoadGemBudget(), level = BuildingLogic::Level(id);
    CHECK(hurry() == std::pair(BuildingLogic::Refusal::NoDate, Purchase::Refusal::NoDate));
    // The clock is right again, but no page has looked at it yet.
    CHECK(BuildingLogic::SpeedUp(id) == BuildingLogic::Refusal::None);
    CHECK(BuildingLogic::Level(id) == level + 1);
    // The run is over by the time, though its state hasn't been brought up to date yet. The offer
    // has to go by the time and refuse, or he would pay for nothing.
    CHECK(Buy(ScoutRunLogic::FinishOffer(ScoutRunLogic::FinishPrice())).refusal == Purchase::Refusal::NothingToGive);
    CHECK(FinancePreferConfig::LoadGemBudget() == gems);
    ScoutRunLogic::CatchUp();
    CHECK(ScoutRunLogic::GetState() == ScoutRunLogic::State::OpenCard);

    // Awake, he needn't wait for any answer.
    ScoutRunLogic::Reset();
    REQUIRE(BuildingLogic::Start(id) == BuildingLogic::Refusal::None);
    REQUIRE(ScoutRunLogic::Start({{2, 14, 9, 1}}));
    // The game already knows this morning's time, so a question that is still open doesn't hold up
    // either purchase.
    CHECK(hurry() == std::pair(BuildingLogic::Refusal::None, Purchase::Refusal::None));
}

TEST_CASE("First seconds: the day's refill isn't spent on energy that is there") {
    Object& clock = StartWithoutDate();
    ProfilePreferences::StoreEnergy(4);
    int failures = 0;
    const auto refill = [&] {
        AdmobAdsScript::ShowRewardedAdsEnergy(
            *ScreenManager::Instance, [] {}, [&] { failures++; });
        Pass(3);
    };
    // Without a date the refill has to fail and remain to be had.
    refill();
    CHECK(failures == 1);
    CHECK(AdmobAdsScript::HasEnergyRefill());
    LearnDate(clock);
    // Energy may have grown with the time that was learnt, so it is made low again and the refill
    // has something to fill.
    ProfilePreferences::StoreEnergy(4);
    refill();
    CHECK(failures == 1);
    CHECK_FALSE(AdmobAdsScript::HasEnergyRefill());
}

TEST_CASE("First seconds: nothing of yesterday is told as today's") {
    Object& clock = StartWithoutDate();
    CHECK(Buy(PackLogic::OfferOf(PackConfig::Get(PackConfig::elite))).refusal == Purchase::Refusal::NoDate);
    // The upgrade is stored as begun a day ago. Without the date the journey looks at the hub as
    // it is then, and once the date is known the upgrade must no longer be running.
    PlayerBuildingRepository::BeginUpgrade(TypeBuilding::Stadium);
    DatetimePreferConfig::SetBuildingUpgradeTime(morning.AddDays(-1));
    CHECK(PlayJourney("shell/first-seconds") == "");
    LearnDate(clock);
    CHECK(BuildingLogic::StatusOf(TypeBuilding::Stadium) != BuildingLogic::Status::Running);
}
