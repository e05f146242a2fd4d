#pragma once
#include <cstddef>

// Call it first. Large blocks, such as a picture's pixels, go back to the system when freed, and the heap that the game will need anyway is
// taken at once.
void PrepareMemory();
// For a fresh block that will be written whole: the system then hands it out in a few large pages instead of thousands of small ones.
void PreferLargePages(void* block, std::size_t size);
