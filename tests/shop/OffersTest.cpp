/*
 * Holds the shop to its own price list. EveryOffer lists what can be bought along with what it
 * should cost, give and allow, and CheckOnce buys one entry and compares the purse before and
 * after. Other tests weigh offers against each other, look for endless gains, and move the date
 * through weeks, months and passes. The last one kills the shop between purchases and checks that
 * none is half stored. Nearly all need OpenShop first, since a shop without a date refuses its
 * dated offers.
 */
#include <doctest/doctest.h>

#include "scouting/data/GachaConfig.h"
#include "services/Services.h"
#include "shop/allstars/LogicOpenTeamOfTheSeason.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/offers/ExpPacks.h"
#include "shop/offers/ItemExchange.h"
#include "shop/offers/WeeklyAndMonthly.h"
#include "shop/packs/OfferKeys.h"
#include "shop/packs/PackLogic.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/Storage.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/Reopened.h"
#include "tests/fixtures/SentEvents.h"
#include "tests/shop/Shopper.h"
#include "tests/storage/KillTest.h"

namespace {
using enum Purchase::Refusal;
using WeeklyAndMonthly::Monthly;
using WeeklyAndMonthly::Weekly;
// Also serves as a mark: an entry with this limit isn't expected to sell out.
constexpr int noLimit = 12;  // as often as a test tries

// What one purchase should do. The amounts leave out the price and the players: players is the
// number of cards, whose ratings lie from lowest to highest, and limit is how often it can be
// bought before it is sold out.
struct Row {
    std::string name;
    std::function<Purchase()> buy;
    Price price;
    Reward amounts;
    int limit, players = 0, lowest = 0, highest = 100;
};

// The offer is copied into the function, so it can be bought long after the caller's own is gone.
std::function<Purchase()> Buys(Offer offer) {
    return [offer] { return Buy(offer); };
}
// An id without an offer throws here, when the list is built, not at the purchase.
std::function<Purchase()> Opens(int id) { return Buys(PackLogic::OfferOf(id).value()); }
Reward Each(int exp) { return Reward::Of(RewardKind::AllExp, exp); }
int RatingOf(int id) { return PlayerRepository::GetPlayerWithID(id).value().OVR; }

std::vector<Row> EveryOffer() {
    const auto gems = Price::Gems, coins = Price::Coins;
    std::vector<Row> rows{{"free pack", Buys(PackLogic::OfferOf(PackConfig::Free())), {}, {.coins = 100}, 1, 3, 70, 70},
                          {"elite pack", Opens(4), gems(500), {.coins = 10000}, 1, 1, 82, 83},
                          {"welcome 1", Opens(11), gems(100), {.coins = 20000}, 1, 1, 80, 80},
                          {"welcome 2", Opens(12), gems(150), {.coins = 30000}, 1, 1, 81, 81},
                          {"welcome 3", Opens(13), gems(200), {.coins = 40000}, 1, 1, 82, 82},
                          {"welcome 4", Opens(14), gems(250), {.coins = 45000}, 1, 1, 83, 83},
                          {"welcome 5", Opens(15), gems(300), {.coins = 50000}, 1, 1, 84, 84},
                          {"bundle 1", Opens(16), gems(100), Each(960), 10, 1, 82, 84},
                          {"bundle 1, five", Opens(17), gems(450), Each(4800), 2, 5, 82, 84},
                          {"bundle 2", Opens(18), gems(150), Each(880), 10, 1, 83, 84},
                          {"bundle 2, five", Opens(19), gems(700), Each(4400), 2, 5, 83, 84},
                          {"bundle 3", Opens(20), gems(200), Each(800), 10, 1, 84, 84},
                          {"bundle 3, five", Opens(21), gems(950), Each(4000), 2, 5, 84, 84},
                          {"silver pass", Opens(56), coins(100000), {.gems = 720, .silver = 10}, 1},
                          {"golden pass", Opens(57), coins(200000), {.gems = 1200, .gold = 10}, 1},
                          {"all-star", Buys(LogicOpenTeamOfTheSeason(0).OpenPackX1()), gems(300), {}, noLimit, 1},
                          {"five all-stars", Buys(LogicOpenTeamOfTheSeason(1).OpenPackX5()), gems(1400), {}, 4, 5},
                          {"all-star for less", Buys(LogicOpenTeamOfTheSeason(4).OpenCardByGold()), gems(200), {}, 3, 1}};
    for (int i = 0; i <= StarterPacks::last; i++) {
        const Pack& pack = StarterPacks::At(i);
        // Cards are counted apart from amounts, so named players must not stay in what is compared
        // with the gains.
        Reward amounts = pack.reward;
        amounts.players.clear();
        // A starter pack takes two purchases, one that pays and one that opens. The opening must
        // succeed exactly when the payment did. A failed payment is returned for its refusal, a
        // good one gives way to the opening, whose reward names the players. The pack is held by
        // reference, so At must return one that outlasts the rows.
        const auto payAndOpen = [i, &pack] {
            const Purchase paid = Buy(StarterPacks::OfferOf(i));
            const Purchase opened = Buy(PackLogic::OfferOf(pack));
            CHECK(bool(opened) == bool(paid));
            return paid ? opened : paid;
        };
        rows.push_back({pack.name, payAndOpen, pack.price, amounts, 1, i < 3 ? 1 : i == 3 ? 2 : 5});
    }
    for (const ExpPack& pack : ExpPack::All()) {
        for (const std::optional<Offer>& offer : {std::optional(pack.ForCoins()), pack.ForGems()})
            if (offer) rows.push_back({pack.name, Buys(*offer), offer->price, pack.Contents(), noLimit});
    }
    for (const ItemExchange& item : exchangeItems)
        rows.push_back({item.name, Buys(item.GetOffer()), gems(item.gems), {.coins = item.Coins()}, noLimit});
    // Limits stand in the order of the packs. A pack added without a limit makes at() throw, so it
    // can't slip through untested.
    for (const auto& [list, limits] : {std::pair{Weekly, Ints{1, 1, 1, 2, 2}}, {Monthly, Ints{1, 4, 4, 2, 2, 2}}})
        for (int i = 0; const auto& pack : WeeklyAndMonthly::Packs(list)) {
            // Copies the index before limits.at(i++) moves it on, so the purchase and its limit
            // belong to the same pack.
            const auto buy = [kind = list, i] { return WeeklyAndMonthly::Buy(kind, i); };
            rows.push_back({pack.NamePack, buy, gems(pack.Price), pack.contents, limits.at(i++)});
        }
    return rows;
}

// Sets the purse to one below the price, where the purchase must be refused without a trace, then
// to the exact price, where it must go through. A free offer has no such lower purse and skips the
// first half.
void CheckOnce(const Row& row) {
    if (row.price.amount > 0) {
        Hold(row.price.kind, row.price.amount - 1);
        const Gains refused;
        CHECK(row.buy().refusal == TooDear);
        CHECK((refused.Amounts() == Reward{} && refused.Cards() == 0));
    }
    Hold(row.price.kind, row.price.amount);
    const Gains gains;
    const Purchase purchase = row.buy();
    REQUIRE(purchase);
    // The price is part of the expected change: the elite pack should show 10000 coins more and
    // 500 gems fewer.
    Reward expected = row.amounts;
    CHECK(gains.Amounts() == (expected += Reward::Of(row.price.kind, -row.price.amount)));
    CHECK(gains.Cards() == row.players);
    // A set drops duplicates, so its size falls short if one purchase names a player twice.
    CHECK(std::ssize(std::set(purchase.reward.players.begin(), purchase.reward.players.end())) == row.players);
    for (const int id : purchase.reward.players) CHECK((RatingOf(id) >= row.lowest && RatingOf(id) <= row.highest));
}
}  // namespace

