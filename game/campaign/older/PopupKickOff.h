#pragma once
#include "campaign/ladder/CampaignLogic.h"
#include "matchday/MatchKind.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class ButtonSwitch;
class MatchBoard;
class RankRewardCells;
class ScrollView;

// A club in the popup's list.
class MatchItemCampaign : public Component {
public:
    void SetInfoMatch(MatchState open, const Teams& club);
    void ActiveTab(bool isChosen);
    void LoadMatch();

private:
    Ref<Image> imgTeamLogo;
    Ref<Text> tmpTeamName;
    Ref<Object> locked, tick;
    int _teamIdx = 1;
    REFLECTED
};

// A league of the chapter map: its clubs, the chosen match, and the reward for beating them all.
class PopupKickOff : public Component {
public:
    void OpenKickOff(int idLeague);
    void SetMatch(int teamIdx);  // from 1
    void GotoPrePare();
    void ClaimReward();
    void OpenCard();  // shows the player of the last claim again
    void DestroyAll();

private:
    void ShowLeagueReward();
    const Teams& Chosen() const { return clubs.at(_currentLTeamIdx - 1); }

    Template pbMatchItem;
    Ref<Object> objListMatchContains, objLeagueReward, objReceived;
    Ref<ScrollView> matchList;
    Ref<MatchBoard> board;
    Ref<RankRewardCells> objRankedRewards;
    Ref<Text> tmpLeagueName, tmpCoinLeague, tmpGemLeague, tmpSubEnergy, tmpCount;
    Ref<Image> imgPack;
    std::vector<Picture> pack;
    Ref<ButtonSwitch> btnClaimRewardsLeague;

    std::vector<Teams> clubs;
    std::vector<Ref<MatchItemCampaign>> items;
    int _leagueId = 0, _currentLTeamIdx = 1, wonPlayer = 0;
    MatchKind kind = MatchKind::Campaign;
    REFLECTED
};
