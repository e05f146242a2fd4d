/*
 * Checks that rewards and purchases are applied whole or not at all. Holdings reads the stored
 * amounts around the wallet, and AfterPaying computes what they must be after a number of
 * payments, so a test compares complete lists. Refused offers must leave no trace of the steps
 * that ran before the refusal. The last test interrupts a process that keeps paying and buying,
 * then uses counters stored along with the payments to work out what has to be there.
 */
#include <doctest/doctest.h>

#include "state/preferences/ProfilePreferences.h"
#include "state/session/ClubEvents.h"
#include "state/session/DeckPrefers.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Purchase.h"
#include "state/wallet/Reward.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/storage/KillTest.h"

namespace {
using enum RewardKind;
using Refusal = Purchase::Refusal;
// An id that belongs to no player, so paying it has to fail.
constexpr int nobody = 987654;

// The base class is constructed first, so the data is in place when the cache is created.
struct Club : GameData {
    Club() { Object::Create("cache", &Object::Root())->Add<LocalCachingHome>(); }
};

// Every kind, each in another amount, and one player twice.
Reward Everything() {
    const int player = TransferPool8Repository::GetListPlayerByOVR(76).at(0).ID;
    // The 118 is pass experience. It is handed to listeners and has no entry in Holdings.
    return {101, 102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 1, 113, 114, 115, 116, 117, 118, {player, player}};
}

int Reserves() { return static_cast<int>(DeckPrefers::GetDeckData(1)->ListReserves.size()); }

// What is stored, read without the wallet, in the order of a reward's fields; then cards and reserves.
Ints Holdings() {
    using F = FinancePreferConfig;
    const Ints xp = ProfilePreferences::GetTrainingXp(), level = ProfilePreferences::GetPlayerLevel();
    // Turns level and remainder into one total, so that a level up doesn't look like a loss: level
    // 2 with 5 counts Exp[0] + Exp[1] + 5.
    const int exp = std::accumulate(&LocalCachingHome::Exp[0], &LocalCachingHome::Exp.at(level[0]), level[1]);
    return {F::LoadCoinBuget(),
            F::LoadGemBudget(),
            xp[0],
            xp[1],
            xp[2],
            xp[3],
            F::GetStandardContact(),
            F::GetSilverContact(),
            F::GetGoldContact(),
            F::GetPlatinumContact(),
            ProfilePreferences::GetEnergy(),
            exp,
            F::GetTacticBook(),
            F::GetBondChemistry(),
            F::GetWinterPoint(),
            F::GetWinterExchange(),
            Preferences::GetInt("TicketRankingMode", 0),
            static_cast<int>(FootballerRepository::GetListIDInTeam().size()),
            Reserves()};
}

Ints AfterPaying(Ints holdings, int times) {
    // Must keep the order of Holdings. The last two entries are 2 because both players add a card
    // and a reserve.
    const Ints gain{101, 102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 1, 113, 114, 115, 116, 117, 2, 2};
    for (std::size_t i = 0; i < gain.size(); i++) holdings[i] += times * gain[i];
    return holdings;
}
}  // namespace

TEST_CASE("Wallet: a reward of every kind arrives, its players under the ids of their cards") {
    PlayingClub club;
    int barsTold = 0, signings = 0, passExp = 0;
    Object::Create("hub", &Object::Root())->Add<FinanceEventManager>()->OnChangeFinance.Add([&] { barsTold++; });
    ClubEvents::OnPlayerSigned.Add([&] { signings++; });
    Reward::onPassExp.Add([&](int exp) { passExp += exp; });
    const Ints before = Holdings();
    const Reward reward = Everything();

    const Ints cards = reward.Pay();
    CHECK(Holdings() == AfterPaying(before, 1));
    // Coins and gems change together, but the listener is called once for the whole reward.
    CHECK(barsTold == 1);
    CHECK(signings == 2);
    CHECK(passExp == 118);
    CHECK(cards.at(0) == reward.players[0]);
    // The first copy keeps the catalogue id; the second needs a new one beyond the catalogue, or
    // the two cards would collide.
    CHECK(cards.at(1) > FootballerRepository::LastCatalogueId);
    CHECK(DeckPrefers::GetDeckData(1)->ListReserves.back()->_id == cards[1]);

    // With false the players still arrive but no signing is announced, so the count stays at 2.
    reward.Pay(false);
    CHECK(signings == 2);
}

TEST_CASE("Wallet: a reward with an unknown player changes nothing") {
    PlayingClub club;
    const Ints before = Holdings();
    Reward reward = Everything();
    // The unknown player comes last, behind valid amounts and players, so a partial payment would
    // show up in the holdings.
    reward.players.push_back(nobody);
    CHECK_THROWS(reward.Pay());
    CHECK(Holdings() == before);
}

