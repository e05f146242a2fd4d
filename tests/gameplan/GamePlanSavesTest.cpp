#include <doctest/doctest.h>

#include "data/store/DatabaseManager.h"
#include "gameplan/SaveObjectImpl.h"
#include "gameplan/UIDataManager.h"
#include "scene/Frame.h"
#include "scene/Object.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/DeckPrefers.h"
#include "state/session/DeckRatings.h"
#include "state/session/GamePlanEventManager.h"
#include "state/session/PrepareDataImpl.h"
#include "tests/fixtures/Squad.h"

TEST_CASE("The game plan's records are saved and held") {
    const Ref<Object> scene = Object::Create("Scene", &Object::Root());
    const auto hub = scene->Add<GamePlanEventManager>();
    std::vector<int> told;
    const auto tell = [&](const Formation& formation) { told.push_back(formation.FORMATIONINDEX); };
    hub->OnUpdateFormation.Add(tell);
    hub->OnLoadFormation.Add(tell);

    CHECK_FALSE(LoadObjectImpl().LoadFormationPrefers());
    SaveObjectImpl().InitFirstLoad();
    SaveObjectImpl().SaveByIndexFormation("FORMATIONINDEX", 3);
    CHECK(UIDataManager::formation->FORMATIONINDEX == 3);
    UIDataManager::formation->FORMATIONINDEX = 7;  // listeners get what was held, not what is read
    CHECK(LoadObjectImpl().LoadFormationPrefers()->FORMATIONINDEX == 3);
    REQUIRE(told.size() == 2);
    CHECK(told[0] == 3);
    CHECK(told[1] == 7);

    SaveObjectImpl().SaveByIndexPlayerRoles("CAPTAIN", 12);
    SaveObjectImpl().SaveByIndexInstructions("ATTACK", 2);
    CHECK(LoadObjectImpl().loadPlayerRolesPrefers()->CAPTAIN == 12);
    CHECK(LoadObjectImpl().LoadInstructionPrefers()->ATTACK == 2);

    // A chosen tactic slot takes their place.
    Database::CreateTable<Tactics>();
    Database::Insert(Tactics{4, "", "", 9});
    Preferences::SetInt("Football_TacticsIndex", 4);
    scene->Add<UIDataManager>();
    Frame::Step(0.02);
    CHECK(UIDataManager::formation->FORMATIONINDEX == 9);
    CHECK(LoadObjectImpl().LoadFormationPrefers()->FORMATIONINDEX == 9);
    CHECK(UIDataManager::Instance->GetTacticData().FORMATIONINDEX == 9);
}

TEST_CASE("A new game stamps its dates") {
    Object::Create("clock", &Object::Root())->Add<CustomTimeManager>();
    for (const auto& [day, seconds] : {std::pair{30, 7200}, {31, 7199}}) {
        Clock::SetZone("+00:00");
        Clock::Set(DateTime(2024, 1, day, 22, 0, 0, DateTime::Kind::Utc));
        App::Focus(true);  // asks for the time
        Frame::Step(0);
        PrepareDataImpl().PrepareDateTime();
        CHECK(Preferences::GetInt("TimeLine") == (seconds + 172800) * 1000);
        CHECK(DatetimePreferConfig::GetLeagueDay() - DatetimePreferConfig::GetRankingDay() == TimeSpan::FromDays(1));
    }
}

TEST_CASE("Game plan: every reading of the deck has players of its own, and ratings reach it together or not at all") {
    DeckPrefers::SaveDeckData({{Squad::Player(1, 60)}, {Squad::Player(2, 61)}, {}, {}});
    const auto ratings = [] {
        const DeckData deck = DeckPrefers::GetDeckData().value();
        return std::pair(deck.ListMain[0]->_attribute, deck.ListSub[0]->_attribute);
    };
    DeckPrefers::GetDeckData()->ListMain[0]->_attribute = 1;
    CHECK(ratings() == std::pair(60, 61));
    CHECK_THROWS(DeckRatings::Together([] {
        DeckPrefers::UpdateFootballer(1, 99);
        throw std::runtime_error("the disk is full");
    }));
    DeckRatings::Together([&] {
        DeckPrefers::UpdateFootballer(2, 70);
        DeckPrefers::UpdateFootballer(2, 71);
        CHECK(ratings() == std::pair(60, 61));
    });
    CHECK(ratings() == std::pair(60, 71));
}
