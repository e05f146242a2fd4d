#pragma once
#include <filesystem>

// Takes the user's progress across a replacement of all tables:
//     const CarryOver progress;
//     Database::ReplaceAll(shipped);
//     progress.Restore();
class CarryOver {
public:
    CarryOver();
    // Out of a damaged save, as far as it can be read. The rest is as it was at the last start.
    explicit CarryOver(const std::filesystem::path& damaged);
    bool isWhole = true;
    void Restore() const;

    // The user's rows and preferences also lie in a file of their own, as each start found them.
    static std::filesystem::path SecondFile();
    // Preferences and files that can't be read, from there. False if something is still missing.
    static bool Mend();
    static void StoreSecondFile();

private:
    const char* insert = "INSERT INTO ";
};
