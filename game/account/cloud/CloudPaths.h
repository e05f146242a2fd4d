// Where things lie in the cloud. Each game server has a bucket of its own; the paths are counted from there.
#pragma once
#include <array>
#include <string>

namespace CloudPaths {
constexpr int servers = 4;  // numbered from 1
constexpr bool IsServer(int server) { return server >= 1 && server <= servers; }
inline std::string Bucket(int server) { return "server" + std::to_string(server) + "/"; }

// Letters, digits, "_" and "-". Test an id from outside before it becomes part of a path.
bool IsId(const std::string& id);
// Parts of the same signs, with "." too except at their start.
bool IsPath(const std::string& path);

// The user's own: only he reads and writes them. The six files of his save always travel in this order.
inline constexpr std::array saveFiles = {"Building.json",    "Campaign.json", "DeckData.json",
                                         "Information.json", "Mission.json",  "Store.json"};
inline std::string UserFolder(const std::string& id) { return "users/" + id + "/"; }
inline std::string LeaderboardEntry(const std::string& id) { return "Leaderboard/" + id; }
inline std::string MiniGameEntry(const std::string& id) { return "LeaderboardMiniGame/" + id; }

// Made by the back end, for everybody who is signed in.
constexpr const char* leaderboard = "LeaderboardRanking/RankLeaderboard.json";
constexpr const char* miniGameLeaderboard = "LeaderboardMiniGameRanking/RankLeaderboard.json";
constexpr const char* clubDetails = "DetailLeaderboard/";  // then the user's id and ".json"
constexpr const char* giftCodesReusable = "users/DataGiftCodeReusable.json";
constexpr const char* giftCodesOneTime = "users/DataGiftCodeOneTime.json";
constexpr const char* giftCodeRewards = "users/DataRewardGiftCode.json";
}  // namespace CloudPaths
