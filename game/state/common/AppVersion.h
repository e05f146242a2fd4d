#pragma once
#include <string>

// A start with another version than the last one's, or with another shipped database, carries the user's progress into the new tables.
inline std::string AppVersion = "1.0.0";
