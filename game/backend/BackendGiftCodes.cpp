// The gift codes of all servers: "all/gift-codes.json" in the back end's folder, or else those that come with the game.
#include "account/cloud/CloudPaths.h"
#include "backend/Backend.h"
#include "base/Assets.h"
#include "rewards/giftcode/GiftCodeRecords.h"
#include "storage/Json.h"

namespace {
// Without other users' one-time codes.
GiftCodeModelDownload GiftCodesFor(const BackendRequest& request) {
    // Read anew at each request, so a change to the file counts from the next one on. If it is
    // missing or holds no such record, the game's own file takes its place as a whole; the two are
    // not merged.
    const auto own = Json::TryRead<GiftCodeModelDownload>(Backend::Read(Backend::allServers, "gift-codes.json").value_or(""));
    auto codes = own ? *own : *Json::Read<GiftCodeModelDownload>(Assets::Read(Assets::Folder() / "gift-codes.json").value());
    std::erase_if(codes.DataGiftCodeOneTime.ListGiftCode, [&](const GiftCodeModel& code) { return code.UserId != request.user; });
    return codes;
}

// `part` picks one list, after other users' one-time codes have been taken out. The answer is the
// same for whichever server is asked; a path with anything after it gets none.
template <class Part>
bool AddGiftCodeFile(const char* path, Part GiftCodeModelDownload::*part) {
    return Backend::AddMadeFiles(path, [part](const BackendRequest& request, int, const std::string& rest) {
        return rest.empty() ? std::optional(Json::Write(GiftCodesFor(request).*part)) : std::nullopt;
    });
}

const bool listsGiftCodes =
    Backend::AddFunction("getGiftCodes", [](const BackendRequest& request) { return Json::Write(GiftCodesFor(request)); }) &&
    AddGiftCodeFile(CloudPaths::giftCodesReusable, &GiftCodeModelDownload::DataGiftCodeReusable) &&
    AddGiftCodeFile(CloudPaths::giftCodesOneTime, &GiftCodeModelDownload::DataGiftCodeOneTime) &&
    AddGiftCodeFile(CloudPaths::giftCodeRewards, &GiftCodeModelDownload::DataRewardGiftCode);
}  // namespace
