// The rooms of one game server. Real users sit in them; made-up managers take the seats that are left.
//
// Elo counts for a week. Nothing runs in the background: whoever opens the rooms first settles the midnights that have passed. Each brings
// the daily rewards, Tuesday's the promotions and a fresh start at 0 Elo, the one after a season's end its rewards.
#pragma once
#include "base/time/DateTime.h"
#include "ranking/rules/RoomTable.h"
#include "services/CloudFiles.h"

class RankingRooms {
public:
    explicit RankingRooms(int server);
    bool HasChanged();
    void Store();  // all that has changed, or nothing

    bool IsResetTime() const;  // the hour between a season's end and midnight
    // Seats a new user in the lowest arena, or brings his names and strength up to date. Gives his room's path.
    std::string Join(const DataUser& user);
    void Leave(const std::string& userId);
    RoomTable Table(const std::string& userId);  // of the room that he sits in now
    // The user has fetched his opponent's line-up. From now on their match can be booked, once, whoever joins or moves up meanwhile.
    void KickOff(const std::string& userId, const std::string& opponentId);
    void Book(const DataResultMatch& home, const DataResultMatch& away);  // refuses a match without a kick-off
    HistoryRankingMode History(const std::string& userId) const;          // the latest first

private:
    struct Room {
        int arena = 0, number = 0;
        std::vector<DataUser> users;
        std::map<std::string, int> rivalsChange;  // what matches against real users did to the made-up managers' Elo this week
        RECORD(Room, arena, number, users, rivalsChange)
        std::string Path() const { return "rooms/" + std::to_string(arena) + "-" + std::to_string(number); }
    };
    struct State {
        std::int64_t settledDay = 0;  // ticks of the last midnight that was settled
        std::int64_t dayAhead = 0;    // the one before, if it lay ahead of the clock
        std::int64_t paidDay = 0;     // the last whose rewards were given by a clock that was ahead
        std::vector<Room> rooms;
        std::int64_t dayOfLastWeek = 0;  // the last midnight, and the rooms, before a week ended
        std::vector<Room> roomsOfLastWeek;
        std::int64_t dayOfNextWeek = 0;  // the last midnight of the week that was left for the one before, and what was won in it
        std::map<std::string, int> eloOfNextWeek;
        RECORD(State, settledDay, dayAhead, paidDay, rooms, dayOfLastWeek, roomsOfLastWeek, dayOfNextWeek, eloOfNextWeek)
    };

    Room* RoomOf(const std::string& userId);
    Room& Seat(DataUser user, int arena);
    RoomTable Standings(const Room& room, DateTime time) const;
    void FollowClock();
    void GoBackToLastWeek();
    void Settle(DateTime midnight);
    std::vector<std::string> Opponents(const std::string& userId) const;  // of the matches that he has kicked off and not booked yet
    template <class T>
    T Recorded(const std::string& path) const;

    int server;
    DateTime now;
    State state;
    std::string stored;
    CloudFiles::Files changed;
};
