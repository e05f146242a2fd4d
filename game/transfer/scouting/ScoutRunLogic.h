// The scout's cycle: he is sent out, comes back with players, and those are for sale for a while. Each step stores all its keys at once,
// by the game's clock; until that is synchronised nothing begins or runs out.
#pragma once
#include "base/time/DateTime.h"
#include "data/players/PlayerRows.h"
#include "state/common/EnumManager.h"
#include "state/wallet/Purchase.h"
#include "transfer/scouting/ScoutConditions.h"

struct ScoutRunLogic {
    using State = EnumManager::EStateTransferScouting;
    static constexpr const char* foundKey = "DateQuit";  // when the finds came
    static constexpr int hoursOnOffer = 4;

    static State GetState();
    static ScoutConditions Conditions();  // of the last run
    // Takes the step that the time asks for, if any, and moves the finds that are left to the first slots.
    static void CatchUp();

    static bool Start(const ScoutConditions& conditions);
    static DateTime RunEnd();
    static bool CanShorten();
    static void Minus4h();  // once for each run, after an advertisement
    static Price FinishPrice();
    static Offer FinishOffer(Price price);  // brings him back at once. Nothing is charged if he has found nobody, or is back.

    static std::vector<PlayersUse> Finds();  // the best first
    static DateTime OfferEnd();
    static Offer OfferOf(const PlayersUse& player);  // at the price of his rating, whatever his condition
    static void Reset();
};
