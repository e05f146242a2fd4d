// A player who knows nothing of the game and does only what it points at: he obeys the coach, taps what is yellow or asks for a tap,
// and goes back when a screen offers nothing else.
#pragma once
#include <functional>
#include <string>

// Until `isThere`. Returns what he did last if he never gets there; else nothing.
std::string FollowTheGame(const std::function<bool()>& isThere);
bool IsHubFree();  // it is the screen, and its tutorial has nothing more to say
