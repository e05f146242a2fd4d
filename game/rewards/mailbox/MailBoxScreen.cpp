/*
 * Shows the list of mails beside the open one, and handles claiming and deleting. SetData takes a
 * snapshot of the ids and opens the first mail; SetDataInfor marks a mail as read and redraws the
 * list, the text, the rewards and the buttons. Claims end in SetDataInfor and deletion in SetData,
 * so the view is always rebuilt from stored mails.
 */
#include "rewards/mailbox/MailBoxScreen.h"

#include "data/missions/MailBoxRepository.h"
#include "rewards/mailbox/ItemMail.h"
#include "rewards/mailbox/MailLogic.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "ui/lists/LongList.h"

COMPONENT(MailBoxScreen, BaseScreen,
          FIELDS(listMails, mailbox, noMail, containerItemReward, popupConfirmDelete, txtNameMail, txtDateMail, txtInforMail, pbItemReward,
                 btnClaim, btnClaimAll) HANDLERS(ClickClaimReward, ClickClaimALl, CLickDelete, DeleteMail))

static void Offer(ButtonSwitch& button, bool isOpen) {
    // The colour and the response to taps change together, so a gray button does nothing.
    isOpen ? button.SwitchToGreen() : button.SwitchToGray();
    button.GetButton()->SetResponsive(isOpen);
}

void MailBoxScreen::SetData() {
    ids.clear();
    shown.reset();
    // Only ids are kept. MailLogic sorts read mails further down, so asking for the list again on
    // each tap would move rows under the finger.
    for (const MailBox& mail : MailLogic::List()) ids.push_back(mail.ID);
    mailbox->SetActive(!ids.empty());
    noMail->SetActive(ids.empty());
    listMails->Show<ItemMail>(std::ssize(ids), [this](ItemMail& row, int i) {
        // Each refill looks the mail up again, so a row shows its current read and claim marks.
        // While nothing is shown, the empty optional equals no id.
        if (const auto mail = MailLogic::Find(ids[i])) row.SetDataMail(*mail, shown == mail->ID);
    });
    listMails->ScrollToTop();
    // Opening the first mail also marks it as read.
    if (!ids.empty()) SetDataInfor(ids.front());
}

// What a new day has brought stays behind the mails that he reads.
bool MailBoxScreen::Reload() {
    if (ids.empty()) SetData();
    return true;
}

void MailBoxScreen::SetDataInfor(int id) {
    MailLogic::MarkAsRead(id);
    // Fetched after the marking, so the copy is up to date. An id without a mail raises an error
    // here.
    const MailBox mail = MailLogic::Find(id).value();
    // Must be set before the refill, because the rows compare their id with it to find the chosen
    // one.
    shown = id;
    listMails->Refill();
    txtNameMail->SetText(MailLogic::Shown(mail.NAME));
    txtDateMail->SetText(MailLogic::ShownDate(mail.DATE));
    txtInforMail->SetText(MailLogic::Shown(mail.INFOR));
    SetDataReward(mail);
    // Only CLAIM counts, so a mail without a reward can be claimed as well.
    Offer(*btnClaim, mail.CLAIM != 1);
    btnClaim->Label()->SetKey(mail.CLAIM == 1 ? "Claimed" : "Claim");
    // Claiming one mail may have settled the last open one, so this button is checked again each
    // time.
    SetbtnClaimAll();
}

void MailBoxScreen::SetDataReward(const MailBox& mail) {
    using enum RewardKind;
    const Reward reward = MailLogic::RewardOf(mail);
    // Players are shown as a count: a mail with 500 coins and two players gives two items, "500"
    // and "2".
    const std::tuple<RewardKind, int, const char*> items[] = {{GK, reward.gk, "GK EXP"},
                                                              {DF, reward.df, "DF EXP"},
                                                              {MF, reward.mf, "MF EXP"},
                                                              {FW, reward.fw, "FW EXP"},
                                                              {Coins, reward.coins, "Cash"},
                                                              {Gems, reward.gems, "Gems"},
                                                              {Player, static_cast<int>(reward.players.size()), "Card Player"},
                                                              {Standard, reward.standard, "Standard Contact"},
                                                              {Silver, reward.silver, "Silver Contact"},
                                                              {Gold, reward.gold, "Gold Contact"},
                                                              {TacticBooks, reward.tacticBooks, "Tactic Book"},
                                                              {Bond, reward.bond, "Bond"}};
    // The items of the mail shown before must go first, or the new ones would be added to them.
    containerItemReward->DestroyChildren();
    for (const auto& [kind, amount, label] : items) {
        if (amount <= 0) continue;
        const auto item = pbItemReward.Make<ItemRewardMail>(containerItemReward.Get());
        item->SetDataReward(kind, amount, label);
        item->SetClaim(mail.CLAIM == 1);
    }
}

void MailBoxScreen::SetbtnClaimAll() {
    Offer(*btnClaimAll, std::ranges::any_of(MailLogic::List(), [](const MailBox& mail) { return mail.CLAIM != 1; }));
}

void MailBoxScreen::ClickClaimReward() {
    if (!shown) return;
    if (const auto reward = MailLogic::Claim(*shown)) reward->Show();
    SetDataInfor(*shown);
}

void MailBoxScreen::ClickClaimALl() {
    // When the claimed mails held nothing, they are still marked, but no reveal opens.
    if (const Reward reward = MailLogic::ClaimAll(); !reward.IsEmpty()) OpenCardBattlePassScreen::Open(reward);
    // The open mail is among those claimed, so its items, button and row have to be redrawn.
    if (shown) SetDataInfor(*shown);
}

void MailBoxScreen::CLickDelete() {
    if (!shown) return;
    SoundMaster::SoundClick();
    // A claimed mail goes at once; one still unclaimed asks first, even if it carries no reward.
    if (MailLogic::Find(*shown).value().CLAIM == 1) return DeleteMail();
    popupConfirmDelete->SetActive(true);
}

void MailBoxScreen::DeleteMail() {
    popupConfirmDelete->SetActive(false);
    if (!shown) return;
    MailBoxRepository::DeleteMailBoxById(*shown);
    Touches::Swallow();  // the second of two taps would take the next mail too
    // Rebuilds the ids without the deleted mail, sorts afresh and opens the new first one.
    SetData();
}
