/*
 * Fills the player card for its various screens and passes its touches on to the game plan. The
 * setters gather a CardData and hand it to Show, except SetDataRole, which turns the card into an
 * empty slot. The object's tag carries the state: playerTag can be lifted and dropped on, roleTag
 * marks a duplicate, emptyTag an empty slot. _playerFormation and eRole remember who is shown and
 * in which role, for the later calls that switch views or chemistry.
 */
#include "gameplan/cards/PlayerFormationScript.h"

#include "data/lineup/ERole.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/GamePlanPanel.h"
#include "shell/widgets/PlayerStars.h"

COMPONENT(PlayerFormationScript, Component,
          FIELDS(card, views, lblName, lblRole2, imgStars, objPlayer, objEmpty, captainObj, objTarget, bgBlack) OPTIONAL(eRole)
              HANDLERS(OnPointerClick))

static CardData DataOf(const PlayerFormation& player, int role, int rating, int rank) {
    CardData data;
    data.id = player._id;
    data.imageId = player.imageId;
    data.position = RoleName(role);
    data.ovr = rating;
    data.rank = rank;
    return data;
}

void PlayerFormationScript::Show(const PlayerFormation& player, CardData data, CardOptions options) {
    // Only the empty tag is replaced: a duplicate that gets new data keeps its roleTag until
    // SetDuplicate(false).
    if (object().tag == emptyTag) object().tag = playerTag;
    objPlayer->SetActive(true);
    objEmpty->SetActive(false);
    lblName->SetText(data.name.value_or(player._displayName));
    data.name.reset();  // its own label shows it
    SetStars(data.rank);
    card->ShowPlayer(std::move(data), options);
}

void PlayerFormationScript::ShowOwn(Player player, int role, int rating, CardOptions::Loading loading) {
    // The stars come from the squad's team role record; a card without one has rank 0.
    const auto teamRole = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(player->_id);
    Show(*player, DataOf(*player, role, rating, teamRole ? teamRole->TYPE : 0), {.frame = RankOf::Given, .loading = loading});
    eRole = role;
    // Moved last, since the lines above still read through the pointer.
    _playerFormation = std::move(player);
}

void PlayerFormationScript::SetData(Player playerFormation) {
    // Passed as a copy on purpose: the order in which arguments are evaluated is not fixed, so a
    // move could empty the pointer before _role and _attribute are read.
    ShowOwn(playerFormation, playerFormation->_role, playerFormation->_attribute, CardOptions::Later);
}

void PlayerFormationScript::SetData(Player playerFormation, int roleNow) {
    // The record is shared, so everyone who holds this player sees the new rating. SetDataMatch,
    // in contrast, leaves the record as it is.
    playerFormation->_attribute = LineUpLogic::RatingAt(playerFormation->_id, roleNow);
    SetData(std::move(playerFormation));
}

void PlayerFormationScript::SetData1(Player playerFormation) {
    ShowOwn(playerFormation, playerFormation->_role, playerFormation->_attribute, CardOptions::AtOnce);
}

void PlayerFormationScript::SetDataMatch(Player playerFormation, int newRole) {
    const int rating = LineUpLogic::RatingAt(playerFormation->_id, newRole);
    // A rating of 0 for the new role falls back to the record's own.
    ShowOwn(playerFormation, newRole, rating ? rating : playerFormation->_attribute, CardOptions::AtOnce);
}

void PlayerFormationScript::SetDataRanking(const PlayerFormation& playerFormation) {
    CardData data = DataOf(playerFormation, playerFormation._role, playerFormation._attribute, playerFormation.type);
    // A positive idOrigin replaces the id for the lookup below; if a row is found, its position,
    // name and picture take precedence over those of the record.
    if (playerFormation.idOrigin > 0) data.id = playerFormation.idOrigin;
    if (const auto row = PlayerRepository::GetPlayerByIdx(data.id)) {
        data.position = row->POSITION;
        data.name = row->DISPLAYNAME;
        data.imageId = row->IMAGEID;
    }
    // _playerFormation is not set here, so on a fresh card ActiveTransform and ActiveChemistry do
    // nothing.
    Show(playerFormation, std::move(data), {.frame = RankOf::Given, .hasFlag = false});
}

