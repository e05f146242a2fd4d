// The boundary around every hook, handler, listener, routine and task: a failure ends that one call,
// is logged with where it happened, and nothing else stops.
#pragma once
#include <string_view>

// Call inside a catch block. The first failure at a place is logged whole, later ones are counted.
void LogFailure(std::string_view where);

// Returns false if the work failed.
template <class Work>
bool Guard(std::string_view where, Work&& work) {
    try {
        work();
        return true;
    } catch (...) {
        LogFailure(where);
        return false;
    }
}
