// Gift codes, as the game's server lists them.
#pragma once
#include "storage/Record.h"

// Plain records for the downloaded gift codes. The lists and the reward rows are tied together by
// IdString alone: a code is found in a list, and its reward in the row with the same text.
struct GiftCodeModel {
    int Id = 0;
    std::string IdString;
    std::string UserId;  // of a one-time code: the only user who may redeem it
    RECORD(GiftCodeModel, Id, IdString, UserId)
};

struct DataGiftCode {
    std::vector<GiftCodeModel> ListGiftCode;
    RECORD(DataGiftCode, ListGiftCode)
};

struct RewardGiftCodeModel {
    std::string IdString;
    int Cash = 0, GK = 0, FW = 0, MF = 0, DF = 0;
    int Standard_Contact = 0, Silver_Contact = 0, Gold_Contact = 0, Platinum_Contact = 0;
    // Gold is paid as gems; it is separate from Gold_Contact.
    int Gold = 0, Energy = 0;
    int IdPlayer = 0;  // not paid
    // The players that the code pays.
    std::vector<int> ListIdPlayer;
    RECORD(RewardGiftCodeModel, IdString, Cash, GK, FW, MF, DF, Standard_Contact, Silver_Contact, Gold_Contact, Platinum_Contact, Gold,
           Energy, IdPlayer, ListIdPlayer)
};

struct DataRewardGiftCode {
    std::vector<RewardGiftCodeModel> ListReward;
    RECORD(DataRewardGiftCode, ListReward)
};

struct GiftCodeModelDownload {
    // For a code in the reusable list UserId isn't looked at; in the one-time list it must match.
    DataGiftCode DataGiftCodeReusable, DataGiftCodeOneTime;
    ::DataRewardGiftCode DataRewardGiftCode;
    RECORD(GiftCodeModelDownload, DataGiftCodeReusable, DataGiftCodeOneTime, DataRewardGiftCode)
};
