// Each user may redeem a code once. Codes are compared letter for letter.
#pragma once
#include "rewards/giftcode/GiftCodeRecords.h"
#include "services/Http.h"
#include "state/wallet/Reward.h"

namespace GiftCodeLogic {
// Asks for the codes of the user's game server. Without a cloud, assets/gift-codes.json answers.
HttpAnswer RequestCodes();
std::optional<GiftCodeModelDownload> CodesOf(const HttpAnswer& answer);  // none if it failed or can't be read

// What was paid; none if the code isn't valid for this user, or not any more.
std::optional<Reward> Redeem(const GiftCodeModelDownload& codes, const std::string& code);
}  // namespace GiftCodeLogic
