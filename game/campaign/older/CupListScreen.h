// Three cups of three matches, each worth a contract ticket. No button leads here.
#pragma once
#include "campaign/older/ExhibitionMatchItem.h"
#include "shell/screens/BaseScreen.h"

class Button;
class MatchDayLeague;
class RankRewardCells;

// One of the cups.
class TypeExhibition : public Component {
public:
    void Show(int cup);  // from 1
    void ChooseFirst() { listMatch.at(0)->CLickBtnMatch(); }
    void Reward();

private:
    std::vector<Ref<ExhibitionMatchItem>> listMatch;
    Ref<Object> btnClaim;
    Ref<Text> txtProgress;
    int id = 1;
    REFLECTED
};

class CupListScreen : public BaseScreen {
public:
    void SetExhibitionType();
    void ClickType(int id);  // from 0; the tab after the cups holds the fixed opponents
    // `playable` is where the kick-off button leads; without one the stored score is shown.
    void ShowMatch(const Teams& club, Ref<ExhibitionMatchItem> playable);
    void KickOff();

private:
    void OnStart() override;
    void SetRankRewards(const Teams& club);

    std::vector<Ref<TypeExhibition>> listTypeExhibitions;
    Ref<ExhibitionPanel> exhibitionPanel;
    Ref<MatchDayLeague> _matchDayLeague;
    Ref<RankRewardCells> objRankedRewards;
    Ref<Button> btnKickoff;
    Ref<ExhibitionMatchItem> next;
    REFLECTED
};