TEST_CASE("Shop: every offer is refused with one too few, gives what it says, and ends where it says") {
    OpenShop();
    for (const Row& row : EveryOffer()) {
        CAPTURE(row.name);
        // Single bundles and fives draw on the same count: ten singles use up what two fives would
        // need. Without the reset the fives would be sold out before their turn.
        for (const auto* bundle : {&OfferKeys::Bundle1, &OfferKeys::Bundle2, &OfferKeys::Bundle3}) bundle->Delete();
        for (int i = 0; i < row.limit; i++) CheckOnce(row);
        if (row.limit == noLimit) continue;
        // With the full price in hand the refusal can only come from the limit.
        Hold(row.price.kind, row.price.amount);
        CHECK(row.buy().refusal == SoldOut);
    }
}

TEST_CASE("Shop: no pack makes another of its kind pointless") {
    OpenShop();
    struct Deal {
        std::string name;
        Price price;
        Reward amounts;
        int players = 0, rating = 0;  // the lowest
        // True when this deal is at least as good in everything: no dearer in the same currency,
        // no less of any kind the other gives, and no fewer or weaker players. Two equal deals
        // beat each other, so a plain duplicate fails as well.
        bool Beats(const Deal& other) const {
            for (const auto& [kind, amount] : other.amounts.Amounts())
                if (std::ranges::none_of(amounts.Amounts(), [&](const auto& own) { return own.first == kind && own.second >= amount; }))
                    return false;
            return price.kind == other.price.kind && price.amount <= other.price.amount && players >= other.players &&
                   rating >= other.rating;
        }
    };
    std::map<std::string, std::vector<Deal>> kinds;
    for (const Pack& pack : PackConfig::All()) {
        if (pack.name.empty()) continue;
        // The rating starts at 100 and falls to the lowest player or draw, so a pack without
        // players keeps 100.
        Deal deal{pack.name, pack.price, pack.reward, static_cast<int>(pack.reward.players.size()), 100};
        for (const int id : pack.reward.players) deal.rating = std::min(deal.rating, RatingOf(id));
        for (const PackDraw& draw : pack.draws) deal.players += draw.count, deal.rating = std::min(deal.rating, draw.lowest);
        // Deals are compared only within a group. Packs with the blue picture form one of their
        // own, the others are grouped by stock.
        kinds[pack.picture == "shop/pack-blue" ? "welcome" : std::to_string(static_cast<int>(pack.stock))].push_back(deal);
    }
    for (const ExpPack& pack : ExpPack::All()) {
        kinds["experience"].push_back({pack.name, pack.ForCoins().price, pack.Contents()});
        if (const auto offer = pack.ForGems()) kinds["experience"].push_back({pack.name, offer->price, pack.Contents()});
    }
    for (const ItemExchange& item : exchangeItems) kinds["coins"].push_back({item.name, Price::Gems(item.gems), {.coins = item.Coins()}});
    for (const auto list : {Weekly, Monthly})
        for (const auto& pack : WeeklyAndMonthly::Packs(list))
            if (pack.Price > 0) kinds[list == Weekly ? "week" : "month"].push_back({pack.NamePack, Price::Gems(pack.Price), pack.contents});
    for (const auto& [kind, deals] : kinds)
        for (const Deal& deal : deals)
            for (const Deal& other : deals)
                if (&deal != &other) CHECK_MESSAGE(!deal.Beats(other), deal.name << " makes " << other.name << " pointless");
}

