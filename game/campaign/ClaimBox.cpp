/*
 * Shows exactly one of three objects; a reward that isn't earned counts as such even if marked
 * claimed.
 */
#include "campaign/ClaimBox.h"

COMPONENT(ClaimBox, Component, FIELDS(btnClaimReward, objClaimed, objNotClaim))

void ClaimBox::Show(bool isEarned, bool isClaimed) {
    btnClaimReward->SetActive(isEarned && !isClaimed);
    objClaimed->SetActive(isEarned && isClaimed);
    objNotClaim->SetActive(!isEarned);
}
