// What the screens say of each contract. The figures here are the advertised ones, and not all of them are the draws' own.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"
#include "shell/widgets/Markup.h"

struct GachaTexts {
    const char* title;            // a key; Silver is named after the day
    std::array<double, 4> rates;  // by class

    static const GachaTexts& Of(ContactTypeEnum kind);
    static std::string Title(ContactTypeEnum kind, int typeToday);
    static std::string SuperStarRange(ContactTypeEnum kind);  // of ratings; on a banner those of its own players

    static std::string White(const std::string& value) { return GetStringInColor("#ffffff", value); }
    static std::string Percent(double rate);  // 0.028 is "2.8%"
};
