/*
 * Keeps the rules of the training slots over lists in the player's preferences. One list holds a
 * tactic for each slot; levels and match counts are held by tactic, so emptying a slot touches
 * neither. Each question reads the stored lists afresh, and each change writes back a whole list
 * with one entry replaced. LevelUp is the path by which matches and coins become a level.
 */
#include "buildings/tactics/TacticSlots.h"

#include "buildings/BuildingLogic.h"
#include "data/club/BuildingRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/session/DeckPrefers.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "training/tactics/TacticTraining.h"

namespace {

// Indexed by the level a tactic has now: the step from 3 to 4 costs 5000.
constexpr std::array<int, TacticTraining::topLevel> listCashRequest{1000, 2000, 3000, 5000, 8000, 13000, 21000, 34000, 55000, 89000};

// Works on its own copy, and a wrong index throws before anything is stored.
Ints With(Ints list, int index, int value) {
    list.at(index) = value;
    return list;
}
Ints Slots() { return PlayerPreferBuildingConfig::GetDataSlotTrainingTactic(); }
bool IsAtTop(int tactic) { return TacticTraining::Level(tactic) == TacticTraining::topLevel; }

}  // namespace

int TacticSlots::OpenSlots(int level) { return BuildingRepository::GetBuildingByID(level).TRAININGHOUSE; }
// Slots open in order: with two open, slots 0 and 1 pass.
bool TacticSlots::IsOpen(int slot) { return slot < OpenSlots(BuildingLogic::Level(TypeBuilding::TrainingHouse)); }
int TacticSlots::LevelToOpen(int slot) { return std::array{0, 3, 6, 10}.at(slot); }
int TacticSlots::TacticIn(int slot) { return Slots().at(slot); }
bool TacticSlots::CanBeStarted(int tactic) {
    // The count over all slots keeps a tactic from being trained in two at once.
    return !IsAtTop(tactic) && std::ranges::count(Slots(), tactic) == 0 && TacticTraining::LockText(tactic).empty();
}

void TacticSlots::Start(int slot, int tactic) {
    if (IsOpen(slot) && TacticIn(slot) == none && CanBeStarted(tactic))
        PlayerPreferBuildingConfig::SetDataSlotTrainingTactic(With(Slots(), slot, tactic));
}

void TacticSlots::Stop(int slot) { PlayerPreferBuildingConfig::SetDataSlotTrainingTactic(With(Slots(), slot, none)); }

bool TacticSlots::IsPlayed(int tactic) {
    const auto deck = DeckPrefers::GetDeckData();
    // The deck numbers tactics in its own way, so the id is translated first. Without a deck no
    // tactic is played.
    return deck && deck->tacticIndex == TacticTraining::deckIndexes.at(tactic);
}

int TacticSlots::Played(int tactic) { return CompetitionPreferences::GetNumberMatchAllTactical().at(tactic); }

int TacticSlots::Needed(int tactic) { return IsAtTop(tactic) ? 0 : TacticTraining::listMatchRequest.at(TacticTraining::Level(tactic)); }

// Needed is 0 at the top, which any count would meet, so the top level is excluded first.
bool TacticSlots::IsReady(int tactic) { return !IsAtTop(tactic) && Played(tactic) >= Needed(tactic); }
Price TacticSlots::PriceOf(int tactic) { return Price::Coins(listCashRequest.at(TacticTraining::Level(tactic))); }

bool TacticSlots::Waits(int slot) {
    const int tactic = TacticIn(slot);
    // The order matters: none has no match count, and PriceOf throws for a tactic at the top
    // level.
    return IsOpen(slot) && tactic != none && IsReady(tactic) && PriceOf(tactic).CanBePaid();
}

// The constant exists to run this once during static initialisation. The slot is captured by value
// because the loop variable is gone when a dot is asked for.
static const bool hasTacticDots = [] {
    for (int slot = 0; slot < TacticSlots::count; slot++)
        Dots::Add("BuildingScreen/TrainingHouse/TacticSlot" + std::to_string(slot), [slot] { return TacticSlots::Waits(slot); });
    return true;
}();

Purchase TacticSlots::LevelUp(int tactic) {
    if (!IsReady(tactic)) return {Purchase::Refusal::SoldOut};
    // Read before the level rises; afterwards PriceOf would give the next level's price, and the
    // tracking below would record that.
    const Price price = PriceOf(tactic);
    const auto raise = [&] {
        using Stored = CompetitionPreferences;
        const Ints levels = With(Stored::GetLevelAllTactical(), tactic, TacticTraining::Level(tactic) + 1);
        Stored::SetLevelAllTactical(levels);
        // The count starts again from 0, so matches beyond the need aren't carried over.
        Stored::SetNumberMatchAllTacticall(With(Stored::GetNumberMatchAllTactical(), tactic, 0));
        DailyMissionRepository::UpdateListMissionsByType(DailyMissions::TacticLevels, 1);
        // The daily mission counts this one step, while the main mission takes the highest level
        // of all tactics: with 2, 5 and 3 it gets 5, whichever was raised.
        MainMissionRepository::UpdateListMissionsByType(MainMissions::TacticLevel, std::ranges::max(levels));
        StarPassMissionClaimLogic::UpdateLevelUpTacticalMission();
        PlayerPrefTrackingCurrency::Add(&CashSpendModelTracking::UpgradeBuilding, price.amount);
    };
    return Buy({.price = price, .mark = raise});
}
