/*
 * Swaps date-bound progress when the clock jumps. FollowClock compares the last day used with the
 * present time and, if they lie far apart, writes the present preferences, tables and files to a
 * single copy file. If the copy found there before fits the new date better, it takes their place,
 * and points won since the last jump are added to it. The listener on OnDayRenewed then records
 * the day and, after a jump, the points to count from next time.
 */
#include "state/clock/DatedRecords.h"

#include "base/Saturate.h"
#include "data/missions/BattlePassRepository.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/JsonFromOutside.h"
#include "storage/PreferenceValues.h"
#include "storage/SavedFiles.h"
#include "storage/Storage.h"

namespace {
using Competitions = CompetitionPreferences;
using Cups = PlayerPreferConfigNew;
using BattlePasses = BattlePassPreferConfig;
// Built on first use, so Add also works from static initialisers that run before this file's own.
// Only addresses are held: a key must live as long as the program.
std::set<const PreferenceKey*>& DatedKeys() {
    static std::set<const PreferenceKey*> keys{
        // Passes.
        &RewardPreferences::DailyLoginDayStarPassKey, &RewardPreferences::LastWeekStarPassKey,
        &RewardPreferences::DailyLoginDayStarPassNewKey, &RewardPreferences::LastWeekStarPassNewKey, &BattlePasses::BattlePassLevelKey,
        &BattlePasses::BattlePassItemStateFreeKey, &BattlePasses::BattlePassItemStatePremiumKey, &BattlePasses::BattlePassTimeKey,
        &BattlePasses::BattlePassDayCountKey, &BattlePasses::BattlePassIndexKey,
        // Cups.
        &Cups::LeagueExhibitionKey, &Cups::IndexMatchExhibitionKey, &Cups::IndexRewardExhibitionKey, &Cups::TimeExhibitionKey,
        // Daily league.
        &Competitions::MatchDayInLeagueKey, &Competitions::IDInLeagueKey, &Competitions::EndMatchResultMatchKey,
        &Competitions::KickedLeagueKey, &Competitions::ClaimedLeagueKey, &Competitions::NumberExponentLeagueKey,
        &DatetimePreferConfig::LeagueDayKey};
    return keys;
}
constexpr std::array datedTables{"MissionStarPassNew", "NewExhibition", "MatchExhibition", "NewLeague", "RankLeague"};
constexpr std::array datedFiles{TypeJsonData::HistoryStarPass,    TypeJsonData::MissionStarPass,      TypeJsonData::HistoryStarPassNew,
                                TypeJsonData::MissionStarPassNew, TypeJsonData::TimeLifeSeasonLeague, TypeJsonData::LeagueResult,
                                TypeJsonData::StatisticMatchDay,  TypeJsonData::HistoryDailyClaim};
constexpr const char* copyFile = "otherDate.json";

struct Stored {
    PREFERENCE(LastDay, DateTime, "DatedRecordsDay", DateTime())           // on which the present ones were used
    PREFERENCE(FirstPoints, Ints, "DatedRecordsPoints", Zeros(2), padded)  // that both passes had after the last jump
};
// Tells the listener below that FollowClock has swapped or set aside records since the last
// renewal.
bool hasJumped = false;

bool IsDated(const std::string& key) { return DatedKeys().contains(PreferenceKey::Find(key)); }

// Repeats the pattern for each column, joined by commas. With columns id and name, the pattern "*"
// in double quotes gives "id","name", and value ->> '$.*' gives value ->> '$.id',value ->>
// '$.name'. Both lists of an INSERT come from here, so their order agrees.
std::string ColumnsOf(const std::string& table, const std::string& pattern) {
    return Database::Scalar<std::string>("SELECT group_concat(replace(?, '*', name)) FROM pragma_table_info(?)", pattern, table);
}

struct Copy {
    // Both are ticks: `day` is the last day on which the copied records were used, `leftOn` the
    // time the clock showed just after it jumped away from them.
    std::int64_t day = 0, leftOn = 0;
    PreferenceValues preferences;
    std::map<std::string, std::string> tables, files;
    RECORD(Copy, day, leftOn, preferences, tables, files)

    static Copy Take(DateTime day, DateTime now) {
        Copy copy;
        copy.day = day.Ticks();
        copy.leftOn = now.Ticks();
        copy.preferences = PreferenceValues::Stored(IsDated);
        // Each table becomes one JSON array with an object per row, keyed by column name.
        for (const std::string table : datedTables)
            copy.tables[table] =
                Database::Scalar<std::string>("SELECT json_group_array(json_object(" + ColumnsOf(table, "'*',\"*\"") + ")) FROM " + table);
        // A file that doesn't exist gets no entry, which TakePlace reads as an order to remove it.
        for (const TypeJsonData file : datedFiles)
            if (const auto text = SavedFiles::Read(JsonDataManager::NameOf(file))) copy.files[JsonDataManager::NameOf(file)] = *text;
        return copy;
    }

