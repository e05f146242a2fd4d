/*
 * Checks how energy returns with time, from the bare calculation up to the numbers a top bar
 * shows. Start() prepares the database, the clock and one bar, stepped frames stand for seconds of
 * play, and Shown() reads the bar back. Where one run of the game must leave something to the
 * next, a forked child plays the earlier run and closes the storage, so only stored values reach
 * the parent. From the stored energy and the time of the last recovery, a later run works out the
 * points gained in between.
 */
#include <doctest/doctest.h>
#include <sys/wait.h>
#include <unistd.h>

#include "data/club/BuildingRows.h"
#include "data/tables/TypeBuilding.h"
#include "scene/Frame.h"
#include "services/Http.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/EventHubs.h"
#include "state/wallet/EnergyRecovery.h"
#include "storage/Storage.h"
#include "ui/Layout.h"

namespace {

void LearnTime(const std::string& time) {
    // The handler outlives this call, so it keeps its own copy of the time.
    HttpFunction::Add("getServerTime", [time](const HttpParameters&) { return "{\"serverTime\": \"" + time + "\"}"; });
    Object::Create("clock", &Object::Root())->Add<CustomTimeManager>()->firstLoad = true;
    while (!CustomTimeManager::IsSynchronised()) Frame::Step(0.01);
}

// A run of the game with a top bar on screen. Without a time it isn't known yet.
Ref<HomeTopPanel> Start(const std::string& time) {
    Clock::SetZone("+00:00");
    Database::CreateTable<PlayerBuilding>();
    Database::CreateTable<Building>();
    // The energy column is the cap by building level: 30 at level 0 and 48 at level 9.
    Database::Execute("REPLACE INTO BUILDING (ID, ENERGY) VALUES (0, 30), (9, 48)");
    const auto managers = Object::Create("managers", &Object::Root());
    managers->Add<TeamInfoEvenManager>();
    if (!time.empty()) LearnTime(time);
    for (int frame = 0; frame < 5; frame++) Frame::Step(0.01);
    const auto bar = FindOn<HomeTopPanel>(*Layout::Instantiate("shell/topbar/TopBar", &Object::Root()));
    bar->LoadData();
    return bar;
}

// A run of its own, which leaves so much energy.
void RunWith(const std::string& time, int energy) {
    // The child has its own copy of memory, so nothing it sets in the game's objects leaks into
    // the parent. _exit runs no destructors and no exit handlers, which is why the storage is
    // closed by hand first.
    if (fork() == 0) {
        Start(time);
        ProfilePreferences::SetEnergy(energy, true);
        Frame::Step(1);
        Storage::Close();
        _exit(0);
    }
    // The next run may only open the storage once the child has finished writing.
    wait(nullptr);
}

// A hidden element reads as an empty string, so one comparison covers both its text and whether it
// can be seen.
std::string Shown(const Ref<HomeTopPanel>& bar, const char* field) {
    const auto text = bar->object().FindChild(field);
    return text->IsActiveInTree() ? text->FindBelow<Text>()->GetText() : "";
}

}  // namespace

TEST_CASE("Energy comes back one point every six minutes up to the cap") {
    struct Case {
        EnergyRecovery::State before;
        double seconds;
        EnergyRecovery::State after;
    };
    // A point takes 360 seconds: 100 + 900 gives two points and 280 left over. Reaching the cap
    // drops the remainder, energy above the cap is left alone, and a clock that went backwards
    // changes nothing.
    for (const Case& c : {Case{{20, 100}, 900, {22, 280}},
                          {{29, 0}, 400, {30, 0}},
                          {{35, 0}, 4000, {35, 0}},
                          {{10, 0}, 359, {10, 359}},
                          {{10, 50}, -1e9, {10, 50}},
                          {{0, 0}, 1e9, {30, 0}}}) {
        const auto after = EnergyRecovery::After(c.before, 30, c.seconds);
        CHECK(after.energy == c.after.energy);
        CHECK(after.gathered == doctest::Approx(c.after.gathered));
    }
}

TEST_CASE("Energy spent in one run has come back by the next") {
    if (fork() == 0) {
        Start("2024-05-01T10:00:00Z");
        ProfilePreferences::SetEnergy(10, true);  // it was full
        Frame::Step(100);
        Storage::Close();
        _exit(0);
    }
    wait(nullptr);
    // 3700 seconds after the energy was spent: ten points, and 100 seconds towards the next, which
    // leaves 260, or 04:20.
    const auto bar = Start("2024-05-01T11:01:40Z");
    CHECK(Shown(bar, "tmpEnergy") == "20/30");
    CHECK(Shown(bar, "objTime") == "04:20");
}

