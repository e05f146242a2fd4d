/*
 * Sets up the kick-off popup for a campaign match and starts that match. SetDataKickOff settles
 * the kind of match, which GotoPrePare later opens, so it has to run first.
 */
#include "campaign/ladder/PopupKickOffCampaign.h"

#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "campaign/ladder/PopupCampaignController.h"
#include "matchday/prepare/FirstWin.h"
#include "matchday/rules/MatchReward.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(PopupKickOffCampaign, KickOffPopup, FIELDS(objFirstRanked) HANDLERS(GotoPrePare, ClickOpenAnalyse))

void PopupKickOffCampaign::SetDataKickOff(Pairing pairing, bool newMatch) {
    // A stored result makes it a replay, whatever newMatch says.
    const bool isReplay = pairing.result || !newMatch;
    kind = isReplay ? MatchKind::Replay : MatchKind::Campaign;
    pairing.myStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    Open(std::move(pairing), MatchKindConfig::Of(kind).energy);
    OfferQuickMatch(isReplay, MatchKindConfig::Of(MatchKind::Replay).energy);
    // Reads the opponent through Shown(), as pairing was moved from above.
    ShowFirstWin(objFirstRanked, RankBonus::Of(Shown().opponent), isReplay);
}

void PopupKickOffCampaign::GotoPrePare() {
    SoundMaster::SoundClick();
    CompetitionPreferences::SetDiffExhibition(-1);
    // If the match does not open, the popup stays and the tutorial does not move on.
    if (!MatchSource::Open(kind, OpId())) return;
    CampaignNewScreen::Instance->mid->OnKickOff();
    Back();
}

void PopupKickOffCampaign::ClickOpenAnalyse() {
    SoundMaster::SoundClick();
    PopupCampaignController::Instance->OpenAlalyse(Shown());
}
