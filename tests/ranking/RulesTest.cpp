/*
 * Checks the ranking rules as plain calculations, with no screen or cloud behind them. The cases
 * build their own rows and rooms and hand the time in as a value, so they share no state and can
 * run in any order. Rules that draw lots are called many times, and the set of results is compared
 * with the exact set allowed; this fails for a value outside it as well as for one that never
 * comes up.
 */
#include <doctest/doctest.h>

#include <numeric>

#include "base/time/TimeSpanText.h"
#include "ranking/rules/ArenaConfig.h"
#include "ranking/rules/EloGainLogic.h"
#include "ranking/rules/OpponentDraw.h"
#include "ranking/rules/RankingClock.h"
#include "ranking/rules/RankingRewardConfig.h"

namespace {
DataUser Member(const std::string& id, int elo, int strength = 0, int arena = 0) { return {id, elo, arena, "", "", "", 0, 0, strength, 0}; }

// "u0" is the best.
RoomTable RoomOf(int size, int arena = 0) {
    std::vector<DataUser> users;
    for (int i = 0; i < size; i++) users.push_back(Member("u" + std::to_string(i), 1000 - i, 0, arena));
    return RoomTable(users);
}

// Both ends are included: Between(5, 25, {10, 15}) holds 21 - 2 = 19 numbers.
std::set<int> Between(int first, int last, std::initializer_list<int> without = {}) {
    std::set<int> numbers;
    for (int i = first; i <= last; i++) numbers.insert(i);
    for (const int number : without) numbers.erase(number);
    return numbers;
}
}  // namespace

TEST_CASE("Ranking: places go by Elo, then strength, then as they came") {
    // The second b and the id ../x get no row. Of the rest c leads with Elo 10; a, b and d tie at
    // 9, where strength 70 beats 50, and b stands before d because it came first.
    const RoomTable table(
        {Member("a", 9, 50), Member("b", 9, 70), Member("c", 10, 1), Member("d", 9, 70), Member("b", 0), Member("../x", 99)});
    std::string order;
    for (const DataUser& user : table.Rows()) order += user.UserId + std::to_string(user.Ranking);
    CHECK(order == "c1b2d3a4");
    CHECK(RoomOf(30, 2).CutOff() == 15);
    CHECK(RoomOf(10, 3).CutOff() == 0);
    CHECK(RoomOf(60, 5).CutOff() == 0);
    // In arena 2 place 20 still gives 0 and 21 gives -1, while arena 0 gives 0 even at place 30
    // and arena 5 gives 0 even at place 1.
    for (const auto [arena, place, zone] :
         {std::array{0, 15, 1}, {0, 30, 0}, {2, 16, 0}, {2, 20, 0}, {2, 21, -1}, {3, 11, 0}, {5, 1, 0}, {5, 50, -1}})
        CHECK(ArenaConfig::Of(arena).ZoneOf(place) == zone);
}

TEST_CASE("Ranking: opponents come from the places around the user's") {
    const struct {
        int rank, taken, range;
        std::set<int> reached;
    } cases[] = {
        {0, -1, 10, Between(1, 9)}, {15, 10, 10, Between(5, 25, {10, 15})}, {49, -1, 10, Between(39, 48)}, {-1, -1, 30, Between(0, 28)}};
    for (const auto& [rank, taken, range, reached] : cases) {
        std::vector<int> listIndex(50);
        std::iota(listIndex.begin(), listIndex.end(), 0);
        // A taken of -1 isn't in the list, so nothing is erased then.
        std::erase(listIndex, taken);
        std::set<int> drawn;
        // The draw gives an index into the shortened list, not a place: once 10 is erased, index
        // 10 stands for place 11.
        for (int i = 0; i < 500; i++) drawn.insert(listIndex.at(OpponentDraw::GetIndexOpponent(rank, listIndex, range)));
        CHECK(drawn == reached);
    }

    const RoomTable large = RoomOf(50), small = RoomOf(4);
    std::set<int> thirds;
    for (int i = 0; i < 500; i++) {
        thirds.insert(large.PositionOf(OpponentDraw::Find3Opponent(large, 0).IdOpponent3));
        // Whoever is offered stays and isn't drawn twice; the user is never his own opponent.
        const DataOpponent mended = OpponentDraw::Find3Opponent(small, 0, {2, "gone", "u0", "u2"});
        // "gone" isn't in the room and u0 is the user, so both slots are drawn anew from u1 and
        // u3, in either order.
        CHECK(std::set{mended.IdOpponent1, mended.IdOpponent2} == std::set<std::string>{"u1", "u3"});
        CHECK((mended.IdOpponent3 == "u2" && mended.resetCount == 2));
    }
    CHECK(thirds == Between(1, 31));
    CHECK(OpponentDraw::Find3Opponent(large, 0, {1, "u49", "u1", "u2"}).IdOpponent1 == "u49");
    // u49 sits in the first slot but comes out last, so the offer goes by place and not by slot.
    CHECK(OpponentDraw::Offered(large, {1, "u49", "u1", "u2"}).back().UserId == "u49");
    CHECK(OpponentDraw::Offered(RoomOf(3), OpponentDraw::Find3Opponent(RoomOf(3), 1)).size() == 2);
}

