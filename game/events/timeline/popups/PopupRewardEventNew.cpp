/*
 * Shows the gift of a node and claims it. SetDataRewardFree stores a copy of the node, which
 * ClaimReward later uses for the status test and the claim. SetReward is static and keeps no
 * state, so the kick-off sheet fills its own cells with it.
 */
#include "events/timeline/popups/PopupRewardEventNew.h"

#include "events/timeline/TimeLineEventController.h"
#include "events/timeline/popups/PopupEventNewController.h"
#include "events/timeline/popups/PopupTimelineEventController.h"
#include "motion/Tween.h"
#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"

COMPONENT(PopupRewardEventNew, Component, FIELDS(sheet, btnClaim, listobjFirstRanked) HANDLERS(ClaimReward))

void PopupRewardEventNew::SetDataRewardFree(const EventNew& eventNew) {
    _eventNew = eventNew;
    object().SetActive(true);
    Tween::MoveX(sheet, 0, 0.5).From(830);
    TimelineLogic::StatusOf(eventNew) == NodeStatus::Current ? btnClaim->SwitchToGreen() : btnClaim->SwitchToGray();
    SetReward(listobjFirstRanked, eventNew);
}

void PopupRewardEventNew::SetReward(const std::vector<Ref<ItemRank>>& cells, const EventNew& node) {
    using enum RewardKind;
    // The order fixes which cell gets which reward. The last one counts when TYPEREWARD is above
    // 0: with TYPEREWARD 0 and NUMBERREWARD 5 the amount becomes 0 and the fourth cell is hidden.
    const std::pair<RewardKind, int> rewards[]{{Coins, node.CASH},
                                               {node.ISMATCH == 1 ? AllExp : ManagerExp, node.EXPPLAYER},
                                               {WinterExchange, node.WINTEREXCHANGE},
                                               {TimelineLogic::TicketOf(node), node.TYPEREWARD > 0 ? node.NUMBERREWARD : 0}};
    for (std::size_t i = 0; i < std::size(rewards); i++) {
        // With fewer than four cells at() throws, which also covers the plain index below.
        cells.at(i)->object().SetActive(rewards[i].second > 0);
        cells[i]->SetReward(rewards[i].first, rewards[i].second);
    }
}

void PopupRewardEventNew::ClaimReward() {
    if (TimelineLogic::StatusOf(_eventNew) == NodeStatus::Locked) return PopupEventNewController::NoticeLock();
    SoundMaster::SoundClick();
    const Purchase claim = TimelineLogic::ClaimGift(_eventNew);
    // The claim comes first so that the reload sees the road as it stands afterwards, and the
    // sheets are closed before the reward or the refusal is shown.
    TimeLineEventController::Instance->LoadData(true);
    PopupTimelineEventController::Instance->BackAll();
    claim ? claim.reward.Show() : PopupEventNewController::NoticeRefusal(claim);
}
