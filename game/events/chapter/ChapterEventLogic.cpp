/*
 * Works out what is open, won and claimable in the chapter event from the match rows and two saved
 * counters. CheckDayEvent brings both counters up to date: one is the number of wins plus 2, the
 * other the number of open matches. The remaining functions rely on them, so it has to run before
 * a page is filled. Matches go by position and packs by slot, and both kinds of claim pass through
 * Buy with a test and a mark.
 */
#include "events/chapter/ChapterEventLogic.h"

#include "data/events/EventReponsitory.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/Dots.h"
#include "storage/Storage.h"

using namespace ChapterEventLogic;
using Stored = CompetitionPreferences;

// The stored count of matches runs ahead of the wins by this first pair: 3 wins are stored as 5.
constexpr int pair = 2;

void ChapterEventLogic::CheckDayEvent() {
    Transaction transaction;
    // The rows say what was won: a count that differs from them would keep every further pair shut.
    const auto rows = EventReponsitory::GetListEventMatches();
    Stored::SetEventMatch(pair + static_cast<int>(std::ranges::count(rows, 1, &EventMatch::STATUS)));
    // Without its time zone: another one would make the stored day an earlier one.
    if (const DateTime now(DateTime::Now().Ticks()); now.Date() > DatetimePreferConfig::GetEventDay().Date()) {
        // The day is used up even if no pair opens below. Whoever wins the last open match later
        // that day waits for the next one.
        DatetimePreferConfig::SetEventDay(now);
        // With 2 open and both won, the stored count is 4, and so 4 become open. With one won, 2
        // stay open.
        if (Wins() == Stored::GetDayEventMatch()) Stored::SetDayEventMatch(Stored::GetEventMatch());
    }
    transaction.Commit();
}

int ChapterEventLogic::Wins() { return Stored::GetEventMatch() - pair; }

std::string ChapterEventLogic::NextUnlock() {
    const int open = Stored::GetDayEventMatch();
    if (open >= chapters * matchesPerChapter) return "";
    return Wins() < open ? "Win the open matches and two more unlock the next day." : "The next two matches unlock tomorrow.";
}

int ChapterEventLogic::FirstPosition(int chapter) { return matchesPerChapter * (chapter - 1); }
bool ChapterEventLogic::IsChapterOpen(int chapter) { return Wins() >= FirstPosition(chapter); }

int ChapterEventLogic::DefaultButton(int chapter) {
    // With 14 open, chapter 2 gets 14 - 2 - 10 = 2, the first of the newest pair. Chapter 1 would
    // get 12, which lies outside it, and falls back to 0.
    const int button = Stored::GetDayEventMatch() - pair - FirstPosition(chapter);
    return button >= 0 && button < matchesPerChapter ? button : 0;
}

EventMatch ChapterEventLogic::MatchAt(int position) {
    // Position 13 is entry 3 of chapter 2.
    return EventReponsitory::GetListLeagueByChapter(position / matchesPerChapter + 1).at(position % matchesPerChapter);
}

bool ChapterEventLogic::IsOpen(int position) { return position < Stored::GetDayEventMatch() && MatchAt(position).STATUS != -1; }
// STATUS 1 is a won match, which can't be played again.
bool ChapterEventLogic::CanKickOff(int position) { return IsOpen(position) && MatchAt(position).STATUS == 0; }

Reward ChapterEventLogic::RewardOf(int position) {
    // Position 0 gives 60 experience and 1000 coins, position 29 gives 205 and 2450.
    Reward reward = Reward::Of(RewardKind::AllExp, 60 + 5 * position);
    reward.coins = 1000 + 50 * position;
    return reward;
}

Purchase ChapterEventLogic::ClaimRewardMatch(int position) {
    const EventMatch match = MatchAt(position);
    // Only CLAIM 0 can be taken, and the mark goes to the row's ID, not to its position.
    return Buy({.reward = RewardOf(position),
                .inStock = [&] { return match.CLAIM == 0; },
                .mark = [&] { EventReponsitory::UpdateClaim(match.ID); }});
}

const Pack& ChapterEventLogic::PackAt(int slot) {
    // The order is that of the slots in the save, not of the wins needed, so entries must not be
    // moved. Slot 0 needs 12 - 2 = 10 wins, slot 3 only 3.
    static const std::vector<Pack> packs{
        {12, {.gems = 30, .players = {8210}}},    {22, {.gems = 50, .players = {8222}}},    {32, {.gems = 100, .players = {8237}}},
        {5, {.coins = 2000, .players = {8206}}},  {9, {.coins = 4000, .players = {8214}}},  {15, {.coins = 4000, .players = {8216}}},
        {19, {.coins = 8000, .players = {8218}}}, {25, {.coins = 6000, .players = {8228}}}, {29, {.coins = 12000, .players = {8233}}}};
    return packs.at(slot);
}

bool ChapterEventLogic::IsPackEarned(int slot) { return Wins() >= PackAt(slot).WinsNeeded(); }
bool ChapterEventLogic::IsPackClaimed(int slot) { return Stored::GetRewardEvent().at(slot) != 0; }
static bool IsPackWaiting(int slot) { return IsPackEarned(slot) && !IsPackClaimed(slot); }

Purchase ChapterEventLogic::ClaimPack(int slot) {
    const auto mark = [slot] {
        // The whole list is read, changed at one slot and written back, which keeps the marks of
        // the other packs.
        Ints claimed = Stored::GetRewardEvent();
        claimed.at(slot) = 1;
        Stored::SetRewardEvent(claimed);
    };
    return Buy({.reward = PackAt(slot).reward, .inStock = [slot] { return IsPackWaiting(slot); }, .mark = mark});
}

bool ChapterEventLogic::HasReward(int chapter) {
    const int firstPack = 2 * chapter + 1;
    return std::ranges::count(EventReponsitory::GetListLeagueByChapter(chapter), 0, &EventMatch::CLAIM) > 0 || IsPackWaiting(firstPack) ||
           IsPackWaiting(firstPack + 1);
}

// The constant exists only so that its initializer registers the dots. The conditions capture the
// chapter by value, because they are asked long after the loop has ended.
static const bool hasChapterDots = [] {
    for (int chapter = 1; chapter <= chapters; chapter++) {
        const std::string number = std::to_string(chapter);
        Dots::Add("EventNewScreen/EventScreen/EventChapter" + number, [chapter] { return HasReward(chapter); });
        // Pack numbers begin at 1 and slots at 0: EventPack1 asks for slot 0. HasReward leaves
        // these chapter packs out.
        Dots::Add("EventNewScreen/EventScreen/EventPack" + number, [chapter] { return IsPackWaiting(chapter - 1); });
    }
    return true;
}();
