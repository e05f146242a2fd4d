/*
 * Lets the user choose a number of matches against the energy he holds. Plus and minus go through
 * Choose, which changes the count or tells why not, and SetUiOnChange redraws from the current
 * energy. The owner sets the events, calls SetUi and reads GetTotalQuick on confirming.
 */
#include "campaign/quick/SkipConfirmationPopup.h"

#include "base/Numbers.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/EnergyRecovery.h"

COMPONENT(SkipConfirmationPopup, Component,
          FIELDS(numberMatchQuickText, quantityEnergyUseText, remainEnergyText, notEnoughEnergyNoticeObject, currentEnergyImage,
                 remainEnergyImage) HANDLERS(OnPlus, OnMinus, OnClose, OnConfirm))

int SkipConfirmationPopup::EnergyLeft(int matches) const { return ProfilePreferences::GetEnergy() - cost * matches; }

void SkipConfirmationPopup::SetUi(int energyOfOne) {
    cost = energyOfOne;
    // Starts at one match even if the energy doesn't cover it; the notice shows then and
    // GetTotalQuick gives -1.
    _maxTotalQuick = 1;
    SetUiOnChange();
}

void SkipConfirmationPopup::SetUiOnChange() {
    // OnUpdate may run before SetUi has set the cost; there is nothing to show until then.
    if (cost == 0) return;
    const int now = EnergyLeft(0), left = EnergyLeft(_maxTotalQuick);
    const auto cap = static_cast<float>(EnergyRecovery::Cap());
    numberMatchQuickText->SetText(_maxTotalQuick);
    quantityEnergyUseText->SetText(N0(now));
    remainEnergyText->SetText(N0(left));
    currentEnergyImage->SetFill(static_cast<float>(now) / cap);
    remainEnergyImage->SetFill(static_cast<float>(left) / cap);
    notEnoughEnergyNoticeObject->SetActive(left < 0);
}

void SkipConfirmationPopup::Choose(int matches, bool isAllowed, const char* refusal) {
    SoundMaster::SoundClick();
    if (isAllowed)
        _maxTotalQuick = matches;
    else if (NoticeEvent)
        NoticeEvent(refusal);
    SetUiOnChange();
}

// With 20 energy and a cost of 6, a third match leaves 2 and is allowed; a fourth would leave -4
// and is refused.
void SkipConfirmationPopup::OnPlus() { Choose(_maxTotalQuick + 1, EnergyLeft(_maxTotalQuick + 1) >= 0, "Not enough Energy"); }
void SkipConfirmationPopup::OnMinus() { Choose(_maxTotalQuick - 1, _maxTotalQuick > 1, "You need to select at least 1 match"); }

void SkipConfirmationPopup::OnClose() {
    if (closeEvent) closeEvent();
}

void SkipConfirmationPopup::OnConfirm() {
    if (confirmEvent) confirmEvent();
}
