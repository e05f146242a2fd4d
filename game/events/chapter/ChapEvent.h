// The page of a chapter: its ten matches, the chosen one on a card, and its two packs.
#pragma once
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class ButtonSwitch;
class ItemRewardEvent;
class MatchBoard;
class itemEvent;
struct EventMatch;

class ChapEvent : public Component {
public:
    void Open(int chapter);  // 1 to 3
    void FillListButton();   // and chooses the first of the newest pair
    void Refresh();          // the choice stays
    void ClickListButton(int id);
    void ClickReward();
    void GoToPrepare();

private:
    void OnCreate() override;
    void ShowMatch(const EventMatch& match);
    void ShowHistory(const EventMatch& match);
    int Position() const;

    Ref<Object> matches;
    Template pbMatch;
    std::vector<Ref<itemEvent>> listButton;
    std::vector<Ref<ItemRewardEvent>> listRewards;
    Ref<MatchBoard> board;
    Ref<Text> txtTitle, txtHistory, txtOldResult, txtDate, txtEnegry, txtHint;
    Ref<Image> imgClubOppened;
    Ref<ButtonSwitch> kickOff, btnReward;
    int numberChap = 1, numberListButton = 0;
    REFLECTED
};
