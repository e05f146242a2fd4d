#pragma once

// The strength of the user's line-up for leagues, ranking and cloud save: the figure that the game plan stored last, or, for somebody who
// never opened it, the strength of his saved line-up.
int OwnStrength();
