/*
 * Turns a tap into booked matches and the popups that show them. Both buttons end in
 * OnOpenResultPopup, which pays through SaveReward and then starts the routine that waits and
 * shows the result. The derived class supplies the energy of one match, the refusal and the skip
 * itself. All popups share one slot, so opening one destroys the one before.
 */
#include "campaign/quick/QuickMatchBase.h"

#include "base/Texts.h"
#include "campaign/quick/ResultQuickRewardPopup.h"
#include "campaign/quick/SkipConfirmationPopup.h"
#include "motion/Animator.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/RecoveryPopup.h"

bool QuickMatchBase::HasEnergy() const { return Price{RewardKind::Energy, EnergyOfOne()}.CanBePaid(); }

bool QuickMatchBase::Refuses() const {
    const std::string refusal = Refusal();
    if (!refusal.empty()) OnInitMessage(refusal);
    return !refusal.empty();
}

void QuickMatchBase::OnClickButtonQuickMatch() {
    SoundMaster::SoundClick();
    if (Overlay::LacksDate()) return;
    // With neither energy nor a match that may be skipped, AsksForEnergyFirst decides: true offers
    // the recovery popup, false goes on to OnOpenResultPopup, which tells the refusal.
    if (!HasEnergy() && (AsksForEnergyFirst() || Refusal().empty()))
        OnOpenWatchAds();
    else
        OnOpenResultPopup();
}

void QuickMatchBase::OnOpenSkipConfirmation() {
    SoundMaster::SoundClick();
    if (Overlay::LacksDate() || Refuses()) return;
    const auto popup = ShowAllScreen(skipConfirmationPrefabs)->Find<SkipConfirmationPopup>();
    popup->closeEvent = [this] { CloseCurrentPopup(); };
    // The count is read on confirming, since the popup changes it until then. It may be -1, which
    // OnOpenResultPopup turns into the energy notice.
    popup->confirmEvent = [this, popup] { OnOpenResultPopup(IsRepeatable() ? popup->GetTotalQuick() : 1); };
    popup->NoticeEvent = OnInitMessage;
    popup->SetUi(EnergyOfOne());
}

void QuickMatchBase::OnOpenResultPopup(int totalQuick) {
    // The loading screen doubles as a lock: while it stands, another tap can't book again.
    if (loadingObject || Refuses()) return;
    // HasEnergy covers a single match; whether the energy lasts for all of them is settled in
    // SaveReward.
    if (totalQuick < 1 || !HasEnergy()) return OnInitMessage("Not enough Energy");
    const auto [purchase, listResult] = GenerateRewardQuickMatch::SaveReward(totalQuick, EnergyOfOne(), [this] { return Skip(); });
    if (purchase)
        GenerateResultIE(listResult);
    else
        Overlay::Notice(purchase.Notice());
}

// The list comes by value because the routine goes on after its caller has returned; a reference
// would dangle after the wait.
Routine QuickMatchBase::GenerateResultIE(std::vector<QuickReward> listResult) {
    loadingObject = ShowAllScreen(loadingObjectPrefab);
    loadingObject->Find<Animator>()->Trigger("OnLoading");
    OnWaitBegins();
    co_await Seconds{1.25};
    const auto popup = ShowAllScreen(resultPrefab)->Find<ResultQuickRewardPopup>();
    popup->closeEvent = [this] { CloseCurrentPopup(); };
    popup->OnOpenPopup(listResult);
    OnWaitEnds();
}

void QuickMatchBase::OnOpenWatchAds() {
    const auto popup = ShowAllScreen(watchAdsPrefab)->Find<RecoveryPopup>();
    popup->SetUi();
    popup->closeEvent = [this] { CloseCurrentPopup(); };
}

// In place of the one before.
Ref<Object> QuickMatchBase::ShowAllScreen(const Template& popup) {
    // This is also how the result takes the loading screen away.
    if (currentPopup) currentPopup->Destroy();
    return currentPopup = popup.Instantiate(&object());
}

void QuickMatchBase::CloseCurrentPopup() {
    if (!currentPopup) return;
    SoundMaster::SoundClick();
    currentPopup->Destroy();
}

void QuickMatchBase::OnInitMessage(const std::string& key) { Overlay::Notice(Texts::Find(key)); }
