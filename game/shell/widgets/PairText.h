// Two sides' figures, as a score is written: "3 - 1".
#pragma once
#include <string>

inline std::string PairText(int home, int away) { return std::to_string(home) + " - " + std::to_string(away); }
