#include "transfer/offers/NegotiateMgr.h"

#include "transfer/offers/NegotiateItem.h"

COMPONENT(NegotiateMgr, Component, FIELDS(listNegotiateItem))

void NegotiateMgr::OnEnable() {
    BidLogic::CheckTimeOffer();
    const std::vector<Bid> bids = BidLogic::Pending();
    for (std::size_t i = 0; i < listNegotiateItem.size(); i++)
        i < bids.size() ? listNegotiateItem[i]->SetDataOffer(bids[i]) : listNegotiateItem[i]->SetEmpty();
}
