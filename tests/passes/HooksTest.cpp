/*
 * Checks that using a feature moves the star pass missions meant for it and leaves the others
 * where they were. A table pairs an action with the weekly and season missions expected to rise by
 * one. The loop snapshots the progress, runs the action, raises the snapshot by the expected steps
 * plus the coins spent, and compares the two maps whole. The cases share one club and run in table
 * order, so what one case leaves behind is there for the later ones.
 */
#include "buildings/BuildingLogic.h"
#include "buildings/tactics/TacticSlots.h"
#include "matchday/rules/MatchResultManager.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "shop/ads/AdmobAdsScript.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/passes/StarPass.h"
#include "tests/training/Trainee.h"
#include "training/ability/AbilityLogic.h"
#include "training/personality/PersonalityLogic.h"
#include "training/rankup/RankUpLogic.h"

namespace {
// Progress by mission; the season's kinds are negative.
std::map<int, int> Progress() {
    // Both lists go into one map of plain ints, so the sign keeps a season kind from landing on
    // the entry of a weekly kind with the same number.
    std::map<int, int> progress;
    const auto [weekly, season] = StarPassDataManager::STAR_PASS_MISSION();
    for (const auto& mission : weekly) progress[mission.TypeMission] = mission.Current;
    for (const auto& mission : season) progress[-mission.TypeMission] = mission.Current;
    return progress;
}

void WinFinal(int mode) {
    PlayerPreferConfigNew::SetLeagueExhibition(mode);
    PlayerPreferConfigNew::SetIndexMatchExhibition(4);
    MatchResultManager::WinCupRound(5, 1, 0);
}

void KickOff(MatchKind kind) {
    // The kind is chosen first, because GotoMatchAfterAds takes no argument to tell it. A refusal
    // ends the test case here instead of turning up later as a mission that did not move.
    MatchSource::Choose(kind, 1);
    REQUIRE(MatchPreparation::GotoMatchAfterAds() == MatchPreparation::Refusal::None);
}

void WatchAd() {
    AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Home, {});
    while (AdmobAdsScript::IsRunning()) Pass(0.5);
}

void TakeFreeGift() {
    const auto screen = Object::Create("screen", &Object::Root())->Add<Component>();
    AdmobAdsScript::ShowRewardedAdButton(*screen, [](const Reward&) {});
    while (AdmobAdsScript::IsRunning()) Pass(0.5);
}
}  // namespace

TEST_CASE("Passes: each feature advances its own missions") {
    using enum StarPassMissionEnum;
    using enum StarPassMissionSeasonEnum;
    StartInMay();
    Trainee::Hold(5000, 1'000'000);
    CompetitionPreferences::SetNumberMatchAllTacticall({99, 0, 0, 0, 0, 0});
    const int player = Trainee::Add("CB");
    const std::vector<int> copy = Trainee::Copy(player, 1);
    const std::vector spending{Spend300kCash, Spend1000kCash, Spend2000kCash, Spend3000kCash};

    const struct {
        const char* name;
        std::function<void()> play;
        std::vector<StarPassMissionEnum> weekly;
        std::vector<StarPassMissionSeasonEnum> season{};
    } cases[]{
        {"a new day", [] { WakeAt(DateTime(2024, 5, 2, 10)); }, {Login}, {Login7Day, Login15Day, Login20Day}},
        {"easy cup", [] { WinFinal(0); }, {ExhibitionEasy}},
        {"normal cup", [] { WinFinal(1); }, {ExhibitionNormal}},
        {"hard cup", [] { WinFinal(2); }, {ExhibitionHard}},
        {"tough cup", [] { WinFinal(3); }, {}},
        {"campaign match", [] { KickOff(MatchKind::Campaign); }, {PlayMatch}},
        {"replay", [] { KickOff(MatchKind::Replay); }, {}},
        {"replay after the last club",
         [] {
             // This result stays in place for the later cases. The plain replay above expects no
             // mission to move, so it has to run before this row exists.
             CampaignResultRepository::AddDataToTable(0, 2, 55, 1133, "S", 2, 1);
             KickOff(MatchKind::Replay);
         },
         {PlayMatch}},
        {"ranked match", [] { KickOff(MatchKind::Ranking); }, {PlayRankMatch}},
        {"training", [&] { AbilityLogic::Train(player, 10); }, {LevelUpPlayer}},
        {"team role",
         [&] {
             PersonalityLogic::Write(player, {1, PersonalityLogic::Side::Left});
         },
         {UpgradeTeamRole}},
        {"rank-up", [&] { RankUpLogic::Attempt(player, copy, 1); }, {RankUpPlayer}},
        {"building", [] { BuildingLogic::Start(TypeBuilding::Stadium); }, {UpgradeBuilding}},
        {"tactic", [] { TacticSlots::LevelUp(0); }, {LevelUpTactical}},
        {"signing", [] { Reward{.players = {7853}}.Pay(); }, {ContactPlayers}, {Contact20Players, Contact40Players, Contact60Players}},
        {"login calendar", [] { DailyRewardDataManager::Instance->ClaimToday(); }, {ClaimDaily}},
        {"advertisement", WatchAd, {WatchAds}},
        {"free gift", TakeFreeGift, {WatchAds}},
        {"purchase", [] { Buy({.price = Price::Coins(2000)}); }, {}}};
    for (const auto& c : cases) {
        INFO(std::string(c.name));
        std::map<int, int> expected = Progress();
        const int coins = Coins();
        c.play();
        // at() throws for a mission that the club's lists lack, where operator[] would quietly add
        // an entry at zero.
        for (const auto kind : c.weekly) expected.at(static_cast<int>(kind))++;
        for (const auto kind : c.season) expected.at(-static_cast<int>(kind))++;
        // Coins spent count for the four spending missions whichever feature took them: the
        // purchase for 2000 raises them by 2000. A case that earns coins gives a negative
        // difference, which max turns into 0.
        for (const auto kind : spending) expected.at(-static_cast<int>(kind)) += std::max(0, coins - Coins());
        CHECK(Progress() == expected);
    }
    // The purchase accounts for 2000, so a larger sum shows that other cases spent coins too and
    // that those were counted.
    CHECK(MissionOf(Spend3000kCash).Current > 2000);
}
