/*
 * Sets up three agents' offers and keeps their counters in step with what is left. Each button
 * gets its offer once, in OnCreate, and its callback refreshes the page after a purchase.
 */
#include "transfer/agents/AgentLiveMgr.h"

#include "data/players/PlayerRepository.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "transfer/agents/AgentLogic.h"
#include "transfer/popups/PopupTransferMarketCtrler.h"
#include "ui/Text.h"

COMPONENT(AgentLiveMgr, Component, FIELDS(btnHandle, tmpLimitBuyAgent, tmpRatings, imgBGBlack))

void AgentLiveMgr::OnCreate() {
    for (int tier = 0; tier < AgentLogic::tiers; tier++) {
        const int lowest = AgentLogic::LowestRating(tier);
        // Tier 0 starts at 75 and has five chances, which gives "75-79".
        tmpRatings.at(tier)->SetText(std::to_string(lowest) + "-" + std::to_string(lowest + std::ssize(AgentLogic::chances) - 1));
        btnHandle.at(tier)->SetOffer(AgentLogic::OfferOf(tier), [this](const Purchase& purchase) {
            SetBuyLimitOrNot();
            // The offer names no player beforehand; the reward holds the one who was drawn during
            // the purchase.
            PopupTransferMarketCtrler::Instance->TweeningInBuyedPopup(
                PlayerRepository::GetPlayerWithID(purchase.reward.players.at(0)).value());
        });
    }
    SetBuyLimitOrNot();
}

void AgentLiveMgr::SetBuyLimitOrNot() {
    for (int tier = 0; tier < AgentLogic::tiers; tier++) {
        const int left = AgentLogic::PurchasesLeft(tier);
        tmpLimitBuyAgent.at(tier)->SetText(left);
        // PurchasesLeft is cut off at 0, so each agent shows either the cover or the button.
        imgBGBlack.at(tier)->SetActive(left == 0);
        btnHandle.at(tier)->object().SetActive(left > 0);
    }
}
