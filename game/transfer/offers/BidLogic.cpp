/*
 * Keeps the offers in three slots, stored as one flat list of numbers that each change loads,
 * edits and saves whole. A blank Bid marks a free slot. CheckTimeOffer fills one when an attempt
 * is due, and Accept and Reject empty it again. Callers hand back a copy of the bid rather than a
 * slot number, so an answer to an offer that has since gone finds no match.
 */
#include "transfer/offers/BidLogic.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/tables/CampaignClubs.h"
#include "players/sale/SellLogic.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/ClubEvents.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Reward.h"
#include "storage/Storage.h"
#include "transfer/MarketLogic.h"

namespace {
constexpr int smallestSquad = 22;
// Each pair is a group and the size from which its players may be wanted: eight members of group 3
// are enough, seven are not. The sizes add up to 22, as in smallestSquad.
constexpr std::pair<int, int> smallestGroups[]{{4, 5}, {3, 8}, {2, 6}, {1, 3}};  // forwards first

using Slots = std::array<Bid, 3>;

Slots Load() {
    const Ints record = MarketPreferences::GetInformationNegotiate();
    Slots slots;
    // Slot 1 reads the numbers 3, 4 and 5 as player, club and price, the order in which Save
    // writes them. Free slots are written too, so the record keeps nine numbers.
    for (std::size_t i = 0; i < slots.size(); i++) slots[i] = {record.at(3 * i), record.at(3 * i + 1), record.at(3 * i + 2)};
    return slots;
}

void Save(const Slots& slots) {
    Ints record;
    for (const Bid& bid : slots) record.insert(record.end(), {bid.player, bid.club, bid.price});
    MarketPreferences::SetInformationNegotiate(record);
}

bool IsDue() {
    if (!CustomTimeManager::IsSynchronised() || MarketPreferences::GetNumberTimeOffer() <= 0) return false;
    const auto due = DateTime::Parse(MarketPreferences::GetRandomTimeOffer());
    // A stored text that is no moment counts as due at once; CheckTimeOffer then replaces it with
    // a proper one.
    return !due || CustomTimeManager::GetCurrentTime() >= *due;
}

constexpr int mostHours = 2;
// The longest wait drawn below is 2 hours and 59 minutes, so three hours bound it. Raising
// mostHours moves both together.
const bool isKnown = StoredMoments::Add(MarketPreferences::RandomTimeOfferKey, TimeSpan{(mostHours + 1) * TimeSpan::hour});

void AddTimeNewOffer() {
    const int hours = Random("offers").Between(0, mostHours), minutes = Random("offers").Between(0, 59);
    MarketPreferences::SetRandomTimeOffer(CustomTimeManager::GetCurrentTime().AddHours(hours).AddMinutes(minutes).ToText());
}

// Those of the groups that can spare one, and for whom nobody bids yet.
std::vector<Footballer> Candidates() {
    const std::vector<Footballer> squad = FootballerRepository::GetListFootballer();
    std::vector<Footballer> candidates;
    if (std::ssize(squad) < smallestSquad) return candidates;
    for (const auto& [group, smallest] : smallestGroups) {
        const auto isMember = [group](const Footballer& player) { return MarketLogic::GroupOf(player.POSITION) == group; };
        if (std::ranges::count_if(squad, isMember) >= smallest) std::ranges::copy_if(squad, std::back_inserter(candidates), isMember);
    }
    // This comes after the counting, so a player with a bid still counts towards the size of his
    // group.
    for (const Bid& bid : Load()) std::erase_if(candidates, [&](const Footballer& player) { return player.ID == bid.player; });
    return candidates;
}
}  // namespace

std::vector<Bid> BidLogic::Pending() {
    std::vector<Bid> bids;
    for (const Bid& bid : Load())
        if (bid != Bid{}) bids.push_back(bid);
    return bids;
}

