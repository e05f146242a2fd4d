/*
 * Reads formation layouts from JSON files on first use and keeps them, and picks a foreign club's
 * eleven through SlotPick.
 */
#include "gameplan/FormationLogic.h"

#include "base/Assets.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/PlayerRepository.h"
#include "data/tables/FormationConfig.h"
#include "storage/Json.h"

const Slots& FormationLogic::GetFormation(int formationIndex) {
    static std::array<Slots, FormationConfig::names.size()> layouts;
    // A negative index turns into a huge one here, so at() rejects it as well.
    const auto index = static_cast<std::size_t>(formationIndex);
    Slots& layout = layouts.at(index);
    // Empty means not read yet. The array is static, so returned references stay valid.
    if (layout.empty()) {
        const auto file = Assets::Folder() / "formations" / (std::string(FormationConfig::names[index]) + ".json");
        layout = Json::Read<FormationParse>(Assets::Read(file).value())->playerFormation;
    }
    return layout;
}

int FormationLogic::IndexOf(std::string_view name) {
    const auto found = std::ranges::find(FormationConfig::names, name);
    return found == FormationConfig::names.end() ? 0 : static_cast<int>(found - FormationConfig::names.begin());
}

DeckPlayers FormationLogic::PickUpListTeamAway(int clubId, const Slots& slots) {
    // The eleven follows the order of InOrder; slots already sorted that way keep their places,
    // since that sort is stable.
    return SlotPick::Specialists(SlotPick::InOrder(slots), PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(
                                                               PlayerRepository::GetListPlayerByTeamId(clubId), true));
}
