/*
 * Moves the pass forward as experience comes in and resets it for a new round.
 * AddExpBattlePassTest works out the level reached, and AddExpBattlePass unlocks the rewards on
 * the way and stores the result.
 */
#include "state/preferences/BattlePassPreferConfig.h"

#include "data/missions/BattlePassRepository.h"
#include "data/store/DatabaseManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/BattlePassEventManager.h"

void BattlePassPreferConfig::SetBattlePassLevel(const Ints& level, bool upLv) {
    StoreBattlePassLevel(level);
    // Raised after storing, so listeners read the new level.
    if (upLv && BattlePassEventManager::Instance) BattlePassEventManager::Instance->OnChangeExp.Raise();
}

Ints BattlePassPreferConfig::AddExpBattlePassTest(int exp) {
    constexpr int lastLevel = 30, pointsOfLast = 695;
    const std::vector<BattlePass> rows = BattlePassRepository::GetAllBattlePasses();
    const Ints stored = GetBattlePassLevel();
    int level = stored.at(0), total = stored.at(1) + exp;
    // Row level - 1 holds the cost of leaving a level. With costs of 50 and 60, level 1 with 130
    // points becomes level 2 with 80, then level 3 with 20.
    for (; level < lastLevel && total >= rows.at(level - 1).POINT; level++) total -= rows[level - 1].POINT;
    return {level, level >= lastLevel ? pointsOfLast : total};
}

void BattlePassPreferConfig::AddExpBattlePass(int exp) {
    const Ints reached = AddExpBattlePassTest(exp);
    if (const int before = GetBattlePassLevel().at(0); reached[0] > before) {
        Ints free = GetBattlePassItemStateFree(), premium = GetBattlePassItemStatePremium();
        // Covers every level skipped in one go; max keeps a claimed reward (2) from becoming ready
        // again.
        for (int level = before + 1; level <= reached[0]; level++)
            for (Ints* states : {&free, &premium}) states->at(level) = std::max(states->at(level), 1);
        SetBattlePassItemStateFree(free);
        SetBattlePassItemStatePremium(premium);
    }
    fullLv |= reached[0] >= 30;
    SetBattlePassLevel(reached, false);
}

void BattlePassPreferConfig::ReLoadBattlePass() {
    // Deleted keys read as their defaults again: level 1 without experience, the first two rewards
    // ready, 30 days.
    BattlePassLevelKey.Delete();
    BattlePassItemStatePremiumKey.Delete();
    BattlePassItemStateFreeKey.Delete();
    BattlePassDayCountKey.Delete();
    SetBattlePassTime(CustomTimeManager::GetCurrentTime().Date());
    SetBattlePassIndex(GetBattlePassIndex() == 0 ? 1 : 0);
}
