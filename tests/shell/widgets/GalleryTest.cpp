/*
 * Plays the shared widgets together in one layout: a long table of club rows, a countdown and an
 * exchange panel. WidgetGallery fills them on creation and its handlers open the panel and buy
 * what it shows. The tests then drive it by a recorded journey, or reach into its fields directly.
 */
#include <doctest/doctest.h>

#include "shell/frames/ClubRow.h"
#include "shell/frames/ExchangePanel.h"
#include "shell/widgets/Countdown.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/lists/LongList.h"

// The three Refs are used in OnCreate without a check, so the layout has to fill them beforehand.
// Confirm builds the purchase from the panel's current total and amount, and leaves the panel open
// when Buy refuses.
struct WidgetGallery : Component {
    void OnCreate() override {
        table->Show<ClubRow>(400, [](ClubRow& row, int i) {
            row.Show({.place = i + 1,
                      .club = i + 1,
                      .name = "Club " + std::to_string(i + 1),
                      .nation = std::to_string(i % 200 + 1),
                      .figures = {"38", std::to_string(1400 - i)},
                      .isOwn = i == 4});
        });
        timeLeft->StartIn(TimeSpan::FromHours(53));
    }
    void Offer() { exchange->Open({.each = Price::Gems(80), .most = 9, .start = 9, .kind = RewardKind::Standard}); }
    void Confirm() {
        if (Buy({.price = exchange->Total(), .reward = Reward::Of(RewardKind::Standard, exchange->Amount())})) exchange->Close();
    }

    Ref<LongList> table;
    Ref<Countdown> timeLeft;
    Ref<ExchangePanel> exchange;
    REFLECTED
};
COMPONENT(WidgetGallery, Component, FIELDS(table, timeLeft, exchange) HANDLERS(Offer, Confirm))

static Ref<WidgetGallery> OpenGallery() {
    StartWith(0);
    // Adds the difference, which may be negative, so that the purse holds exactly 500 gems.
    Wallet::Add(RewardKind::Gems, 500 - Wallet::Held(RewardKind::Gems));
    const auto file = std::filesystem::canonical(Assets::Folder()).parent_path() / "tests/shell/widgets/gallery.xml";
    CHECK(Layout::Check(file.string()) == std::vector<std::string>{});
    return Layout::Instantiate(file.string(), &Object::Root())->Find<WidgetGallery>();
}

TEST_CASE("Widgets: the gallery is played, and an exchange costs what it shows") {
    OpenGallery();
    const int tickets = Wallet::Held(RewardKind::Standard);
    CHECK(PlayJourney("shell/widgets") == "");
    // Six at 80 gems cost 480 of the 500, which leaves 20.
    CHECK(Wallet::Held(RewardKind::Gems) == 20);
    CHECK(Wallet::Held(RewardKind::Standard) == tickets + 6);
}

TEST_CASE("Widgets: an exchange starts inside its bounds, and sells nothing that is sold out") {
    const auto exchange = OpenGallery()->exchange;
    const auto confirm = exchange->object().FindChild("confirm")->Find<Button>();
    // A start above the bound is cut, 11 of 5 to 5, and a bound of 0 or -3 leaves nothing to buy.
    // A start of 0 is raised to 1 when 100 are on offer, but stays 0 when only one is.
    struct {
        int most, start, amount;
    } cases[] = {{9, 9, 9}, {50, 1, 1}, {0, 1, 0}, {1, 1, 1}, {1, 0, 0}, {100, 0, 1}, {5, 11, 5}, {-3, 1, 0}};
    for (const auto& [most, start, amount] : cases) {
        exchange->Open({.each = Price::Gems(43), .most = most, .start = start});
        CHECK(exchange->Total().amount == 43 * amount);
        CHECK(confirm->IsResponsive() == (amount > 0));
    }
}

TEST_CASE("Widgets: a club's row keeps nothing of the club before") {
    // The first row shows place 1 with medal and flag. Showing a bare name in the same row must
    // clear them, as a list that reuses rows would otherwise carry them over.
    const auto row = OpenGallery()->table->Items<ClubRow>().at(0);
    const auto shown = [&](const char* name) { return row->object().FindChild(name)->IsActive(); };
    CHECK((shown("medal") && shown("flag") && !shown("placeText")));
    row->Show({.name = "Nobody"});
    CHECK((!shown("medal") && !shown("flag") && shown("placeText")));
    CHECK(row->object().FindChild("placeText")->Find<Text>()->GetText() == "--");
    CHECK(row->object().FindChild("figures")->Find<Text>()->GetText() == "");
}
