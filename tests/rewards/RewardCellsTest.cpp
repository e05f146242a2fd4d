/*
 * Checks how a reward cell shows its icon and count, what a tap on it opens, and where the
 * explaining bubble is placed. Most cases make a single cell under the root object and give it one
 * reward after another, so they also show that nothing of the former reward is left behind. The
 * last two cases go further: one plays a journey over a page of cells, bars and price buttons, the
 * other samples the texts that appear when whole rewards are shown.
 */
#include "base/Texts.h"
#include "onboarding/FirstRun.h"
#include "players/details/PlayerInfoPopup.h"
#include "rewards/shown/ItemRank.h"
#include "rewards/shown/PopupInfoXp.h"
#include "rewards/shown/RewardCells.h"
#include "shell/screens/ScreenManager.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"
#include "ui/Button.h"

namespace {
using enum RewardKind;

// Compares pictures by their asset name, so a wrong icon is found without looking at pixels.
std::string Shows(const Object& object, const char* field) { return object.FindChild(field)->Find<Image>()->GetPicture().Name(); }
// Gives an empty reference both when no bubble exists yet and when it exists but is hidden, so
// callers can test the result as a yes or no.
Ref<Object> OpenBubble() {
    const auto bubble = Object::Root().FindBelow<PopupInfoXp>();
    return bubble && bubble->IsActive() ? Ref<Object>(bubble->object()) : Ref<Object>();
}
Ref<ItemRank> MakeCell() { return Template::Load("rewards/shown/RewardCell").Make<ItemRank>(&Object::Root()); }
}  // namespace

TEST_CASE("Reward cell: counts are grouped where they are whole numbers") {
    const auto cell = MakeCell();
    // Only whole numbers are grouped: blanks and a plus sign fall away, and 1500 becomes x1,500.
    // Text that is no plain number, such as 20-40 or an already grouped 1,500, is only given the
    // x, and an empty count stays empty instead of becoming x0.
    for (const auto& [count, shown] : std::map<std::string, std::string>{{"1500", "x1,500"},
                                                                         {" +1500 ", "x1,500"},
                                                                         {"0", "x0"},
                                                                         {"-5", "x-5"},
                                                                         {"12.5", "x12.5"},
                                                                         {"1,500", "x1,500"},
                                                                         {"20-40", "x20-40"},
                                                                         {"", ""}}) {
        cell->SetReward(Coins, count);
        CHECK(TextOf(cell->object(), "tmpCount") == shown);
    }
    cell->SetMatchReward(7, 1500);  // by the codes after a match
    CHECK(Shows(cell->object(), "imgReward") == "icons/tactic-book");
    CHECK(TextOf(cell->object(), "tmpCount") == "x1,500");
}

TEST_CASE("Reward cell: a tap explains the kind that it was given last") {
    // These payments and the level are what the bubble has to report. The cells below all get a
    // count of 1, so the 200 of DF and the 3 of Silver can come only from what the manager holds,
    // and the 20 in 20/75 is the second number of PlayerLevel.
    Reward{.gk = 1000, .df = 200, .silver = 3}.Pay();
    LocalCachingHome::PlayerLevel = {3, 20};
    const auto cell = MakeCell();
    struct Case {
        RewardKind kind;
        const char *icon, *title, *amount;
    };
    for (const Case& c : {Case{DF, "xp-defender", "DF EXP", "200"},
                          {AllExp, "xp-all", "EXP", "1,250"},
                          {ManagerExp, "xp-manager", "Manager EXP", "20/75"},
                          {Silver, "contract-silver", "Silver contract", "3"},
                          {RandomCoins, "coin", "Random coins", "1"},
                          {WinterPoints, "winter-point", "Winter points", "  "},
                          {Energy, "energy", "Energy", "30"}}) {
        cell->SetReward(c.kind, 1);
        TapOn(cell->object());
        REQUIRE(OpenBubble());
        CHECK(Shows(cell->object(), "imgReward") == std::string("icons/") + c.icon);
        CHECK(Shows(*OpenBubble(), "imgXp") == std::string("icons/") + c.icon);
        CHECK(TextOf(*OpenBubble(), "tmpTitle") == c.title);
        CHECK(TextOf(*OpenBubble(), "tmpCounting") == c.amount);
        TapOn(cell->object());
        CHECK(OpenBubble());  // the second of two taps doesn't close what the first one opened
        // The tap that closes has to come a moment later than the one that opened, so the pause is
        // needed here. It also leaves the bubble closed for the next kind in the table.
        Pass(0.3);
        TapOn(cell->object());
        CHECK_FALSE(OpenBubble());
    }
    // Gems and PassExp, set with a third argument, open no bubble at a tap.
    for (const auto& [kind, route] : {std::pair{Gems, 10}, {PassExp, 1}}) {
        cell->SetReward(kind, 1, route);
        TapOn(cell->object());
        CHECK_FALSE(OpenBubble());
    }
}

