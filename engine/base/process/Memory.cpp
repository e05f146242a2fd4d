#include "base/process/Memory.h"

#include <sys/mman.h>

#include <cstdlib>
#ifdef __GLIBC__
#include <malloc.h>
#endif

static constexpr int megabyte = 1 << 20;

void PrepareMemory() {
#ifdef __GLIBC__
    constexpr int heap = 24 * megabyte;
    mallopt(M_ARENA_MAX, 1);  // with heaps of their own, the threads would each keep what their largest picture took
    mallopt(M_TRIM_THRESHOLD, 2 * megabyte);
    mallopt(M_MMAP_THRESHOLD, heap + megabyte);
    void* const block = std::malloc(heap);
    PreferLargePages(block, heap);
    // A heap shrinks from its end only. This stays behind the block, being too large for any gap before it.
    [[maybe_unused]] static void* volatile const keeper = std::malloc(megabyte / 8);
    std::free(block);
    mallopt(M_MMAP_THRESHOLD, megabyte);
#endif
}

void PreferLargePages([[maybe_unused]] void* block, [[maybe_unused]] std::size_t size) {
#ifdef MADV_HUGEPAGE
    constexpr std::size_t page = 2 * megabyte;
    if (block && std::align(page, page, block, size)) madvise(block, size / page * page, MADV_HUGEPAGE);
#endif
}
