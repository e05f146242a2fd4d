/*
 * Reads, prices and raises the four negotiating levels, which are kept together in one saved
 * record.
 */
#include "coach/negotiation/NegotiateLogic.h"

#include "coach/CoachManagerInitData.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"

using Levels = CoachManagerNegotiateSaveLoad;

// Positions count from 1, so position 1 gives LevelFw; at() throws for a position outside 1 to 4.
static int Levels::*FieldOf(NegotiatePositionEnum position) {
    return std::array{&Levels::LevelFw, &Levels::LevelMf, &Levels::LevelDf, &Levels::LevelGk}.at(static_cast<std::size_t>(position) - 1);
}

int NegotiateLogic::Level(NegotiatePositionEnum position) { return std::clamp(GetNegotiateLevel().*FieldOf(position), 1, topLevel); }

int NegotiateLogic::Cost(NegotiatePositionEnum position) { return CoachManagerInitData::ListCostUpgradeNegotiate.at(Level(position) - 1); }

bool NegotiateLogic::Upgrade(NegotiatePositionEnum position) {
    // The top is tested first because Cost throws there.
    if (Level(position) == topLevel || FinancePreferConfig::GetTome() < Cost(position)) return false;
    Transaction transaction;
    // Paid before the level is saved, since Cost follows the saved level and would otherwise
    // charge for the next one.
    FinancePreferConfig::SetTome(FinancePreferConfig::GetTome() - Cost(position));
    Levels levels = GetNegotiateLevel();
    levels.*FieldOf(position) = Level(position) + 1;
    SaveNegotiateLevel(levels);
    transaction.Commit();
    return true;
}
