/*
 * Keeps the rules and the progress of the winter event's roads. Six stored counters hold the step
 * reached on each road, and StatusOf compares them with a node's INDEX to tell locked, current and
 * done apart. A counter moves when BookMatch records a win or ClaimGift hands over a gift; the end
 * of a phase then opens ClaimFinal. The New Year final belongs to two roads at once, so it is
 * treated apart wherever a status is read or a counter moved.
 */
#include "events/timeline/TimelineLogic.h"

#include "base/Numbers.h"
#include "data/competitions/CompetitionRows.h"
#include "data/events/EventNewReporitory.h"
#include "events/timeline/EventNewMatchConfig.h"
#include "services/Services.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/Dots.h"
#include "state/wallet/FinancePreferConfig.h"

using namespace TimelineLogic;
using Progress = PlayerPreferConfigNew;

namespace {
// One stored counter with its getter, its setter and the start of its analytics event, to which
// the node's INDEX is appended.
struct Road {
    int (*get)();
    void (*set)(int);
    const char* event;

    void Advance() const { set(get() + 1); }
};
// Pastes the counter's name into the preference calls: ChrismasMAIN becomes GetChrismasMAIN and
// SetChrismasMAIN. The lambdas capture nothing, so they convert to the plain function pointers of
// Road.
#define ROAD(counter, event)                                                                           \
    Road {                                                                                             \
        [] { return Progress::Get##counter(); }, [](int step) { Progress::Set##counter(step); }, event \
    }
constexpr Road christmasMain = ROAD(ChrismasMAIN, "Win_Main_Match_"), christmasUpper = ROAD(ChrismasSIDE1, "Win_Upper_Side_Match_"),
               christmasLower = ROAD(ChrismasSIDE2, "Win_Bottom_Side_Match_"), easyRoad = ROAD(NewYearMAIN1, "Win_Easy_Road_Match_"),
               hardRoad = ROAD(NewYearMAIN2, "Win_Hard_Road_Match_"), sideRoad = ROAD(NewYearSIDE, "Win_Side_Match_");
#undef ROAD

bool IsSharedFinal(const EventNew& node) { return node.PHASE != Christmas && node.TYPE == SharedFinal; }

// The last branch takes whatever is left, so the shared final comes out as the hard road. Callers
// have to handle its easy road themselves.
const Road& RoadOf(const EventNew& node) {
    if (node.PHASE == Christmas) return node.TYPE == Main ? christmasMain : node.TYPE == Side ? christmasUpper : christmasLower;
    return node.TYPE == Main ? easyRoad : node.TYPE == Side ? sideRoad : hardRoad;
}

// Both New Year roads end in the final. It moves those that have reached it; two steps each if both have.
const Road& WinSharedFinal(int index) {
    // Both are read before the loop, since advancing would change the answer. With the final at 20
    // and only the easy road there, that road goes to 21; with both there, both go to 22.
    const bool easy = easyRoad.get() == index, hard = hardRoad.get() == index;
    for (int step = 0; step < easy + hard; step++) {
        if (easy) easyRoad.Advance();
        if (hard) hardRoad.Advance();
    }
    return hard ? hardRoad : easyRoad;
}

// Advances the road and returns it, so that the caller can name the event.
const Road& Win(const EventNew& node) {
    if (IsSharedFinal(node)) return WinSharedFinal(node.INDEX);
    RoadOf(node).Advance();
    return RoadOf(node);
}

std::size_t FlagOf(Phase phase) { return phase == Christmas ? 0 : 1; }
}  // namespace

std::vector<EventNew> TimelineLogic::NodesOf(Phase phase) {
    auto nodes = EventNewReporitory::GetListEventByPhase(phase);
    // RoadMap relies on this order to match its items to the rows at each refresh.
    std::ranges::sort(nodes, {}, &EventNew::ID);
    return nodes;
}

// At step 5, node 4 is done, 5 is current and 6 is locked. The shared final goes by the New Year
// road that has got further, so reaching it on one road is enough.
NodeStatus TimelineLogic::StatusOf(const EventNew& node) {
    const int step = IsSharedFinal(node) ? MainStep(NewYear) : RoadOf(node).get();
    return step < node.INDEX ? NodeStatus::Locked : step == node.INDEX ? NodeStatus::Current : NodeStatus::Done;
}

int TimelineLogic::MainStep(Phase phase) {
    // A counter that is still 0 counts as step 1.
    return std::max(1, phase == Christmas ? christmasMain.get() : std::max(easyRoad.get(), hardRoad.get()));
}
bool TimelineLogic::IsHardRoad(const EventNew& node) { return node.PHASE == NewYear && node.TYPE == HardOrLowerSide; }

bool TimelineLogic::IsNewYearLocked() {
    // Locks only when the clock is synchronised; until then New Year counts as open.
    return CustomTimeManager::IsSynchronised() && CustomTimeManager::GetCurrentTime() < DateTime(2025, 1, 1);
}

// A club with no node keeps its own strength. A coefficient of 1.5 turns 80 into 120.
int TimelineLogic::StrengthOf(const Teams& opponent) {
    const auto node = EventNewReporitory::GetEventNewByIDTaem(opponent.ID);
    return ToInt32((node ? node->COEFFICIENTCS : 1) * static_cast<float>(opponent.COLLECTIVESTRENGTH));
}

bool TimelineLogic::NeedsPoints() {
    // Locked nodes count too, so points are needed as long as any costly node is not done.
    const auto costs = [](const EventNew& node) { return node.WINTERPOINT > 0 && StatusOf(node) != NodeStatus::Done; };
    return std::ranges::any_of(NodesOf(NewYear), costs) || std::ranges::any_of(NodesOf(Christmas), costs);
}

// The first obstacle found is the one reported: status, then points, then line-up. Having exactly
// the price is enough. Nothing is paid here; BookMatch takes the points after the match.
Refusal TimelineLogic::CanKickOff(const EventNew& node) {
    if (const NodeStatus status = StatusOf(node); status != NodeStatus::Current)
        return status == NodeStatus::Locked ? Refusal::Locked : Refusal::Done;
    if (FinancePreferConfig::GetWinterPoint() < node.WINTERPOINT) return Refusal::WinterPoints;
    return EventNewMatchConfig::CheckCondition(node) ? Refusal::None : Refusal::Condition;
}

void TimelineLogic::BookMatch(int clubId, bool isWon) {
    const auto node = EventNewReporitory::GetEventNewByIDTaem(clubId);
    // Only the current node can be booked, so winning a done node again changes nothing. A defeat
    // matters on the hard road alone.
    if (!node || StatusOf(*node) != NodeStatus::Current || (!isWon && !IsHardRoad(*node))) return;
    // Win is called only for a victory and moves the road as it supplies the name; a defeat leaves
    // the node current.
    const char* event = isWon ? Win(*node).event : "Lose_Hard_Road_Match_";
    FinancePreferConfig::SetWinterPoint(FinancePreferConfig::GetWinterPoint() - (isWon ? node->WINTERPOINT : CostOfLoss(*node)));
    Analytics::Get().Send(event + std::to_string(node->INDEX));
}

// Whole-number division rounds down: a price of 75 costs 37 when lost.
int TimelineLogic::CostOfLoss(const EventNew& node) { return IsHardRoad(node) ? node.WINTERPOINT / 2 : 0; }

// Anything but 1 and 2 gives Gold, even 0, so ClaimGift checks that there is a ticket before
// asking.
RewardKind TimelineLogic::TicketOf(const EventNew& node) {
    return node.TYPEREWARD == 1 ? RewardKind::Standard : node.TYPEREWARD == 2 ? RewardKind::Silver : RewardKind::Gold;
}

Purchase TimelineLogic::ClaimGift(const EventNew& node) {
    Reward gift{.coins = node.CASH, .exp = node.EXPPLAYER, .winterExchange = node.WINTEREXCHANGE};
    if (node.TYPEREWARD > 0) gift += Reward::Of(TicketOf(node), node.NUMBERREWARD);
    // For the shared final RoadOf gives the hard road, so the easy one is moved as well, to keep
    // the two together.
    const auto advance = [&] {
        RoadOf(node).Advance();
        if (IsSharedFinal(node)) easyRoad.Advance();
    };
    // The status is the stock: once the road has moved on, the gift is no longer current and
    // cannot be claimed twice. The lambdas refer to node and to each other's locals, so they must
    // not be kept after this call.
    return Buy({.reward = gift, .inStock = [&] { return StatusOf(node) == NodeStatus::Current; }, .mark = advance});
}

int TimelineLogic::FinalPlayer(Phase phase) { return phase == Christmas ? 7648 : 8401; }
// Finished means that the counter stands one past the last node. The main road has lastStep - 1
// nodes at Christmas and lastStep in New Year.
bool TimelineLogic::IsFinished(Phase phase) { return MainStep(phase) >= (phase == Christmas ? lastStep : lastStep + 1); }
bool TimelineLogic::IsFinalClaimed(Phase phase) { return Progress::GetClaimRewardEndMatch().at(FlagOf(phase)) == 1; }

Purchase TimelineLogic::ClaimFinal(Phase phase) {
    // Changes one entry in a copy of the list and writes the whole list back, so the other phase's
    // flag is kept.
    const auto mark = [phase] {
        Ints flags = Progress::GetClaimRewardEndMatch();
        flags.at(FlagOf(phase)) = 1;
        Progress::SeClaimRewardEndMatch(flags);
    };
    // The stock test allows one claim per phase: the road must be finished and the flag not yet
    // set by mark.
    const Purchase claim = Buy({.reward = {.players = {FinalPlayer(phase)}},
                                .inStock = [phase] { return IsFinished(phase) && !IsFinalClaimed(phase); },
                                .mark = mark,
                                .countsAsSigning = false});
    // Sent only if the purchase went through, so refused attempts are not counted.
    if (claim) Analytics::Get().Send(phase == Christmas ? "Claim_Darek_Olvan" : "Claim_Teo_Marrick");
    return claim;
}

// A gift waits when its node is the current one of its road; matches are left out.
static bool HasGift(Phase phase) {
    const auto waits = [](const EventNew& node) { return node.ISMATCH != 1 && StatusOf(node) == NodeStatus::Current; };
    return std::ranges::any_of(NodesOf(phase), waits);
}
// The constant exists for its initialiser, which registers both dots during static initialisation.
// Each condition holds its own copy of phase, as it is used after the loop has moved on. A dot
// stands for an unclaimed final player or a waiting gift.
static const bool hasRoadDots = [] {
    for (const auto& [way, phase] : {std::pair("EventNewScreen/ChristmasRoad", Christmas), {"EventNewScreen/NewYearRoad", NewYear}})
        Dots::Add(way, [phase] { return (IsFinished(phase) && !IsFinalClaimed(phase)) || HasGift(phase); });
    return true;
}();
