/*
 * Supplies the draws with players and keeps their counters and recent draws in two files. Ordinary
 * pools are read from the database on demand and kept until InitListPlayerUse drops them, while
 * the Silver pool of the day is built anew on each call. Callers change counters and history
 * through references, so a change reaches the files only with the matching Save. InitOnStartGame
 * reads both files again and replaces what is in memory.
 */
#include "scouting/data/GachaDataManager.h"

#include "base/Assets.h"
#include "data/players/PlayerRepository.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "data/store/SqlQueryUtils.h"
#include "scouting/data/FavoriteRecords.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "storage/SavedFiles.h"
#include "transfer/MarketLogic.h"

COMPONENT(GachaDataManager, Component, )

void GachaDataManager::OnCreate() {
    ClockEvents::OnFirstSynchronised.Add(*this, [this] { InitOnStartGame(); });
}

void GachaDataManager::InitOnStartGame() {
    Log::Info("Load data gacha data manager");
    InitListPlayerUse();
    InitTotalContactUsed();
    InitHistoryGacha();
}

// ---- Who can be drawn.

static constexpr std::pair<int, int> ratingsOfPools[]{{0, 73}, {75, 80}, {79, 83}, {82, 85}};  // both bounds excluded

const std::vector<int>& GachaDataManager::PoolIds(DropRatePlayerEnum playerClass) {
    std::vector<int>& ids = poolIds.at(playerClass);
    // An empty list stands for one that hasn't been read yet.
    if (!ids.empty()) return ids;
    // With both bounds excluded, 75 and 80 admit the ratings 76 to 79, and the next pool goes on
    // at 80.
    const auto [above, below] = ratingsOfPools[playerClass];
    ids = Database::Column<int>("SELECT ID FROM (" + SqlQueryUtils::GetAllPlayerByOVR(above, below) + ")");
    // The binary search needs listIdCaptain in ascending order. An id added out of place could be
    // missed, and its player would turn up in ordinary draws.
    std::erase_if(ids, [](int id) { return std::ranges::binary_search(listIdCaptain, id); });
    return ids;
}

const PlayerPool& GachaDataManager::Pool(DropRatePlayerEnum playerClass) {
    // Here the optional tells a pool that was read and found empty from one not read yet. The
    // reference returned is good only until InitListPlayerUse resets the pools.
    auto& pool = pools.at(playerClass);
    if (!pool) {
        pool = PlayerRepository::GetListPlayerByOVR(ratingsOfPools[playerClass].first, ratingsOfPools[playerClass].second);
        std::erase_if(*pool, [](const PlayersUse& player) { return std::ranges::binary_search(listIdCaptain, player.ID); });
    }
    return *pool;
}

PlayerPool GachaDataManager::SortedPool(DropRatePlayerEnum playerClass, std::size_t most) {
    PlayerPool best;
    for (const PlayersUse& player : Pool(playerClass)) {
        // Keeps a short sorted list instead of sorting the whole pool. With most = 2, ratings 80,
        // 82, 80, 83 give 80, then 82 80; the second 80 is passed over, and 83 pushes out the
        // first. The check for an empty list matters when most is 0, as back() would have nothing
        // to return.
        if (best.size() == most && (best.empty() || player.OVR <= best.back().OVR)) continue;
        best.insert(std::ranges::upper_bound(best, player.OVR, std::greater{}, &PlayersUse::OVR), player);
        if (best.size() > most) best.pop_back();
    }
    return best;
}

PlayerPool GachaDataManager::SortedBanner(ContactTypeEnum kind) { return MarketLogic::BestFirst(GachaConfig::Of(kind).banner); }

template <class T>
static T Shipped(const char* file) {
    T record;
    // A file that can't be read counts as an empty object, so the record keeps its defaults.
    Json::Fill(record, Assets::Read(DatabaseManager::ShippedFile().parent_path() / "scouting" / file).value_or("{}"));
    return record;
}

PoolPlayerSilverContact GachaDataManager::ReInitCurrentDay() {
    const std::vector<int> types = Shipped<DataTypeYear>("DataTypeYear.json").ListTypePlayer;
    // Days count from 1 and the list from 0. A day beyond the end of the list gets type 0, and so
    // no players.
    const auto day = static_cast<std::size_t>(CustomTimeManager::GetCurrentTime().DayOfYear() - 1);
    PoolPlayerSilverContact today;
    today.TypeToday = day < types.size() ? types[day] : 0;
    // Keeps the index into byType within its five entries. With the lists left empty, Silver draws
    // fall back on the ordinary pools.
    if (today.TypeToday < 1 || today.TypeToday > 5) return today;

    const auto ids = Shipped<DataPlayerFavorite>("DataPlayerFavorite.json");
    const std::vector<int>* const byType[]{&ids.Forward, &ids.Guardians, &ids.Midfielder, &ids.Fullbacks, &ids.Wingers};
    // BestFirst runs before the split, so each class receives its players already in order. Those
    // for whom ClassOf has no class are left out.
    for (PlayersUse& player : MarketLogic::BestFirst(*byType[today.TypeToday - 1]))
        if (const auto playerClass = today.ClassOf(player.OVR)) today.lists[*playerClass].push_back(std::move(player));
    return today;
}

// ---- The two files.

template <class T>
static T LoadOrBegin(TypeJsonData file) {
    try {
        if (JsonDataManager::Instance->CheckExistFile(file)) return *JsonDataManager::Instance->LoadDataJsonFileByType<T>(file);
    } catch (const JsonError&) {  // the store has logged it, and moved the file aside
    }
    return {};
}

// Every start loads both twice, and most starts have nothing to mend.
template <class T>
static void SaveIfChanged(const T& record, TypeJsonData file, const char* name) {
    if (SavedFiles::Read(name) != Json::Write(record, Json::Form::Indented))
        JsonDataManager::Instance->SaveDataJsonFileByType(record, file);
}

void GachaDataManager::InitTotalContactUsed() {
    // Draw reads both counters with at(), which raises on a shorter list; the resize fills up with
    // zeros what an older or damaged list lacks.
    auto& used = _totalContactUsed = LoadOrBegin<TotalContactUsed>(TypeJsonData::TotalContactUsed);
    for (auto* counters : {&used.StandardContact, &used.SilverContact, &used.GoldContact, &used.PlatinumContact, &used.BannerContact,
                           &used.BannerContactLegend1, &used.BannerContactLegend2})
        counters->resize(2);
    SaveTotalContactUsedData();
}

void GachaDataManager::InitHistoryGacha() {
    _historyGacha = LoadOrBegin<HistoryRecentGacha>(TypeJsonData::HistoryGacha);
    SaveHistoryGacha();
}

void GachaDataManager::SaveTotalContactUsedData() {
    SaveIfChanged(_totalContactUsed, TypeJsonData::TotalContactUsed, "TotalContactUsed.json");
}

void GachaDataManager::SaveHistoryGacha() {
    // New draws are inserted at the front, so the cut takes the oldest. The min keeps resize from
    // padding a short list with blank entries.
    constexpr std::size_t kept = 50;
    auto& history = _historyGacha;
    for (auto* list : {&history.ListHistoryStandard, &history.ListHistorySilver, &history.ListHistoryGold, &history.ListHistoryBanner,
                       &history.ListHistoryPlatinum, &history.ListHistoryBannerLegend1, &history.ListHistoryBannerLegend2})
        list->resize(std::min(list->size(), kept));
    SaveIfChanged(history, TypeJsonData::HistoryGacha, "HistoryGacha.json");
}
