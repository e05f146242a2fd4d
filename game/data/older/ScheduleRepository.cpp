/*
 * Reads and shuffles a table of fixtures and does the arithmetic on its dates. A date becomes the
 * number of its day in the year, and the month lengths below serve to go both ways. Counting
 * across a turn of the year covers one turn at most.
 */
#include "data/older/ScheduleRepository.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "data/store/SqlQueryUtils.h"

// The lengths add up to 365.
constexpr std::array monthLengths{31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};

std::vector<Schedule> ScheduleRepository::GetAllSchedules() { return Database::Query<Schedule>("SELECT * FROM Schedule"); }

std::vector<Schedule> ScheduleRepository::GetSchedulesByMatchDayID(const std::vector<int>& ids) {
    return Database::Query<Schedule>(SqlQueryUtils::SelectTableWithIds("Schedule", "MATCHDAY", ids));
}

// The club may play at home or away, so teamID is bound twice.
std::optional<Schedule> ScheduleRepository::GetScheduleMyTeamByMatchDay(int matchDay, int teamID) {
    return Database::First<Schedule>("SELECT * FROM Schedule WHERE MATCHDAY =? AND (Schedule.AWAY =? OR Schedule.HOME =?)", matchDay,
                                     teamID, teamID);
}

std::vector<Schedule> ScheduleRepository::GetSchedulesByTeamID(int teamID) {
    return Database::Query<Schedule>("SELECT * FROM Schedule WHERE Schedule.HOME =? OR Schedule.AWAY =?", teamID, teamID);
}

// HOME and AWAY must hold places from 0 to 19 when this starts. They serve as indexes into the
// shuffled clubs, and at() raises std::out_of_range for others, before the table is created anew.
void ScheduleRepository::RandomSchedule() {
    std::vector<int> clubs(20);
    std::iota(clubs.begin(), clubs.end(), 1);
    Random("schedule").Shuffle(clubs);
    std::vector<Schedule> matches = GetAllSchedules();
    for (Schedule& match : matches) {
        match.HOME = clubs.at(match.HOME);
        match.AWAY = clubs.at(match.AWAY);
        match.STATUS = 0;
    }
    // The fixtures are all in memory by now; the fresh table is filled from them.
    CreateAgain();
    SetTableData(matches);
}

// Reads fixed positions, so month and day need their leading zeros: "03/15/2023" gives day 15,
// month 3, year 2023.
DATE ScheduleRepository::Convert(const std::string& date) {
    return {ToInt32(date.substr(3, 2)), ToInt32(date.substr(0, 2)), ToInt32(date.substr(6, 4))};
}

bool ScheduleRepository::IsLeapYear(int year) { return year % 400 == 0 || (year % 4 == 0 && year % 100 != 0); }

int ScheduleRepository::ConvertDayToNumber(const std::string& date) {
    const DATE parts = Convert(date);
    // Starts from the day and adds the lengths of the months before: "03/15/2023" gives 15 + 31 +
    // 28 = 74.
    return std::accumulate(monthLengths.begin(), monthLengths.begin() + parts.month - 1, parts.day);
}

std::string ScheduleRepository::GetFirstDay() { return Database::Scalar<std::string>("SELECT MATCHDATE FROM Schedule"); }

std::string ScheduleRepository::GetLastDay() {
    return Database::Scalar<std::string>("SELECT MATCHDATE FROM Schedule ORDER BY Schedule.ID DESC");
}

std::string ScheduleRepository::ConvertNumberToDay(int num) {
    const std::string first = GetFirstDay();
    // Day 1 is the first day itself, hence the - 1. If the schedule starts on "08/10/2023", day
    // 222 of its year, then num 150 gives 371, which becomes day 6 of 2024: "01/06/2024".
    int day = num + ConvertDayToNumber(first) - 1, year = getYear(first);
    if (day > 365) {
        day -= 365;
        year++;
    }
    // Takes off whole months until the rest fits into one. A day beyond the second year runs past
    // December, where at() raises.
    std::size_t month = 0;
    while (day > monthLengths.at(month)) day -= monthLengths[month++];
    return Padded(static_cast<int>(month) + 1, 2) + "/" + Padded(day, 2) + "/" + std::to_string(year);
}

int ScheduleRepository::Distance(const std::string& a, const std::string& b) {
    // Both ends count, hence the 1; in different years 365 is added to it. From "12/30/2023" to
    // "01/02/2024" it's 2 - 364 + 366 = 4 days. The second date may lie no further than the
    // following year.
    return ConvertDayToNumber(b) - ConvertDayToNumber(a) + (getYear(a) == getYear(b) ? 1 : 366);
}
