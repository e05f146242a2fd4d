/*
 * Pays a list of amounts and player ids, then fills the resource tiles and makes a card for each
 * player. ClickContinued removes the cards and hides the popup.
 */
#include "rewards/older/OpenClaimCard.h"

#include "data/players/PlayerRepository.h"
#include "motion/Tween.h"
#include "rewards/shown/CardRewardItem.h"
#include "shell/sound/SoundMaster.h"
#include "state/wallet/Reward.h"

COMPONENT(OpenClaimCard, Component, FIELDS(tmpClickToOpenCard, btnContinue, objRoot, pbPlayerCard, ltRwItem) HANDLERS(ClickContinued))

void OpenClaimCard::OnStart() { Tween::Scale(tmpClickToOpenCard, 1.12f, 1.25).Delay(0.5).BackAndForth(); }

void OpenClaimCard::SetReward(std::vector<int> ltReward) {
    const std::size_t slots = ltRwItem.size();
    // Padding a short list with zeros keeps every slot readable. With five slots, {0, 20, 0, 0,
    // 300, 6062} pays 20 of kind 1, 300 of kind 4 and player 6062.
    ltReward.resize(std::max(ltReward.size(), slots));
    Reward reward{.players = {ltReward.begin() + std::ssize(ltRwItem), ltReward.end()}};
    for (std::size_t i = 0; i < slots; i++) reward += Reward::Of(static_cast<RewardKind>(i), std::max(0, ltReward[i]));
    reward.Pay();

    for (std::size_t i = 0; i < slots; i++) {
        // A zero or negative amount hides its tile, and the max above keeps it out of the payment.
        ltRwItem[i]->object().SetActive(ltReward[i] > 0);
        ltRwItem[i]->SetData(static_cast<RewardKind>(i), ltReward[i]);
    }
    for (const int id : reward.players)
        pbPlayerCard.Make<CardItemRewardPlayer>(objRoot.Get())->SetData(PlayerRepository::GetPlayerWithID(id).value());
}

Routine OpenClaimCard::ActiveButtonContinue() {
    co_await Seconds{2};
    btnContinue->SetActive(true);
}

void OpenClaimCard::ClickContinued() {
    SoundMaster::SoundClick();
    // Without this the next SetReward would add its cards to the old ones.
    objRoot->DestroyChildren();
    object().SetActive(false);
}