TEST_CASE("Reward cell: a tap shows the player whom it offers") {
    StartOnTheHub();
    const auto cell = MakeCell();
    cell->SetReward(Player, FirstRun::captains.front());
    TapOn(cell->object());
    const auto details = Object::Root().FindBelow<PlayerInfoPopup>();
    REQUIRE(details);
    CHECK(TextOf(details->object(), "tmpPlayerName") == "Arthur Batatais");
    Pass(0.5);
    Touches::Back();
    Pass(0.5);
    CHECK_FALSE(details->IsActive());
    // The same cell now offers coins. If it still remembered the captain, this tap would open his
    // details again.
    cell->SetReward(Coins, 1);
    TapOn(cell->object());
    CHECK_FALSE(details->IsActive());
}

TEST_CASE("Reward cell: the bubble stays on the canvas and clear of its cell, in every language") {
    const auto cell = MakeCell();
    cell->SetReward(RandomCoins, 1);
    for (int language = 0; language < std::ssize(Texts::languages); language++)
        for (const Vec2 place : {Vec2{-870, 450}, {870, -450}, {0, 150}, {400, -150}}) {
            // The language is chosen before the bubble is shown, as its texts, and with them
            // perhaps its size, depend on it.
            Texts::Select(language);
            cell->rect().SetWorldPosition(place);
            cell->ShowInfo();
            Pass(0.3);
            const Rectangle& bubble = OpenBubble()->FindChild("bubble")->rect;
            const Vec2 middle = bubble.WorldPosition(), half = bubble.Size() * 0.5f;
            // The canvas is 1920 by 1080 with its origin in the middle, hence 960 and 540. At x =
            // 870 only 90 are left to the edge, so a bubble with more than that on each side of
            // its middle must be moved inwards.
            CHECK(std::abs(middle.x) + half.x <= 960);
            CHECK(std::abs(middle.y) + half.y <= 540);
            // Measured between the middles: half the bubble's height and another 88 above or below
            // the cell's middle.
            CHECK(std::abs(middle.y - place.y) >= half.y + 88);
        }
}

TEST_CASE("Reward cell: the gallery of cells, bubble, bar and price buttons") {
    StartOnTheHub();
    FinancePreferConfig::StoreCoins(1250000);
    // The page lies beside the tests and not among the assets, so its path is found from the
    // assets' parent folder. The canonical call throws if that folder doesn't exist.
    const auto file = std::filesystem::canonical(Assets::Folder()).parent_path() / "tests/rewards/gallery.xml";
    const auto page = Layout::Instantiate(file.string(), ScreenManager::Instance->object().Parent());
    // These numbers are matched to the fields of Reward by position, so a field inserted there
    // would shift them. The next reward names its fields and doesn't depend on that, except for
    // their order.
    page->FindChild("onPanel")->Find<RewardCells>()->Show({12500, 50, 300, 300, 300, 300, 10, 5, 2, 1, 20});
    page->FindChild("onPaper")->Find<RewardCells>()->Show({.exp = 40,
                                                           .tacticBooks = 2,
                                                           .bond = 15,
                                                           .winterPoints = 5,
                                                           .winterExchange = 9,
                                                           .rankingTickets = 1,
                                                           .passExp = 30,
                                                           .players = {3457}},
                                                          true);
    page->FindChild("cornerCell")->Find<ItemRank>()->SetReward(RandomCoins, "200-400");
    page->FindChild("cheap")->Find<IButtonToFinanceImpl>()->SetOffer({.price = Price::Coins(1500), .reward = {.mf = 500}});
    page->FindChild("dear")->Find<IButtonToFinanceImpl>()->SetOffer({.price = Price::Gems(999)});
    page->FindChild("free")->Find<IButtonToFinanceImpl>()->SetOffer({.reward = {.gems = 5}});
    // An empty answer means that the journey met with no complaint; otherwise the text appears in
    // the failed check.
    CHECK(PlayJourney("rewards/reward-cells") == "");
}

TEST_CASE("Reward cell: showing a reward pays nothing, and a second one takes its place") {
    StartWith(0);
    // Read before anything is shown, so that the 70 coins of the first reward would be noticed if
    // showing them paid them.
    const int coins = FinancePreferConfig::LoadCoinBuget();
    Reward{.coins = 70, .gems = 1, .bond = 1}.Show();
    Reward{.energy = 5, .tacticBooks = 2}.Show();
    std::set<std::string> shown;
    // The texts come and go, so they are sampled every 0.3 seconds from the start up to 2.1
    // seconds. The set keeps each text once, however many samples saw it, and would also keep any
    // text of the first reward that came through.
    for (int i = 0; i < 8; i++) {
        std::vector<Ref<Text>> texts;
        Object::Root().FindAll(texts);
        for (const auto& text : texts)
            if (text->object().name == "txtNumberReward") shown.insert(text->GetText());
        Pass(0.3);
    }
    CHECK(shown == std::set<std::string>{" Energy x5", " Tactic books x2"});
    CHECK(FinancePreferConfig::LoadCoinBuget() == coins);
}
