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

namespace {
const DateTime morning(2024, 12, 14, 8, 0, 0, DateTime::Kind::Utc);

// On the hub, a day after the last run.
Object& StartWithoutDate() {
    Object& clock = MakeWaitingClock();
    StartRich();
    CloseBanners();
    DatetimePreferConfig::SetMissionDay(morning.AddDays(-1));
    return clock;
}

void LearnDate(Object& clock) {
    clock.SetActive(true);
    WakeAt(morning);
}

bool GoesToCampaignMatch() {
    MatchSource::Open(MatchKind::Campaign, 1);
    Pass(0.5);
    return ScreenManager::Instance->Current()->object().name == "PrepareScreen";
}

int CampaignMatchesToday() {
    const auto missions = DailyMissionRepository::GetAllDailyMissions();
    return std::ranges::find(missions, DailyMissions::CampaignMatches, &DailyMission::TYPE)->COMPLETED;
}
}  // namespace

TEST_CASE("First seconds: whichever match comes first counts for the new day") {
    Object& clock = StartWithoutDate();
    const bool isGoing = GoesToCampaignMatch();
    LearnDate(clock);
    REQUIRE((isGoing || GoesToCampaignMatch()));
    PlayMatch(3, 0);
    ScreenManager::Instance->HideAll();
    Pass(1);
    CHECK(CampaignMatchesToday() == 1);
}

TEST_CASE("First seconds: a match after a night's sleep counts for the new day, however long the question for the time takes") {
    StartRich();
    CloseBanners();
    WakeAt(morning.AddHours(-10));
    std::promise<void> arrived;
    HttpFunction::Add("getServerTime",
                      [usual = HttpFunction::Find("getServerTime"), wait = arrived.get_future().share()](const auto& sent) {
                          wait.wait();
                          return usual(sent);
                      });
    Frame::SetPatient(false);
    Clock::Set(morning);
    App::Focus(true);
    const bool isGoing = GoesToCampaignMatch();
    arrived.set_value();
    while (CustomTimeManager::GetCurrentTime().Date() != morning.Date()) Frame::Step(0.01);
    Frame::SetPatient(true);
    REQUIRE((isGoing || GoesToCampaignMatch()));
    PlayMatch(3, 0);
    ScreenManager::Instance->HideAll();
    Pass(1);
    CHECK(CampaignMatchesToday() == 1);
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
    refill();
    CHECK(failures == 1);
    CHECK(AdmobAdsScript::HasEnergyRefill());
    LearnDate(clock);
    ProfilePreferences::StoreEnergy(4);
    refill();
    CHECK(failures == 1);
    CHECK_FALSE(AdmobAdsScript::HasEnergyRefill());
}

TEST_CASE("First seconds: nothing of yesterday is told as today's") {
    Object& clock = StartWithoutDate();
    CHECK(Buy(PackLogic::OfferOf(PackConfig::Get(PackConfig::elite))).refusal == Purchase::Refusal::NoDate);
    PlayerBuildingRepository::BeginUpgrade(TypeBuilding::Stadium);
    DatetimePreferConfig::SetBuildingUpgradeTime(morning.AddDays(-1));
    CHECK(PlayJourney("shell/first-seconds") == "");
    LearnDate(clock);
    CHECK(BuildingLogic::StatusOf(TypeBuilding::Stadium) != BuildingLogic::Status::Running);
}
