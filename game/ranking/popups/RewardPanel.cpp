/*
 * Presents a daily or season reward and claims it. SetUi stores the server's record and the type,
 * and OnClaimReward passes both to RankingRewards, then asks the ranking screen for the next
 * waiting news whether the claim succeeded or not.
 */
#include "ranking/popups/RewardPanel.h"

#include "base/Numbers.h"
#include "ranking/RankingTexts.h"
#include "ranking/screen/RankingModeScreen.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(RewardPanel, Component, FIELDS(parentHolder, titleText, desText, placeText, rankImage) HANDLERS(OnClaimReward))

void RewardPanel::SetUi(const RewardDataServer& rewardDataServer, RankingRewards::Type typeReward) {
    _rewardDataServer = rewardDataServer;
    _typeReward = typeReward;
    object().SetActive(true);
    const bool isDaily = typeReward == RankingRewardConfig::DailyReward;
    titleText->SetKey(isDaily ? "Daily Reward" : "Season Reward");
    desText->SetKey(isDaily ? "Congratulation! this is your reward for your rank from the previous day!"
                            : "Congratulation! this is your reward for your rank from the previous season!");
    rankImage->SetPicture(ArenaConfig::Emblem(rewardDataServer.TypeRank));
    placeText->SetText(Texts::Format("Place {0}", N0(rewardDataServer.Rank)));
    // Looked up by type, arena and place, the place being the one in the record and not today's.
    parentHolder->Show(RankingRewardConfig::Of(typeReward, rewardDataServer.TypeRank, rewardDataServer.Rank));
}

void RewardPanel::OnClaimReward() {
    // The panel is switched off before the claim, so a second click that still arrives stops here
    // and can't claim twice.
    if (!IsActive()) return;
    SoundMaster::SoundClick();
    object().SetActive(false);
    if (const Purchase claim = RankingRewards::Claim(_typeReward, _rewardDataServer))
        claim.reward.Show();
    else
        Overlay::Notice(claim.Notice());  // it waits for the next opening
    RankingModeScreen::Instance->ShowWaitingNews();
}
