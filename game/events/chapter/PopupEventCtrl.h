// What lies over the chapter event's first page: a chapter, and the reward of a match.
#pragma once
#include "scene/Routine.h"

class ChapEvent;
class ClaimBox;
class RewardCells;
struct Purchase;

class PopupEventCtrl : public Component {
public:
    void ShowChapter(int id);  // from 0
    void BacktoMain();
    void UpdateAfterMatch();
    void FollowLineUp();
    void ShowPopupRewards(int matchPosition);
    void ClaimRewardMatch();
    static void Reveal(const Purchase& claim);  // or says why there is nothing

    // Notices of what to win first.
    void ActiveCompleteMatch();
    void ActiveListComplete(int j);                             // for the chapter that is still covered, from 0
    void DeActiveNotPopup(Ref<Object> obj) { HideLater(obj); }  // any object, after two seconds

private:
    Routine HideLater(Ref<Object> obj);

    Ref<ChapEvent> chapter;
    Ref<Object> popupRewards;
    Ref<RewardCells> cells;
    Ref<ClaimBox> claimBox;
    int position = 0;  // of the match whose reward is shown
    REFLECTED
};
