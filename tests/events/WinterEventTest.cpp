/*
 * Runs the winter timeline, its shop and quests, the chapter matches and the European pack against
 * a real save, and checks balances and squad size after each sequence. Most tests open a
 * PlayingClub, put the wallet and progress into a known state, act through the event logic, and
 * repeat an action to prove that it is refused or changes nothing. The last test lists claims and
 * purchases as Deal records, kills the program around each, and recomputes the expected holdings
 * from the marks that were stored. It needs the deals built after the save is prepared and the
 * storage closed before every run that reopens it.
 */
#include <doctest/doctest.h>

#include "data/missions/DailyEventMissionRepository.h"
#include "data/tables/FormationConfig.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/europack/LogicPackEuroEvent.h"
#include "events/timeline/EventNewMatchConfig.h"
#include "events/timeline/TimelineLogic.h"
#include "events/timeline/quests/EventQuestLogic.h"
#include "events/timeline/shop/EventShop.h"
#include "gameplan/TacticConfig.h"
#include "matchday/rules/MatchResultManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/wallet/Wallet.h"
#include "storage/Json.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/SquadSize.h"
#include "tests/storage/KillTest.h"

namespace {
using enum RewardKind;
using Condition = EventNewMatchConfig::Condition;
using Refusal = TimelineLogic::Refusal;
using Wallet::Held;

int Earned() { return Held(Coins) - 1; }  // a new save holds one coin

// Replaces the whole list of starters with one player, so no one fielded earlier can help to meet
// a condition. Only the id is filled in.
void Field(int playerId) {
    LocalCachingHome::ListMainFootballer = {std::make_shared<PlayerFormation>()};
    LocalCachingHome::ListMainFootballer[0]->_id = playerId;
}

// With a formation or tactic of level 25, or a player of the transfer market. False if there is none.
bool Meet(const EventNew& node) {
    const Condition* condition = EventNewMatchConfig::Find(node);
    // A node without a condition needs no preparation, so the deck and the starters stay as they
    // were.
    if (!condition) return true;
    if (condition->kind == Condition::Formation || condition->kind == Condition::Tactic) {
        const bool isFormation = condition->kind == Condition::Formation;
        const int index = condition->values.front();
        // The deck is read, changed in one field and saved again, so its other settings survive.
        // The condition itself isn't asked here; the caller's CanKickOff does that, and this
        // branch only judges the level.
        DeckData deck = DeckPrefers::GetDeckData(1).value();
        (isFormation ? deck.formationIndex : deck.tacticIndex) = index;
        DeckPrefers::SaveDeckData(deck, 1);
        return (isFormation ? FormationConfig::levels.at(index) : TacticConfig::Find(index)->level) <= 25;
    }
    // Static, so the market is queried once for all nodes. The order puts the highest OVR first,
    // which decides who is tried first.
    static const auto market = Database::Column<int>("SELECT ID FROM TransferPool8Use ORDER BY OVR DESC");
    // The search stops at the first player who fits, and that player stays fielded, which the
    // caller's CanKickOff relies on.
    return std::ranges::any_of(market, [&](int id) {
        Field(id);
        return EventNewMatchConfig::CheckCondition(node);
    });
}

// Books a 2:1 result, which the chapter test sees counted as a win.
void Book(MatchKind kind, int clubId) { MatchResultManager::AddResult({kind, clubId, 2, 1, "A"}); }
}  // namespace