int BidLogic::GetPricePlayerOffer(int ovr, int percent) {
    std::string base = FinancePreferConfig::GetPricePlayerByOvrForNegotiate(std::clamp(ovr, 50, 99));
    std::erase_if(base, [](char letter) { return letter < '0' || letter > '9'; });  // what parts the thousands, in any language
    // Multiplies before dividing, since 95 / 100 alone would be 0 in whole numbers. A base of
    // 1,250,000 at 95 percent gives 1,187,500; fractions are cut off.
    return percent * ToInt32(base) / 100;
}

std::optional<Bid> BidLogic::OfferPlayer() {
    const std::vector<Footballer> candidates = Candidates();
    if (candidates.empty()) return {};
    RandomStream& chance = Random("offers");
    const Footballer& player = chance.Pick(candidates);
    int club = 0;
    // Draws again while the club is the user's own, so the range must hold at least one other
    // club.
    do club = chance.Between(1, CampaignClubs::count);
    while (club == ProfilePreferences::LoadTeamIDPrefers());
    return Bid{player.ID, club, GetPricePlayerOffer(player.OVR, chance.Between(95, 104))};
}

void BidLogic::CheckTimeOffer() {
    // The cleared slots, the new offer, the next moment and the count of attempts belong to one
    // transaction.
    Transaction transaction;
    Slots slots = Load();
    // Runs before the search for a free slot, so a place given up here can be filled in the same
    // call.
    for (Bid& bid : slots)
        if (!FootballerRepository::IsFootballerIDExist(bid.player) || bid.price < 0) bid = {};
    if (IsDue()) {
        if (const auto free = std::ranges::find(slots, Bid{}); free != slots.end()) *free = OfferPlayer().value_or(Bid{});
        AddTimeNewOffer();
        // The attempt is spent even if all slots were taken or nobody could be spared. IsDue has
        // made sure that the count was above zero.
        MarketPreferences::SetNumberTimeOffer(MarketPreferences::GetNumberTimeOffer() - 1);
    }
    Save(slots);
    transaction.Commit();
}

BidLogic::Answer BidLogic::AnswerTo(const Bid& bid) {
    const auto player = FootballerRepository::GetFootballerInDbByID(bid.player);
    // The bid must match a stored one in player, club and price. A blank bid is Gone as well,
    // since Pending leaves blanks out.
    if (!player || std::ranges::count(Pending(), bid) == 0) return Answer::Gone;
    return SellLogic::AreFree({*player}) ? Answer::Sold : Answer::InGamePlan;
}

BidLogic::Answer BidLogic::Accept(const Bid& bid) {
    const Answer answer = AnswerTo(bid);
    if (answer == Answer::Gone) Reject(bid);
    if (answer != Answer::Sold) return answer;
    // The slot, the mission, the player and the coins change together, so he does not leave
    // without the payment.
    Transaction transaction;
    Reject(bid);
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Sales, 1);
    FootballerRepository::RemoveFootballer(bid.player);
    Reward{.coins = bid.price}.Pay();
    transaction.Commit();
    return Answer::Sold;
}

void BidLogic::Reject(const Bid& bid) {
    Slots slots = Load();
    // The other slots keep their places, and a bid that is no longer stored changes nothing.
    std::ranges::replace(slots, bid, Bid{});
    Save(slots);
}

// Players also leave by other ways than Accept. Only his ID is known here, so the club and price
// are not compared.
static const Subscription forgetsHim = ClubEvents::OnPlayerLeft.Add([](int player) {
    Slots slots = Load();
    for (Bid& bid : slots)
        if (bid.player == player) bid = {};
    Save(slots);
});

// An offer arises when the user looks for one.
static bool IsOfferDue() { return HubGates::IsOpen(HubGates::Transfers) && IsDue() && !Candidates().empty(); }
// Asking for the dot draws no offer and spends no attempt. Candidates is asked too, so that a due
// attempt does not light it when nobody could be wanted.
static const bool hasBidDot = Dots::Add("TransferMarketScreen/Bids", [] { return !BidLogic::Pending().empty() || IsOfferDue(); });
