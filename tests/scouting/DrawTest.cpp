/*
 * Checks the draws of players for contracts: their shares, guarantees, pools, price and storage.
 * Draw works on a pair of counters that the caller hands in, so single draws can be tested from
 * any position, while Scout also takes tickets and records players, counters and history. Shares
 * are judged statistically from a fixed seed, and guarantees are compared with counters that the
 * test keeps itself. The last two cases look at Scout as a whole, once with an insert that is made
 * to fail and once with a process that is killed.
 */
#include <doctest/doctest.h>

#include <cstdio>

#include "base/Random.h"
#include "storage/Storage.h"
#include "tests/scouting/Scouts.h"
#include "tests/storage/KillTest.h"

namespace {
using enum ContactTypeEnum;
using Counters = TotalContactUsed::Counters;

// So many draws with this chance each came out so often: is that within four standard deviations?
bool IsLikely(int count, int draws, double chance) {
    // For 6000 draws at 0.12, 720 are expected and one deviation is about 25, so 620 to 820 pass.
    // At a chance of 0 or 1 the tolerance is zero and the count has to be exact.
    return std::abs(count - draws * chance) <= 4 * std::sqrt(draws * chance * (1 - chance));
}

void CheckShares(int draws, bool prints) {
    const Scouts scouts;
    // The fixed seed makes each run draw the same players, so a failure can be repeated.
    SetRandomSeed(5);
    const int favourite = scouts.today.lists[ProPlayer].at(3).ID;
    Wishlist::Set(1, favourite);
    struct Case {
        ContactTypeEnum kind;
        std::array<int, 4> weights;
        // The draw at which a super star is certain, counted from the last one; 0 stands for a
        // contract without guarantees.
        int superStarAt;
    };
    constexpr std::array gold{0, 852, 120, 28};
    for (const auto& [kind, weights, superStarAt] : {Case{Standard_Contact, {687, 268, 39, 5}, 0},
                                                     {Silver_Contact, {0, 958, 30, 7}, 60},
                                                     {Gold_Contact, gold, 50},
                                                     {Banner_Contact, gold, 40},
                                                     {Banner_Legend_1, gold, 40},
                                                     {Banner_Legend_2, gold, 50}}) {
        CAPTURE(kind);
        std::array<std::set<int>, 4> allowed;
        for (const auto each : {NormalPlayer, ProPlayer, StarPlayer, SuperStarPlayer})
            for (const int id : IdsOf(kind == Silver_Contact ? scouts.today.lists[each] : Data().Pool(each))) allowed[each].insert(id);
        if (const auto& banner = GachaConfig::Of(kind).banner; !banner.empty()) allowed[SuperStarPlayer] = {banner.begin(), banner.end()};

        const GachaPlayerLogic logic = scouts.With(kind);
        Counters counters{0, 0};
        std::array<int, 4> all{}, byChance{};
        int sinceStar = 0, sinceSuperStar = 0, missed = 0, strangers = 0, favourites = 0;
        for (int i = 0; i < draws; i++) {
            const auto [id, playerClass] = logic.Draw(counters);
            // Both counters are raised before they are compared, also for the contract without
            // guarantees, whose 0 a raised counter can't equal.
            const bool superStarIsDue = ++sinceSuperStar == superStarAt, starIsDue = ++sinceStar == 10 && superStarAt > 0;
            // When both are due the super star goes first. When only the star is due, exactly a
            // star has to come; a super star would count as missed.
            missed += superStarIsDue ? playerClass != SuperStarPlayer : starIsDue && playerClass != StarPlayer;
            strangers += !allowed[playerClass].contains(id);
            favourites += id == favourite;
            all[playerClass]++;
            // Guaranteed draws are left out, because they would lift the shares of the two upper
            // classes above their weights.
            byChance[playerClass] += !superStarIsDue && !starIsDue;
            // A super star counts as a star too and so starts both counts again, while a star
            // leaves the longer count running.
            if (playerClass >= StarPlayer) sinceStar = 0;
            if (playerClass == SuperStarPlayer) sinceSuperStar = 0;
        }
        CHECK(missed == 0);
        CHECK(strangers == 0);
        const int free = std::accumulate(byChance.begin(), byChance.end(), 0);
        const double total = std::accumulate(weights.begin(), weights.end(), 0);
        // The weights needn't add up to 1000: Silver's make 995, so its Pro share is 958/995,
        // about 96.3 percent. A weight of 0 demands that the class never came by chance.
        for (std::size_t i = 0; i < 4; i++) CHECK(IsLikely(byChance[i], free, weights[i] / total));
        // An equal share would be only 0.025. Guarantees give no Pros, so all Pros of the run can
        // be counted.
        if (kind == Silver_Contact) CHECK(IsLikely(favourites, all[ProPlayer], 0.12));  // one of 40
        if (!prints) continue;
        std::printf("%-15s by chance (with guarantees):", GachaConfig::Of(kind).name);
        for (std::size_t i = 0; i < 4; i++) std::printf(" %.2f (%.2f)", 100.0 * byChance[i] / free, 100.0 * all[i] / draws);
        std::printf(", the favourite %.2f of the Pros\n", 100.0 * favourites / all[ProPlayer]);
    }
}

int MissionOfScouting() { return MainMissionRepository::GetMainMissionByID(MainMissions::Scouting)->COMPLETED; }

// Tickets, cards, mission, draws and history as the manager has them.
std::vector<int> Figures() {
    // The checks below compare the whole row, so this order and theirs have to agree.
    return {Wallet::Held(RewardKind::Gold), SquadSize(), MissionOfScouting(), Used().FavoritePlayer.TotalTicketUse,
            static_cast<int>(Data().HISTORY_GACHA().ListHistoryBanner.size())};
}
}  // namespace

