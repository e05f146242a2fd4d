#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class RankLeagueController;

// The final standings of a daily league. A champion is celebrated after them.
class PopupFinalResultLeague : public Component {
public:
    void SetData();
    void Clickcontinue();

private:
    int rankcurrent = 0;
    Ref<RankLeagueController> standings;
    Ref<Text> txtRankCurrent, txtClub, txtClubChampion;
    Ref<Image> imgRankdecord, imgClub, imgClubChampion;
    Ref<Object> objPopup, objChampion;
    REFLECTED
};
