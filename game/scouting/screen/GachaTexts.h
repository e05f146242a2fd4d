// What the screens say of each contract. The figures here are the advertised ones, and not all of them are the draws' own.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"
#include "shell/widgets/Markup.h"

struct GachaTexts {
    const char* title;            // a key; Silver is named after the day
    const char* superStarKey;     // in the line of its guarantee
    const char* superStarRange;   // of ratings
    int superStarPulls;           // on the page of rules
    std::array<double, 4> rates;  // by class

    static const GachaTexts& Of(ContactTypeEnum kind);
    static std::string Title(ContactTypeEnum kind, int typeToday);

    static std::string White(const std::string& value) { return GetStringInColor("#ffffff", value); }
    static std::string Percent(double rate);  // 0.028 is "2.8%"
};
