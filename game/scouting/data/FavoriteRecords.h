#pragma once
#include "storage/Record.h"

// The players that silver contracts may bring, by the type of the day.
struct DataPlayerFavorite {
    std::vector<int> Forward, Guardians, Midfielder, Fullbacks, Wingers;
    RECORD(DataPlayerFavorite, Forward, Guardians, Midfielder, Fullbacks, Wingers)
};

// The type of each day of the year, 1 to 5 in the order of the lists above.
struct DataTypeYear {
    std::vector<int> ListTypePlayer;
    RECORD(DataTypeYear, ListTypePlayer)
};
