#pragma once
#include <string>

class DamagedFile;

// Takes the user's progress across a replacement of all tables:
//     const CarryOver progress;
//     Database::ReplaceAll(shipped);
//     progress.Restore();
class CarryOver {
public:
    CarryOver();
    // Out of a damaged save, as far as it can be read. The rest comes from the second one.
    CarryOver(const DamagedFile& file, const DamagedFile& second);
    bool isWhole = true;
    void Restore() const;

    // The user's rows into new tables, each named by the prefix and the table's own name.
    static void CopyRows(const std::string& prefix);

private:
    const char* insert = "INSERT INTO ";
};
