// How the career player gets about: from the hub and back to it, and past whatever comes up by itself.
#pragma once
#include "state/wallet/Wallet.h"
#include "tests/career/Diary.h"
#include "tests/career/Hands.h"

// Sits through advertisements, obeys the coach, opens cards and taps "Continue", until nothing more asks for it.
void Dismiss();
void GoHome();
// By a button of the hub, or of the screen that he is on.
void Enter(std::string_view button, std::string_view screen);
inline void Enter(std::string_view screen) { Enter(screen, screen); }  // by a button that is called like it
void LeaveFor(std::string_view screen);                                // backwards
void OpenStoreTab(std::string_view tab);
void OpenMarketTab(std::string_view tab);
// Every button of that name that invites a tap, until none does. Returns how many he tapped.
int TapEach(std::string_view name, const Hands::Thing& inside = {});

constexpr int eventLevel = 25;
int ManagerLevel();
int TeamStrength();
inline int Held(RewardKind kind) { return Wallet::Held(kind); }
int SpareCoins();  // what he isn't saving for something
