// The missions of the star pass that the wallet and the squad tell of.
#include "passes/StarPassDataManager.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "state/session/ClubEvents.h"
#include "state/wallet/Reward.h"

static const Subscription countsCoins =
    ClubEvents::OnCoinsSpent.Add([](int coins) { StarPassMissionClaimLogic::UpdateSpendMoneyMission(coins); });
static const Subscription countsPlayers = ClubEvents::OnPlayerSigned.Add([] { StarPassMissionClaimLogic::UpdateContactPlayerMission(); });
static const Subscription keepsExperience = Reward::onPassExp.Add(StarPassDataManager::AddPointToPlayer);
