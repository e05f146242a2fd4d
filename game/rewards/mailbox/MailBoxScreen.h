// The mails on the left, and the one that is read on the right.
#pragma once
#include "data/missions/MissionRows.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class ButtonSwitch;
class LongList;

class MailBoxScreen : public BaseScreen {
public:
    static inline Ref<MailBoxScreen> Instance;

    void SetData();             // the list anew, with its first mail shown
    void SetDataInfor(int id);  // shows a mail, which makes it a read one
    void ClickClaimReward();
    void ClickClaimALl();
    void CLickDelete();
    void DeleteMail();

private:
    void OnStart() override { SetData(); }
    bool Reload() override;
    void SetDataReward(const MailBox& mail);
    void SetbtnClaimAll();

    Ref<LongList> listMails;
    Ref<Object> mailbox, noMail, containerItemReward, popupConfirmDelete;
    Ref<Text> txtNameMail, txtDateMail, txtInforMail;
    Template pbItemReward;
    Ref<ButtonSwitch> btnClaim, btnClaimAll;

    std::vector<int> ids;  // in the list's order, which stays while mails are read
    std::optional<int> shown;
    REFLECTED
};
