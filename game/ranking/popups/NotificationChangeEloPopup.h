// After a ranked match: what it did to the user's Elo.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "services/CloudFiles.h"
#include "ui/Image.h"
#include "ui/Text.h"

class NotificationChangeEloPopup : public Component {
public:
    void SetUi(int eloChange, int eloBefore, const DataUser& user, const HttpAnswer& booking);

private:
    Ref<Text> noticeText, currentEloText, changeEloText, nameRankText, notBookedText;
    Ref<Image> iconRankImage;
    REFLECTED
};
