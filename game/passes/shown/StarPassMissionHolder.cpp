#include "passes/shown/StarPassMissionHolder.h"

#include "passes/shown/StarPassMisstionElement.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/session/HubGates.h"
#include "ui/lists/LongList.h"

COMPONENT(StarPassMissionHolder, Component, OPTIONAL(onClaim))

using Screen = EnumManager::EHomeScreen;

static std::optional<HubGates::Gate> GateOf(Screen screen) {
    if (screen == Screen::SQUADLISTSREEN) return HubGates::SquadList;
    if (screen == Screen::TRANSFERMARKETSCREEN) return HubGates::Transfers;
    if (screen == Screen::BUILDINGSCREEN) return HubGates::Club;
    if (screen == Screen::RANKINGMODE_SCREEN) return HubGates::RankingMode;
    return {};
}

void StarPassMissionHolder::Show(std::vector<PassMission> missions) {
    const auto count = std::ssize(missions);
    Find<LongList>()->Show<StarPassMisstionElement>(
        count, [missions = std::move(missions)](StarPassMisstionElement& row, int index) { row.SetUi(missions.at(index)); });
}

void StarPassMissionHolder::ScrollToTop() { Find<LongList>()->ScrollToTop(); }

void StarPassMissionHolder::Claim(int id) {
    SoundMaster::SoundClick();
    settling.Stop();
    settling = Settle();
    onClaim.Raise(id);
}

// A claim puts another mission under the finger: a second tap must not lead away.
Routine StarPassMissionHolder::Settle() { co_await Seconds{0.5}; }

void StarPassMissionHolder::GoTo(Screen screen) {
    if (settling.IsRunning()) return;
    if (const auto gate = GateOf(screen); gate && !HubGates::IsOpen(*gate)) return Overlay::Notice(HubGates::Notice(*gate));
    SoundMaster::SoundClick();
    object().FindAbove<BaseScreen>()->HideScreen();
    ScreenManager::Instance->ShowScreenByEnum(screen);
}
