// The chapter event: thirty matches, which open two at a time, and nine packs. A match is known by its position, 0 to 29.
#pragma once
#include "data/competitions/CompetitionRows.h"
#include "state/wallet/Purchase.h"

namespace ChapterEventLogic {
constexpr int chapters = 3, matchesPerChapter = 10;

// Opens the next pair at the first call of a day of the device, if all open matches are won.
void CheckDayEvent();
int Wins();
std::string NextUnlock();         // what the next pair waits for, as a key; empty when all are open
bool IsChapterOpen(int chapter);  // 1 to 3
int FirstPosition(int chapter);
int DefaultButton(int chapter);  // the first of the pair that opened last, if that lies in this chapter

EventMatch MatchAt(int position);
bool IsOpen(int position);
bool CanKickOff(int position);
Reward RewardOf(int position);
Purchase ClaimRewardMatch(int position);

struct Pack {
    int levelUnlock;  // offered once the stored count of matches, which begins at 2, has reached this
    Reward reward;
    int WinsNeeded() const { return levelUnlock - 2; }
};
// By their slots in the save: one for each won chapter, then two within each.
const Pack& PackAt(int slot);
bool IsPackEarned(int slot);
bool IsPackClaimed(int slot);
Purchase ClaimPack(int slot);

bool HasReward(int chapter);  // of one of its matches, or one of its two packs
}  // namespace ChapterEventLogic
