/*
 * Clicks the ranked-match entry on the current screen twice and expects the sign-in text each
 * time, so the first click must leave a screen with that entry current.
 */
#include <doctest/doctest.h>

#include "shell/screens/ScreenManager.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/RichClub.h"
#include "ui/Button.h"

TEST_CASE("A guest who only lacks the sign-in for ranked matches comes to the account's page") {
    StartRich();
    for (int times = 0; times < 2; times++) {
        ScreenManager::Instance->Current()->object().FindChild("RankingModeScreen")->Find<Button>()->Click();
        Pass(0.5);
        CHECK(Sees("Sign in to keep your club in the cloud and carry on with it on another device."));
    }
}
