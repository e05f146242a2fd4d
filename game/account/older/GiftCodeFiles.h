// The gift codes as three files of the game server. The gift-code panel asks a cloud function for them instead.
#pragma once
#include "rewards/giftcode/GiftCodeRecords.h"

struct GiftCodeFiles {
    // One file after the other, unless that has been done. One that fails leaves its codes as they were.
    static void DownloadGiftCode();

    static inline GiftCodeModelDownload codes;
    static inline bool isCompletedDownloadGiftCodeFile = false;
};
