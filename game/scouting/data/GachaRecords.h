// What scouting keeps in its two files. The counters also travel with the cloud save.
#pragma once
#include "storage/Record.h"

// The wishlist of the Silver contract. 0 is an empty slot.
struct FavoritePlayer {
    std::string lastTimeReset;
    int TotalTicketUse = 0;  // players drawn with any contract; it opens the slots
    int IdPlayerSilver_1 = 0, IdPlayerSilver_2 = 0, IdPlayerSilver_3 = 0;
    RECORD(FavoritePlayer, lastTimeReset, TotalTicketUse, IdPlayerSilver_1, IdPlayerSilver_2, IdPlayerSilver_3)
};

struct TotalContactUsed {
    using Counters = std::vector<int>;
    enum { SinceStar, SinceSuperStar };  // draws; a Super Star counts as a Star too

    Counters StandardContact{0, 0}, SilverContact{0, 0}, GoldContact{0, 0}, PlatinumContact{0, 0};
    Counters BannerContact{0, 0}, BannerContactLegend1{0, 0}, BannerContactLegend2{0, 0};
    ::FavoritePlayer FavoritePlayer;
    RECORD(TotalContactUsed, StandardContact, SilverContact, GoldContact, PlatinumContact, BannerContact, BannerContactLegend1,
           BannerContactLegend2, FavoritePlayer)
};

struct HistoryGachaModel {
    std::string NamePlayer, TimeScout;  // by the device's clock
    RECORD(HistoryGachaModel, NamePlayer, TimeScout)
};

struct HistoryRecentGacha {
    using List = std::vector<HistoryGachaModel>;  // the newest first

    List ListHistoryStandard, ListHistorySilver, ListHistoryGold, ListHistoryBanner, ListHistoryPlatinum;
    List ListHistoryBannerLegend1, ListHistoryBannerLegend2;
    RECORD(HistoryRecentGacha, ListHistoryStandard, ListHistorySilver, ListHistoryGold, ListHistoryBanner, ListHistoryPlatinum,
           ListHistoryBannerLegend1, ListHistoryBannerLegend2)
};
