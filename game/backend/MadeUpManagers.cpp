/*
 * Reads the managers' files and hands out what is in them. The list of all and the leaderboard are
 * read at first use and then kept, while a line-up is read anew at each call.
 */
#include "backend/MadeUpManagers.h"

#include "account/leaderboard/LeaderboardRecords.h"
#include "base/Assets.h"
#include "storage/Json.h"

template <class T>
static T ReadManagersFile(const std::string& name) {
    return *Json::Read<T>(Assets::Read(Assets::Folder().parent_path() / "made/managers" / (name + ".json")).value());
}

const std::vector<MadeUpManager>& MadeUpManagers::All() {
    static const auto all = ReadManagersFile<std::vector<MadeUpManager>>("all");
    return all;
}

const MadeUpManager* MadeUpManagers::Find(const std::string& id) {
    const auto found = std::ranges::find(All(), id, &MadeUpManager::UserId);
    return found == All().end() ? nullptr : &*found;
}

// The id becomes part of a file name, so only one that Find knows gets that far.
std::optional<DeckDataRanking> MadeUpManagers::LineUp(const std::string& id) {
    if (!Find(id)) return std::nullopt;
    return ReadManagersFile<DeckDataRanking>(id);
}

const LeaderBoardPelloran& MadeUpManagers::Leaderboard() {
    static const auto entries = ReadManagersFile<LeaderBoardPelloran>("leaderboard");
    return entries;
}
