// Shows collected rewards, one after another, over a screen. Whoever gives them credits them first; this only shows them.
// Reward::Show plays it over everything. A screen may also have its own:
//
//     <Include src="rewards/shown/ClaimReward" field="claimReward"/>
//     claimReward->object().SetActive(true);
//     claimReward->SetAnimRewardByList(rewards);
#pragma once
#include "scene/Routine.h"
#include "ui/Layout.h"

struct Reward;

class ClaimRewardAnimCtrl : public Component {
public:
    static Ref<ClaimRewardAnimCtrl> Shared();                // the one over everything
    void Show(const Reward& reward, int missionPoints = 0);  // the players come first
    // Amounts by kind, and the id of a player's card; 0 or less for none.
    void SetAnimReward(int cash, int gold, int gk, int df, int mf, int fw, int energy, int pointMission, int exp, int indexPlayer,
                       int standardContact, int silverContact, int goldContact, int platinumContact, int expCampaign = 0,
                       int winterpoint = 0, int winterexchange = 0, int tacticBook = 0, int bond = 0);
    void SetAnimRewardStarPass(int cash, int gold, int gk, int df, int mf, int fw, int energy, int pointMission, int exp, int indexPlayer,
                               int standardContact, int silverContact, int goldContact, int platinumContact, int expStarPass);
    void SetAnimRewardRankingMode(int cash, int gold, int gk, int df, int mf, int fw, int energy, int exp, int indexPlayer,
                                  int standardContact, int silverContact, int goldContact, int platinumContact, int ticketRankingMode);
    // The players come first.
    void SetAnimRewardGiftCode(int cash, int gold, int gk, int df, int mf, int fw, int energy, int pointMission, int exp, int indexPlayer,
                               int standardContact, int silverContact, int goldContact, int platinumContact, std::vector<int> listIdPlayer);
    // By kind, as ItemCLaimRewardCommon numbers them.
    void SetAnimRewardByList(std::vector<int> listReward) { Play(std::move(listReward), {}); }
    void ResetReward() { object().DestroyChildren(); }

private:
    void Play(std::vector<int> rewards, std::vector<int> players);
    Routine ShowAll(std::vector<int> rewards, std::vector<int> players);

    Template pbItemReward;
    REFLECTED
};
