/*
 * Switches between the kick-off sheet and the gift sheet, so that opening one hides the other, and
 * feeds the analysis from what the kick-off sheet shows. BackAll closes the three together and
 * then informs TimeLineEventController.
 */
#include "events/timeline/popups/PopupTimelineEventController.h"

#include "campaign/kickoff/Forecast.h"
#include "campaign/kickoff/PopupAlalyse.h"
#include "data/competitions/TeamRepository.h"
#include "events/timeline/TimeLineEventController.h"
#include "events/timeline/popups/PopupKickOffTimelineEvent.h"
#include "events/timeline/popups/PopupRewardEventNew.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(PopupTimelineEventController, Component,
          FIELDS(popupKickOffTimeLine, popupAlalyseTimeline, popupRewardTimeline) HANDLERS(BackAll))

void PopupTimelineEventController::OpenKickOffTimeLine(const EventNew& eventNew, int idimage) {
    // Takes for granted that TEAMID names a stored team; value() would throw on an empty result.
    const Teams opponent = TeamRepository::GetTeamInDbByIndex(eventNew.TEAMID).value();
    popupRewardTimeline->object().SetActive(false);
    const int mine = TeamStrengthLogic::CalculatorCollectiveStrength(), theirs = TimelineLogic::StrengthOf(opponent);
    const WinEstimate chances = Forecast().Against(MatchKind::TimelineEvent, opponent.ID);
    popupKickOffTimeLine->SetDataKickOff(eventNew, {opponent, mine, theirs, idimage, {}, chances});
}

void PopupTimelineEventController::OpenRewardFreeTimeLine(const EventNew& eventNew) {
    popupKickOffTimeLine->object().SetActive(false);
    // The gift sheet activates itself in this call.
    popupRewardTimeline->SetDataRewardFree(eventNew);
}

void PopupTimelineEventController::OpenAlalyseTimeLine() { popupAlalyseTimeline->SetData(popupKickOffTimeLine->Shown()); }

void PopupTimelineEventController::BackAll() {
    popupAlalyseTimeline->object().SetActive(false);
    // Hidden directly, because the kick-off sheet's own Back() calls BackAll and the two would
    // recurse without end.
    popupKickOffTimeLine->object().SetActive(false);
    popupRewardTimeline->object().SetActive(false);
    TimeLineEventController::Instance->SetAllNotCLick();
}
