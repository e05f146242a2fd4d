// The files beside the database that name players or clubs.
#include "World.h"
#include "base/Random.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "passes/StarPassRewards.h"
#include "rewards/calendar/CalendarRecords.h"
#include "rewards/sevendays/Reward7DayDataElement.h"
#include "scouting/data/FavoriteRecords.h"
#include "scouting/data/GachaPools.h"
#include "storage/Json.h"

namespace {
// Makes the parent folders first, so callers can name subfolders that don't exist yet.
void Write(const std::filesystem::path& file, const auto& value) {
    std::filesystem::create_directories(file.parent_path());
    Json::Save(file, Json::Write(value));
}

// Some of each class and type, as scouts find them: most are good, few are great.
void WriteFavorites(const World& world, const std::filesystem::path& folder) {
    RandomStream& random = Random("favorites");
    std::vector<const Player*> players;
    for (const Player& player : world.players)
        if (player.card.TEAMID > 0 && player.CountsForChemistry() && player.card.OVR >= 76 && player.card.OVR <= 85 &&
            std::ranges::count(listIdCaptain, player.card.ID) == 0)
            players.push_back(&player);
    // Each quota below goes to the first players that fit, so the shuffle is what makes the choice
    // random instead of following the world's order.
    random.Shuffle(players);
    DataPlayerFavorite lists;
    // Each pair points at a list inside lists, which is filled in place. No position stands in two
    // of them, so a player can land in only one.
    const std::pair<std::vector<int>*, std::vector<std::string_view>> types[] = {{&lists.Forward, {"CF", "SS"}},
                                                                                 {&lists.Guardians, {"GK", "CB"}},
                                                                                 {&lists.Midfielder, {"DMF", "CMF", "AMF"}},
                                                                                 {&lists.Fullbacks, {"LB", "RB"}},
                                                                                 {&lists.Wingers, {"LMF", "RMF", "LWF", "RWF"}}};
    for (const auto& [list, positions] : types) {
        // Places for ratings 76 to 79, 80 to 82 and 83 to 85, fresh for each list: at most 72
        // players, fewer where not enough fit.
        int pro = 40, star = 20, great = 12;
        for (const Player* player : players) {
            if (!std::ranges::count(positions, player->card.POSITION)) continue;
            const int rating = player->card.OVR;
            // A reference, so that the countdown below reaches the quota itself and not a copy.
            int& left = rating <= 79 ? pro : rating <= 82 ? star : great;
            if (left-- > 0) list->push_back(player->card.ID);
        }
    }
    Write(folder / "scouting/DataPlayerFavorite.json", lists);
    DataTypeYear year;
    // Blocks of five hold every type once, so a type comes at most twice running and returns
    // within nine days. The loop ends after 74 blocks, with 370 entries.
    while (year.ListTypePlayer.size() < 366) {
        std::vector<int> week{1, 2, 3, 4, 5};
        random.Shuffle(week);
        year.ListTypePlayer.insert(year.ListTypePlayer.end(), week.begin(), week.end());
    }
    Write(folder / "scouting/DataTypeYear.json", year);
}

// Ten kinds of reward in turn, each month from another one on. Gems don't grow with the levels: a level that is bought must never pay
// for itself.
RewardStarPassTypePack MakeTrack(int grade, int month, int entries) {
    using enum ListedReward;
    static constexpr TypeRewardStarPass cycles[3][10] = {
        {Cash, EXP_GK, Cash, EXP_DF, Standard_Contact, Cash, EXP_MF, Cash, EXP_FW, Gold},
        {EXP_MF, Cash, EXP_FW, Standard_Contact, Silver_Contact, EXP_DF, Gold, EXP_GK, Cash, Cash},
        {Cash, EXP_MF, Gold, Silver_Contact, Gold_Contact, Cash, EXP_FW, Gold, EXP_DF, Gold_Contact}};
    RewardStarPassTypePack pack;
    for (int entry = 0; entry < entries; entry++) {
        // The month shifts the start: grade 0 opens with Cash in month 0 and with Standard_Contact
        // in month 4. Months 10 and 11 begin like 0 and 1 again.
        const TypeRewardStarPass type = cycles[grade][(entry + month) % 10];
        // Grows every twenty entries and with the grade: entry 45 at grade 2 gives (2 + 1) * 3 =
        // 9, so 4500 Cash or 450 of an EXP kind.
        const int step = (entry / 20 + 1) * (grade + 1);
        // Gold depends on the grade alone: 10, 15 or 20. The range test needs the EXP kinds to lie
        // in the enum from EXP_GK to EXP_DF; one outside would get the 1 that the Contact kinds
        // get.
        const int amount = type == Cash ? 500 * step : type == Gold ? 10 + 5 * grade : type >= EXP_GK && type <= EXP_DF ? 50 * step : 1;
        pack.ListLevelReward.push_back({static_cast<int>(type), amount});
    }
    return pack;
}

// Three tracks for each month, and four for the second star pass. The better ones each hold a player.
void WriteStarPass(const std::filesystem::path& folder) {
    // One ID for each month, read by index, so both lists must keep twelve entries.
    static constexpr int valuePlayers[] = {7643, 7648, 8108, 7853, 7787, 8004, 8108, 7853, 7787, 8108, 7853, 8004};
    static constexpr int premiumPlayers[] = {7962, 7965, 7972, 8012, 8022, 7975, 8145, 7976, 7985, 8199, 8001, 7973};
    for (int month = 0; month < 12; month++) {
        // Player 0 means a track without one; entryOfPlayer is then not looked at.
        const auto write = [&](const std::string& name, int grade, int entries, int player = 0, int entryOfPlayer = 0) {
            RewardStarPassTypePack pack = MakeTrack(grade, month, entries);
            // Replaces the reward at that place, so the length stays as asked, and the amount now
            // holds the player's ID. A place beyond the track makes at throw.
            if (player != 0) pack.ListLevelReward.at(entryOfPlayer) = {static_cast<int>(TypeRewardStarPass::Player), player};
            Write(folder / "passes" / (name + std::to_string(month) + ".json"), pack);
        };
        // Entries count from 0, so 101 of them make 100 the last place, where Premium has its
        // player. The older tracks end at 99.
        write("Regular", 0, 101);
        write("Value", 1, 101, valuePlayers[month], 50);
        write("Premium", 2, 101, premiumPlayers[month], 100);
        write("older/DefaultStandard", 0, 100);
        write("older/Standard", 1, 100, 7787, 99);
        // Same grade, month and length as DefaultStandard, so both files hold the same rewards.
        write("older/DefaultPremium", 0, 100);
        write("older/Premium", 2, 100, 8404, 99);
    }
}

void WriteLoginEvent(const std::filesystem::path& folder) {
    // The values go in by position, so a new field in the middle of the type would shift all that
    // follow.
    const std::vector<Reward7DayDataElement> days{{-1, 5000, 0, 0, 0, 0, 25, 2, 0, 0},     {-1, 0, 200, 200, 200, 200, 0, 2, 0, 0},
                                                  {6062, 5000, 0, 0, 0, 0, 0, 0, 0, 0},    {-1, 10000, 0, 0, 0, 0, 50, 0, 2, 0},
                                                  {-1, 0, 400, 400, 400, 400, 0, 0, 2, 0}, {-1, 15000, 0, 0, 0, 0, 75, 0, 0, 1},
                                                  {7419, 20000, 0, 0, 0, 0, 0, 0, 0, 1},   {7412, 30000, 500, 500, 500, 500, 100, 0, 0, 2}};
    Write(folder / "rewards/Reward7Days.json", days);
}

// A rhythm of four weeks, each ending in a better gift. No day gives a platinum contract, for nothing is drawn with
// those.
void WriteLoginCalendar(const std::filesystem::path& folder) {
    using enum ListedReward;
    // Quantities are text because the random kinds give a range, such as 500-1500.
    static constexpr std::pair<TypeRewardDailyEnum, const char*> weeks[4][7] = {{{Cash, "500"},
                                                                                 {EXP_GK, "80"},
                                                                                 {Standard_Contact, "1"},
                                                                                 {EXP_DF, "120"},
                                                                                 {Cash_Random, "500-1500"},
                                                                                 {Gold, "10"},
                                                                                 {Silver_Contact, "1"}},
                                                                                {{Cash, "800"},
                                                                                 {EXP_MF, "120"},
                                                                                 {Standard_Contact, "2"},
                                                                                 {EXP_FW, "120"},
                                                                                 {Cash, "1200"},
                                                                                 {All_EXP_Random, "40-100"},
                                                                                 {Gold, "30"}},
                                                                                {{Cash, "1000"},
                                                                                 {EXP_DF, "150"},
                                                                                 {Standard_Contact, "1"},
                                                                                 {EXP_GK, "100"},
                                                                                 {Cash_Random, "1000-3000"},
                                                                                 {Gold, "15"},
                                                                                 {Gold_Contact, "1"}},
                                                                                {{Cash, "1500"},
                                                                                 {EXP_FW, "150"},
                                                                                 {Silver_Contact, "1"},
                                                                                 {EXP_MF, "150"},
                                                                                 {Cash, "2500"},
                                                                                 {All_EXP_Random, "80-200"},
                                                                                 {Gold_Contact, "2"}}};
    DailyRewardData year;
    for (int day = 0; day < 366; day++) {
        // The pattern starts again every 28 days. Day 30 falls in week 30 / 7 % 4 = 0 at place 30
        // % 7 = 2, which gives one Standard_Contact.
        const auto& [kind, quantity] = weeks[day / 7 % 4][day % 7];
        year.ListDailyRewardData.push_back({static_cast<int>(kind), quantity});
    }
    Write(folder / "rewards/DailyRewardData.json", year);
}

// Gems, coins and players of the chapter event's packs: three for the whole event, two for each chapter.
void WriteChapterEvent(const std::filesystem::path& folder) {
    // At two for each chapter, the lists of six cover three chapters.
    const std::map<std::string, std::map<std::string, std::vector<int>>> packs{
        {"event", {{"gems", {100, 200, 400}}, {"players", {5170, 5611, 7052}}}},
        {"chapters", {{"coins", {5000, 10000, 10000, 20000, 20000, 40000}}, {"players", {6160, 5885, 5735, 6927, 7056, 7412}}}}};
    Write(folder / "events/ChapterPacks.json", packs);
}
// A double round by the circle method: the user stands still while the others turn, and the second half swaps the grounds.
void WriteSeasonSchedule(const std::filesystem::path& folder) {
    constexpr int turning = Season::clubCount - 1;
    // Maps places 0 to turning - 1 to the clubs after the user's, so their IDs must follow his
    // without a gap.
    const auto club = [](int place) { return Season::userClub + 1 + place % turning; };
    Season::MatchesSchedule schedule;
    for (int day = 0; day < Season::matchDayCount; day++)
        for (int pair = 0; pair < Season::clubCount / 2; pair++) {
            const int round = day % turning;
            // Pair 0 sets the user against place round; the other pairs join the places equally
            // far above and below it. With five turning, round 1 gives 2 against 0 and 3 against
            // 4. Adding turning keeps the lower place from going negative.
            int home = pair == 0 ? Season::userClub : club(round + pair), away = club(round + turning - pair);
            // The user changes grounds on odd rounds, the others in odd pairs, and the second half
            // reverses the result. In round 1 the user plays away, and when that round comes back
            // he plays at home.
            if (((pair == 0 ? round : pair) % 2 == 1) != (day >= turning)) std::swap(home, away);
            schedule.Matches.push_back({day + 1, home, away});
        }
    Write(folder / "leagues/MatchesSchedule.json", schedule);
}

// From late summer through the winter into spring.
void WriteSeasonWeather(const std::filesystem::path& folder) {
    // Ten spells of four match days each: the thirteenth match day has day 12 and takes the fourth
    // spell, 12 / 4 = 3. matchDayCount must therefore not exceed 40.
    static constexpr const char* spells[] = {"Clear",     "Clear, Cloudy",     "Clear, Cloudy, Rain", "Cloudy, Rain",  "Fog, Rain",
                                             "Fog, Snow", "Cloudy, Fog, Snow", "Cloudy, Rain",        "Clear, Cloudy", "Clear"};
    Season::WeatherMatchDay weather;
    for (int day = 0; day < Season::matchDayCount; day++) weather.WeatherConditions.push_back({day + 1, spells[day / 4]});
    Write(folder / "leagues/WeatherMatchDay.json", weather);
}

}  // namespace

// Only the favorites depend on the world and on random draws; the other files come out the same
// whatever the world holds.
void WriteFiles(const World& world, const std::filesystem::path& folder) {
    WriteFavorites(world, folder);
    WriteStarPass(folder);
    WriteSeasonSchedule(folder);
    WriteSeasonWeather(folder);
    WriteLoginEvent(folder);
    WriteLoginCalendar(folder);
    WriteChapterEvent(folder);
}
