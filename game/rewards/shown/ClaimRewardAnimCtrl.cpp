#include "rewards/shown/ClaimRewardAnimCtrl.h"

#include "rewards/shown/ItemCLaimRewardCommon.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/wallet/Reward.h"

COMPONENT(ClaimRewardAnimCtrl, Component, FIELDS(pbItemReward))

static const Subscription showsRewards = Reward::onShow.Add([](const Reward& reward) { ClaimRewardAnimCtrl::Shared()->Show(reward); });

Ref<ClaimRewardAnimCtrl> ClaimRewardAnimCtrl::Shared() { return Overlay::Get<ClaimRewardAnimCtrl>("rewards/shown/ClaimReward"); }

void ClaimRewardAnimCtrl::Show(const Reward& reward, int missionPoints) {
    if (reward.IsEmpty() && missionPoints <= 0) return;
    std::vector<int> amounts(RewardKinds::animationSlots);
    amounts.at(RewardKinds::AnimationSlot(RewardKind::StarPoints).value()) = missionPoints;
    for (const auto& [kind, amount] : reward.Amounts()) amounts.at(RewardKinds::AnimationSlot(kind).value()) = amount;
    StopRoutines();
    Play(std::move(amounts), reward.players);
}

void ClaimRewardAnimCtrl::SetAnimReward(int cash, int gold, int gk, int df, int mf, int fw, int energy, int pointMission, int exp,
                                        int indexPlayer, int standardContact, int silverContact, int goldContact, int platinumContact,
                                        int expCampaign, int winterpoint, int winterexchange, int tacticBook, int bond) {
    Play({gk,
          df,
          mf,
          fw,
          cash,
          gold,
          energy,
          pointMission,
          exp,
          indexPlayer,
          standardContact,
          silverContact,
          goldContact,
          platinumContact,
          expCampaign,
          0,
          winterpoint,
          winterexchange,
          tacticBook,
          bond},
         {});
}

void ClaimRewardAnimCtrl::SetAnimRewardStarPass(int cash, int gold, int gk, int df, int mf, int fw, int energy, int pointMission, int exp,
                                                int indexPlayer, int standardContact, int silverContact, int goldContact,
                                                int platinumContact, int expStarPass) {
    Play({gk, df, mf, fw, cash, gold, energy, pointMission, exp, indexPlayer, standardContact, silverContact, goldContact, platinumContact,
          0, expStarPass},
         {});
}

// The player isn't shown.
void ClaimRewardAnimCtrl::SetAnimRewardRankingMode(int cash, int gold, int gk, int df, int mf, int fw, int energy, int exp, int,
                                                   int standardContact, int silverContact, int goldContact, int platinumContact,
                                                   int ticketRankingMode) {
    Play({gk, df, mf, fw, cash, gold, energy,           0, exp, 0, standardContact, silverContact, goldContact, platinumContact,
          0,  0,  0,  0,  0,    0,    ticketRankingMode},
         {});
}

void ClaimRewardAnimCtrl::SetAnimRewardGiftCode(int cash, int gold, int gk, int df, int mf, int fw, int energy, int pointMission, int exp,
                                                int indexPlayer, int standardContact, int silverContact, int goldContact,
                                                int platinumContact, std::vector<int> listIdPlayer) {
    Play({gk, df, mf, fw, cash, gold, energy, pointMission, exp, indexPlayer, standardContact, silverContact, goldContact, platinumContact},
         std::move(listIdPlayer));
}

void ClaimRewardAnimCtrl::Play(std::vector<int> rewards, std::vector<int> players) {
    ResetReward();
    ShowAll(std::move(rewards), std::move(players));
}

// Each item stays for a second, so two are seen at a time.
Routine ClaimRewardAnimCtrl::ShowAll(std::vector<int> rewards, std::vector<int> players) {
    constexpr double between = 0.55;
    SoundMaster::SoundClick(6);
    for (const int player : players) {
        pbItemReward.Make<ItemCLaimRewardCommon>(&object())->SetDataIdPlayer(player);
        co_await Seconds{between};
    }
    for (std::size_t type = 0; type < rewards.size(); type++) {
        if (rewards[type] <= 0) continue;
        pbItemReward.Make<ItemCLaimRewardCommon>(&object())->SetData(static_cast<int>(type), rewards[type]);
        co_await Seconds{between};
    }
}
