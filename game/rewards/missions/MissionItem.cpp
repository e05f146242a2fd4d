/*
 * Shows one mission as a row and acts on its button. An open mission leads away through
 * MissionRoutes, a ready one is claimed through MissionLogic. After a claim the row tells
 * MissionMidPanel to show the payment and its own panel to update what depends on it, then fades
 * out. The row works on a copy of the mission, which only SetDataItem replaces.
 */
#include "rewards/missions/MissionItem.h"

#include "base/Texts.h"
#include "rewards/missions/MissionPanels.h"
#include "rewards/missions/MissionRoutes.h"
#include "rewards/missions/MissionScreen.h"
#include "rewards/shown/ItemRank.h"
#include "services/Services.h"
#include "shell/frames/CountBar.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "ui/layout/Theme.h"

COMPONENT(MissionItem, Component, FIELDS(tmpMission, tmpStatus, imgStatus, coin, gem, point, btnClaim, objClaimed) HANDLERS(ClickButton))

using enum MissionState;

void MissionItem::SetDataItem(const Mission& shown) {
    // A row may be filled again while it still fades from a claim. Without these two stops the old
    // routine could hide or reload the row under its new mission, and the old fade would go on
    // against the opacity set below.
    hiding.Stop();
    fading.Cancel();
    Find<Group>()->SetOpacity(1);
    object().SetActive(true);
    mission = shown;
    tmpMission->SetText(mission.caption);
    tmpStatus->SetText(mission.state == Open ? mission.Progress() : Texts::Find("(Done)"));
    tmpStatus->SetColor(Theme::ReadColor(mission.state == Open ? "ink2" : "done"));
    imgStatus->SetShare(mission.Share());

    // A reward of nothing hides its cell. A main mission's points stay 0, for instance, so its
    // point cell isn't shown.
    const auto fill = [&](ItemRank& cell, RewardKind kind, int amount) {
        cell.object().SetActive(amount > 0);
        cell.SetReward(kind, amount);
        cell.SetReceived(mission.state == Claimed);
    };
    fill(*coin, RewardKind::Coins, mission.reward.coins);
    fill(*gem, RewardKind::Gems, mission.reward.gems);
    fill(*point, RewardKind::StarPoints, mission.points);

    objClaimed->SetActive(mission.state == Claimed);
    btnClaim->object().SetActive(mission.state != Claimed);
    mission.state == Ready ? btnClaim->SwitchToGreen() : btnClaim->SwitchToBlue();
    btnClaim->Label()->SetKey(mission.state == Ready ? "Claim" : "Go");
}

void MissionItem::ClickButton() {
    // The copy still says Ready while the row fades, so a second tap would try to claim again.
    if (hiding.IsRunning()) return;
    if (mission.state == Ready) return Claim();
    SoundMaster::SoundClick(mission.kind == MissionKind::Main ? UiSound::Select : UiSound::Click);
    MissionRoutes::GoTo(mission.kind, mission.type);
}

void MissionItem::Claim() {
    const auto claimed = MissionLogic::Claim(mission.kind, mission.id);
    // The store is asked anew, so a mission that is no longer ready there leaves the row as it is.
    if (!claimed) return;
    Analytics::Get().Send(mission.kind == MissionKind::Main ? "Mission_Claim_Main_Reward" : "Mission_Claim_Daily_Reward");
    MissionMidPanel::Instance->ShowClaim(*claimed, coin->object());
    object().FindAbove<MissionPanel>()->UpdateMissionDone();
    // The routine is kept, since ClickButton asks whether it runs and SetDataItem stops it.
    hiding = HideItem();
}

// A main mission comes back with its next step; a daily one is gone until the list is made again.
Routine MissionItem::HideItem() {
    const bool isMain = mission.kind == MissionKind::Main;
    const double seconds = isMain ? 0.2 : 0.5;
    fading = Tween::Fade(Find<Group>(), 0, seconds).From(1);
    co_await Seconds{seconds};
    if (isMain)
        object().FindAbove<MissionPanel>()->LoadData();
    else
        object().SetActive(false);
}
