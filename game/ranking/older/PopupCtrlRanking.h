// What comes up over the ladder: the user's first place on it, and a listed club's line-up.
#pragma once
#include "ranking/older/LadderRecords.h"
#include "ui/Image.h"
#include "ui/Text.h"

class LongList;
class Pitch;

class PopupFirstRanking : public Component {
public:
    void SetData(int place);

private:
    Ref<Text> txtNameClub, txtElo, txtRank;
    Ref<Image> imgClub;
    REFLECTED
};

class PopupInforRanking : public Component {
public:
    void SetData(const Ranking& entry);
    void SetImageSpirit(int spirit);  // the list doesn't know a club's spirit
    void DeActiveWithFade() { object().SetActive(false); }

private:
    void LoadSub(DeckPlayers substitutes);
    Ref<Text> txtname, txtCollectiveStrength;
    Ref<Image> imgSpirit;
    Ref<Pitch> pitch;
    Ref<LongList> ltPlayerSub;
    REFLECTED
};

class PopupCtrlRanking : public Component {
public:
    static inline Ref<PopupCtrlRanking> Instance;
    void ShowPopupFirst(int place);
    void ShowPopupInforRank(const Ranking& entry);

private:
    Ref<PopupFirstRanking> popupSetRank;
    Ref<PopupInforRanking> popupInforPlayer;
    REFLECTED
};
