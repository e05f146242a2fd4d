/*
 * Downloads the codes, then redeems what is typed against them. A failed download closes the
 * panel, so opening it again is the way to retry.
 */
#include "rewards/giftcode/GiftcodePanel.h"

#include "base/Texts.h"
#include "rewards/giftcode/GiftCodeLogic.h"
#include "shell/widgets/Overlay.h"

COMPONENT(GiftcodePanel, Component, FIELDS(waitingPanel, giftCodeInputField) HANDLERS(OnValidateGiftCode, ClearInputField))

Routine GiftcodePanel::DownloadData() {
    // Drops the previous list, so that OnValidateGiftCode ignores input until the new one has
    // arrived.
    codes.reset();
    waitingPanel->SetActive(true);
    auto answer = GiftCodeLogic::RequestCodes();
    co_await answer;
    waitingPanel->SetActive(false);
    codes = GiftCodeLogic::CodesOf(answer);
    if (codes) co_return;
    Overlay::Notice(Texts::Find("No connection. Try again later."));
    object().SetActive(false);
}

void GiftcodePanel::OnValidateGiftCode() {
    if (!codes) return;
    if (const auto reward = GiftCodeLogic::Redeem(*codes, giftCodeInputField->GetText()))
        reward->Show();
    else
        Overlay::Notice(Texts::Find("Invalid Gift code!"));
    ClearInputField();
}
