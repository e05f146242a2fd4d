// The files of the two public rankings. Each user uploads his own entry; the back end puts them together.
#pragma once
#include "storage/Record.h"

// A club in the global ranking.
struct LeaderBoardDataModel {
    std::string NameUser, UserId;
    int IdClub = 0;
    std::string NameClub;
    int IdNation = 0;
    std::vector<int> ListControlBoard = std::vector<int>(6);
    std::vector<int> ListIdMain;  // the starters' ids in the catalogue, in slot order
    int IdFormation = 0, Division = 0;
    std::vector<int> ListResult;
    int IdHighestPlayer = 0, OvrHighestPlayer = 0, TypeHighestPlayer = 0;
    int Cs = 0;  // collective strength
    int Atk = 0, Def = 0, Cre = 0, Sta = 0;
    std::string PlayTime;
    int SquadValue = 0;  // of starters and substitutes
    RECORD(LeaderBoardDataModel, NameUser, UserId, IdClub, NameClub, IdNation, ListControlBoard, ListIdMain, IdFormation, Division,
           ListResult, IdHighestPlayer, OvrHighestPlayer, TypeHighestPlayer, Cs, Atk, Def, Cre, Sta, PlayTime, SquadValue)
};

struct LeaderBoardPelloran {
    std::vector<LeaderBoardDataModel> ListUserDataModel;
    // The strongest first, of equally strong ones the more valuable; ties keep their order.
    void Rank() {
        std::ranges::stable_sort(ListUserDataModel, std::greater(), [](const auto& club) { return std::pair(club.Cs, club.SquadValue); });
    }
    RECORD(LeaderBoardPelloran, ListUserDataModel)
};

// A starter as his owner has trained him.
struct PlayerFormationFirebase {
    int idOrigin = 0;   // in the catalogue
    int type = 0;       // star rank
    int attribute = 0;  // rating
    int roleID = 0;
    RECORD(PlayerFormationFirebase, idOrigin, type, attribute, roleID)
};

struct DetailDataLeaderboard {
    std::string userId;
    std::vector<PlayerFormationFirebase> listMain;
    int teamTactic = 0;
    int indexLeague = 0, leagueCampaign = 0;  // the campaign's league, and the next opponent in it, from 1
    RECORD(DetailDataLeaderboard, userId, listMain, teamTactic, indexLeague, leagueCampaign)
};

struct DetailAllLeaderboard {
    DetailDataLeaderboard dataDetail;
    RECORD(DetailAllLeaderboard, dataDetail)
};

// A user in the ranking of the quiz.
struct MiniGameLeaderboardDataModel {
    std::string NameUser, UserId;
    int IdClub = 0;
    std::string NameClub;
    int IdNation = 0, Point = 0;
    RECORD(MiniGameLeaderboardDataModel, NameUser, UserId, IdClub, NameClub, IdNation, Point)
};

struct LeaderboardMiniGame {
    std::vector<MiniGameLeaderboardDataModel> ListUserDataModel;  // the first place first
    RECORD(LeaderboardMiniGame, ListUserDataModel)
};
