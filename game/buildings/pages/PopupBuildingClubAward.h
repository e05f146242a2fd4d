// The trophy room: the first eleven leagues of the campaign, with a cup for each whose clubs were all beaten.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class ItemClubAward : public Component {
public:
    void SetInfoLeague(int leagueId, bool isUnLock);

private:
    Ref<Text> txtNameLeague;
    Ref<Image> imgLeague;
    Ref<class CountBar> txtProgress;
    Ref<Object> objNotForLock, objComplete, icCup, objLock;
    REFLECTED
};

class PopupBuildingClubAward : public Component {
    void OnEnable() override;
    REFLECTED
};
