/*
 * Leads the scout through three stored states: Shop, where a run can start, Souting while he
 * searches, and OpenCard while his finds are for sale. Start begins a run, CatchUp or a paid
 * FinishOffer opens the finds, and Reset leads back to Shop. Time takes effect when CatchUp is
 * called. The state, the moments, the conditions and the slots live in the preferences and are
 * read afresh at each call.
 */
#include "transfer/scouting/ScoutRunLogic.h"

#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/MarketPreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "transfer/MarketLogic.h"
#include "transfer/scouting/ScoutDrawLogic.h"

using enum ScoutRunLogic::State;

namespace {
constexpr const char *stateKey = "StateScoutingShop", *startKey = "ScoutQuit";
constexpr std::size_t slots = 10;

// Exists for the effect of its initialiser, which registers a reader and a writer for both
// moments. They capture key by value, for they are called after the loop has ended.
const bool areKnown = [] {
    for (const char* key : {startKey, ScoutRunLogic::foundKey})
        StoredMoments::Add(
            key, [key] { return MarketLogic::GetMoment(key); }, [key](DateTime moment) { MarketLogic::SetMoment(key, moment); },
            StoredMoments::start);
    return true;
}();

bool HasPassed(DateTime moment) { return CustomTimeManager::GetCurrentTime() >= moment; }

void SaveSlots(const std::vector<PlayersUse>& players) {
    Ints ids = MarketLogic::IdsOf(players);
    // The stored list has ten entries whatever comes in: three finds become three ids and seven
    // zeros, and a zero is an empty slot.
    ids.resize(slots);
    MarketPreferences::SetPlayerScoutingWaitTime(ids);
}

// False, and nothing stored, if he has found nobody.
bool Open() {
    // The conditions are those stored by Start, but the spirit is measured now, so a line-up
    // changed during the run counts.
    const auto found = ScoutDrawLogic::AllListPlayersScounting(
        ScoutDrawLogic::GetAllPlayer(), ScoutDrawLogic::BandOf(ScoutDrawLogic::TeamSpirit()), ScoutRunLogic::Conditions().GetPosCodition());
    if (found.empty()) return false;
    SaveSlots(MarketLogic::BestFirst(MarketLogic::IdsOf(found)));
    // The time on offer counts from this moment and not from RunEnd, so finds that are opened late
    // are still on offer for the full time.
    MarketLogic::SetMoment(ScoutRunLogic::foundKey, CustomTimeManager::GetCurrentTime());
    Preferences::SetText(stateKey, "OpenCard");
    return true;
}

void EmptySlotOf(int id) {
    Ints ids = MarketPreferences::GetPlayerScoutingWaitTime();
    // The slot becomes 0 instead of being erased, which keeps the list at its length.
    std::ranges::replace(ids, id, 0);
    MarketPreferences::SetPlayerScoutingWaitTime(ids);
    // With the last find sold the scout is free at once, without waiting for OfferEnd.
    if (ScoutRunLogic::Finds().empty()) ScoutRunLogic::Reset();
}
}  // namespace

ScoutRunLogic::State ScoutRunLogic::GetState() {
    const std::string text = Preferences::GetText(stateKey, "");
    // The digits are read as well, though this code writes the words. Any text not known here
    // counts as OpenCard, which CatchUp turns into Shop if there are no finds or their time is
    // over.
    if (text.empty() || text == "0" || text == "Shop") return Shop;
    return text == "2" || text == "Souting" ? Souting : OpenCard;
}

ScoutConditions ScoutRunLogic::Conditions() {
    ScoutConditions conditions;
    // The stored list has to hold at least four codes, because copy_n doesn't check its length.
    std::copy_n(MarketPreferences::GetConditionScout().begin(), conditions.codes.size(), conditions.codes.begin());
    return conditions;
}

