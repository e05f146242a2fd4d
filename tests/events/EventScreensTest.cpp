#include <doctest/doctest.h>

#include "events/chapter/ChapterEventLogic.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Journey.h"

static void StartAtLevel25(int year) {
    Clock::Set(DateTime(year, 12, 20, 12));
    StartOnTheHub();
    PassMatchTutorials();
    ProfilePreferences::SetPlayerLevel({25, 0}, false);
    ScreenManager::Instance->HideAll();
    EndMatchesAt({3});
    Pass(0.5);
}

static void PlayFormation(int index) {
    DeckData deck = DeckPrefers::GetDeckData(1).value();
    deck.formationIndex = index;
    DeckPrefers::SaveDeckData(deck, 1);
}

TEST_CASE("Events: the Christmas road, its quests and its shop") {
    StartAtLevel25(2024);
    PlayerPreferConfigNew::SetChrismasMAIN(4);
    PlayFormation(1);
    CHECK(PlayJourney("events") == "");
}

TEST_CASE("Events: a match of the road, the gift after it, and a player of the shop") {
    StartAtLevel25(2024);
    PlayerPreferConfigNew::SetChrismasMAIN(4);
    Reward{.winterPoints = 14, .winterExchange = 8000 - 180 - 200}.Pay();  // the two nodes pay the rest
    PlayFormation(0);
    CHECK(PlayJourney("events-match") == "");
    CHECK(PlayerPreferConfigNew::GetChrismasMAIN() == 6);
    CHECK(PlayerPreferConfigNew::GetLimitPlayer_Event() == Ints{0, 1});
}

TEST_CASE("Events: the end of the New Year roads") {
    StartAtLevel25(2025);
    PlayerPreferConfigNew::SetNewYearMAIN1(21);
    PlayerPreferConfigNew::SetNewYearMAIN2(18);
    PlayerPreferConfigNew::SetNewYearSIDE(4);
    CHECK(PlayJourney("events-new-year") == "");
    CHECK(PlayerPreferConfigNew::GetClaimRewardEndMatch() == Ints{0, 1});
}

TEST_CASE("Events: a chapter match and its reward") {
    StartAtLevel25(2024);
    CHECK(PlayJourney("events-chapter") == "");
    CHECK(ChapterEventLogic::MatchAt(0).CLAIM == 1);
}

TEST_CASE("Events: a European card") {
    StartAtLevel25(2024);
    Wallet::Add(RewardKind::Gems, 250 - Wallet::Held(RewardKind::Gems));
    CHECK(PlayJourney("events-european") == "");
    CHECK(Wallet::Held(RewardKind::Gems) == 50);
}
