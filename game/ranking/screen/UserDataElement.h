// A member of the room on a <ClubRow>: in the table, as the user's own card, or as an opponent.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "ui/Image.h"

class UserDataElement : public Component {
public:
    void SetUi(const DataUser& user, const std::string& userName, bool isOwn = false);

private:
    Ref<Image> upDownRankImage;
    REFLECTED
};
