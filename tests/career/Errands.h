// What the career player does on a visit. Each errand begins on the hub, may end anywhere, and first looks whether there is anything to do.
#pragma once
#include <exception>
#include <string_view>

namespace Errands {

// Claims.cpp
void Calendars();
void Mail();
void GiftCodes();
void OnlineRewards();
void Missions();
void Passes();
void CampaignRewards();

// Shopping.cpp
void FreeRewards();
void Store();
void Scouting();

// Wishes.cpp
void Wishes();

// Market.cpp
void Market();
void MarketScout();

// Squad.cpp
void RankUps();
void ClearOut();
void Training();
void LineUp();

// Club.cpp
void Buildings();
void Tactics();
void Coach();
void Chemistries();

// Matches.cpp
void SeasonLeague();
void DailyLeague();
void DailyMatch();
void Cups();
void Campaign();

// Events.cpp
void WinterEvent();
void ChapterEvent();
void Quiz();

// Online.cpp
void SignIn();
void Leaderboard();
void Ranking();

}  // namespace Errands

// From the screen before a match to the screen after it. He skips as soon as he may.
enum class Played { Refused, Won, NotWon };
Played PlayMatch();
// He has played as much as he wanted to today.
struct Tired : std::exception {};
inline int matchesLeft = 0;
// On the game plan: another formation or tactic.
void ChangePlan(const char* list, std::string_view choice);
// What the Training House calls the tactic of a game plan.
int TrainingIdOf(int tacticIndex);
// While he has any, his gems don't go into scouting.
bool HasWishes();