TEST_CASE("Events: every node of the roads can be passed, and only once") {
    using namespace TimelineLogic;
    PlayingClub club;
    // The wallet gets exactly the sum of the table's WINTERPOINT, so the balance must end at 0. A
    // node charged twice or not at all would show there.
    Wallet::Add(WinterPoints, Database::Scalar<int>("SELECT SUM(WINTERPOINT) FROM EventNew"));
    const int cards = SquadSize();
    const EventShop::Item& points = EventShop::All().at(3);
    CHECK(EventShop::Left(points) == 10);
    int passed = 0, gifts = 0;
    for (const Phase phase : {Christmas, NewYear}) {
        CHECK_FALSE(ClaimFinal(phase));
        // The last node is asked before any other of its phase is passed, so the refusal has to be
        // Locked.
        CHECK(CanKickOff(NodesOf(phase).back()) == Refusal::Locked);
        for (const EventNew& node : NodesOf(phase)) {
            CAPTURE(node.ID);
            if (node.ISMATCH) {
                // The condition has to be met first, because CanKickOff is required to return no
                // refusal at all.
                REQUIRE(Meet(node));
                REQUIRE(CanKickOff(node) == Refusal::None);
                // The second booking must have no effect. A repeated charge or payment would upset
                // the totals compared after the loops.
                for (int times = 0; times < 2; times++) Book(MatchKind::TimelineEvent, node.TEAMID);
            } else {
                REQUIRE(ClaimGift(node));
                CHECK_FALSE(ClaimGift(node));
                // Only gift nodes are summed, so the later comparison with the wallet also shows
                // that matches pay no WinterExchange.
                gifts += node.WINTEREXCHANGE;
            }
            passed += StatusOf(node) == NodeStatus::Done;
        }
        CHECK(ClaimFinal(phase));
        CHECK_FALSE(ClaimFinal(phase));
    }
    // The 73 nodes of both phases are done, the points are used up, and the squad has grown by
    // two: one player from the final of each phase.
    CHECK(std::array{passed, Held(WinterPoints), Held(WinterExchange), SquadSize()} == std::array{73, 0, gifts, cards + 2});
    CHECK(EventShop::Left(points) == 0);  // nothing costs any more
    CHECK(Database::Scalar<int>("SELECT SUM(WINTEREXCHANGE) FROM EventNew") >= 2 * 8000);
    const auto payOf = [](int road) {
        return Database::Scalar<int>("SELECT SUM(CASH) FROM EventNew WHERE PHASE = 0 AND ISMATCH AND TYPE = ?", road);
    };
    // Both sides are multiplied to stay in whole numbers. The side road's matches must pay one and
    // a half times the main road's, as 3000 is to 2000.
    CHECK(2 * payOf(HardOrLowerSide) == 3 * payOf(Main));
}

TEST_CASE("Events: a condition looks at the starters") {
    PlayingClub club;
    Field(1);
    // Player 1 is the only starter, so the rating, league and nationality set here decide alone
    // which conditions hold. Field stored just the id, so these values have to be looked up.
    Database::Execute("UPDATE PlayersUse SET OVR = 85, TEAMID = (SELECT ID FROM Teams WHERE LEAGUEID = 3) WHERE ID = 1");
    Database::Execute("UPDATE Information SET NATIONAL = 'Brazil' WHERE ID = 1");
    std::vector<int> met;
    // Tries conditions 1 to 18 of phase 0 and collects those that hold. The exact list catches a
    // condition that is too lax as well as one that is too strict.
    for (int condition = 1; condition <= 18; condition++)
        if (EventNewMatchConfig::CheckCondition({.PHASE = 0, .CONDITION = condition})) met.push_back(condition);
    CHECK(met == std::vector{1, 9, 13, 17, 18});
}

TEST_CASE("Events: the shop sells no more than is left or can be paid") {
    using namespace EventShop;
    PlayingClub club;
    const Item& coins = All().at(5);
    Wallet::Add(WinterExchange, 100);
    // One of this item costs 60, so two would need 120 and the wallet holds 100. The single
    // purchase below leaves 40.
    CHECK(Take(coins, 2).refusal == Purchase::Refusal::TooDear);
    CHECK_FALSE(Take(coins, 0));
    CHECK(Take(coins));
    // One purchase brings 1000 coins and lowers the stock from 50 to 49. The two refused calls
    // before it must have taken nothing.
    CHECK(std::array{Held(WinterExchange), Earned(), Left(coins)} == std::array{40, 1000, 49});

    CHECK(Take(PackOf(OncePack)));
    CHECK_FALSE(Take(PackOf(OncePack)));
    CHECK(Take(PackOf(DailyPack)));
    // A new day makes the daily pack available again but not the one that is sold once.
    PlayerPreferConfigNew::ResetNewDayEvent();
    CHECK(std::pair(HasPack(OncePack), HasPack(DailyPack)) == std::pair(false, true));
}

