/*
 * Fetches the gift codes, reads the answer and redeems a typed code against it. The three steps
 * are called in turn: RequestCodes starts the call, CodesOf turns a finished answer into records,
 * and Redeem checks, records and pays. The check against the lists happens here, on the downloaded
 * copy.
 */
#include "rewards/giftcode/GiftCodeLogic.h"

#include "base/Log.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/JsonFromOutside.h"
#include "storage/Storage.h"

namespace {
constexpr const char* cloudFunction = "getGiftCodes";
constexpr double timeLimit = 15;

// A reusable code is open to everyone; a one-time code needs an entry with both this code and this
// user's id.
bool IsMeantForUser(const GiftCodeModelDownload& codes, const std::string& code) {
    const std::string user = ProfilePreferences::GetUserIdPlayer();
    // Without the test for an empty id, a player who has none would match entries whose UserId is
    // blank.
    const auto isHis = [&](const GiftCodeModel& entry) { return entry.IdString == code && !user.empty() && entry.UserId == user; };
    return std::ranges::count(codes.DataGiftCodeReusable.ListGiftCode, code, &GiftCodeModel::IdString) > 0 ||
           std::ranges::any_of(codes.DataGiftCodeOneTime.ListGiftCode, isHis);
}

std::optional<Reward> GetRewardFromCode(const GiftCodeModelDownload& codes, const std::string& code) {
    const auto& rewards = codes.DataRewardGiftCode.ListReward;
    // The first row with this code decides the reward. A row alone isn't enough: the code must
    // also be in one of the two lists.
    const auto row = std::ranges::find(rewards, code, &RewardGiftCodeModel::IdString);
    // An empty input is refused outright, as it would equal a row whose IdString was left at its
    // default.
    if (code.empty() || row == rewards.end() || !IsMeantForUser(codes, code)) return std::nullopt;
    // The names differ here: Cash becomes coins and Gold becomes gems, while Gold_Contact becomes
    // gold.
    return Reward{.coins = row->Cash,
                  .gems = row->Gold,
                  .gk = row->GK,
                  .df = row->DF,
                  .mf = row->MF,
                  .fw = row->FW,
                  .standard = row->Standard_Contact,
                  .silver = row->Silver_Contact,
                  .gold = row->Gold_Contact,
                  .platinum = row->Platinum_Contact,
                  .energy = row->Energy,
                  .players = row->ListIdPlayer};
}
}  // namespace

HttpAnswer GiftCodeLogic::RequestCodes() {
    return Http::Call(cloudFunction, {{"DataSummary", std::to_string(ProfilePreferences::GetCurrentIndexServer())}}, timeLimit);
}

// The answer holds codes and the ids of users: nothing of it goes to the log.
std::optional<GiftCodeModelDownload> GiftCodeLogic::CodesOf(const HttpAnswer& answer) {
    if (!answer.Succeeded()) {
        Log::Warning("HTTP Error: " + answer.Error());
        return std::nullopt;
    }
    const auto codes = Json::TryRead<GiftCodeModelDownload>(answer.Body());
    if (codes)
        Log::Info("length data gift code: " + std::to_string(codes->DataGiftCodeReusable.ListGiftCode.size()));
    else
        Log::Warning("The list of gift codes can't be read");
    return codes;
}

std::optional<Reward> GiftCodeLogic::Redeem(const GiftCodeModelDownload& codes, const std::string& code) {
    auto received = RewardPreferences::GetGiftCodeReceive();
    // Nothing has been saved for a player's first code, so the list starts empty.
    if (!received) received = std::make_shared<UserDataGiftCodeSaveLoad>();
    const auto reward = GetRewardFromCode(codes, code);
    // One that names a player of a later catalogue stays unused.
    if (!reward || !reward->CanBePaid() || std::ranges::count(received->ListReceivedGiftCode, code) > 0) return std::nullopt;
    // Refusals have returned by now, before anything was changed. The code is marked as used and
    // the reward paid within one transaction, committed only after both.
    Transaction transaction;
    received->ListReceivedGiftCode.push_back(code);
    RewardPreferences::SetGiftCodeReceive(received);
    reward->Pay();
    transaction.Commit();
    return reward;
}
