// The roads of the winter event. Each road keeps the step of its current node; everything else follows from those six numbers.
#pragma once
#include "data/events/EventRows.h"
#include "state/wallet/Purchase.h"

struct Teams;

enum class NodeStatus { Locked = -1, Current, Done };

namespace TimelineLogic {
enum Phase { NewYear, Christmas };                            // a node's PHASE
enum Type { Side = -1, SharedFinal, Main, HardOrLowerSide };  // and its TYPE
constexpr int lastStep = 20;                                  // past Christmas's last node, and on New Year's final

std::vector<EventNew> NodesOf(Phase phase);  // by their ids
NodeStatus StatusOf(const EventNew& node);
int MainStep(Phase phase);  // of New Year's two main roads the better
bool IsHardRoad(const EventNew& node);
bool IsNewYearLocked();
int StrengthOf(const Teams& opponent);  // as it plays in this event
bool NeedsPoints();                     // a match that isn't won yet costs some

enum class Refusal { None, Locked, Done, WinterPoints, Condition };
Refusal CanKickOff(const EventNew& node);
// Moves the road on after a win, and takes the points. A match that isn't its road's current one books nothing.
void BookMatch(int clubId, bool isWon);
int CostOfLoss(const EventNew& node);  // in winter points; only the hard road has any

RewardKind TicketOf(const EventNew& node);
Purchase ClaimGift(const EventNew& node);  // sold out unless it is the current node

int FinalPlayer(Phase phase);
bool IsFinished(Phase phase);
bool IsFinalClaimed(Phase phase);
Purchase ClaimFinal(Phase phase);
}  // namespace TimelineLogic
