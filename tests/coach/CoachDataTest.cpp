/*
 * Checks the coach's numbers without his screens: how styles are stored and repaired, which step
 * comes next, and what the whole way costs. Each test that needs the stored record builds a fresh
 * coach first. Clearing stateInit before InitDataManager makes him load again, which shows what
 * really reached the file. The costs are checked by upgrading until nothing more can be bought and
 * counting what is left.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "coach/CoachManagerDataManager.h"
#include "coach/negotiation/NegotiateLogic.h"
#include "coach/style/StyleLogic.h"
#include "data/store/JsonDataManager.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "tests/fixtures/GameData.h"

namespace {

// The manager of the files comes first, since the coach loads and saves his record as JSON.
Ref<CoachManagerDataManager> NewCoach() {
    Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    return Object::Create("coach", &Object::Root())->Add<CoachManagerDataManager>();
}

}  // namespace

TEST_CASE("Coach: a style's values are its base and five for each level, and are loaded again") {
    const auto coach = NewCoach();
    // Until the first InitDataManager the values are ten zeros; after it they are the base of the
    // style that is chosen by default.
    CHECK(coach->GetListStrategy() == Ints(10));
    coach->InitDataManager();
    CHECK(coach->GetListStrategy() == Ints{5, 0, 5, 0, 0, 0, 0, 0, 0, 5});

    coach->MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType = 5;
    // Level 2 adds 10 to the first value and level 10 adds 50 to the last. The second has a base
    // of 5 and one level, which also makes 10.
    coach->UpdateListLevelTactic({2, 1, 0, 0, 0, 0, 0, 0, 0, 10});
    // Changes the list in memory only. The third value is 0 after loading, so the 9 is gone.
    coach->GetListLevelTactic(5)[2] = 9;  // not saved
    coach->stateInit = false;
    coach->InitDataManager();
    CHECK(coach->GetListStrategy() == Ints{10, 10, 0, 5, 0, 0, 0, 5, 0, 50});
    CHECK(coach->GetListLevelTactic(1) == Ints(10));

    // Type 0 gives an empty list, while types outside the range throw.
    CHECK(coach->GetListTacticValue(0).empty());
    CHECK_THROWS(coach->GetListTacticValue(6));
    CHECK_THROWS(coach->GetListLevelTactic(-1));
    coach->InitDataOnRemove();
    CHECK(coach->GetListStrategy() == Ints{5, 0, 5, 0, 0, 0, 0, 0, 0, 5});
}

TEST_CASE("Coach: a file that is damaged or too short gives a whole coach") {
    const auto coach = NewCoach();
    // The first text breaks off and can't be read. The second can, but it names a style that
    // doesn't exist and has one level instead of ten. Both must end in the default values.
    for (const char* text : {"{", R"({"SelectedType":9,"TikiTaka":{"ListLevelTactics":[0]}})"}) {
        Storage::Commit();
        std::ofstream(Storage::Folder() / "managerType.json") << text;
        coach->stateInit = false;
        coach->InitDataManager();
        CHECK(coach->GetListStrategy() == Ints{5, 0, 5, 0, 0, 0, 0, 0, 0, 5});
        CHECK(coach->GetChosenStyle()->tactics.size() == 10);
    }
}

TEST_CASE("Coach: the next step is the first node behind, then the style's level") {
    using Step = StyleLogic::Step;
    // A node is behind while it isn't above the style's level. At level 2 the first four nodes
    // stand at 3, so node 4 is next; with all ten at 3 it is the level's turn. Node 10 stands for
    // no node.
    const struct {
        int level;
        Ints nodes;
        Step::Kind kind;
        int node, price;
    } cases[]{{0, Ints(10, 0), Step::Node, 0, 10},
              {2, {3, 3, 3, 3, 2, 2, 2, 2, 2, 2}, Step::Node, 4, 40},
              {2, Ints(10, 3), Step::Level, 10, 20000},
              {9, Ints(10, 9), Step::Node, 0, 75},
              {9, Ints(10, 10), Step::Top, 10, 300}};
    for (const auto& c : cases) {
        const Step step = StyleLogic::NextStep({c.level, c.nodes});
        CHECK(std::tuple(step.kind, step.node, step.price.amount) == std::tuple(c.kind, c.node, c.price));
    }
}

TEST_CASE("Coach: a whole style costs 7,870 books and 270,000 coins") {
    GameData data;
    const auto coach = NewCoach();
    coach->InitDataManager();
    // One book less than the cheapest step costs, so the dot stays dark and nothing is bought.
    FinancePreferConfig::SetTacticBook(9);
    CHECK_FALSE(Dots::IsLit("CoachManagerScreen"));
    CHECK_FALSE(StyleLogic::Upgrade());
    FinancePreferConfig::SetTacticBook(7870 + 500);
    FinancePreferConfig::StoreCoins(9999);
    CHECK(Dots::IsLit("CoachManagerScreen"));
    while (StyleLogic::Upgrade()) continue;
    // The nodes take 155 books before a level asks for more than the 9,999 coins. The other 7,715
    // follow once there are coins, which makes 7,870.
    CHECK(FinancePreferConfig::GetTacticBook() == 7870 + 500 - 155);
    FinancePreferConfig::StoreCoins(270000 + 60000);
    while (StyleLogic::Upgrade()) continue;
    CHECK(FinancePreferConfig::GetTacticBook() == 500);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 60000);
    // Books and coins are left over, but there is nothing more to buy, so the dot must be dark.
    CHECK_FALSE(Dots::IsLit("CoachManagerScreen"));
    coach->stateInit = false;
    coach->InitDataManager();
    // Ten levels add 50 to each base of 5 or 0.
    CHECK(coach->GetListStrategy() == Ints{55, 50, 55, 50, 50, 50, 50, 50, 50, 55});
}

TEST_CASE("Coach: a record from elsewhere is brought into range when it is saved") {
    const auto coach = NewCoach();
    coach->InitDataManager();
    // The 44 is cut to level 9, the 99 to 10, which gives 55, and the -3 is raised to 0. The
    // missing nodes are filled up with zeros.
    coach->MANAGER_STYLE_MODEL_SAVE_LOAD = {0, {44}, {1, {99, -3}}, {}, {}, {}, {}};
    coach->SaveCoachManagerData();
    CHECK(StyleLogic::Level(1) == 9);
    CHECK(coach->GetListStrategy() == Ints{55, 0, 5, 0, 0, 0, 0, 0, 0, 5});
}

TEST_CASE("Coach: negotiation levels are bought with tomes, up to ten") {
    using enum NegotiatePositionEnum;
    FinancePreferConfig::SetTome(99);
    CHECK_FALSE(NegotiateLogic::Upgrade(Mf));
    // The 2,000 tomes left over show that the loop ends at level 10 and not for lack of tomes.
    FinancePreferConfig::SetTome(3500 + 2000);
    while (NegotiateLogic::Upgrade(Mf)) continue;
    CHECK(FinancePreferConfig::GetTome() == 2000);
    CHECK(Json::Write(NegotiateLogic::GetNegotiateLevel()) == R"({"LevelFw":1,"LevelDf":1,"LevelMf":10,"LevelGk":1})");
}
