/*
 * Tests what a saved game plan rests on: the dates stamped from the clock, and the stored deck,
 * which is read as copies and takes new ratings in one batch.
 */
#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "scene/Object.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/DeckPrefers.h"
#include "state/session/DeckRatings.h"
#include "state/session/PrepareDataImpl.h"
#include "tests/fixtures/Squad.h"

TEST_CASE("A new game stamps its dates") {
    Object::Create("clock", &Object::Root())->Add<CustomTimeManager>();
    // At 22:00 two hours are left, 7,200 seconds; on the last day of January one second less is
    // expected. With two days added, the first case gives 180,000,000 milliseconds.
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
    // The exception comes out of the batch and the 99 is dropped, so the next batch starts from
    // 60.
    CHECK_THROWS(DeckRatings::Together([] {
        DeckPrefers::UpdateFootballer(1, 99);
        throw std::runtime_error("the disk is full");
    }));
    DeckRatings::Together([&] {
        DeckPrefers::UpdateFootballer(2, 70);
        DeckPrefers::UpdateFootballer(2, 71);
        // Inside the batch a reading still has the old ratings. Afterwards the last of the two
        // updates counts, 71.
        CHECK(ratings() == std::pair(60, 61));
    });
    CHECK(ratings() == std::pair(60, 71));
}
