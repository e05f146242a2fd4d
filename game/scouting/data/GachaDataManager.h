// What the scouting draws know: who can be drawn, the counters of the guarantees with the wishlist, and the recent draws.
#pragma once
#include "scene/Component.h"
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"

class GachaDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<GachaDataManager> Instance;

    void InitOnStartGame();
    void InitListPlayerUse() { pools = {}, poolIds = {}; }  // each is read again when it is first needed
    // What a file lacks is filled in; in place of a damaged one a new one is begun.
    void InitTotalContactUsed();
    void InitHistoryGacha();

    const PlayerPool& Pool(DropRatePlayerEnum playerClass);
    const std::vector<int>& PoolIds(DropRatePlayerEnum playerClass);               // all that a plain draw needs of its thousands of rows
    PlayerPool SortedPool(DropRatePlayerEnum playerClass, std::size_t most = 50);  // its best, from the top down
    static PlayerPool SortedBanner(ContactTypeEnum kind);                          // empty for what is no banner
    static PoolPlayerSilverContact ReInitCurrentDay();

    TotalContactUsed& TOTAL_CONTACT_USED() { return _totalContactUsed; }
    HistoryRecentGacha& HISTORY_GACHA() { return _historyGacha; }
    void SaveTotalContactUsedData();
    void SaveHistoryGacha();  // keeps the newest 50 of each list

private:
    void OnCreate() override;
    void OnStart() override { InitOnStartGame(); }

    std::array<std::optional<PlayerPool>, 4> pools;
    std::array<std::vector<int>, 4> poolIds;
    TotalContactUsed _totalContactUsed;
    HistoryRecentGacha _historyGacha;
    REFLECTED
};
