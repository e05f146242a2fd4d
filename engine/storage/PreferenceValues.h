// Many preferences at once, as a record.
#pragma once
#include "storage/Record.h"

struct PreferenceValues {
    std::map<std::string, int> ints;
    std::map<std::string, float> floats;
    std::map<std::string, std::string> texts;
    RECORD(PreferenceValues, ints, floats, texts)

    using Choice = std::function<bool(const std::string& key)>;
    static PreferenceValues Stored(const Choice& isWanted);
    void Store(const Choice& isWanted) const;
};

// Removes the values that can't be read as their kind, which count as absent anyway, and gives their keys. Texts are kept aside.
std::vector<std::string> DropUnreadable();
