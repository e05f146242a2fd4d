/*
 * Connects the event's first page with its chapter page and the popup for a match's reward.
 * ShowPopupRewards remembers the position, and ClaimRewardMatch later claims exactly that one.
 * Claims of matches and packs both end in Reveal.
 */
#include "events/chapter/PopupEventCtrl.h"

#include "base/Texts.h"
#include "campaign/ClaimBox.h"
#include "events/chapter/ChapEvent.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/EventChapterTicket.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"

COMPONENT(PopupEventCtrl, Component,
          FIELDS(chapter, popupRewards, cells, claimBox) HANDLERS(BacktoMain, ClaimRewardMatch, DeActiveNotPopup))

void PopupEventCtrl::ShowChapter(int id) {
    SoundMaster::SoundClick();
    chapter->Open(id + 1);
}

void PopupEventCtrl::BacktoMain() {
    SoundMaster::SoundClick(UiSound::Back);
    chapter->object().SetActive(false);
}

void PopupEventCtrl::UpdateAfterMatch() {
    // Chooses the default match anew, since a booked match may have changed what is open.
    // FollowLineUp keeps the choice.
    if (chapter->IsActive()) chapter->FillListButton();
}

void PopupEventCtrl::FollowLineUp() {
    if (chapter->IsActive()) chapter->Refresh();
}

void PopupEventCtrl::ShowPopupRewards(int matchPosition) {
    SoundMaster::SoundClick(UiSound::BigReward);
    position = matchPosition;
    const int claim = ChapterEventLogic::MatchAt(position).CLAIM;
    popupRewards->SetActive(true);
    cells->Show(ChapterEventLogic::RewardOf(position), claim > 0);
    // CLAIM -1 is not earned yet, 0 waits, and above 0 is taken.
    claimBox->Show(claim != -1, claim != 0);
}

void PopupEventCtrl::ClaimRewardMatch() {
    const Purchase claim = ChapterEventLogic::ClaimRewardMatch(position);
    popupRewards->SetActive(false);
    // The page still shows the reward as waiting until it is redrawn.
    chapter->Refresh();
    Reveal(claim);
}

void PopupEventCtrl::Reveal(const Purchase& claim) {
    // A refused claim has no reward to reveal, only a notice with its reason.
    if (!claim) return Overlay::Notice(claim.Notice());
    OpenCardBattlePassScreen::Open(claim.reward);
}

void PopupEventCtrl::ActiveCompleteMatch() { Overlay::Notice(Texts::Find(ChapterEventLogic::NextUnlock())); }

void PopupEventCtrl::ActiveListComplete(int j) { Overlay::Notice(EventChapterTicket::Condition(j + 1)); }

Routine PopupEventCtrl::HideLater(Ref<Object> obj) {
    co_await Seconds{2};
    // The object may be gone after the two seconds, so it is tested only now.
    if (obj) obj->SetActive(false);
}
