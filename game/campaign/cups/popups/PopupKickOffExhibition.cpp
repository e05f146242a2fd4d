/*
 * Presents the user's cup tie before it is played, with its energy, its coins and, where allowed,
 * a quick match. It remembers the card it was opened from, and both leaving by hand and going on
 * to the match pass through Back, which unlights that card.
 */
#include "campaign/cups/popups/PopupKickOffExhibition.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/ItemMatchExhibition.h"
#include "campaign/cups/popups/PopupExhibition.h"
#include "matchday/rules/MatchReward.h"
#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupKickOffExhibition, KickOffPopup, FIELDS(objFirstRanked) HANDLERS(GotoPrePare, ClickOpenAnalyse))

void PopupKickOffExhibition::SetDataKickOff(Ref<ItemMatchExhibition> item, const MatchExhibition& eventNew, const Pairing& pairing) {
    _itemMatchExhibition = item;
    _eventNew = eventNew;
    const int energy = MatchKindConfig::Of(MatchKind::Cup).energy;
    Open(pairing, energy);
    objFirstRanked->SetReward(RewardKind::Coins, MatchReward::GetNumberRewardCashExhibition(eventNew.MODE, eventNew.INDEXSCHEDULE));
    OfferQuickMatch(ExhibitionLogic::OffersQuickMatch(eventNew.MODE, eventNew.INDEXSCHEDULE), energy);
}

void PopupKickOffExhibition::GotoPrePare() {
    SoundMaster::SoundClick();
    // The popup closes only if the match could be opened; otherwise it stays as it is.
    if (MatchSource::Open(MatchKind::Cup, OpId())) Back();
}

void PopupKickOffExhibition::ClickOpenAnalyse() {
    SoundMaster::SoundClick();
    PopupExhibition::Instance->OpenAlalyseTimeLine(Shown());
}

void PopupKickOffExhibition::Back() {
    // The reference is tested first because the bracket destroys its cards when it is filled
    // again.
    if (_itemMatchExhibition) _itemMatchExhibition->OffCLickMyMatch();
    KickOffPopup::Back();
}
