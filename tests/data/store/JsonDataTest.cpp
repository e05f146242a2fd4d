#include <doctest/doctest.h>

#include <fstream>

#include "data/store/JsonDataManager.h"

namespace {
struct Season {
    int day = 0;
    std::vector<int> results;
    RECORD(Season, day, results)
};
}  // namespace

TEST_CASE("Each feature saves and loads its own JSON file") {
    const auto manager = Object::Create("json", &Object::Root())->Add<JsonDataManager>();
    CHECK_FALSE(manager->CheckExistFile(TypeJsonData::ManagerType));
    CHECK_THROWS_WITH(manager->LoadDataJsonFileByType<Season>(TypeJsonData::ManagerType), "./managerType.json does not exist!");
    manager->SaveDataJsonFileByType(Season{1, {1, 2, 3}}, TypeJsonData::ManagerType);
    manager->SaveDataJsonFileByType(std::make_shared<Season>(Season{2, {}}), TypeJsonData::ManagerType);
    manager->SaveDataJsonFileByType(std::shared_ptr<Season>(), TypeJsonData::ManagerType);
    CHECK(manager->LoadDataJsonFileByType<Season>(TypeJsonData::ManagerType)->day == 2);

    std::ofstream("managerType.json") << "{\"day\": 3,";
    CHECK_THROWS(manager->LoadDataJsonFileByType<Season>(TypeJsonData::ManagerType));
    CHECK_FALSE(manager->CheckExistFile(TypeJsonData::ManagerType));

    manager->SaveDataJsonFileByType(Season{4, {}}, TypeJsonData::LeagueResult);
    manager->DeleteAllJsonData();
    CHECK_FALSE(manager->CheckExistFile(TypeJsonData::LeagueResult));
}

TEST_CASE("No JSON file is written outside the folder of the save") {
    std::filesystem::create_directory("save");
    std::filesystem::current_path("save");
    const auto manager = Object::Create("json", &Object::Root())->Add<JsonDataManager>();
    for (const char* path : {"/../stolen.json", "../stolen.json", "/a/../../stolen.json"}) manager->SaveDataForFirebase(Season(), path);
    CHECK_FALSE(std::filesystem::exists("../stolen.json"));
    manager->SaveDataForFirebase(Season(), "/kept.json");
    CHECK(std::filesystem::exists("kept.json"));
}