TEST_CASE("Shop: a badge promises no more than the pack holds at the price of what never runs out") {
    for (const auto list : {Weekly, Monthly})
        for (const auto& [name, price, holds, badge, limit, word] : WeeklyAndMonthly::Packs(list)) {
            if (price == 0) continue;
            // Turns points into coins and coins into gems, rounding down; the loop below adds
            // tickets at the gem price of their kind. Contents worth 300 gems at a price of 200
            // give 150, and the badge may claim no more than that.
            int gems = (holds.coins + (holds.gk + holds.df + holds.mf + holds.fw) * ShopRate::coinsForPoint) / ShopRate::coinsForGem;
            for (const auto kind : {ContactTypeEnum::Standard_Contact, ContactTypeEnum::Silver_Contact, ContactTypeEnum::Gold_Contact})
                for (const auto& [ticket, amount] : holds.Amounts())
                    if (ticket == GachaConfig::Of(kind).ticket) gems += amount * GachaConfig::Of(kind).gemsForTicket;
            CHECK_MESSAGE(gems * 100 / price >= std::atoi(badge), name << " holds " << gems * 100 / price << "%, not " << badge);
        }
}

TEST_CASE("Shop: no round of purchases makes money: whoever takes all he can comes to an end") {
    OpenShop();
    Hold(RewardKind::Gems, 0);
    // Just enough for both passes, at 100000 and 200000 coins, whose gems can then buy further
    // offers.
    Hold(RewardKind::Coins, 300'000);
    std::vector<Row> money = EveryOffer();
    // Only offers that hand out coins or gems can feed another purchase.
    std::erase_if(money, [](const Row& row) { return row.amounts.coins == 0 && row.amounts.gems == 0; });
    int rounds = 0;
    while (rounds < 50 && std::ranges::count_if(money, [](const Row& row) { return bool(row.buy()); }) > 0) rounds++;
    // Each round tries every remaining offer once and counts if at least one was bought. Reaching
    // 50 would mean that the purchases pay for themselves; more than one round shows that money
    // really went around.
    CHECK((rounds > 1 && rounds < 50));
    // Nor is there one for a richer club: what never ends gives no gems, and coins only for gems.
    for (const Row& row : money) CHECK((row.limit != noLimit || (row.amounts.gems == 0 && row.price.kind == RewardKind::Gems)));
}

TEST_CASE("Shop: draws") {
    OpenShop();
    Hold(RewardKind::Gems, 5000);
    // Each pair of rolls stands on both sides of a border: in pack 16 a roll of 59 still gives 82
    // and 60 gives 83, which lasts to 94. Pack 18 changes from 83 to 84 at 80.
    for (const auto& [id, roll, rating] :
         {std::array{16, 59, 82}, {16, 60, 83}, {16, 94, 83}, {16, 95, 84}, {16, 100, 84}, {18, 0, 83}, {18, 79, 83}, {18, 80, 84}})
        CHECK(PackConfig::Get(id).draws[0].RatingOfRoll(roll) == rating);

    // Four left are too few for a bundle of five, so it is refused whole.
    OfferKeys::Bundle1.Set(4);
    CHECK(Opens(17)().refusal == SoldOut);
    CHECK(Buy(StarterPacks::OfferOf(StarterPacks::last)).refusal == SoldOut);

    const Ints first = Opens(1)().reward.players;
    REQUIRE(first.size() == 6);
    CHECK((RatingOf(first.front()) == 70 && RatingOf(first.back()) == 80));

    const Ints seven = MarketPreferences::GetPackEnglish();
    Ints featured;
    // Each opening must bring another of the seven, in whatever order, and the eighth has nobody
    // left to give.
    for (int i = 0; i < 7; i++) featured.push_back(Opens(5)().reward.players.at(0));
    CHECK(std::ranges::is_permutation(featured, seven));
    CHECK(Opens(5)().refusal == NothingToGive);
    CHECK(MarketPreferences::GetPackFrance().size() == 7);

    // Takes away the players these three packs draw from. They have to notice it before anything
    // is charged or counted, so the gains stay empty and the elite pack's counter stays 0.
    Database::Execute("DELETE FROM TransferPool8Use WHERE OVR > 81");
    const Gains gains;
    for (const int id : {4, 16, 21}) {
        OfferKeys::Bundle1.Delete();
        CHECK(Opens(id)().refusal == NothingToGive);
    }
    CHECK((gains.Amounts() == Reward{} && OfferKeys::ElitePack.Get() == 0));
}

TEST_CASE("Shop: the ids 1 to 71 are packs, and a row of the campaign pass is paid once") {
    OpenShop();
    // Goes two ids past either end, so both borders are checked from outside too.
    for (int id = -1; id <= 73; id++) {
        const auto offer = PackLogic::OfferOf(id);
        CHECK(offer.has_value() == (id >= 1 && id <= 71));
        if (offer) CHECK(offer->reward.CanBePaid());
    }
    const Gains gains;
    // Evaluated from left to right: both rows pay, then the repeated one is refused. The gains
    // below therefore hold each reward once, and the pass that wasn't touched keeps its zeros.
    CHECK((Opens(32)() && Opens(68)() && !Opens(68)()));
    CHECK(gains.Amounts() == Reward{.coins = 19000, .df = 250, .silver = 11, .gold = 7});
    CHECK(gains.Cards() == 1);
    CHECK((MarketPreferences::GetListClaimRewardCampaignPass()[41] == 1 && MarketPreferences::GetLevelCampaignPass() == 1));
    CHECK((MarketPreferences::GetListClaimRewardCampaignPass4()[15] == 1 && MarketPreferences::GetLevelCampaignPass4() == 1));
    CHECK(MarketPreferences::GetListClaimRewardCampaignPass0() == Zeros(39));
}

TEST_CASE("Shop: weeks and months") {
    // Weeks begin on Monday, and week 1 begins on January 1 however short it is: Sunday, January
    // 5, 2025 is still in week 1 and the Monday after it in week 2. This differs from ISO weeks,
    // which put December 31, 2024 into week 1.
    for (const auto& [date, week] : {std::pair{DateTime(2024, 5, 1), 18},
                                     {DateTime(2024, 12, 31), 53},
                                     {DateTime(2025, 1, 1), 1},
                                     {DateTime(2025, 1, 5), 1},
                                     {DateTime(2025, 1, 6), 2}})
        CHECK(WeeklyAndMonthly::GetWeekOfYear(date) == week);
    // May 5, 2024 is a Sunday, so the week ends that same night; February has 29 days in 2024.
    CHECK(WeeklyAndMonthly::End(Weekly, DateTime(2024, 5, 5, 20, 30)) == DateTime(2024, 5, 5, 23, 59, 59));
    CHECK(WeeklyAndMonthly::End(Monthly, DateTime(2024, 2, 10)) == DateTime(2024, 2, 29, 23, 59, 59));

    OpenShop();
    Analytics::Use(std::make_unique<SentEvents>());
    Hold(RewardKind::Gems, 1200);
    CHECK((WeeklyAndMonthly::Buy(Monthly, 0) && WeeklyAndMonthly::Buy(Weekly, 0) && WeeklyAndMonthly::Buy(Weekly, 4)));
    CHECK(SentEvents::Last() == "Weekly_Buy_Gold_Pack");
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::GemsSpent)->COMPLETED >= 1000);
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashInComeModelTracking.WeeklyPack == 40000);
    // The lists hold what is left, not what was bought: the first weekly pack went from 1 to 0 and
    // the fifth from 2 to 1.
    CHECK(Preferences::GetText("HistoryWeeklyMonthly") ==
          R"({"WeekOfYear":18,"MonthOfYear":5,"ListWeekly":[0,1,1,2,1],"ListMonthly":[0,4,4,2,2,2]})");

    WakeAt(shopDay.AddDays(4));  // Sunday
    CHECK_FALSE(WeeklyAndMonthly::HasFreePack(Weekly));
    // Monday renews the weekly packs but not the monthly ones, which wait for the new month.
    WakeAt(shopDay.AddDays(5));
    CHECK(WeeklyAndMonthly::Left(Weekly) == Ints{1, 1, 1, 2, 2});
    CHECK_FALSE(WeeklyAndMonthly::HasFreePack(Monthly));
    WakeAt(shopDay.AddMonths(1));
    CHECK(WeeklyAndMonthly::HasFreePack(Monthly));
}

