#pragma once
#include <vector>

// An entry of an array from a save file. Saves of other versions may be shorter than the table: what is missing counts as 0.
inline int SavedEntry(const std::vector<int>& saved, std::size_t index) { return index < saved.size() ? saved[index] : 0; }
