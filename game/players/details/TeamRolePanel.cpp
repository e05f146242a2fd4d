/*
 * Shows a player's team role, its stars and the levels of its three effects, and opens a bubble
 * about one effect. A squad footballer brings his own role record, a catalogue player his row;
 * both ways end in SetInformation and SetStars. The role is kept in _teamRolePlayer, from which
 * LevelOf reads for the display and again for the bubble.
 */
#include "players/details/TeamRolePanel.h"

#include "base/Texts.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/TeamRoleAdapter.h"
#include "data/players/TeamRoleRepository.h"
#include "players/notices/PopupEffectPanel.h"
#include "players/squad/PopupSquadListController.h"
#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shell/widgets/PlayerStars.h"

COMPONENT(TeamRolePanel, Component,
          FIELDS(tmpTeamRole, level, lockItem, tmpLevel, imgStars) HANDLERS(SetPos, OpenPopup, OpenPopupGamePlanAndMore))

void TeamRolePanel::LoadInformation(const Footballer& footballer) {
    const FootballerTeamRole own = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(footballer.ID).value();
    SetStars(own.TYPE);
    SetInformation(TeamRoleRepository::GetTeamRoleInDbByIndex(own.TEAMROLEID).value());
}

void TeamRolePanel::LoadInformation(int idxTeamRole, const PlayersUse& playerUse) {
    SetInformation(TeamRoleRepository::GetTeamRoleInDbByIndex(idxTeamRole).value());
    SetStars(playerUse);
}

void TeamRolePanel::SetStars(int cnt) { ShowPlayerStars(imgStars, cnt); }

void TeamRolePanel::SetStars(const PlayersUse& playerUse) { SetStars(TeamRoleAdapter::ConvertToTeamRole(playerUse).TYPE); }

int TeamRolePanel::LevelOf(int idx) const {
    const auto place = static_cast<std::size_t>(idx);
    const std::string& effect = _teamRolePlayer.EFFECT;
    // Each character of EFFECT is one level: "203" gives 2, 0 and 3. A negative idx turns into a
    // huge place and fails the size check, so it gives 0 like an index past the end or a role with
    // ID 0.
    return _teamRolePlayer.ID != 0 && place < effect.size() ? effect[place] - '0' : 0;
}

void TeamRolePanel::SetInformation(const TeamRole& role) {
    // LevelOf reads this member, so it must be set before the loop.
    _teamRolePlayer = role;
    tmpTeamRole->SetKey(role.TEAMROLE);
    for (std::size_t i = 0; i < 3; i++) {
        const int value = LevelOf(static_cast<int>(i));
        // Level 0 means locked: the lock replaces the level, and the text underneath may stay as
        // it was.
        level.at(i)->SetActive(value != 0);
        lockItem.at(i)->SetActive(value == 0);
        if (value != 0) tmpLevel.at(i)->SetText(Texts::Format("Lv {0}", value));
    }
}

// Has to run before a popup is opened, which takes its place on the screen from pos.
void TeamRolePanel::SetPos(Ref<Object> place) { pos = place->rect.WorldPosition(); }

void TeamRolePanel::OpenPopup(int idx) {
    // The squad list may lie under the screen that shows this panel.
    if (!object().FindAbove<SquadListScreen>()) return OpenPopupGamePlanAndMore(idx);
    // Inside the squad list its own controller shows the effect; elsewhere the shared overlay
    // does.
    PopupSquadListController::Instance->OpenPopupEffect(idx, LevelOf(idx), pos.x, pos.y, 0);
}

void TeamRolePanel::OpenPopupGamePlanAndMore(int idx) {
    SoundMaster::SoundClick();
    const auto bubble = Overlay::Get<PopupEffectPanel>("players/notices/TeamRoleEffect");
    bubble->object().SetActive(true);
    bubble->SetInfo(idx, LevelOf(idx), pos.x, pos.y, 0);
}
