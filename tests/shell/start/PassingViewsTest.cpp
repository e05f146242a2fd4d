// What a player sees only for a moment, or when something has gone wrong.
#include <doctest/doctest.h>

#include "base/Numbers.h"
#include "shell/widgets/TopPanel.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"
#include "ui/Layout.h"

// LookAt answers with text, and only an empty answer passes, so a failed check prints what it had
// to say. The splash is destroyed before ShowLoading so that it can't appear in the second view.
TEST_CASE("Passing views: the splash, and the cover that stays while something is loaded") {
    StartOnTheHub();
    const auto splash = Layout::Instantiate("shell/start/SplashScreen", &Object::Root());
    CHECK(LookAt("splash") == "");
    splash->Destroy();
    ScreenManager::Instance->ShowLoading();
    Pass(1);
    CHECK(LookAt("loading") == "");
}

TEST_CASE("Passing views: the plain wallet shows coins and gems") {
    StartOnTheHub();
    FinancePreferConfig::SetGemBudget(1234, false);
    const auto wallet = Layout::Instantiate("shell/widgets/TopPanel", &Object::Root());
    // The amount was stored with false, so the panel is told to read it here, before its text is
    // checked.
    wallet->Find<TopPanel>()->UpdateFinance();
    CHECK(TextOf(*wallet, "tmpGemBuget") == " " + N0(1234));
    CHECK(LookAt("plain-wallet", *wallet) == "");
}

TEST_CASE("Passing views: the start tells of a save that was moved aside") {
    // The unreadable save must be on disk before the scene loads. The temporary stream closes at
    // the end of this statement, which flushes all 5000 bytes.
    std::ofstream(Storage::Folder() / "game.bytes") << std::string(5000, 'x');
    Scenes::Load("LoginScene");
    Pass(5);
    REQUIRE(Object::Root().FindChild("movedAside")->IsActiveInTree());
    CHECK(LookAt("save-damaged") == "");
}
