#pragma once

// How many guarded calls have failed in this run. Compared before and after an event, it tells whether all listeners got through.
long CountOfFailures();
