#pragma once
#include "ui/Button.h"
#include "ui/Layout.h"

class ItemMatchPairFinal;
class LayoutGroup;
class ScrollView;

// The bracket of one cup, a round at a time; the semi-finals and the final share the last view.
class PanelMatchExhibition : public Component {
public:
    void SetDataTypeLeagueExhibition(int i);
    int ModeLeague() const { return _modeLeague; }
    void ClickOpenRound(int i);
    void ClickOpenPopupReward();
    void CheckDotNoticeReward();

    void ShowPopupFinalMatch();    // the results of the round that was just won
    void CLickUpdateFinalMatch();  // when they are closed

private:
    void ShowRound(int indexSchedule);
    void SetDataMatchSchedule(int indexSchedule);
    void SetUiButtonRound();

    Template pbMatchPair;
    Ref<ScrollView> objRound32168;
    Ref<LayoutGroup> objContainer;
    Ref<ItemMatchPairFinal> matchPairFinal;
    std::vector<Ref<Button>> listImgButtonRound;
    std::vector<Ref<Object>> listObjLockButtonRound, listObjDotNotice;
    int _modeLeague = 0, _indexSchedule = -1;
    REFLECTED
};
