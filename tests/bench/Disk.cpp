// These stand before the system's own, also for SQLite.
#include <sys/syscall.h>
#include <unistd.h>

#include "tests/bench/Bench.h"

static thread_local int waits = 0;
int DiskWaits() { return waits; }

extern "C" int fsync(int file) {
    ++waits;
    return static_cast<int>(syscall(SYS_fsync, file));
}
extern "C" int fdatasync(int file) {
    ++waits;
    return static_cast<int>(syscall(SYS_fdatasync, file));
}
