/*
 * Shows how much of one currency the player holds, and moves the popup to suit it: index 0 means
 * gems, any other index coins.
 */
#include "campaign/older/PopupItem.h"

#include "base/Numbers.h"
#include "rewards/shown/RewardIcon.h"
#include "state/wallet/Wallet.h"

COMPONENT(PopupItem, Component, FIELDS(imgItem, tmpValue) HANDLERS(SetItem))

void PopupItem::SetItem(int idx) {
    const RewardKind kind = idx == 0 ? RewardKind::Gems : RewardKind::Coins;
    object().Child(0)->SetActive(true);
    imgItem->SetPicture(RewardIcon(kind));
    tmpValue->SetText(N0(Wallet::Held(kind)));
    object().Child(0)->rect.SetLocalPosition({idx == 0 ? -420.0f : -525.0f, 110});
}
