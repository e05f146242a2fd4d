// The user's rows, preferences and files also lie in a file of their own, as each start and each new day found them.
#pragma once
#include <filesystem>

struct SecondCopy {
    static std::filesystem::path Path();
    static void Store();
    // Preferences and files that can't be read come back from there. False if something is still missing.
    static bool Mend();
};
