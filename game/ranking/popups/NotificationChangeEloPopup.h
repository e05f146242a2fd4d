// After a ranked match: what it did to the user's Elo.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "ui/Image.h"
#include "ui/Text.h"

class NotificationChangeEloPopup : public Component {
public:
    void SetUi(int eloChange, const DataUser& user, bool isBooked);

private:
    Ref<Text> noticeText, currentEloText, changeEloText, nameRankText;
    Ref<Image> iconRankImage;
    Ref<Object> objectNotBooked;
    REFLECTED
};
