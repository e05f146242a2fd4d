/*
 * Turns the children of rootPlayers, in their order, into one formation and writes it as indented
 * JSON, returning the path.
 */
#include "FormationToolManager.h"

#include "gameplan/cards/PlayerFormationScript.h"
#include "storage/File.h"
#include "storage/Json.h"

COMPONENT(FormationToolManager, Component, FIELDS(rootPlayers, fileName) OPTIONAL(toolMode))

std::filesystem::path FormationToolManager::Write(const std::filesystem::path& folder) const {
    // A plain int field can hold values outside the enum, so it is checked before anything is
    // written.
    if (toolMode < GamePlan || toolMode > Profile) throw std::out_of_range("toolMode");
    FormationParse formation;
    for (const auto& card : rootPlayers->Children())
        formation.playerFormation.push_back(FindOn<PlayerFormationScript>(*card)->GetPlayerFormationParse());
    // With fileName "a", PrepareMatch gives prepare/a.json; the other modes give a.json.
    const auto saveFile = (toolMode == PrepareMatch ? folder / "prepare" : folder) / (fileName + ".json");
    std::filesystem::create_directories(saveFile.parent_path());
    File::Replace(saveFile, Json::Write(formation, Json::Form::Indented));
    return saveFile;
}
