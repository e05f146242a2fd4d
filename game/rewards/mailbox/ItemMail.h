// A row of the mailbox's list, and a reward of the mail that is shown.
#pragma once
#include "state/wallet/RewardKinds.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ItemRank;
struct MailBox;

class ItemMail : public Component {
public:
    void SetDataMail(const MailBox& mail, bool isShown);

private:
    void CLickMailBox();

    Ref<Text> txtName, txtDate;
    Ref<Object> objReaded;  // the mark of one that waits
    Ref<Image> imgIcon;
    int id = 0;
    REFLECTED
};

class ItemRewardMail : public Component {
public:
    void SetDataReward(RewardKind type, int number, const std::string& label);  // of players, the number is how many
    void SetClaim(bool isActive);

private:
    Ref<ItemRank> cell;
    Ref<Text> txtTypeReward;
    REFLECTED
};
