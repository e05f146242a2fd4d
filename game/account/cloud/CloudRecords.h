// What the cloud's functions about users are sent, and what they answer.
#pragma once
#include "storage/JsonFromOutside.h"

struct VersionServerData {
    int indexServer = 0;
    RECORD(VersionServerData, indexServer)
};

struct DataUserBan {
    int BanState = 0;  // 1: banned
    RECORD(DataUserBan, BanState)
};

struct StateExistUser {
    bool success = false, exist = false;  // that there is no save counts only with success
    RECORD(StateExistUser, success, exist)
};

struct DataUserSummaryInOneServer {
    std::string UserId;
    int IdServer = 0, IdClub = 0, Level = 0;
    std::string NameUser;
    RECORD(DataUserSummaryInOneServer, UserId, IdServer, IdClub, Level, NameUser)
};

struct DataUserSummaryInAllServers {
    std::vector<DataUserSummaryInOneServer> ListData;  // the one played last is the last
    RECORD(DataUserSummaryInAllServers, ListData)
};

// About the game's version.
struct ResponseData {
    bool success = false;  // there is an update
    std::string version, fileContent, message, informationUpdate;
    RECORD(ResponseData, success, version, fileContent, message, informationUpdate)
};

// A record of defaults for a failure, and for an answer that makes no sense.
template <class Record>
Record RecordOfAnswer(const std::string& body) {
    return Json::TryRead<Record>(body).value_or(Record());
}
