#include "transfer/offers/NegotiateMgr.h"

#include "state/clock/ClockEvents.h"
#include "transfer/offers/NegotiateItem.h"

COMPONENT(NegotiateMgr, Component, FIELDS(listNegotiateItem))

// In a run's first seconds he is here before the date is known.
void NegotiateMgr::OnCreate() {
    ClockEvents::OnDayRenewed.Add(*this, [this] {
        if (IsActive()) Fill();
    });
}

void NegotiateMgr::OnEnable() {
    for (const auto& item : listNegotiateItem) item->SetEmpty();
    Fill();
}

// What is shown keeps its place: he may be about to answer it.
void NegotiateMgr::Fill() {
    BidLogic::CheckTimeOffer();
    const auto itemOf = [this](const Bid& bid) {
        return std::ranges::find(listNegotiateItem, bid, [](const auto& item) { return item->Offer(); });
    };
    for (const Bid& bid : BidLogic::Pending())
        if (const auto free = itemOf({}); itemOf(bid) == listNegotiateItem.end() && free != listNegotiateItem.end())
            (*free)->SetDataOffer(bid);
}
