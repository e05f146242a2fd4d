/*
 * Answers, for the buttons of the hub, whether something waits behind them. The functions are
 * independent and keep no state, apart from Store, which also asks MonthlyPass. Rules that depend
 * on the day first make sure that the clock is synchronised or the data manager exists, and say no
 * otherwise.
 */
#include "shell/hub/HubBadges.h"

#include <ranges>

#include "base/Saturate.h"
#include "buildings/camps/Camp.h"
#include "coach/style/StyleLogic.h"
#include "data/missions/MailBoxRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/tables/TrainingLogic.h"
#include "passes/StarPassDataManager.h"
#include "ranking/rules/RankingClock.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/online/OnlineRewardLogic.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shop/ads/ButtonReward.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/Chemistry.h"

bool HubBadges::Missions() {
    return MissionLogic::HasChest() || MissionLogic::CountReady(MissionKind::Daily) > 0 || MissionLogic::CountReady(MissionKind::Main) > 0;
}

bool HubBadges::MailBox() {
    // Any value but 1 counts as unread.
    return std::ranges::any_of(MailBoxRepository::Instance->GetAll(), [](const auto& mail) { return mail.READED != 1; });
}

bool HubBadges::Club() {
    return std::ranges::any_of(Camp::All(), [](const Camp& camp) { return camp.Hours() > 0; });
}

bool HubBadges::DailyLogin() { return DailyRewardDataManager::Instance && !DailyRewardDataManager::Instance->StateRewardToday(); }

bool HubBadges::SquadList() {
    std::map<int, FootballerTeamRole> roles;  // their LEVEL is the experience inside the present level
    // Keyed by player ID, so each player's role is found without searching the list again.
    for (const FootballerTeamRole& role : FootballerTeamRoleRepository::Instance->GetListFootballerTeamRoles()) roles[role.ID] = role;
    const Ints pools = ProfilePreferences::GetTrainingXp();
    const std::int64_t coins = FinancePreferConfig::LoadCoinBuget();
    return std::ranges::any_of(FootballerRepository::instance->GetListFootballer(), [&](const Footballer& player) {
        const int* const pool = TrainingLogic::typeXp.find(player.POSITION);
        const auto role = roles.find(player.ID);
        // Players with an unknown position, without a role or already at their level cap can't be
        // trained. The first two checks also guard the pointer and the iterator that are used
        // after them.
        if (!pool || role == roles.end() || player.LEVEL >= TrainingLogic::GetLevelCap(role->second.TYPE)) return false;
        const int need = TrainingLogic::GetXpMissing(player.LEVEL, role->second.LEVEL);
        // Points and coins must both suffice: with 40 points missing, the pool needs 40 and the
        // purse 40 times coinsPerPoint. The product is taken in 64 bits so that a large need can't
        // overflow an int.
        return pools.at(*pool) >= need && coins >= std::int64_t{need} * TrainingLogic::coinsPerPoint;
    });
}

bool HubBadges::Transfer() {
    // A slot of -1 holds no negotiation; any other value lights the badge.
    return std::ranges::any_of(MarketPreferences::GetInformationNegotiate(), [](int negotiation) { return negotiation != -1; });
}

// The leading :: is needed, because inside HubBadges the plain name means this function.
int HubBadges::MonthlyPass() { return ::MonthlyPass::FirstToClaim(); }

bool HubBadges::Store() {
    if (std::ranges::any_of(std::array{WeeklyAndMonthly::Weekly, WeeklyAndMonthly::Monthly}, WeeklyAndMonthly::HasFreePack)) return true;
    return ButtonReward::HasReward() || MonthlyPass() != 0;
}

bool HubBadges::SevenDays() { return CustomTimeManager::IsSynchronised() && !SevenDaysLogic::IsSameDay(); }

bool HubBadges::Manager() { return StyleLogic::NextStep().CanBePaid() || Chemistry::CanUpgradeAny(); }

bool HubBadges::IsRankingTime(DateTime utc) { return RankingClock::CheckLocalTimeZone(RankingClock::FromUtc(utc)); }
bool HubBadges::RankingMode() {
    // The current time carries the clock's base offset. It is taken off here because IsRankingTime
    // expects UTC and converts that to the ranking's own time.
    return CustomTimeManager::IsSynchronised() && IsRankingTime(CustomTimeManager::GetCurrentTime() - Clock::BaseOffset());
}

bool HubBadges::OnlineReward() { return OnlineRewardLogic::HasReward(); }

bool HubBadges::StarPass() { return StarPassDataManager::Instance && StarPassDataManager::Instance->HasSomethingToClaim(); }
