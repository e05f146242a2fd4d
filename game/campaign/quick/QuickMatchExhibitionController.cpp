/*
 * Supplies the cups' side of the quick match, reading tie and opponent from the kick-off popup at
 * each call. Skip books the tie as won, so the popup is left when the wait begins and the bracket
 * is drawn again when it ends.
 */
#include "campaign/quick/QuickMatchExhibitionController.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/PanelMatchExhibition.h"
#include "campaign/cups/popups/PopupExhibition.h"
#include "campaign/cups/popups/PopupKickOffExhibition.h"
#include "matchday/MatchKind.h"

COMPONENT(QuickMatchExhibitionController, Component, HANDLERS(OnClickButtonQuickMatch, OnOpenSkipConfirmation))

static PopupKickOffExhibition& KickOff() { return *PopupExhibition::Instance->popupKickOffExhibition; }

bool QuickMatchExhibitionController::CheckUnlockState(const MatchExhibition& matchExhibition) {
    return ExhibitionLogic::IsQuickUnlocked(matchExhibition.MODE);
}

int QuickMatchExhibitionController::EnergyOfOne() const { return MatchKindConfig::Of(MatchKind::Cup).energy; }

std::string QuickMatchExhibitionController::Refusal() const {
    // The order decides which reason is told: a locked mode comes before the round, and the round
    // before a tie that isn't next.
    const MatchExhibition& tie = KickOff().EventNew();
    if (!CheckUnlockState(tie)) return "You need to complete this mode once to be able to use Quick Match!";
    if (tie.INDEXSCHEDULE >= ExhibitionLogic::semiFinal) return "Can not quick match at semi final!";
    return ExhibitionLogic::IsNext(tie) ? "" : "You have complete this match";
}

QuickReward QuickMatchExhibitionController::Skip() {
    return GenerateRewardQuickMatch::GetNumberRewardCash(KickOff().EventNew(), KickOff().OpId());
}

// Comes after the booking, because Skip still needs the tie and the opponent of this popup.
void QuickMatchExhibitionController::OnWaitBegins() { KickOff().Back(); }

void QuickMatchExhibitionController::OnWaitEnds() {
    const auto bracket = PopupExhibition::Instance->panelMatchExhibition;
    // The user may have left the bracket during the wait; a hidden one isn't redrawn.
    if (bracket->object().IsActive()) bracket->SetDataTypeLeagueExhibition(bracket->ModeLeague());
}
