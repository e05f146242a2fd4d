// Counts what was changed in the save, so that whoever shows something of it knows when to read it again.
#pragma once

struct SaveChanges {
    static inline int count = 0;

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
