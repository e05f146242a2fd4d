// The rules of scouting on the shipped database, without a scene.
#pragma once
#include "data/store/JsonDataManager.h"
#include "scouting/data/GachaDataManager.h"
#include "scouting/draw/GachaPlayerLogic.h"
#include "scouting/draw/Wishlist.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/SquadSize.h"

// Needs a living GachaDataManager, which either Scouts or the started hub provides.
inline GachaDataManager& Data() { return *GachaDataManager::Instance; }
inline TotalContactUsed& Used() { return Data().TOTAL_CONTACT_USED(); }

inline std::vector<int> IdsOf(const PlayerPool& players) {
    std::vector<int> ids;
    for (const PlayersUse& player : players) ids.push_back(player.ID);
    return ids;
}

struct Scouts : GameData {
    Scouts() {
        managers->Add<LocalCachingHome>();
        managers->Add<JsonDataManager>();
        // No scene starts the managers here, so the loading is called by hand, and the lists of
        // the day are made only after it.
        managers->Add<GachaDataManager>()->InitOnStartGame();
        today = GachaDataManager::ReInitCurrentDay();
    }
    // Takes the managers down with the test, so the next one begins with its own.
    ~Scouts() { managers->Destroy(); }
    GachaPlayerLogic With(ContactTypeEnum kind) const { return {kind, today}; }

    // Created before the constructor's body runs, which adds the managers to it.
    Ref<Object> managers = Object::Create("managers", &Object::Root());
    PoolPlayerSilverContact today;
};
