/*
 * Fills a row of the mail list and a reward cell of the open mail. A row keeps only the mail's id
 * and passes it to the screen above when tapped.
 */
#include "rewards/mailbox/ItemMail.h"

#include "rewards/mailbox/MailBoxScreen.h"
#include "rewards/mailbox/MailLogic.h"
#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"
#include "ui/layout/Theme.h"

COMPONENT(ItemMail, Component, FIELDS(txtName, txtDate, objReaded, imgIcon) HANDLERS(CLickMailBox))
COMPONENT(ItemRewardMail, Component, FIELDS(cell, txtTypeReward))

void ItemMail::SetDataMail(const MailBox& mail, bool isShown) {
    id = mail.ID;
    // Not the same thing: a read mail with an unclaimed reward has the open icon but still carries
    // the mark of a waiting one.
    const bool isUnread = mail.READED == 0, waits = MailLogic::Waits(mail);
    txtName->SetText(MailLogic::Shown(mail.NAME));
    txtDate->SetText(MailLogic::ShownDate(mail.DATE));
    objReaded->SetActive(waits);
    imgIcon->SetPicture(isUnread ? "icons/mail" : "icons/mail-open");
    Find<Image>()->SetLook(isShown ? "listRowChosen" : "listRow");
    // Being chosen wins over waiting, as the chosen row needs light text.
    txtName->SetColor(Theme::ReadColor(isShown ? "white" : waits ? "ink" : "ink2"));
    txtDate->SetColor(Theme::ReadColor(isShown ? "mint" : "ink2"));
}

void ItemMail::CLickMailBox() {
    SoundMaster::SoundClick(UiSound::Select);
    object().FindAbove<MailBoxScreen>()->SetDataInfor(id);
}

void ItemRewardMail::SetDataReward(RewardKind type, int number, const std::string& label) {
    cell->SetReward(type, std::to_string(number), type == RewardKind::Player ? ItemRank::noRoute : ItemRank::explains);
    // The label is a text key, not finished text.
    txtTypeReward->SetKey(label);
}

void ItemRewardMail::SetClaim(bool isActive) { cell->SetReceived(isActive); }
