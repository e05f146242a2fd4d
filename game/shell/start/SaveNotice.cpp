#include "shell/start/SaveNotice.h"

#include "data/store/JsonDataManager.h"
#include "data/store/SaveParts.h"
#include "shell/sound/SoundMaster.h"
#include "storage/SaveHealth.h"

COMPONENT(SaveNotice, Component, FIELDS(movedAside) HANDLERS(Close))

void SaveNotice::OnCreate() {
    static bool hasLooked = false;
    if (std::exchange(hasLooked, true)) return;
    if (SaveParts::AreHalfGone()) SaveHealth::MoveAside();
    if (!SaveHealth::WasMovedAside()) return;
    movedAside->SetActive(true);
    JsonDataManager::MoveAllAside();
}

void SaveNotice::Close() {
    SoundMaster::SoundClick();
    movedAside->SetActive(false);
}
