#include "campaign/ladder/PopupKickOffCampaign.h"

#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "campaign/ladder/PopupCampaignController.h"
#include "matchday/rules/MatchReward.h"
#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(PopupKickOffCampaign, KickOffPopup,
          FIELDS(objFirstRanked, objFirstRankedBook, objFirstRankedBond) HANDLERS(GotoPrePare, ClickOpenAnalyse))

void PopupKickOffCampaign::SetDataKickOff(Pairing pairing, bool newMatch) {
    const bool isReplay = pairing.result || !newMatch;
    kind = isReplay ? MatchKind::Replay : MatchKind::Campaign;
    if (const int strength = TeamStrengthLogic::CalculatorCollectiveStrength(); strength != pairing.myStrength) {
        pairing.myStrength = strength;
        pairing.listWDL = CampaignConfig::EstimateWin(strength, pairing.opponentStrength);
    }
    Open(std::move(pairing), MatchKindConfig::Of(kind).energy);
    OfferQuickMatch(isReplay);

    const Teams& club = Shown().opponent;
    const RankBonus bonus = RankBonus::Of(club);
    objFirstRanked->SetReward(RewardKinds::OfMatchCode(bonus.kind), bonus.amounts.back());
    objFirstRankedBook->SetReward(RewardKind::TacticBooks, club.RWTACTICBOOK);
    objFirstRankedBook->object().SetActive(MatchReward::IsOffered(club.RWTACTICBOOK));
    objFirstRankedBond->SetReward(RewardKind::Bond, club.RWBOND);
    objFirstRankedBond->object().SetActive(club.RWBOND != 0);
    for (const auto& cell : {objFirstRanked, objFirstRankedBook, objFirstRankedBond}) cell->SetReceived(isReplay);
}

void PopupKickOffCampaign::GotoPrePare() {
    SoundMaster::SoundClick();
    CampaignNewScreen::Instance->mid->OnKickOff();
    CompetitionPreferences::SetDiffExhibition(-1);
    Back();
    MatchSource::Open(kind, OpId());
}

void PopupKickOffCampaign::ClickOpenAnalyse() {
    SoundMaster::SoundClick();
    PopupCampaignController::Instance->OpenAlalyse(Shown());
}
