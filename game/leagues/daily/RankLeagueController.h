#pragma once
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

struct RankLeague;

// A line of the daily league's table. It is narrow, so a club goes by three letters.
class RankItemLeague : public Component {
public:
    void SetRankClub(int place, const RankLeague& row);
    static std::string GetFirstThreeCharacters(const std::string& name);  // "Lin" for "FC Lindehaven"

private:
    Ref<Text> txtPlace, txtnamClub;
    Ref<Image> imgClub;
    std::vector<Ref<Text>> figures;  // P, W, D, L, GD, PTS
    REFLECTED
};

// The daily league's table.
class RankLeagueController : public Component {
public:
    void UpdateDataRank();

private:
    Ref<Object> rows;
    Template row;
    std::vector<Ref<RankItemLeague>> itemRanks;
    REFLECTED
};