TEST_CASE("Scouting: classes and favourites come as often as the tables say, and no guarantee is missed") { CheckShares(6000, false); }
// Runs only when doctest is told not to skip. With more draws the tolerance shrinks in proportion,
// and the shares are printed for reading.
TEST_CASE("Scouting: the shares of 200,000 draws" * doctest::skip()) { CheckShares(200'000, true); }

TEST_CASE("Scouting: the pools keep to their ratings, and the banners' players stand above them") {
    const Scouts scouts;
    for (const auto& [playerClass, lowest, highest] :
         {std::tuple{NormalPlayer, 1, 72}, {ProPlayer, 76, 79}, {StarPlayer, 80, 82}, {SuperStarPlayer, 83, 84}}) {
        PlayerPool pool = Data().Pool(playerClass);
        CHECK(Data().PoolIds(playerClass) == IdsOf(pool));
        CHECK(std::ranges::min(pool, {}, &PlayersUse::OVR).OVR >= lowest);
        // The highest rating has to occur in the pool, while the lowest is only a bound.
        CHECK(std::ranges::max(pool, {}, &PlayersUse::OVR).OVR == highest);
        for (const PlayerPool& list : {pool, scouts.today.lists[playerClass]})
            CHECK(std::ranges::find_first_of(list, listIdCaptain, {}, &PlayersUse::ID) == list.end());
        // The sort is stable on a copy, so players of equal rating keep the pool's order; the
        // sorted pool has to hold the same first 50 in that order.
        std::ranges::stable_sort(pool, std::greater{}, &PlayersUse::OVR);
        pool.resize(50);
        CHECK(IdsOf(Data().SortedPool(playerClass)) == IdsOf(pool));
    }
    for (const auto& [kind, highest] : {std::pair{Banner_Contact, 92}, {Banner_Legend_1, 92}, {Banner_Legend_2, 94}}) {
        const PlayerPool banner = GachaDataManager::SortedBanner(kind);
        REQUIRE(banner.size() == 6);
        CHECK(banner.front().OVR <= highest);
        CHECK(banner.back().OVR >= 85);
    }
    CHECK(IdsOf(GachaDataManager::SortedBanner(Banner_Contact)) ==
          GachaConfig::Of(Banner_Contact).banner);  // behind the first, all are rated alike
    CHECK(GachaDataManager::SortedBanner(Banner_Legend_2).front().ID == 8398);

    CHECK(scouts.today.lists[NormalPlayer].empty());  // Silver draws none, so nobody may wish for one

    // A banner that the catalogue lacks draws from the ordinary pool.
    for (const int id : GachaConfig::Of(Banner_Contact).banner) PlayerRepository::DeletePlayerFromPlayerTB(id);
    // With 39 behind it the next draw is the 40th, where this contract guarantees a super star, so
    // a single draw is enough.
    Counters due{0, 39};
    CHECK(std::ranges::count(IdsOf(Data().Pool(SuperStarPlayer)), scouts.With(Banner_Contact).Draw(due).id) == 1);
}

TEST_CASE("Scouting: guarantees at their edges") {
    const Scouts scouts;
    struct Case {
        ContactTypeEnum kind;
        Counters before;
        DropRatePlayerEnum drawn;
        Counters after;
    };
    // Draw writes the new counters into the pair it gets, hence the copy of each case. At {9, 49}
    // both guarantees fall due and the super star resets both. Past the mark of 50, at {9, 55},
    // the due star goes first, but where no star is due an overdue super star comes, as for Silver
    // at {3, 75}.
    for (Case c : {Case{Gold_Contact, {9, 49}, SuperStarPlayer, {0, 0}},
                   {Gold_Contact, {9, 10}, StarPlayer, {0, 11}},
                   {Gold_Contact, {9, 55}, StarPlayer, {0, 56}},
                   {Silver_Contact, {3, 75}, SuperStarPlayer, {0, 0}},
                   {Banner_Legend_1, {2, 60}, SuperStarPlayer, {0, 0}},
                   {Banner_Legend_2, {9, 39}, StarPlayer, {0, 40}}}) {
        CHECK(scouts.With(c.kind).Draw(c.before).playerClass == c.drawn);
        CHECK(c.before == c.after);
    }
    // Without any rates the answer is the lowest class.
    CHECK(GachaPlayerLogic::GachaTypePlayerByRate({}) == NormalPlayer);
}

TEST_CASE("Scouting: a banner's lots fall on its players by their rank") {
    for (const auto& [kind, expected] :
         {std::pair{Banner_Contact, std::vector{168, 167, 167, 167, 167, 166}}, {Banner_Legend_2, {11, 165, 165, 165, 165, 329}}}) {
        const std::vector<int>& weights = GachaConfig::Of(kind).weights;
        std::vector<int> lots(6);
        // Each lot is tried once, so the counts are exact and need no tolerance. On
        // Banner_Legend_2, 11 of 1000 lots fall on the first place and 329 on the last.
        for (int lot = 0; lot < std::accumulate(weights.begin(), weights.end(), 0); lot++)
            lots.at(GachaPlayerLogic::PlaceInBanner(weights, 6, lot))++;
        CHECK(lots == expected);
    }
}

TEST_CASE("Scouting: the shares that are shown for a wishlist are those that are drawn") {
    const Scouts scouts;
    struct Case {
        std::size_t players, wished;
        double ofFavourite, ofOther;
    };
    // One favourite takes 0.18 and leaves 0.82 to the other eleven; three take 0.54 and leave 0.46
    // to nine. With three wished of four, the favourites share everything and the fourth gets
    // nothing. With a single player, first and last are the same one.
    for (const Case c : {Case{12, 0, 0, 1 / 12.0}, {12, 1, 0.18, 0.82 / 11}, {12, 3, 0.18, 0.46 / 9}, {4, 3, 1 / 3.0, 0}, {1, 1, 1, 1}}) {
        PlayerPool list = scouts.today.lists[SuperStarPlayer];
        list.resize(c.players);
        PlayerPool wishlist(list.begin(), list.begin() + static_cast<std::ptrdiff_t>(c.wished));
        wishlist.push_back(scouts.today.lists[StarPlayer].front());  // of another class: he changes nothing
        const SilverOdds odds(list, wishlist, SuperStarPlayer);
        if (c.wished > 0) CHECK(odds.GetRate(list.front().ID) == doctest::Approx(c.ofFavourite));
        CHECK(odds.GetRate(list.back().ID) == doctest::Approx(c.ofOther));

        constexpr int draws = 4000;
        SetRandomSeed(5);
        std::map<int, int> drawn;
        for (int i = 0; i < draws; i++) drawn[odds.GetIdPlayerSilver()]++;
        // A player who was never drawn counts as 0 here, which is just what a rate of 0 requires.
        for (const PlayersUse& player : list) CHECK(IsLikely(drawn[player.ID], draws, odds.GetRate(player.ID)));
    }
}

TEST_CASE("Scouting: ten players cost nine tickets, and come whole or not at all") {
    const Scouts scouts;
    const auto scoutTen = [&] { return scouts.With(Banner_Contact).Scout(10); };
    Reward{.gold = 8}.Pay();
    const int cards = SquadSize();
    CHECK(scoutTen().refusal == Purchase::Refusal::TooDear);

    Reward{.gold = 1}.Pay();
    // The trigger lets five of the ten cards in and stops the sixth, so the purchase breaks in the
    // middle and everything done up to then has to be undone.
    Database::Execute("CREATE TRIGGER refuse BEFORE INSERT ON Footballer WHEN (SELECT COUNT(*) FROM Footballer) = " +
                      std::to_string(cards + 5) + " BEGIN SELECT RAISE(ABORT, 'full'); END");
    CHECK(scoutTen().refusal == Purchase::Refusal::Failed);
    CHECK(Figures() == std::vector{9, cards, 0, 0, 0});
    CHECK(Used().BannerContact == Counters{0, 0});
    // Loading again shows that the stored state, and not only the one in memory, is unchanged.
    Data().InitOnStartGame();
    CHECK(Figures() == std::vector{9, cards, 0, 0, 0});

    Database::Execute("DROP TRIGGER refuse");
    const Purchase scouted = scoutTen();
    Data().InitOnStartGame();
    // Nine tickets are gone, but mission, draws and history count the ten players.
    CHECK(Figures() == std::vector{0, cards + 10, 10, 10, 10});
    // The newest entry stands first in the history, so it belongs to the last player drawn.
    CHECK(Data().HISTORY_GACHA().ListHistoryBanner.front().NamePlayer ==
          PlayerRepository::GetPlayerWithID(scouted.reward.players.back())->NAME);
    CHECK(Used().GoldContact == Counters{0, 0});
}

TEST_CASE("Scouting: a kill leaves tickets, players, counters and history of a ten-draw together") {
    constexpr int tickets = 9000;
    int cards = 0, drawn = 0;
    {
        const Scouts scouts;
        Reward{.gold = tickets}.Pay();
        cards = SquadSize();
        // Storage is closed, and the managers are gone with their scope, before the killed runs
        // open the same folder.
        Storage::Close();
    }
    KillAndCheck(
        5, 40,
        [](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            const Scouts scouts;
            for (int round = 0; round < 20; round++) {
                scouts.With(Banner_Contact).Scout(10);
                Storage::CommitFrame();
                // Called only after the first ten-draw is committed, so at least one is stored by
                // then.
                if (round == 0) begin();
            }
        },
        [&] {
            Storage::SetFolder(".");
            const Scouts scouts;
            drawn = Used().FavoritePlayer.TotalTicketUse;
            // The stored draws tell what the rest must be. After 30 draws, 27 tickets are gone,
            // leaving 8973, and there are 30 more cards and 30 entries of history, which stops at
            // 50.
            CHECK(Wallet::Held(RewardKind::Gold) == tickets - drawn / 10 * 9);
            CHECK(SquadSize() == cards + drawn);
            CHECK(std::ssize(Data().HISTORY_GACHA().ListHistoryBanner) == std::min(drawn, 50));
            Storage::Close();
        });
    // Makes sure that enough was drawn to reach the history's limit of 50.
    CHECK(drawn >= 50);
}
