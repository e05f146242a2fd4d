/*
 * Shows two players side by side with the differences that their swap would make, in the rating,
 * the five abilities and the team. Side 1 is filled first and leaves its abilities and its player
 * behind; side 2 reads both, finds out from the swapped line-up who comes on, and colours each row
 * by gain or loss. SetDefaultS2 goes back to the dragged player alone.
 */
#include "gameplan/screen/InformationPopup.h"

#include "base/Numbers.h"
#include "data/players/AbilityRepository.h"
#include "gameplan/deck/LineUpLogic.h"

COMPONENT(ComparisonRow, Component, FIELDS(tmpTitle, tmpLeft, tmpDifference, tmpRight) OPTIONAL(title))
COMPONENT(InformationPopup, Component, FIELDS(player1, player2, rowOvr, rowTeam, rowsAbility))

void ComparisonRow::SetLeft(int value) { tmpLeft->SetText(N0(value)); }

void ComparisonRow::SetRight(int value, int difference) {
    const Color color = difference < 0 ? Color{0xff, 0x45, 0x45} : difference > 0 ? Color{0x84, 0xec, 0x51} : Color();
    tmpRight->SetText(N0(value));
    // A gain of 3 reads "+3", and equal values leave the text blank.
    tmpDifference->SetText(difference == 0 ? "" : (difference > 0 ? "+" : "") + N0(difference));
    for (const auto& text : {tmpRight, tmpDifference}) text->SetColor(color);
}

void ComparisonRow::ClearRight() {
    for (const auto& text : {tmpRight, tmpDifference}) text->SetText("");
}

static std::array<int, 5> AbilitiesOf(int id) {
    const AbilityUse row = AbilityRepository::GetAbilityInDbByIndex(id).value_or(AbilityUse());
    return {row.ATTACKING, row.CREATIVITY, row.TECHNICAL, row.DEFENDING, row.STAMINA};
}

void InformationPopup::SetDataPlayerInformation(const std::shared_ptr<PlayerFormation>& player, int idx, const DeckData& swapped) {
    const std::array<int, 5> abilities = AbilitiesOf(player->_id);
    // The abilities are kept because side 2 is compared with them later, possibly with several
    // players in turn.
    if (idx == 1) {
        abilities1 = abilities;
        player1->SetData1(player);
        for (std::size_t i = 0; i < abilities.size(); i++) rowsAbility.at(i)->SetLeft(abilities[i]);
        return SetDefaultS2();
    }
    player2->SetData1(player);
    // Each difference is what the swap brings: who comes on less whom he replaces, both rated for that place. Of two who are both on the
    // pitch, or both off it, the dragged one comes.
    const int draggedId = player1->_playerFormation->_id;
    const auto slotOf = [&](int id) { return std::ranges::find(swapped.ListMain, id, [](const auto& starter) { return starter->_id; }); };
    const auto draggedSlot = slotOf(draggedId), targetSlot = slotOf(player->_id), none = swapped.ListMain.end();
    const bool targetComes = draggedSlot == none && targetSlot != none;
    // If a bench player is dragged onto a starter, he has the slot in the swapped line-up and its
    // role is the place. If neither is in the eleven, the role of the player under him serves.
    const int place = targetComes ? (*targetSlot)->roleInPitch : draggedSlot != none ? (*draggedSlot)->roleInPitch : player->_role;
    const auto compare = [&](ComparisonRow& row, int dragged, int target) {
        row.SetLeft(dragged);
        // With 80 dragged and 75 under him, the row shows +5 if the dragged player comes on, but
        // -5 if the other one does. The two values stay on their sides either way.
        row.SetRight(target, targetComes ? target - dragged : dragged - target);
    };
    compare(*rowOvr, LineUpLogic::RatingAt(draggedId, place), LineUpLogic::RatingAt(player->_id, place));
    for (std::size_t i = 0; i < abilities.size(); i++) compare(*rowsAbility.at(i), abilities1[i], abilities[i]);
}

void InformationPopup::SetTeam(int now, std::optional<int> afterSwap) {
    rowTeam->SetLeft(now);
    afterSwap ? rowTeam->SetRight(*afterSwap, *afterSwap - now) : rowTeam->ClearRight();
}

void InformationPopup::SetDefaultS2() {
    player2->SetDataRole(-1);
    rowOvr->SetLeft(player1->_playerFormation->_attribute);
    for (const auto& row : rowsAbility) row->ClearRight();
    rowOvr->ClearRight();
    rowTeam->ClearRight();
}
