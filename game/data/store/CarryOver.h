#pragma once
#include <string>
#include <vector>

// Takes the user's progress across a replacement of all tables:
//     const CarryOver progress;
//     Database::ReplaceAll(shipped);
//     progress.Restore();
class CarryOver {
public:
    CarryOver();
    void Restore() const;
};
