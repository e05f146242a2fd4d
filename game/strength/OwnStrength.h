#pragma once

// The strength of the user's line-up for season league, ranking and leaderboard: the figure that the hub or the game plan stored last, or
// the strength of the saved line-up before any did.
int OwnStrength();
