/*
 * Shows missions as the rows of a LongList and acts for those rows. A claim is passed on as an
 * event with the mission's id. GoTo leads to another screen unless something is missing for it or
 * a claim was made within the last half second.
 */
#include "passes/shown/StarPassMissionHolder.h"

#include "passes/shown/StarPassMisstionElement.h"
#include "rewards/missions/MissionLogic.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "ui/lists/LongList.h"

COMPONENT(StarPassMissionHolder, Component, OPTIONAL(onClaim))

void StarPassMissionHolder::Show(std::vector<PassMission> missions) {
    const auto count = std::ssize(missions);
    // The count is taken before the move, and the lambda owns the missions, so rows can still be
    // filled after Show has returned.
    Find<LongList>()->Show<StarPassMisstionElement>(
        count, [missions = std::move(missions)](StarPassMisstionElement& row, int index) { row.SetUi(missions.at(index)); });
}

void StarPassMissionHolder::ScrollToTop() { Find<LongList>()->ScrollToTop(); }

void StarPassMissionHolder::Claim(int id) {
    SoundMaster::SoundClick();
    // A further claim starts the half second anew.
    settling.Stop();
    settling = Settle();
    onClaim.Raise(id);
}

// A claim puts another mission under the finger: a second tap must not lead away.
Routine StarPassMissionHolder::Settle() { co_await Seconds{0.5}; }

void StarPassMissionHolder::GoTo(const std::string& screen) {
    if (settling.IsRunning()) return;
    if (const std::string missing = MissionLogic::WhatIsMissing(screen); !missing.empty()) return Overlay::Notice(missing);
    SoundMaster::SoundClick();
    object().FindAbove<BaseScreen>()->HideScreen();
    ScreenManager::Instance->Show(screen);
}