TEST_CASE("Ranking: the clocks") {
    using namespace RankingClock;
    const struct {
        DateTime now;
        const char* shown;  // open, promotion, season, arena reset
    } cases[] = {{{2024, 5, 1, 17}, "open 5D 7H 425D 6H 1h 10m"},      {{2026, 12, 26, 17}, "open 2D 7H 5D 6H 1h 10m"},
                 {{2025, 6, 30, 22}, "open 0D 2H 0D 1H 0h 10m"},       {{2025, 6, 30, 23}, "open 0D 1H 31D 0H 1h 10m"},
                 {{2025, 7, 1, 0, 5}, "shut promoting 30D 22H 6h 5m"}, {{2025, 7, 1, 5, 59, 59}, "shut promoting 30D 17H 0h 10m"},
                 {{2025, 7, 1, 6, 10}, "open 6D 17H 30D 16H 2h 0m"},   {{2026, 2, 25, 0}, "shut 6D 0H 3D 23H 6h 10m"}};
    // From 17:00 on 1 May 2024 it is 5D 7H to the start of 7 May, 425D 6H to 23:00 on 30 June
    // 2025, and 1h 10m to the reset at 18:10. At 00:05 the next reset isn't before 06:10, hence 6h
    // 5m.
    for (const auto& [now, shown] : cases) {
        const auto left = [&](DateTime end, const char* form) { return ToText(end - now, form); };
        // GetCountdownToNextEvent gives a span and not a moment, so now is added for left to take
        // it off again.
        CHECK((CheckLocalTimeZone(now) ? "open" : "shut") + (IsPromoting(now) ? " promoting" : left(NextPromotion(now), " {d}D {h}H")) +
                  left(SeasonEnd(now), " {d}D {h}H") + left(now + GetCountdownToNextEvent(now), " {h}h {m}m") ==
              shown);
    }
}

TEST_CASE("Ranking: what a place and a match are worth") {
    using Config = RankingRewardConfig;
    const struct {
        Config::Type type;
        int arena, place;
        Reward reward;
    } cases[] = {{Config::SeasonReward, 4, 1, {.coins = 20000, .silver = 5, .gold = 2}},
                 {Config::DailyReward, 0, 4, {.coins = 200}},
                 {Config::DailyReward, 3, 10, {.coins = 250, .silver = 1}},
                 {Config::DailyReward, -1, 99999, {.coins = 300, .standard = 1}},
                 {Config::SeasonReward, 6, 3, {.coins = 60000, .gold = 4}},
                 {Config::DailyReward, 0, 31, {}},
                 {Config::SeasonReward, 5, 0, {}}};
    for (const auto& [type, arena, place, reward] : cases) CHECK(Config::Of(type, arena, place) == reward);

    const struct {
        int place, arena, result;
        std::set<int> changes;
    } gains[] = {{5, 1, 1, {6, 7}},  {5, 1, -1, {-3, -4}},   {5, 3, 1, {5, 6}}, {2000, 5, 1, {8, 9, 10}},
                 {21, 7, 1, {7, 8}}, {31, 0, 1, {8, 9, 10}}, {3, 0, 0, {1}}};
    for (const auto& [place, arena, result, changes] : gains) {
        std::set<int> drawn;
        // The gain is drawn by lot: place 5 in arena 1 wins 6 or 7 and loses 3 or 4. Fifty draws
        // are plenty to meet sets of up to three values in full.
        for (int i = 0; i < 50; i++) drawn.insert(EloGainLogic::GetEloChange(place, arena, result));
        CHECK(drawn == changes);
    }
}
