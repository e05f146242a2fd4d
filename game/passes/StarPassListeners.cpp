// The missions of the star pass that the wallet and the squad tell of.
#include "base/Pending.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "state/session/ClubEvents.h"
#include "state/wallet/Reward.h"

static const Subscription countsCoins =
    ClubEvents::OnCoinsSpent.Add([](int coins) { StarPassMissionClaimLogic::UpdateSpendMoneyMission(coins); });
static const Subscription countsPlayers = ClubEvents::OnPlayerSigned.Add([] { StarPassMissionClaimLogic::UpdateContactPlayerMission(); });
static const Subscription keepsExperience = Reward::onPassExp.Add([](int) { PENDING(void(), "star pass: experience of a reward"); });