TEST_CASE("Events: quests are paid once, and the claimed ones go last") {
    PlayingClub club;
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::Goals, 23);
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::PlayerLevels, 1);
    // Clears the claim marks of all six missions, so the refusals below come from the claims made
    // here or from missing progress.
    DailyEventMissionRepository::UpdateAllMissionIsClaim({0, 0, 0, 0, 0, 0});  // a restored save
    CHECK(EventQuestLogic::Claim(1));
    CHECK_FALSE(EventQuestLogic::Claim(1));
    CHECK_FALSE(EventQuestLogic::Claim(2));
    std::vector<int> order;
    for (const auto& quest : EventQuestLogic::Sorted()) order.push_back(quest.ID);
    // Quest 3 can still be claimed and stands first, quest 2 was refused and stands behind it, and
    // quest 1 is last because it was claimed.
    CHECK(order == std::vector{3, 5, 2, 4, 6, 1});
    CHECK(EventQuestLogic::Claim(3));
    // The 40 points are those of quests 1 and 3 together. The refused claims added nothing.
    CHECK(Held(WinterPoints) == 40);
}

TEST_CASE("Events: thirty chapter matches open two a day and pay once") {
    using namespace ChapterEventLogic;
    PlayingClub club;
    const int cards = SquadSize();
    for (int position = 0; position < 30; position++) {
        CAPTURE(position);
        // Integer division puts two positions on each date: 0 and 1 on the first of March, 2 and 3
        // on the second, 28 and 29 on the fifteenth.
        Clock::Set(DateTime(2025, 3, 1, 12).AddDays(position / 2));
        // Has to follow the change of the clock, since it is what opens the new day's matches.
        CheckDayEvent();
        REQUIRE(CanKickOff(position));
        CHECK_FALSE(ClaimRewardMatch(position));
        // The same win is booked twice, yet Wins may rise by one only.
        for (int times = 0; times < 2; times++) Book(MatchKind::ChapterEvent, MatchAt(position).OPPONENID);
        CHECK(Wins() == position + 1);
        CHECK(ClaimRewardMatch(position));
        CHECK_FALSE(ClaimRewardMatch(position));
        CheckDayEvent();
        // A second check on the same date opens nothing more. Positions 0 and 1 give 2, positions
        // 2 and 3 give 4. The division must come before the multiplication.
        CHECK(CompetitionPreferences::GetDayEventMatch() == position / 2 * 2 + 2);
        // The first pack is earned with the tenth win, which is position 9.
        CHECK(IsPackEarned(0) == (position >= 9));
        // After an even position one open match is still to be won; after an odd one both are won
        // and only the date is missing. From position 28 on nothing is left to unlock.
        CHECK(NextUnlock() == (position >= 28      ? ""
                               : position % 2 == 0 ? "Win the open matches and two more unlock the next day."
                                                   : "The next two matches unlock tomorrow."));
    }
    // The first round must claim all nine packs and the second none.
    for (const bool isFirst : {true, false})
        for (int slot = 0; slot < 9; slot++) CHECK(bool(ClaimPack(slot)) == isFirst);
    // The coins of the thirty matches and the nine packs add up to 87750, and each pack brings one
    // player.
    CHECK(std::array{Earned(), SquadSize()} == std::array{51750 + 36000, cards + 9});
    const auto rating = [](int slot) { return PlayerRepository::GetPlayerWithID(PackAt(slot).reward.players.at(0))->OVR; };
    for (int chapter = 0; chapter < chapters; chapter++) {
        // Each chapter has one slot of its own and two within it. Chapter 1 has slot 1 and, within
        // it, slots 5 and 6, the second of which must be rated no lower than the first.
        CHECK(rating(2 * chapter + 4) >= rating(2 * chapter + 3));
        for (const int within : {2 * chapter + 3, 2 * chapter + 4}) {
            CHECK(rating(chapter) > rating(within));
            // Two slots back lies the same place in the chapter before: slot 5 is compared with
            // slot 3. Ratings must rise from chapter to chapter.
            if (chapter > 0) CHECK((rating(chapter) > rating(chapter - 1) && rating(within) > rating(within - 2)));
        }
    }
}

