// What the ranking mode and its back end tell each other. The names of the fields are those on the wire.
#pragma once
#include "storage/Record.h"

// The cloud functions; the setting "functions" is the address before them. Each gets "server|…" under the key "DataSummary".
namespace RankingFunctionUrls {
constexpr const char* JoinRoomUrl = "joinRoom";                // id|DataUser gives IsResetTime and DataPath in one object
constexpr const char* RoomTableUrl = "getRoomTable";           // room gives DataAllUserInOneTable
constexpr const char* GetByPathUrl = "getByPath";              // path gives the file's text as a JSON string, or nothing
constexpr const char* SaveByPathUrl = "saveByPath";            // path|text
constexpr const char* SaveMatchResultUrl = "saveMatchResult";  // the challenger's DataResultMatch|his opponent's
constexpr const char* MatchHistoryUrl = "getMatchHistory";     // id gives HistoryRankingMode as a JSON string
constexpr const char* DeleteFileUrl = "deleteFile";            // path
constexpr const char* UserIdByEmailUrl = "getUserIdByEmail";   // only an address, under the key "email"
}  // namespace RankingFunctionUrls

// Every user has one file in each of these.
namespace RankingFolders {
constexpr const char* challenge = "RankingModeDataChallange/";  // DeckDataRanking; the only one that others may read
constexpr const char* opponents = "DataOpponentRankingMode/";
constexpr const char* dailyReward = "DataRewardRankingMode/DailyReward/";
constexpr const char* seasonalReward = "DataRewardRankingMode/SeasonalReward/";
constexpr const char* notice = "PromoteRankNotice/";
constexpr const char* tickets = "DataTicketRankingMode/";
inline std::string FileOf(const char* folder, const std::string& userId) { return folder + userId + ".json"; }
}  // namespace RankingFolders

struct DataUser {
    std::string UserId;
    int Elo = 0;
    int Rank = 0;  // the arena
    std::string PathSave;
    std::string nameUser, national;  // the manager's name and the club's
    int idNation = 0, idclub = 0, collectiveStrength = 0;
    int Ranking = 0;  // the place in the room, from 1
    RECORD(DataUser, UserId, Elo, Rank, PathSave, nameUser, national, idNation, idclub, collectiveStrength, Ranking)
};

struct DataAllUserInOneTable {
    std::vector<DataUser> listDataUser;
    RECORD(DataAllUserInOneTable, listDataUser)
};

struct IsResetTime {
    bool isResetTime = false;
    RECORD(IsResetTime, isResetTime)
};

// The answer to a join.
struct DataPath : IsResetTime {
    std::string pathSave;
    RECORD_EXTENDS(DataPath, IsResetTime, pathSave)
};

struct DataOpponent {
    int resetCount = 0;  // redraws left
    std::string IdOpponent1, IdOpponent2, IdOpponent3;
    RECORD(DataOpponent, resetCount, IdOpponent1, IdOpponent2, IdOpponent3)
};

struct RewardDataServer {
    int StateReceive = 0;  // 0 waiting, 1 claimed
    int TypeRank = 0;      // the arena
    int Rank = 0;          // the place
    int Day = 0;           // when it fell due, counted from year 1: it tells two rewards for the same place apart
    RECORD(RewardDataServer, StateReceive, TypeRank, Rank, Day)
};

struct PromoteRankNotice {
    int NewRank = 0;
    int State = 0;       // -1 down, anything else up
    int hasPromote = 0;  // 0 not shown yet, 1 shown
    RECORD(PromoteRankNotice, NewRank, State, hasPromote)
};

// A match as one of its two sides books it. The challenger is at home.
struct DataResultMatch {
    std::string HomeId, AwayId;
    int EloChange = 0;
    int HomeScore = 0, AwayScore = 0;
    bool IsHome = false;
    bool operator==(const DataResultMatch&) const = default;
    RECORD(DataResultMatch, HomeId, AwayId, EloChange, HomeScore, AwayScore, IsHome)
};

struct HistoryRankingMode {
    std::vector<DataResultMatch> listResult;
    RECORD(HistoryRankingMode, listResult)
};

struct DataTicketRankingMode {
    std::string timeData;  // of the last refill
    int totalTicket = 0, totalCanBuyOneDay = 0;
    RECORD(DataTicketRankingMode, timeData, totalTicket, totalCanBuyOneDay)
};
