/*
 * Fills two reveal popups and pays what they show. The player cards are granted as their popup
 * starts, so they are kept even if nobody taps on; the coins and experience are paid only on the
 * tap.
 */
#include "onboarding/older/OpenCardTut.h"

#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "rewards/shown/CardRewardItem.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/Reward.h"

COMPONENT(OpenCardTut, RevealScreen, FIELDS(cardPlayers) HANDLERS(ClickContinued))
COMPONENT(OpenRewardTut, RevealScreen, FIELDS(cardCoins, cardExp) HANDLERS(ClickContinued))

static constexpr int stepOfOneCard = 3, stepOfThreeCards = 4, lastStep = 24;
static constexpr int coins = 250, experience = 100;

void OpenCardTut::OnStart() {
    RevealScreen::OnStart();
    std::vector<int> players{3457, 4806, 6128};
    if (ProfilePreferences::GetTutorialHome() == stepOfOneCard) {
        players = {FootballerRepository::FirstOpenedCard};
        FootballerRepository::AddFirstOpenedCard();
    } else {
        Reward{.players = players}.Pay();
    }
    for (std::size_t i = 0; i < cardPlayers.size(); i++) {
        // Slots beyond the number of players are hidden: with one player only the first stays.
        cardPlayers[i]->object().SetActive(i < players.size());
        if (i < players.size()) cardPlayers[i]->SetData(PlayerRepository::GetPlayerUseWithID(players[i]).value());
    }
}

void OpenCardTut::ClickContinued() {
    SoundMaster::SoundClick();
    // Read before the event, as a listener may change the step. At step 4 listeners get 4 and then
    // the tutorial moves on; at any other step they get 24 and it stays.
    const bool goesOn = ProfilePreferences::GetTutorialHome() == stepOfThreeCards;
    onContinued.Raise(goesOn ? stepOfThreeCards : lastStep);
    if (goesOn) ProfilePreferences::NextTutorialHome();
}

void OpenRewardTut::OnStart() {
    RevealScreen::OnStart();
    cardCoins->SetData(RewardKind::Coins, coins);
    cardExp->SetData(RewardKind::ManagerExp, experience);
}

void OpenRewardTut::ClickContinued() {
    SoundMaster::SoundClick();
    // The first tap finds false and pays; later ones find true and don't pay again.
    if (!std::exchange(isPaid, true)) Reward{.coins = coins, .exp = experience}.Pay();
}