TEST_CASE("Events: the European pack gives each of its players once, at a price") {
    using Pack = LogicPackEuroEvent;
    PlayingClub club;
    CHECK(Buy(Pack::OpenCardX1()).refusal == Purchase::Refusal::TooDear);
    // Tops the gems up to exactly 10000, whatever the new save held, so the sum spent can be
    // checked.
    Wallet::Add(Gems, 10000 - Held(Gems));
    std::vector<int> drawn;
    // Each offer is tried five times, more often than two of them allow. A refused purchase yields
    // no players and so adds nothing to the list.
    for (const Offer& offer : {Pack::OpenCardByGold(), Pack::OpenCardX1(), Pack::OpenCardX5()})
        for (int times = 0; times < 5; times++)
            for (const int id : Buy(offer).reward.players)
                if (id != Pack::featured) drawn.push_back(id);
    // Comparing as a permutation finds both a player drawn twice and one never drawn.
    CHECK(std::ranges::is_permutation(drawn, Pack::All()));
    // The purchases cost 600, 1500 and 4200, which leaves 3700. That would pay for two more of the
    // last offer, so those were refused because the pack was empty, not for want of gems.
    CHECK(Held(Gems) == 10000 - 3 * 200 - 5 * 300 - 3 * 1400);
    CHECK_FALSE(Buy(Pack::OpenCardX1()));
    MarketPreferences::SetListCardEuroPack({7940});
    // With a single card left the featured player has no chance; with two left there is one again.
    CHECK(Pack::FeaturedRate() == 0);
    MarketPreferences::SetListCardEuroPack({7940, 7937});
    CHECK(Pack::FeaturedRate() == 27384);
}

namespace {
// One claim or purchase of each sort. Each can be had once, and its mark says whether it was.
struct Deal {
    // May be called again after the deal is done, and must then change nothing.
    std::function<void()> make;
    // Reads the state afresh at each call, so it also answers for a save that was reopened after a
    // kill.
    std::function<bool()> isMarked;
    // An amount of zero means that the deal is free.
    Price price;
    Reward reward;
};

// Needs the open, prepared save, because rewards and stock are read here, before any deal is made.
// The European pack has to stay last, as the check after a kill finds it with back().
std::vector<Deal> Deals() {
    using namespace TimelineLogic;
    using namespace ChapterEventLogic;
    using Euro = LogicPackEuroEvent;
    std::vector<Deal> deals;
    // The New Year roads are set to 5 by the test, which puts the gifts with that index within
    // reach.
    for (const EventNew& node : NodesOf(NewYear))
        if (node.INDEX == 5 && !node.ISMATCH)
            deals.push_back(
                {[node] { ClaimGift(node); },
                 [node] { return StatusOf(node) == NodeStatus::Done; },
                 {},
                 Reward{.coins = node.CASH, .winterExchange = node.WINTEREXCHANGE} += Reward::Of(TicketOf(node), node.NUMBERREWARD)});
    deals.push_back({[] { ClaimFinal(Christmas); }, [] { return IsFinalClaimed(Christmas); }, {}, {.players = {FinalPlayer(Christmas)}}});
    // Fetches the mission at each call, as a copy kept from now would never show the claim.
    const auto logIn = [] { return DailyEventMissionRepository::GetDailyMissionById(DailyEventMissions::LogIn).value(); };
    deals.push_back({[] { EventQuestLogic::Claim(1); }, [logIn] { return logIn().CLAIM == 1; }, {}, EventQuestLogic::RewardOf(logIn())});
    for (const int index : {0, 3, 5, 10, 14}) {
        const EventShop::Item& item = EventShop::All().at(index);
        const int stock = EventShop::Left(item);
        // Sold means fewer left than when the list was built. With a stock of 50, a remainder of
        // 49 counts as sold.
        const auto isSold = [&item, stock] { return EventShop::Left(item) < stock; };
        // The shop would sell an item with stock left again, so the mark is asked first to keep
        // the deal to one purchase.
        deals.push_back({[&item, isSold] { isSold() || EventShop::Take(item); }, isSold, item.price, item.reward});
    }
    deals.push_back({[] { ClaimRewardMatch(0); }, [] { return MatchAt(0).CLAIM == 1; }, {}, RewardOf(0)});
    // One pack of a whole chapter and one from within it.
    for (const int slot : {0, 3})
        deals.push_back({[slot] { ClaimPack(slot); }, [slot] { return IsPackClaimed(slot); }, {}, PackAt(slot).reward});
    deals.push_back({[] { Buy(Euro::OpenCardByGold()); }, [] { return Euro::GoldOpeningsLeft() < Euro::goldOpenings; }, Price::Gems(200),
                     Reward{.players = {7940}}});
    return deals;
}

using Holdings = std::map<RewardKind, int>;
Holdings HeldNow() {
    // Players aren't held in the wallet, so the size of the squad stands in for them.
    Holdings held{{Player, SquadSize()}};
    for (const RewardKind kind : {Coins, Gems, GK, DF, MF, FW, Standard, Silver, Gold, WinterPoints, WinterExchange})
        held[kind] = Held(kind);
    return held;
}
}  // namespace

