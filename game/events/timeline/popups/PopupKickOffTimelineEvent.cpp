/*
 * Fills the sheet for one match node and starts the match if TimelineLogic allows it.
 * SetDataKickOff keeps a copy of the node, and GotoPrePare asks CanKickOff about that copy again
 * when pressed, so the sheet has to be filled first. Closing goes through
 * PopupTimelineEventController, which holds the sheets.
 */
#include "events/timeline/popups/PopupKickOffTimelineEvent.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "events/timeline/EventNewMatchConfig.h"
#include "events/timeline/TimelineLogic.h"
#include "events/timeline/popups/PopupEventNewController.h"
#include "events/timeline/popups/PopupRewardEventNew.h"
#include "events/timeline/popups/PopupTimelineEventController.h"
#include "matchday/MatchKind.h"
#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"

COMPONENT(PopupKickOffTimelineEvent, KickOffPopup,
          FIELDS(txtCondition, txtWariningNewYear, txtPrice, objWarning, btnKickOff, listobjFirstRanked)
              HANDLERS(GotoPrePare, ClickOpenAnalyse))

using TimelineLogic::Refusal;

void PopupKickOffTimelineEvent::SetDataKickOff(const EventNew& eventNew, const Pairing& pairing) {
    _eventNew = eventNew;
    Open(pairing, eventNew.WINTERPOINT);
    txtCondition->SetKey(EventNewMatchConfig::GetTextCondition(eventNew));
    txtCondition->SetColor(EventNewMatchConfig::CheckCondition(eventNew) ? Color{140, 255, 109} : Color{255, 87, 87});
    // The text below is written for the other roads too, where the loss costs nothing, but stays
    // hidden there.
    objWarning->SetActive(TimelineLogic::IsHardRoad(eventNew));
    txtWariningNewYear->SetText(Texts::Format("In hard mode, if you lose, you will lose 50% of the Winter Points for this match ({0})",
                                              N0(TimelineLogic::CostOfLoss(eventNew))));
    // The colour is a hint; GotoPrePare tests again and tells the reason.
    TimelineLogic::CanKickOff(eventNew) == Refusal::None ? btnKickOff->SwitchToYellow() : btnKickOff->SwitchToGray();
    // Read after the switch above, so that the price takes the label's colour as it now stands.
    txtPrice->SetColor(btnKickOff->Label()->Color());
    PopupRewardEventNew::SetReward(listobjFirstRanked, eventNew);
}

void PopupKickOffTimelineEvent::GotoPrePare() {
    SoundMaster::SoundClick();
    const Refusal refusal = TimelineLogic::CanKickOff(_eventNew);
    if (refusal == Refusal::Locked) return PopupEventNewController::NoticeLock();
    if (refusal == Refusal::Done) return PopupEventNewController::NoticeClaimedReward();
    if (refusal == Refusal::WinterPoints) return PopupEventNewController::NoticeNotWinterPoint();
    if (refusal == Refusal::Condition) return PopupEventNewController::NoticeCondition();
    // The refusals above return early and leave the sheet open; from here on it is None, and the
    // sheets are closed before the match is opened.
    Back();
    MatchSource::Open(MatchKind::TimelineEvent, OpId());
}

void PopupKickOffTimelineEvent::ClickOpenAnalyse() {
    SoundMaster::SoundClick();
    PopupTimelineEventController::Instance->OpenAlalyseTimeLine();
}

// Closes the analysis and the gift sheet along with this one.
void PopupKickOffTimelineEvent::Back() { PopupTimelineEventController::Instance->BackAll(); }