TEST_CASE("Shop: while the date is unknown nothing comes back, and no pass begins") {
    GameData data;
    CHECK(WeeklyAndMonthly::Buy(Weekly, 0).refusal == NoDate);
    // Without a date the stored week can't be found to be over, so its zeros stay. The list has
    // two entries for five packs, and those it lacks count as not yet bought.
    RewardPreferences::SetHistoryWeeklyMonthly(std::make_shared<HistoryBuyWeeklyMonthly>(HistoryBuyWeeklyMonthly{18, 5, {0, 0}, {}}));
    CHECK(WeeklyAndMonthly::Left(Weekly) == Ints{0, 0, 1, 2, 2});
    Hold(RewardKind::Coins, 100'000);
    CHECK_FALSE(Opens(56)());
    // A stored claim date isn't enough either: with today unknown, nobody can tell whether a day
    // has passed.
    RewardPreferences::SetTimeClaimMonthlyPass2(shopDay);
    CHECK_FALSE(MonthlyPass::Get(2).Claim());
}

TEST_CASE("Shop: a monthly pass pays once on each later day") {
    OpenShop();
    const MonthlyPass& silver = MonthlyPass::Get(1);
    Hold(RewardKind::Coins, 100'000);
    CHECK_FALSE(silver.Claim());
    REQUIRE(Opens(56)());
    const Gains gains;
    // The day of purchase pays nothing, and a day already paid doesn't pay again, even when the
    // clock goes back to 0 and returns to 1. Only days 1 and 5 pay. The gains start after the
    // purchase, so the gems it gives itself aren't among the 120.
    for (const auto& [day, pays] : {std::pair{0, false}, {1, true}, {1, false}, {0, false}, {1, false}, {5, true}}) {
        WakeAt(shopDay.AddDays(day));
        CHECK(bool(silver.Claim()) == pays);
    }
    CHECK(gains.Amounts() == Reward{.gems = 120});
    CHECK(MonthlyPass::FirstToClaim() == 0);
}

TEST_CASE("Shop: after a kill a purchase is there whole, or not at all") {
    constexpr int rich = 10'000'000;
    OpenGameData();
    Hold(RewardKind::Gems, rich);
    Hold(RewardKind::Coins, rich);
    // The count is set as high as the purse, so the limit doesn't end the shopping before the
    // kill.
    OfferKeys::Bundle3.Set(rich);
    const Gains gains;
    CloseGameData();
    // Buys a bundle and an experience pack in turn without end; only the kill stops it. begin is
    // called after the first full round, so there are committed purchases by then. Each purchase
    // gets a commit of its own.
    const auto shop = [&](const std::function<void()>& begin) {
        OpenGameData();
        for (int round = 0;; round++) {
            if (round == 1) begin();
            for (const Offer& offer : {*PackLogic::OfferOf(20), ExpPack::All()[4].ForCoins()}) {
                Buy(offer);
                Storage::CommitFrame();
            }
        }
    };
    KillAndCheck(4, 30, shop, [&] {
        OpenGameData();
        // Works out the number of purchases from one trace of each: the bundle's counter and the
        // coins spent. All other gains must then fit. Three bundles and two packs, for instance,
        // mean 2400 points of each kind and 2000 more fw, for 600 gems and two pack prices. A
        // purchase stored in part would break the sum.
        const int bundles = rich - OfferKeys::Bundle3.Get(), expPrice = ExpPack::All()[4].ForCoins().price.amount,
                  expPacks = -gains.Amounts().coins / expPrice;
        Reward expected = Each(800 * bundles);
        CHECK(bundles > 0);
        CHECK(gains.Cards() == bundles);
        CHECK(gains.Amounts() == (expected += {.coins = -expPrice * expPacks, .gems = -200 * bundles, .fw = 1000 * expPacks}));
        CloseGameData();
    });
}