TEST_CASE("Energy that was full begins to come back when it is spent") {
    const auto bar = Start("2024-05-01T10:00:00Z");
    // Two hours at the cap must not count towards the first point after spending.
    Frame::Step(7200);
    ProfilePreferences::SetEnergy(22, true);
    CHECK(Shown(bar, "tmpEnergy") == "22/30");
    Frame::Step(1);
    CHECK(Shown(bar, "tmpEnergy") == "22/30");
    CHECK(Shown(bar, "objTime") == "05:59");
    Frame::Step(359.5);
    CHECK(Shown(bar, "tmpEnergy") == "23/30");
}

TEST_CASE("Two top bars count energy once and keep what was given silently") {
    const auto bar = Start("2024-05-01T10:00:00Z");
    const auto second = FindOn<HomeTopPanel>(*Layout::Instantiate("shell/topbar/TopBar", &Object::Root()));
    second->LoadData();
    ProfilePreferences::SetEnergy(10, true);
    Frame::Step(365);
    Frame::Step(365);
    ProfilePreferences::AddEnergy(5, false);
    Frame::Step(1);
    // 730 seconds give two points, and the five given make 17. Counting once for each bar would
    // give four points and end at 19.
    CHECK(ProfilePreferences::GetEnergy() == 17);
    CHECK(Shown(bar, "tmpEnergy") == "17/30");
    CHECK(Shown(second, "tmpEnergy") == "17/30");
}

TEST_CASE("While the time is unknown energy stays as it is stored") {
    const DateTime last(2024, 5, 1, 9, 0, 0);
    ProfilePreferences::StoreEnergy(10);
    DatetimePreferConfig::SetTimeRecovery(last);
    const auto bar = Start("");
    Frame::Step(4000);
    CHECK(Shown(bar, "tmpEnergy") == "10/30");
    CHECK(Shown(bar, "objTime") == "");
    ProfilePreferences::SetEnergy(7, true);
    Frame::Step(1);
    CHECK(ProfilePreferences::GetEnergy() == 7);
    // The old recovery time has to survive the change, as the hour since then is still owed: ten
    // points on top of 7 once the time is known.
    CHECK(DatetimePreferConfig::GetTimeRecovery() == last);

    LearnTime("2024-05-01T10:00:00Z");
    Frame::Step(0.01);
    CHECK(Shown(bar, "tmpEnergy") == "17/30");
}

TEST_CASE("Energy spent from a full bar while the time is unknown isn't paid back from the hours before") {
    RunWith("2024-05-01T02:00:00Z", 30);
    RunWith("", 10);
    // Counting from 02:00 would fill the bar again, although it was full until the points were
    // spent.
    CHECK(Shown(Start("2024-05-01T10:00:00Z"), "tmpEnergy") == "10/30");
}

TEST_CASE("Energy won while the time is unknown comes on top of what had come back") {
    RunWith("2024-05-01T05:00:00Z", 23);
    RunWith("", 28);
    const auto bar = Start("");
    ProfilePreferences::AddEnergy(2, true);
    Frame::Step(1);
    CHECK(Shown(bar, "tmpEnergy") == "30/30");
    LearnTime("2024-05-01T10:00:00Z");
    Frame::Step(0.01);
    // The five hours fill 23 up to the cap of 30, and the 5 + 2 points won meanwhile are added
    // after that, beyond the cap.
    CHECK(Shown(bar, "tmpEnergy") == "37/30");
}

TEST_CASE("A club that takes another's place has the energy that came back while it was away") {
    const auto bar = Start("2024-05-01T10:00:00Z");
    CHECK(Shown(bar, "tmpEnergy") == "30/30");
    Preferences::DeleteAll();
    Database::Execute("REPLACE INTO PlayerBuilding (ID, LEVEL) VALUES (?, 9)", TypeBuilding::Energy);
    ProfilePreferences::StoreEnergy(22);
    DatetimePreferConfig::SetTimeRecovery(DateTime(2024, 5, 1, 8, 0, 0));
    Frame::Step(1);
    // Two hours bring 20 points on top of 22, and level 9 raises the cap to 48. The bar already on
    // screen has to pick up both.
    CHECK(Shown(bar, "tmpEnergy") == "42/48");
}
