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

private:
    const char* insert = "INSERT INTO ";
};
