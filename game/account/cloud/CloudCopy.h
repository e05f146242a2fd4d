// What a game server holds for the user, and what is to be done about it.
#pragma once
#include "account/save/CloudSave.h"

// How a transfer ended. Unreadable: what the cloud holds there is damaged, and will be at the next try.
enum class Transfer { Done, Unreachable, Failed, Unreadable };

struct CloudCopy {
    int server = 0;
    Transfer download = Transfer::Failed;
    std::optional<CloudSave> save{};  // none after a download that is done: he is new there
    std::string checksum{};

    static std::string ChecksumOf(int server, const CloudSave::Texts& texts);  // differs for each user and server too

    enum class Verdict { Upload, Restore, Ask };
    // A game is only replaced unasked if the other one went on from it, or if nothing was played in it.
    Verdict Judge() const;
    std::optional<Verdict> verdict{};  // once it was judged
};
