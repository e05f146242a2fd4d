/*
 * Shows a pack's progress, contents and claim state, and claims it by the slot that SetData last
 * stored.
 */
#include "events/chapter/ItemRewardEvent.h"

#include "base/Texts.h"
#include "campaign/ClaimBox.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/PopupEventCtrl.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ItemRewardEvent, Component, FIELDS(txtCaption, cells, claimBox) HANDLERS(ClaimPack))

void ItemRewardEvent::SetData(int slot) {
    using namespace ChapterEventLogic;
    numberList = slot;
    const int needed = PackAt(slot).WinsNeeded();
    // Stops at the goal: 14 wins for a pack that needs 10 read 10/10.
    txtCaption->SetText(Texts::Format("Matches won: {0}/{1}", std::min(Wins(), needed), needed));
    cells->Show(PackAt(slot).reward, IsPackClaimed(slot));
    claimBox->Show(IsPackEarned(slot), IsPackClaimed(slot));
}

void ItemRewardEvent::ClaimPack() {
    SoundMaster::SoundClick(UiSound::BigReward);
    const Purchase claim = ChapterEventLogic::ClaimPack(numberList);
    // Drawn again before the reveal, so the pack beneath already shows its new state.
    SetData(numberList);
    PopupEventCtrl::Reveal(claim);
}
