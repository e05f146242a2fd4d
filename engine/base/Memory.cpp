/*
 * Grows the heap once by taking and freeing one big block under raised thresholds, then lowers one
 * of them so that later large blocks are mapped on their own.
 */
#include "base/Memory.h"

#include <sys/mman.h>

#include <cstdlib>
#ifdef __GLIBC__
#include <malloc.h>
#endif

static constexpr int megabyte = 1 << 20;

void PrepareMemory() {
#ifdef __GLIBC__
    constexpr int heap = 24 * megabyte;
    mallopt(M_TRIM_THRESHOLD, heap + megabyte);
    // Both limits lie above the block's size: malloc then takes it from the heap, and free leaves
    // it there.
    mallopt(M_MMAP_THRESHOLD, heap + megabyte);
    void* const block = std::malloc(heap);
    PreferLargePages(block, heap);
    std::free(block);
    mallopt(M_MMAP_THRESHOLD, megabyte);
#endif
}

void PreferLargePages([[maybe_unused]] void* block, [[maybe_unused]] std::size_t size) {
#ifdef MADV_HUGEPAGE
    constexpr std::size_t page = 2 * megabyte;
    // std::align moves block up to a 2 MB boundary and takes the skipped bytes off size, so only
    // whole large pages inside the block are advised.
    if (block && std::align(page, page, block, size)) madvise(block, size / page * page, MADV_HUGEPAGE);
#endif
}
