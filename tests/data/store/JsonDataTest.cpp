/*
 * Checks that JSON files are saved together with the database rows, so that a claim noted in a
 * file and the coins paid for it can't come apart. ClaimNextDay writes both in one Transaction,
 * and Claimed and Paid read them back as numbers of days, which must be equal after an exception,
 * a restart or a kill. Other tests cover broken files, paths that lead out of the save's folder,
 * and when a file reaches the disk. Json::Load reads the file itself, while Claimed asks the
 * service, which can be ahead of it.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "data/store/JsonDataManager.h"
#include "scene/Frame.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "tests/storage/KillTest.h"

namespace {
struct Season {
    int day = 0;
    std::vector<int> results;
    RECORD(Season, day, results)
};

JsonDataService files;
// A missing file counts as day 0, so the first claim needs no special case.
int Claimed() { return files.CheckExistFile("/claims.json") ? files.LoadData<Season>("/claims.json")->day : 0; }
// Each claim pays 100 coins, so 300 coins stand for three days.
int Paid() { return FinancePreferConfig::LoadCoinBuget() / 100; }

void ClaimNextDay(const std::function<void()>& between = [] {}) {
    Transaction transaction;
    files.SaveData("/claims.json", Season{Claimed() + 1, {}});
    // Runs when the file is saved but the coins aren't paid yet. If it throws, Commit is never
    // reached and the file's change is undone as well.
    between();
    FinancePreferConfig::AddSubCoinBudget(100);
    transaction.Commit();
}
}  // namespace

TEST_CASE("Each feature saves and loads its own JSON file") {
    const auto manager = Object::Create("json", &Object::Root())->Add<JsonDataManager>();
    CHECK_FALSE(manager->CheckExistFile(TypeJsonData::ManagerType));
    CHECK_THROWS_WITH(manager->LoadDataJsonFileByType<Season>(TypeJsonData::ManagerType), "./managerType.json does not exist!");
    manager->SaveDataJsonFileByType(Season{1, {1, 2, 3}}, TypeJsonData::ManagerType);
    manager->SaveDataJsonFileByType(std::make_shared<Season>(Season{2, {}}), TypeJsonData::ManagerType);
    // A null pointer must leave the file alone: the day read below is still the 2 saved before it.
    manager->SaveDataJsonFileByType(std::shared_ptr<Season>(), TypeJsonData::ManagerType);
    CHECK(manager->LoadDataJsonFileByType<Season>(TypeJsonData::ManagerType)->day == 2);

    // Writes what is waiting to the disk first, so that the broken text below isn't replaced by a
    // later write.
    Storage::Commit();
    std::ofstream("managerType.json") << "{\"day\": 3,";
    CHECK_THROWS(manager->LoadDataJsonFileByType<Season>(TypeJsonData::ManagerType));
    // After the failed load the file counts as missing, so a feature that asks first can start
    // afresh.
    CHECK_FALSE(manager->CheckExistFile(TypeJsonData::ManagerType));

    manager->SaveDataJsonFileByType(Season{4, {}}, TypeJsonData::LeagueResult);
    manager->DeleteAllJsonData();
    CHECK_FALSE(manager->CheckExistFile(TypeJsonData::LeagueResult));
}

TEST_CASE("No JSON file is written outside the folder of the save") {
    std::filesystem::create_directory("save");
    // Works one folder deeper, so that a file that got out would land in the test's own folder,
    // where it can be looked for.
    std::filesystem::current_path("save");
    const auto manager = Object::Create("json", &Object::Root())->Add<JsonDataManager>();
    for (const char* path : {"/../stolen.json", "../stolen.json", "/a/../../stolen.json"}) manager->SaveDataForFirebase(Season(), path);
    manager->SaveDataForFirebase(Season(), "/kept.json");
    Storage::Commit();
    CHECK_FALSE(std::filesystem::exists("../stolen.json"));
    CHECK(std::filesystem::exists("kept.json"));
}

TEST_CASE("A claim in a JSON file is undone with its Transaction") {
    for (const int day : {0, 1}) {  // without a file and with one
        CHECK_THROWS(ClaimNextDay([] { throw std::runtime_error("no such reward"); }));
        {
            // Leaving the block without Commit takes the deletion back. Inside it the file is
            // already gone for the reader.
            const Transaction undone;
            files.DeleteFile("/claims.json");
            CHECK(Claimed() == 0);
        }
        // Closing first means that the values below come from what was stored, not from memory.
        Storage::Close();
        CHECK(Claimed() == day);
        CHECK(Paid() == day);
        ClaimNextDay();
        CHECK(Claimed() == day + 1);
        Storage::Commit();
        CHECK(Json::Load<Season>("claims.json")->day == day + 1);
    }
    files.DeleteFile("/claims.json");
    Storage::Commit();
    CHECK_FALSE(std::filesystem::exists("claims.json"));
}

TEST_CASE("A claim in a JSON file and its reward never part when the program is killed") {
    const auto claim = [](const std::function<void()>& begin) {
        for (bool isFirst = true;; isFirst = false) {
            ClaimNextDay();
            Storage::CommitFrame();
            // The kill may come only after the first claim has been committed, so each round adds
            // at least one day. The final check of 25 days for 25 rounds depends on this.
            if (isFirst) begin();
            if (Claimed() % 3 == 0) Storage::Commit();  // some kills come while the file is written
        }
    };
    int days = 0;
    KillAndCheck(25, 30, claim, [&] {
        Storage::SetFolder(".");
        days = Json::Load<Season>("claims.json")->day;  // the start has caught up with the file
        CHECK(days == Paid());
        CHECK(days == Claimed());
        Storage::Close();
    });
    CHECK(days >= 25);
}

TEST_CASE("No moving picture waits for the disk: a JSON file is written once it is still, or after five seconds") {
    const auto secondsUntilWritten = [](const std::function<void()>& beforeFrame) {
        ClaimNextDay();
        const double claimed = Frame::RealNow();
        // Steps in tenths of a second until the file on the disk has caught up with the claim. It
        // gives up after ten seconds, so that a file that is never written fails the test instead
        // of hanging it.
        do {
            beforeFrame();
            Frame::Step(0.1);
        } while (Json::Load<Season>("claims.json")->day != Claimed() && Frame::RealNow() < claimed + 10);
        return Frame::RealNow() - claimed;
    };
    // The loop reads the file at once, so a first version of it has to be on the disk.
    ClaimNextDay();
    Storage::Commit();
    // Redrawing before each frame keeps the picture moving, so the file waits for the full five
    // seconds and is seen one step of 0.1 later.
    CHECK(secondsUntilWritten(Frame::Redraw) == doctest::Approx(5.1));
    CHECK(secondsUntilWritten([] {}) < 0.8);
}

TEST_CASE("A JSON file that can't be written is kept with the rows until it can") {
    // A folder with the name of the temporary file blocks the write. Closing must then keep the
    // claim with the rows, and opening the save again writes it out.
    std::filesystem::create_directory("claims.json.new");
    ClaimNextDay();
    Storage::Close();
    CHECK(Claimed() == 1);
    std::filesystem::remove("claims.json.new");
    Storage::SetFolder(".");
    CHECK(Json::Load<Season>("claims.json")->day == 1);
}