void ScoutRunLogic::CatchUp() {
    // State, moment and slots have to change together, so the writes of Open and Reset share one
    // transaction, which is committed on each path.
    Transaction transaction;
    // One step for each call: finds opened here are checked against OfferEnd at the next call.
    if (GetState() == Souting && HasPassed(RunEnd())) {
        if (!Open()) Reset();
    } else if (GetState() == OpenCard) {
        const std::vector<PlayersUse> finds = Finds();
        // Saving the finds again closes the gaps of those already sold, since SaveSlots puts the
        // zeros at the end.
        finds.empty() || HasPassed(OfferEnd()) ? Reset() : SaveSlots(finds);
    }
    transaction.Commit();
}

bool ScoutRunLogic::Start(const ScoutConditions& conditions) {
    // The run is measured from the clock's present time, so it can't start before the clock is
    // synchronised. A refusal writes nothing.
    if (GetState() != Shop || !conditions.IsComplete() || !CustomTimeManager::IsSynchronised()) return false;
    // RunEnd is made of this moment and the conditions, so both are written before the state says
    // that he is searching.
    MarketLogic::SetMoment(startKey, CustomTimeManager::GetCurrentTime());
    MarketPreferences::SetConditionScout({conditions.codes.begin(), conditions.codes.end()});
    Preferences::SetText(stateKey, "Souting");
    return true;
}

// Derived at each call. A run started at 10:00 ends at 18:00, a worldwide one at 2:00 the next
// day.
DateTime ScoutRunLogic::RunEnd() { return MarketLogic::GetMoment(startKey).AddHours(Conditions().Hours()); }

// Reset alone clears the flag here, so a run can be shortened once.
bool ScoutRunLogic::CanShorten() { return GetState() == Souting && MarketPreferences::GetSawAdsScout() != 1; }

void ScoutRunLogic::Minus4h() {
    if (!CanShorten()) return;
    MarketPreferences::SetSawAdsScout(1);
    // Moving the start back brings RunEnd forward: a run from 10:00 to 18:00 now counts from 6:00
    // and ends at 14:00. If that has passed already, the next CatchUp opens the finds.
    MarketLogic::SetMoment(startKey, MarketLogic::GetMoment(startKey).AddHours(-4));
}

Price ScoutRunLogic::FinishPrice() { return Price::Gems(Conditions().IsWorldwide() ? 100 : 50); }

Offer ScoutRunLogic::FinishOffer(Price price) {
    // The stock asks just for the state, while the draw also refuses once RunEnd has passed, for
    // then CatchUp opens the finds without payment. It gives false as well if nobody is found.
    return {.price = price,
            .inStock = [] { return GetState() == Souting; },
            .draw = [](Reward&) { return !HasPassed(RunEnd()) && Open(); },
            .endsWait = true};
}

std::vector<PlayersUse> ScoutRunLogic::Finds() { return MarketLogic::BestFirst(MarketPreferences::GetPlayerScoutingWaitTime()); }

DateTime ScoutRunLogic::OfferEnd() { return MarketLogic::GetMoment(foundKey).AddHours(hoursOnOffer); }

Offer ScoutRunLogic::OfferOf(const PlayersUse& player) {
    // Price and id are fixed when the offer is made, and the lambdas carry them along without the
    // player's row.
    const int id = player.ID, price = FinancePreferConfig::GetIntPricePlayerByOvr(player.OVR);
    return {.price = Price::Coins(price),
            .reward = {.players = {id}},
            .inStock =
                [id, price] {
                    // An offer can outlive the finds it was made from, so state, time and slot are
                    // looked up again whenever it is asked. A price of 0 or less means that he
                    // isn't for sale.
                    return price > 0 && GetState() == OpenCard && !HasPassed(OfferEnd()) &&
                           std::ranges::count(MarketPreferences::GetPlayerScoutingWaitTime(), id) > 0;
                },
            .mark = [id] { EmptySlotOf(id); }};
}

void ScoutRunLogic::Reset() {
    // The slots and the flag are cleared for the next run; the conditions stay, so the last choice
    // can still be read.
    SaveSlots({});
    MarketPreferences::SetSawAdsScout(0);
    // Without a synchronised clock the old moment stays, but the state still goes back to Shop.
    if (CustomTimeManager::IsSynchronised()) MarketLogic::SetMoment(foundKey, CustomTimeManager::GetCurrentTime());
    Preferences::SetText(stateKey, "Shop");
}