void PlayerFormationScript::SetDataLeaderboardDetail(Player playerFormation, int attribute, int type) {
    CardData data = DataOf(*playerFormation, playerFormation->_role, attribute, type);
    if (const auto row = PlayerRepository::GetPlayerWithID(data.id)) data.imageId = row->IMAGEID;
    Show(*playerFormation, std::move(data), {.frame = RankOf::Given});
    eRole = playerFormation->_role;
    _playerFormation = std::move(playerFormation);
}

void PlayerFormationScript::SetDataRole(int role) {
    // With this tag DragLayer refuses to lift the slot and the hit test for playerTag passes over
    // it. Clearing the player also makes the view and chemistry calls do nothing.
    object().tag = emptyTag;
    _playerFormation = nullptr;
    eRole = role;
    objPlayer->SetActive(false);
    objEmpty->SetActive(true);
    lblRole2->SetText(std::string(RoleName(role)));
}

void PlayerFormationScript::SetStars(int cnt) { ShowPlayerStars(imgStars, cnt); }

void PlayerFormationScript::ActiveTransform(int idSwitch) {
    if (_playerFormation) views->Show(idSwitch, _playerFormation->_id);
}

void PlayerFormationScript::ActiveChemistry(int type, int id) {
    if (_playerFormation) views->ActiveChemistry(type, id, _playerFormation->_id);
}

void PlayerFormationScript::SetDuplicate(bool isDuplicate) {
    // The tag does the work: both DragLayer and the search for a drop target ask for playerTag.
    // The dark cover is only the visible sign.
    object().tag = isDuplicate ? roleTag : playerTag;
    bgBlack->SetActive(isDuplicate);
}

void PlayerFormationScript::SetTriggerAppearance(double delay) { Tween::Scale(objPlayer, 1, 0.3).From(0).Delay(delay).Ease(Ease::OutBack); }

PlayerFormationParse PlayerFormationScript::GetPlayerFormationParse() const {
    const Vec2 world = rect().WorldPosition(), local = rect().LocalPosition();
    // Besides both positions the record holds grid coordinates in steps of 24 across and 14 up,
    // shifted by half a step: a local x of 228 gives 240 / 24 = 10, a local y of 133 gives 140 /
    // 14 = 10.
    return {world.x, world.y, local.x, local.y, (local.x + 12) / 24, (local.y + 7) / 14, eRole};
}

// ---- Touches are the game plan's matter.

static Ref<PlayerFormationScript> AsCard(const Ref<DragCard>& card) { return card ? card->Find<PlayerFormationScript>() : nullptr; }

Ref<Object> PlayerFormationScript::DragLayer() {
    // Outside a game plan there is no panel above the card, so it stays put on other screens; on
    // the game plan the panel has the last word through CanLift.
    const auto panel = object().FindAbove<GamePlanPanel>();
    return panel && object().tag == playerTag && panel->CanLift(*this) ? Ref<Object>(panel->object()) : nullptr;
}

// In the air it has no name, which would lie on that of the card below.
void PlayerFormationScript::OnLift() {
    lblName->object().Parent()->SetActive(false);
    GamePlanPanel::Instance->Lift(*this);
}

void PlayerFormationScript::OnHover(const Ref<DragCard>& target) { GamePlanPanel::Instance->Hover(AsCard(target)); }

void PlayerFormationScript::OnLetGo(const Ref<DragCard>& target) {
    lblName->object().Parent()->SetActive(true);
    // The target is null when the card was let go over nothing or the touch was lost, so LetGo
    // must cope with that.
    GamePlanPanel::Instance->LetGo(AsCard(target));
}

void PlayerFormationScript::OnDrop(const Touch&, Object& dragged) {
    const auto panel = object().FindAbove<GamePlanPanel>();
    const auto other = dragged.Find<PlayerFormationScript>();
    // Only a card still in the air counts as dropped; other dragged objects are ignored.
    if (panel && other && other->isActiveDrag) panel->DropOnRole(*this, *other);
}

void PlayerFormationScript::OnPointerClick() {
    if (const auto panel = object().FindAbove<GamePlanPanel>()) panel->Tap(*this);
}