    void TakePlace() const {
        // Deleted first, since a key that was unset when the copy was taken would otherwise keep
        // its present value.
        for (const PreferenceKey* key : DatedKeys()) key->Delete();
        preferences.Store(IsDated);
        // Columns are those of the table as it is now; one that the copied rows lack is filled
        // with NULL.
        for (const auto& [table, rows] : tables) {
            Database::Execute("DELETE FROM " + table);
            Database::Execute("INSERT INTO " + table + " (" + ColumnsOf(table, "\"*\"") + ") SELECT " +
                                  ColumnsOf(table, "value ->> '$.*'") + " FROM json_each(?)",
                              rows);
        }
        // Goes through the fixed list and not the copy's entries, so files that came into being
        // after the copy was taken disappear.
        for (const TypeJsonData file : datedFiles) {
            const std::string name = JsonDataManager::NameOf(file);
            if (files.contains(name))
                SavedFiles::Write(name, files.at(name));
            else
                SavedFiles::Remove(name);
        }
    }

    // A copy of later days was left by a clock that was ahead, or by one that is slow now. Nobody can know: but a slow one comes back to
    // that day, and soon.
    bool IsWanted(DateTime present, DateTime now) const {
        constexpr std::int64_t soon = 2 * TimeSpan::day;
        // The copy must be strictly nearer; at equal distance the present records stay.
        if (CustomTimeManager::Between(DateTime(day), now) >= CustomTimeManager::Between(present, now)) return false;
        const bool hasCome = day <= now.AddHours(CustomTimeManager::hoursBetweenZones).Ticks();
        // An earlier copy needs only to be nearer. A later one must also have come, and the
        // present records may have run for two days at most. Say the clock fell from 10 June to
        // noon on 1 June and is now back at the 10th: records last used on 2 June give way, those
        // last used on 5 June stay.
        return day < present.Ticks() || (hasCome && present.Ticks() - leftOn <= soon);
    }
};

// The star pass's record belongs to a feature, so only the one member is touched.
struct StarPassPoints {
    int totalExp = 0;
    RECORD(StarPassPoints, totalExp)
};
std::string StarPassText() { return SavedFiles::Read(JsonDataManager::NameOf(TypeJsonData::HistoryStarPass)).value_or(""); }

// Star pass first, battle pass second, the order FirstPoints uses too. The battle pass is turned
// into a running total so that gains can be subtracted across levels: level 3 with 40 points,
// after two levels of 100 each, makes 240.
Ints Points() {
    const Ints level = BattlePassPreferConfig::GetBattlePassLevel();
    int battlePass = level.at(1);
    for (const BattlePass& row : BattlePassRepository::GetAllBattlePasses())
        if (row.LEVEL < level[0]) battlePass = SaturatedSum(battlePass, row.POINT);
    return {Json::TryRead<StarPassPoints>(StarPassText()).value_or(StarPassPoints()).totalExp, battlePass};
}

// Adds gains to the records now in place; zero or negative ones are ignored. With 300 in the
// restored star pass and a gain of 50, it ends at 350. Without a readable star pass record, that
// gain is dropped.
void AddPoints(int starPass, int battlePass) {
    if (const std::string text = StarPassText(); starPass > 0 && Json::TryRead<StarPassPoints>(text))
        SavedFiles::Write(JsonDataManager::NameOf(TypeJsonData::HistoryStarPass),
                          Database::Scalar<std::string>("SELECT json_set(?, '$.totalExp', ?)", text, SaturatedSum(Points()[0], starPass)));
    if (battlePass > 0) BattlePassPreferConfig::AddExpBattlePass(battlePass);
}

// OnDayRenewed follows the renewals of OnNewDay, so the points are read after passes have been
// renewed, and include any that a swap carried over. Those can't be counted as a gain again.
const Subscription remembersDay = ClockEvents::OnDayRenewed.Add([] {
    Stored::SetLastDay(CustomTimeManager::GetCurrentTime().Date());
    if (std::exchange(hasJumped, false)) Stored::SetFirstPoints(Points());
});
}  // namespace

bool DatedRecords::Add(const PreferenceKey& key) { return DatedKeys().insert(&key).second; }

void DatedRecords::FollowClock(DateTime now) {
    const DateTime day = Stored::GetLastDay();
    // Year 1 means no day was stored yet. For 1 June, a jump starts before 22:00 on 30 May or
    // after 02:00 on 3 June.
    if (day.Year() == 1 || !CustomTimeManager::IsFar(day, now)) return;
    // Must be read before the new copy overwrites the same file.
    const auto copy = Json::TryRead<Copy>(SavedFiles::Read(copyFile).value_or(""));
    Transaction transaction;
    SavedFiles::Write(copyFile, Json::Write(Copy::Take(day, now)));
    // What was won by a wrong date isn't lost, for nobody can know which one was right.
    if (copy && copy->IsWanted(day, now)) {
        // Taken before TakePlace, which replaces the records these totals come from.
        const Ints points = Points(), first = Stored::GetFirstPoints();
        copy->TakePlace();
        AddPoints(points[0] - first[0], points[1] - first[1]);
    }
    // Moves the reference day along, or the next call would find the same distance and swap back.
    Stored::SetLastDay(now.Date());
    transaction.Commit();
    hasJumped = true;
}

void DatedRecords::Forget() { SavedFiles::Remove(copyFile); }
