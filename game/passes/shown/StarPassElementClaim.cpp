/*
 * Fills one reward cell from a PassCell: the kind decides whether its frame shows, the state which
 * look and mark it gets.
 */
#include "passes/shown/StarPassElementClaim.h"

#include "rewards/shown/ItemRank.h"

COMPONENT(StarPassElementClaim, Component, FIELDS(reward, frame, readyMark, lockMark) HANDLERS(Tap))

void StarPassElementClaim::SetUi(const PassCell& cell) {
    frame->SetActive(cell.kind.has_value());
    // The kind is dereferenced below, so an empty cell must stop here.
    if (!cell.kind) return;
    reward->SetReward(*cell.kind, cell.amount, ItemRank::noRoute);
    reward->SetReceived(cell.state == PassCell::Claimed);
    reward->Find<Button>()->SetLook(cell.state == PassCell::Ready ? "passCellReady" : "passCell");
    readyMark->SetActive(cell.state == PassCell::Ready);
    lockMark->SetActive(cell.state == PassCell::Locked);
}
