#include "shell/hub/HubBadges.h"

#include <ranges>

#include "data/missions/MailBoxRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "passes/StarPassDataManager.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/online/OnlineRewardLogic.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shop/ads/ButtonReward.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/Chemistry.h"
#include "training/TrainingLogic.h"

bool HubBadges::Missions() {
    return MissionLogic::HasChest() || MissionLogic::CountReady(MissionKind::Daily) > 0 || MissionLogic::CountReady(MissionKind::Main) > 0;
}

bool HubBadges::MailBox() {
    return std::ranges::any_of(MailBoxRepository::Instance->GetAll(), [](const auto& mail) { return mail.READED != 1; });
}

bool HubBadges::Club() {
    using Camps = PlayerPreferBuildingConfig;
    const DateTime now = DateTime::Now();
    return std::ranges::any_of(std::array{Camps::GetTimeGoalKeeper(), Camps::GetTimeDefender(), Camps::GetTimeEntertainment(),
                                          Camps::GetTimeMidder(), Camps::GetTimeFoward()},
                               [&](DateTime emptied) { return (now - emptied).TotalHours() >= 1; });
}

bool HubBadges::DailyLogin() { return DailyRewardDataManager::Instance && !DailyRewardDataManager::Instance->StateRewardToday(); }

bool HubBadges::SquadList() {
    std::map<int, int> gathered;  // experience inside the present level
    for (const FootballerTeamRole& role : FootballerTeamRoleRepository::Instance->GetListFootballerTeamRoles())
        gathered[role.ID] = role.LEVEL;
    const Ints pools = ProfilePreferences::GetTrainingXp();
    const std::int64_t coins = FinancePreferConfig::LoadCoinBuget();
    return std::ranges::any_of(FootballerRepository::instance->GetListFootballer(), [&](const Footballer& player) {
        const int* const pool = TrainingLogic::typeXp.find(player.POSITION);
        if (!pool || player.LEVEL >= TrainingLogic::topLevel || !gathered.contains(player.ID)) return false;
        const int need = TrainingLogic::GetXpMissing(player.LEVEL, gathered[player.ID]);
        return pools.at(static_cast<std::size_t>(*pool)) >= need && coins >= std::int64_t{need} * 10;
    });
}

bool HubBadges::Transfer() {
    return std::ranges::any_of(MarketPreferences::GetInformationNegotiate(), [](int negotiation) { return negotiation != -1; });
}

int HubBadges::MonthlyPass() { return ::MonthlyPass::FirstToClaim(); }

bool HubBadges::Store() {
    if (std::ranges::any_of(std::array{WeeklyAndMonthly::Weekly, WeeklyAndMonthly::Monthly}, WeeklyAndMonthly::HasFreePack)) return true;
    return ButtonReward::HasReward() || MonthlyPass() != 0;
}

bool HubBadges::SevenDays() { return CustomTimeManager::IsSynchronised() && !SevenDaysLogic::IsSameDay(); }

bool HubBadges::CanRaise(const CoachManagerDataManager::Style& style, int coins, int tacticBooks) {
    // Tactic books for each of the ten tactics, by the style's level.
    static constexpr std::array<std::array<int, 10>, 10> costs{{{10, 10, 10, 10, 15, 15, 15, 20, 20, 30},
                                                                {15, 15, 15, 15, 30, 30, 30, 45, 45, 60},
                                                                {20, 20, 20, 20, 40, 40, 40, 60, 60, 80},
                                                                {25, 25, 25, 25, 55, 55, 55, 80, 80, 110},
                                                                {35, 35, 35, 35, 70, 70, 70, 105, 105, 140},
                                                                {40, 40, 40, 40, 85, 85, 85, 125, 125, 170},
                                                                {50, 50, 50, 50, 100, 100, 100, 150, 150, 200},
                                                                {55, 55, 55, 55, 115, 115, 115, 175, 175, 230},
                                                                {65, 65, 65, 65, 130, 130, 130, 195, 195, 260},
                                                                {75, 75, 75, 75, 150, 150, 150, 225, 225, 300}}};
    const auto& levels = style.tactics;
    if (levels.empty() || style.level < 0 || style.level >= static_cast<int>(costs.size())) return false;
    std::size_t next = 0;
    while (next < levels.size() && levels[next] == levels[0]) next++;
    if (next == levels.size()) {
        if (levels.back() == 10) return false;
        if (levels[0] == style.level + 1) return coins >= style.level * 5000 + 10000;  // the style itself comes next
        next = 0;
    }
    return tacticBooks >= costs[static_cast<std::size_t>(style.level)].at(next);
}

bool HubBadges::Manager() {
    if (const auto& coach = CoachManagerDataManager::Instance)
        if (const auto style = coach->GetChosenStyle())
            if (CanRaise(*style, FinancePreferConfig::LoadCoinBuget(), FinancePreferConfig::GetTacticBook())) return true;
    const int bond = FinancePreferConfig::GetBondChemistry();
    for (const int type : {Chemistry::Club, Chemistry::National, Chemistry::League})
        for (const int id : Chemistry::GetChosen(type))
            if (Chemistry::CanUpgrade(type, id, bond)) return true;
    return false;
}

// The ranking day is that of one zone, wherever the player is.
bool HubBadges::IsRankingTime(DateTime utc) { return utc.AddHours(7).Hour() >= 6; }
bool HubBadges::RankingMode() {
    return CustomTimeManager::IsSynchronised() && IsRankingTime(CustomTimeManager::GetCurrentTime() - Clock::BaseOffset());
}

bool HubBadges::OnlineReward() { return OnlineRewardLogic::HasReward(); }

bool HubBadges::StarPass() { return StarPassDataManager::Instance && StarPassDataManager::Instance->HasSomethingToClaim(); }
