/*
 * Decides whether a footballer may train, what it costs and what is written for it. Train reads
 * card and role afresh, turns down what can't be done in a fixed order, cuts the experience to
 * what the level still lacks, and gives Buy the price together with the writes. CalculatorOvr
 * works out the next rating on a copy and stores nothing.
 */
#include "training/ability/AbilityLogic.h"

#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/tables/TrainingLogic.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "services/Services.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "state/wallet/Purchase.h"
#include "training/TrainedPlayer.h"

static const SkillGains& NextGains(const Footballer& footballer) {
    return TrainingLogic::GetListTrainByPosition(footballer.POSITION, footballer.LEVEL + 1);
}

// Sent for multiples of five only: level 10 is reported, level 11 is not.
static void ReportFifthLevel(const std::string& event, int level) {
    if (level % 5 == 0) Analytics::Get().Send(event + std::to_string(level));
}

// The first rank whose cap lies above the level is the one required. If the caps were 10 and 20, a
// player at level 10 would need star 2: with one star the result is 2, with two it is 0.
int AbilityLogic::StarNeeded(int star, int level) {
    for (int rank = 1; rank <= TrainingLogic::topStar; rank++)
        if (level < TrainingLogic::GetLevelCap(rank)) return star < rank ? rank : 0;
    // The level has reached the highest cap, so no further star would help.
    return 0;
}

int AbilityLogic::CalculatorOvr(const Footballer& footballer) {
    AbilityUse ability = TrainedPlayer::Ability(footballer.ID);
    ability.AddToSkills(NextGains(footballer));
    // value() throws if he has no row of position attributes, so one must exist.
    const PositionAttributeUse ratings = PositionAttributeRepository::GetPositionAttributeByID(footballer.ID).value();
    return TrainingLogic::GetRating(footballer.POSITION, ability.GetSkills(), ratings.GetValue(footballer.POSITION + "S"));
}

AbilityLogic::Verdict AbilityLogic::Train(int footballerId, int experience) {
    using enum Verdict;
    const Footballer footballer = TrainedPlayer::Card(footballerId);
    FootballerTeamRole role = TrainedPlayer::Role(footballerId);
    // Checked before the experience, so a player short of a star gets this verdict even with
    // nothing selected.
    if (AbilityLogic::StarNeeded(role.TYPE, footballer.LEVEL) != 0) return StarNeeded;
    if (experience <= 0) return Nothing;
    if (footballer.LEVEL >= TrainingLogic::topLevel) return TopLevel;

    const int kind = TrainingLogic::typeXp.at(footballer.POSITION), missing = TrainingLogic::GetXpMissing(footballer.LEVEL, role.LEVEL);
    // With 30 points missing, an offer of 50 spends 30 and costs 300 coins; an offer of 20 spends
    // 20 and is banked.
    const int spent = std::min(experience, missing), price = spent * TrainingLogic::coinsPerPoint;
    if (ProfilePreferences::GetTrainingXpById(kind) < spent) return NoExperience;
    // Goes out before the purchase, so it counts the try; the event after the purchase counts the
    // level reached.
    ReportFifthLevel("Upgrade_Training_Player_Level_to_", footballer.LEVEL + 1);

    const bool isLevelUp = spent == missing;
    const auto store = [&] {
        ProfilePreferences::SubTrainingXp(kind, spent);
        PlayerPrefTrackingCurrency::Add(&CashSpendModelTracking::Training, price);
        StarPassMissionClaimLogic::UpdateLevelUpPlayerMission();
        // In this row LEVEL holds the experience banked towards the next level, not the level
        // itself, so a level gained puts it back to 0.
        role.LEVEL = isLevelUp ? 0 : role.LEVEL + spent;
        FootballerTeamRoleRepository::UpdateFootballerTeamRole(role);
        if (!isLevelUp) return;
        AbilityRepository::UpdateAbilityNew(footballer, NextGains(footballer));
        DailyMissionRepository::UpdateListMissionsByType(DailyMissions::PlayerLevels, 1);
        DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::PlayerLevels, 1);
    };
    const Purchase purchase = Buy({.price = Price::Coins(price), .mark = store});
    if (!purchase) return purchase.refusal == Purchase::Refusal::TooDear ? NoMoney : Failed;
    // The card was copied before the purchase, so the level just reached is still one above it.
    if (isLevelUp) ReportFifthLevel("Upgrade_Training_Player_Level_", footballer.LEVEL + 1);
    return isLevelUp ? LevelUp : Banked;
}
