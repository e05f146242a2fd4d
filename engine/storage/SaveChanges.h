// Counts what was changed in the save, so that whoever shows something of it knows when to read it again.
#pragma once
#include <utility>

struct SaveChanges {
    static inline int count = 0;
    // Whether anything was since the caller asked last. He keeps `seen`, which begins as -1 where he hasn't read yet.
    static bool HaveComeSince(int& seen) { return std::exchange(seen, count) != count; }

    // While one lives, nothing counts: what passes by itself, like a clock, or only moves from memory to disk.
    class Pause {
    public:
        Pause() = default;
        ~Pause() { count = before; }
        Pause(const Pause&) = delete;
        Pause& operator=(const Pause&) = delete;

    private:
        const int before = count;
    };
};
