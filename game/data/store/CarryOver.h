#pragma once
#include <filesystem>

// Takes the user's progress across a replacement of all tables:
//     const CarryOver progress;
//     Database::ReplaceAll(shipped);
//     progress.Restore();
class CarryOver {
public:
    CarryOver();
    // Out of a damaged save, as far as it can be read.
    explicit CarryOver(const std::filesystem::path& damaged);
    bool isWhole = true;
    void Restore() const;

    // Without squad or preferences there is no club, so these lie in the save twice, the second time as they were at the last start.
    static void StoreSecondCopies();
    static std::string SecondCopyOf(const std::string& table) { return "Second" + table; }

private:
    const char* insert = "INSERT INTO ";
};
