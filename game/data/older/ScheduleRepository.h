#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

struct DATE {
    int day = 0, month = 0, year = 0;
};

// A dated table of fixtures, which no feature uses. Its dates are texts, "MM/dd/yyyy"; years count 365 days.
class ScheduleRepository : public TableRepository<Schedule> {
public:
    static std::vector<Schedule> GetAllSchedules();
    static std::vector<Schedule> GetSchedulesByMatchDayID(const std::vector<int>& ids);
    static std::optional<Schedule> GetScheduleMyTeamByMatchDay(int matchDay, int teamID);
    static std::vector<Schedule> GetSchedulesByTeamID(int teamID);
    static void UpdateSchedule(const Schedule& schedule) { Database::Update(schedule); }
    static void RandomSchedule();  // gives the places 0 to 19 to the clubs 1 to 20

    static DATE Convert(const std::string& date);
    static int getDay(const std::string& date) { return Convert(date).day; }
    static int getMonth(const std::string& date) { return Convert(date).month; }
    static int getYear(const std::string& date) { return Convert(date).year; }
    static bool IsLeapYear(int year);
    static int ConvertDayToNumber(const std::string& date);  // the day of its year
    static std::string GetFirstDay();
    static std::string GetLastDay();
    static std::string ConvertNumberToDay(int num);                   // day num of the schedule, from 1
    static int Distance(const std::string& a, const std::string& b);  // in days, with both
    static int NumberOfDayinSession(const std::string& date) { return Distance(GetFirstDay(), date); }
};
