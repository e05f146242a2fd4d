/*
 * Fetches the three files of gift codes in a chain, each download starting when the one before has
 * ended, and sets the flag after the last.
 */
#include "account/older/GiftCodeFiles.h"

#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/SharedFile.h"

template <class Record>
static void DownloadCodes(const char* path, Record& held, void (*next)()) {
    SharedFile::Download<Record>(path, [&held, next](std::optional<Record> file) {
        if (file) held = std::move(*file);
        next();
    });
}

void GiftCodeFiles::DownloadGiftCode() {
    // A guest gets no download and the flag stays false, so a later call can still do it.
    if (isCompletedDownloadGiftCodeFile || SharedFile::Server() == 0) return;
    DownloadCodes(CloudPaths::giftCodesReusable, codes.DataGiftCodeReusable, [] {
        DownloadCodes(CloudPaths::giftCodesOneTime, codes.DataGiftCodeOneTime, [] {
            DownloadCodes(CloudPaths::giftCodeRewards, codes.DataRewardGiftCode, [] { isCompletedDownloadGiftCodeFile = true; });
        });
    });
}