TEST_CASE("Events: a kill leaves a claim or a purchase whole or undone") {
    std::vector<Deal> deals;
    Holdings atFirst;
    {
        PlayingClub club;
        // Funds are paid in before the baseline is taken, so that every price can be met and the
        // grant itself doesn't count as a gain.
        Reward{.gems = 1000, .winterExchange = 10000}.Pay();
        // From here the progress is set so that all the deals are possible at the same time,
        // without playing up to them.
        PlayerPreferConfigNew::SetChrismasMAIN(20);
        PlayerPreferConfigNew::SetNewYearMAIN1(5);
        PlayerPreferConfigNew::SetNewYearMAIN2(5);
        EventReponsitory::UpdateScore(ChapterEventLogic::MatchAt(0).OPPONENID, 2, 1);
        CompetitionPreferences::SetEventMatch(12);
        MarketPreferences::SetListCardEuroPack({7940});  // the last card brings no bonus
        // Built only now, because the rewards and the remaining stock depend on the state set
        // above.
        deals = Deals();
        atFirst = HeldNow();
        // The runs below open the save themselves, so this one has to be closed first.
        Storage::Close();
    }
    const auto check = [&] {
        GameData data;
        // Works out what should be held from the stored marks alone: the baseline, less the price
        // and plus the reward of each marked deal. A mark without its reward, or the reverse,
        // makes the comparison fail.
        Holdings expected = atFirst;
        for (const Deal& deal : deals) {
            if (!deal.isMarked()) continue;
            // Uses at() on purpose: a kind that HeldNow doesn't list throws instead of being added
            // unnoticed.
            if (deal.price.amount > 0) expected.at(deal.price.kind) -= deal.price.amount;
            for (const auto& [kind, amount] : deal.reward.Amounts()) expected.at(kind) += amount;
            expected.at(Player) += static_cast<int>(deal.reward.players.size());
        }
        CHECK(HeldNow() == expected);
        // The mark of the last deal and the number of cards left must agree: the purchase takes
        // the only card.
        CHECK(LogicPackEuroEvent::CardsLeft() == (deals.back().isMarked() ? 0 : 1));
        Storage::Close();
    };
    // The save isn't reset between deals, so the check always looks at the marks of all of them.
    for (const Deal& deal : deals) {
        KillAndCheck(
            1, 2,
            [&](const std::function<void()>& begin) {
                Storage::SetFolder(".");
                PlayingClub club;
                // Separates the opening of the save from the part under test: the deal and the
                // commit of its frame.
                begin();
                deal.make();
                Storage::CommitFrame();
            },
            check);
    }
    {  // What a kill undid can still be had, and nothing twice.
        PlayingClub club;
        for (const Deal& deal : deals) {
            // Deals that survived are already marked and must do nothing; the others are made now.
            deal.make();
            CHECK(deal.isMarked());
        }
        Storage::Close();
    }
    // Reopens the save with every deal marked, so each price and reward must appear in it exactly
    // once.
    check();
}
