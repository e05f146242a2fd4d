#pragma once
#include "storage/Record.h"

// What one day of the seven-day login event gives.
struct Reward7DayDataElement {
    int Id = -1;  // the player; -1 for none
    int Cash = 0, FW = 0, MF = 0, DF = 0, GK = 0, Exp = 0, standardContact = 0, silverContact = 0, goldContact = 0;
    RECORD(Reward7DayDataElement, Id, Cash, FW, MF, DF, GK, Exp, standardContact, silverContact, goldContact)
};
