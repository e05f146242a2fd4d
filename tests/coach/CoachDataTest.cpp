#include <doctest/doctest.h>

#include <fstream>

#include "coach/CoachManagerDataManager.h"
#include "data/store/JsonDataManager.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/Storage.h"

namespace {

Ref<CoachManagerDataManager> Coach() {
    Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    return Object::Create("coach", &Object::Root())->Add<CoachManagerDataManager>();
}

}  // namespace

TEST_CASE("Coach: a style's values are its base and five for each level, and are loaded again") {
    const auto coach = Coach();
    CHECK(coach->GetListStrategy() == Ints(10));
    coach->InitDataManager();
    CHECK(coach->GetListStrategy() == Ints{5, 0, 5, 0, 0, 0, 0, 0, 0, 5});

    coach->MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType = 5;
    coach->UpdateListLevelTactic({2, 1, 0, 0, 0, 0, 0, 0, 0, 10});
    coach->GetListLevelTactic(5)[2] = 9;  // not saved
    coach->stateInit = false;
    coach->InitDataManager();
    CHECK(coach->GetListStrategy() == Ints{10, 10, 0, 5, 0, 0, 0, 5, 0, 50});
    CHECK(coach->GetListLevelTactic(1) == Ints(10));

    CHECK(coach->GetListTacticValue(0).empty());
    CHECK_THROWS(coach->GetListTacticValue(6));
    CHECK_THROWS(coach->GetListLevelTactic(-1));
    coach->InitDataOnRemove();
    CHECK(coach->GetListStrategy() == Ints{5, 0, 5, 0, 0, 0, 0, 0, 0, 5});
}

TEST_CASE("Coach: a file that is damaged or too short gives a whole coach") {
    const auto coach = Coach();
    for (const char* text : {"{", R"({"SelectedType":9,"TikiTaka":{"ListLevelTactics":[0]}})"}) {
        Storage::Commit();
        std::ofstream(Storage::Folder() / "managerType.json") << text;
        coach->stateInit = false;
        coach->InitDataManager();
        CHECK(coach->GetListStrategy() == Ints{5, 0, 5, 0, 0, 0, 0, 0, 0, 5});
        CHECK(coach->GetChosenStyle()->tactics.size() == 10);
    }
}