TEST_CASE("Wallet: rewards are put together from kinds of any numbering") {
    // The three numberings lead to different fields: match code 8 to bond, animation slot 5 to
    // gems and kind 25 to energy. AllExp puts its amount into all four pools, and for Player the
    // amount is the player's id.
    Reward reward = Reward::Of(RewardKinds::OfMatchCode(8), 3);
    reward += Reward::Of(RewardKinds::OfAnimationSlot(5), 7);
    reward += Reward::Of(RewardKind(25), 9);
    reward += Reward::Of(AllExp, 2);
    reward += Reward::Of(Player, 12);
    CHECK(reward == Reward{.gems = 7, .gk = 2, .df = 2, .mf = 2, .fw = 2, .energy = 9, .bond = 3, .players = {12}});
    CHECK_THROWS(Reward::Of(RandomExp, 1));
    CHECK_THROWS(RewardKinds::OfMatchCode(-1));
}

TEST_CASE("Wallet: a purchase is refused with its reason and changes nothing, or does everything") {
    PlayingClub club;
    FinancePreferConfig::StoreGems(500);
    // Costs exactly the 500 gems held. Drawing and marking each write a preference, which shows
    // whether a refused purchase left something behind.
    const Offer sound{.price = Price::Gems(500),
                      .reward = {.coins = 10000},
                      .inStock = [] { return !Preferences::Has("taken"); },
                      .draw =
                          [](Reward& reward) {
                              Preferences::SetInt("drawn", 1);
                              reward.players = {Everything().players[0]};
                              return true;
                          },
                      .mark = [] { Preferences::SetInt("taken", 1); }};
    struct Case {
        std::function<void(Offer&)> spoil;
        Refusal refusal;
    };
    const Ints before = Holdings();
    // The cases fail at different depths: 501 is one gem too many, the inverted draw has already
    // written "drawn" when it says no, and the throwing mark fails after the drawing. All must end
    // with the same holdings.
    for (const Case& c : {Case{[](Offer& o) { o.price.amount = 501; }, Refusal::TooDear},
                          {[](Offer& o) {
                               o.price = {Gold, 1};
                           },
                           Refusal::TooDear},
                          {[](Offer& o) { o.price.amount = -1; }, Refusal::Failed},
                          {[](Offer& o) { o.inStock = [] { return false; }; }, Refusal::SoldOut},
                          {[](Offer& o) { o.draw = [draw = o.draw](Reward& r) { return !draw(r); }; }, Refusal::NothingToGive},
                          {[](Offer& o) { o.draw = nullptr, o.reward.players = {nobody}; }, Refusal::NothingToGive},
                          {[](Offer& o) { o.mark = [] { throw std::runtime_error("no room"); }; }, Refusal::Failed}}) {
        // Each case spoils its own copy, so the sound offer is still intact for the purchase
        // below.
        Offer offer = sound;
        c.spoil(offer);
        const Purchase purchase = Buy(offer);
        CHECK(purchase.refusal == c.refusal);
        CHECK_FALSE(purchase.Notice().empty());
        CHECK(Holdings() == before);
        CHECK_FALSE(Preferences::Has("drawn"));
    }

    const Purchase purchase = Buy(sound);
    CHECK(purchase.cardIds == purchase.reward.players);
    CHECK(Wallet::Held(Gems) == 0);
    CHECK(Wallet::Held(Coins) == before[0] + 10000);
    CHECK(Reserves() == before.back() + 1);
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::GemsSpent)->COMPLETED == 500);
    // Refills the gems, so that the stock is the one reason left to refuse.
    FinancePreferConfig::StoreGems(500);
    CHECK(Buy(sound).refusal == Refusal::SoldOut);
}

TEST_CASE("Wallet: a kill leaves a reward and a purchase whole or not at all") {
    Ints start;
    {
        PlayingClub club;
        FinancePreferConfig::StoreGems(100000);
        start = Holdings();
        // Closes the save before the interrupted process opens the same files.
        Storage::Close();
    }
    const auto count = [](const char* key) { return Preferences::GetInt(key, 0); };
    int paid = 0;
    KillAndCheck(
        8, 120,
        [&](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            Club club;
            LocalCachingHome::PlayerLevel = ProfilePreferences::GetPlayerLevel();
            const Reward reward = Everything();
            for (int round = 0; round < 100; round++) {
                // The counter and the reward share one transaction, so the number of claims can't
                // differ from the rewards paid.
                Transaction transaction;
                Preferences::SetInt("claims", count("claims") + 1);
                reward.Pay();
                transaction.Commit();
                Storage::CommitFrame();
                // Called after the first claim is committed, so there is something to check from
                // then on.
                if (round == 0) begin();
                // The mark raises its counter as part of the purchase, which ties it to the price
                // and the reward.
                Buy({.price = Price::Gems(300), .reward = reward, .mark = [&] { Preferences::SetInt("bought", count("bought") + 1); }});
                Storage::CommitFrame();
            }
        },
        [&] {
            GameData data;
            paid = count("claims") + count("bought");
            Ints expected = AfterPaying(start, paid);
            // Purchases pay the same reward but also cost gems: 3 claims and 2 purchases give 5 *
            // 102 - 2 * 300 on top of the start.
            expected[1] -= 300 * count("bought");
            CHECK(Holdings() == expected);
            Storage::Close();
        });
    // Without this the test would pass even if nothing had ever been paid.
    CHECK(paid >= 8);
}
