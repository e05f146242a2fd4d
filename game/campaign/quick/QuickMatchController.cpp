/*
 * Supplies the campaign's side of the quick match: the energy of a replay, a stored result as the
 * condition, and the reward of the club on the kick-off popup.
 */
#include "campaign/quick/QuickMatchController.h"

#include "campaign/ladder/PopupCampaignController.h"
#include "campaign/ladder/PopupKickOffCampaign.h"
#include "data/competitions/CampaignResultRepository.h"
#include "matchday/MatchKind.h"

COMPONENT(QuickMatchController, Component, HANDLERS(OnClickButtonQuickMatch, OnOpenSkipConfirmation))

static int Opponent() { return PopupCampaignController::Instance->popupKickOffCampaign->OpId(); }

int QuickMatchController::EnergyOfOne() const { return MatchKindConfig::Of(MatchKind::Replay).energy; }

std::string QuickMatchController::Refusal() const {
    return CampaignResultRepository::GetCampaignResultByOpponentID(Opponent()) ? "" : "Please Complete this match first!";
}

// Runs once for each match booked and asks the popup for its club each time, so the popup has to
// keep that club until the booking is over.
QuickReward QuickMatchController::Skip() { return GenerateRewardQuickMatch::GenerateReward(Opponent()); }
