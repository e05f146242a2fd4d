// A day without a network and the next one with it, against the same two days with a network all along.
#include <doctest/doctest.h>
#include <sys/wait.h>
#include <unistd.h>

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Random.h"
#include "buildings/BuildingLogic.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "rewards/missions/MissionLogic.h"
#include "services/Http.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/EnergyRecovery.h"
#include "storage/Storage.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/state/clock/AllOfADay.h"
#include "transfer/live/LiveTransferLogic.h"

namespace {
namespace fs = std::filesystem;
// Both days are counted from this moment: the first run starts here, the second exactly 24 hours
// later.
const DateTime wakesUp(2024, 5, 14, 8, 0, 0, DateTime::Kind::Utc);

// Throws instead of using a doctest macro, because the play functions run in a forked child. There
// the failure becomes the exit status that the parent checks.
void Expect(bool holds, const char* what) {
    if (!holds) throw std::runtime_error(what);
}

// Returns how many rewards were paid. The second that passes after the clock is set lets the
// running game notice the new time before energy is settled and rewards are collected.
int TakeAllAt(DateTime time) {
    Clock::Set(time);
    Pass(1);
    EnergyRecovery::Settle();
    int taken = TakeAll();
    for (int mission = 0; mission < 5; mission++) taken += MissionLogic::Claim(MissionKind::Daily, mission).has_value();
    return taken;
}

void PlayFirstDay() {
    StartOnTheHub();
    PassMatchTutorials();
    ProfilePreferences::SetPlayerLevel({30, 0}, false);
    Reward{.coins = 1'000'000, .gems = 10'000}.Pay();
    Expect(TakeAllAt(wakesUp.AddMinutes(1)) > 10, "rewards of the first day");

    // Low energy makes the recovery visible: six hours after waking it has to be above 3.
    ProfilePreferences::SetEnergy(3, false);
    EnergyRecovery::Settle();
    Expect(BuildingLogic::Start(TypeBuilding::Stadium) == BuildingLogic::Refusal::None, "an upgrade begins");
    Expect(bool(Buy(LiveTransferLogic::RedrawOffer())), "a new list on the market");
    LocalCachingHome::DailyMatch.Qualified = 1;
    DailyMatchLogic::BookWin(2, 0, 1);
    TakeAllAt(wakesUp.AddHours(6));
    Expect(ProfilePreferences::GetEnergy() > 3, "energy comes back");

    // One second before midnight, so the three seconds that pass carry the open game into 15 May.
    // The rewards of that day are then taken at 01:00.
    Clock::Set(wakesUp.Date().AddDays(1).AddSeconds(-1));
    Pass(3);
    Expect(TakeAllAt(wakesUp.AddHours(17)) > 10, "rewards of the second day");
}

void PlaySecondDay() {
    Scenes::Load("LoginScene");
    Pass(0.5);
    Scenes::Load("Home");
    Pass(1);
    // At 08:01 on 15 May the rewards of that day have already been taken at 01:00, so nothing may
    // be left.
    Expect(TakeAllAt(wakesUp.AddDays(1).AddMinutes(1)) == 0, "nothing is paid twice");
}

// The answer is right when it arrives, a frame later.
std::string TellTime(const HttpParameters&) {
    return R"({"serverTime": ")" + DateTime::UtcNow().AddSeconds(0.05).ToText("yyyy-MM-ddTHH:mm:ss.fffZ") + R"("})";
}
std::string TellNothing(const HttpParameters&) { throw std::runtime_error("no network"); }

// A run of the game, in a process of its own.
void Run(const char* save, std::string (*server)(const HttpParameters&), DateTime from, void (*play)()) {
    // Output still buffered here would be copied into the child and could be printed twice.
    std::fflush(nullptr);
    if (const pid_t run = fork(); run != 0) {
        int status = 0;
        waitpid(run, &status, 0);
        REQUIRE(status == 0);
        return;
    }
    Storage::SetFolder(save);
    // The same seed for all runs, so that chance adds no differences between the two saves.
    SetRandomSeed(1);
    Clock::SetZone("+00:00");
    Clock::Set(from);
    HttpFunction::Add("getServerTime", server);
    const bool isSound = Guard("a run", play);
    Storage::Close();
    // Leaves without returning into the test runner that the child has inherited. No destructors
    // run, so the storage has to be closed before.
    _exit(isSound ? 0 : 1);
}

// Moments are stored as ticks. An answer may come a frame sooner or later, which says nothing.
std::string WithoutSeconds(std::string text) {
    constexpr const char* digits = "0123456789";
    constexpr std::size_t shortest = 18, seconds = 9;
    for (std::size_t at = 0; (at = text.find_first_of(digits, at)) != text.npos;) {
        const std::size_t end = std::min(text.find_first_not_of(digits, at), text.size());
        // Zeroes the last nine digits of a long number: 638512345678901234 becomes
        // 638512345000000000. The length stays the same, so the end of the number is still valid
        // for the next search.
        if (end - at >= shortest) text.replace(end - seconds, seconds, seconds, '0');
        at = end;
    }
    return text;
}

// Every row and every other file of the save.
std::set<std::string> PlayBothDays(const char* save, std::string (*serverOfFirstDay)(const HttpParameters&)) {
    // Only the first day differs between the two saves; the second gets its answer in both.
    Run(save, serverOfFirstDay, wakesUp, PlayFirstDay);
    Run(save, TellTime, wakesUp.AddDays(1), PlaySecondDay);
    std::set<std::string> content;
    for (const auto& file : fs::directory_iterator(save))
        if (file.path().extension() == ".json") content.insert(file.path().filename().string() + Assets::Read(file).value());
    Storage::SetFolder(save);
    for (const std::string& table : Database::Column<std::string>("SELECT name FROM sqlite_master WHERE type = 'table'")) {
        // For columns a and b this builds quote("a")||' '||quote("b"), which makes one text of a
        // row. Without quote a single NULL would turn the whole row into NULL.
        const auto columns =
            Database::Scalar<std::string>("SELECT group_concat('quote(\"' || name || '\")', '||'' ''||') FROM pragma_table_info(?)", table);
        for (const std::string& row : Database::Column<std::string>("SELECT " + columns + " FROM \"" + table + "\""))
            content.insert(table + ": " + WithoutSeconds(row));
    }
    // The next call forks again, and an open SQLite connection must not be carried into a child.
    Storage::Close();
    return content;
}
}  // namespace

TEST_CASE("Without a network a day brings what it brings with one, and the next answer pays nothing twice and takes nothing back") {
    const auto with = PlayBothDays("with", TellTime), without = PlayBothDays("without", TellNothing);
    std::vector<std::string> differing;
    std::ranges::set_symmetric_difference(with, without, std::back_inserter(differing));
    for (const std::string& row : differing) FAIL_CHECK(row);
    // Two empty saves would be equal too, so the comparison needs a minimum of content.
    CHECK(with.size() > 1000);
}
