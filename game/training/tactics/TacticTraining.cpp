/*
 * Gives names, pictures, texts and numbers for the six tactics, all by tactic id. DeckIndex turns
 * an id into the index that TacticConfig uses, while levels are read by the id itself. Style
 * arrays come in another order and pass through ByTacticId before they leave. Open is the one
 * function here that takes the user elsewhere.
 */
#include "training/tactics/TacticTraining.h"

#include "base/Texts.h"
#include "buildings/BuildingScreen.h"
#include "data/lineup/LineUpIds.h"
#include "gameplan/TacticConfig.h"
#include "players/details/PlayerTacticalPanel.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/HubGates.h"
#include "strength/TeamStyles.h"

// Id 0 becomes 2 and id 3 stays 3. An id outside 0 to 5 throws.
static int DeckIndex(int id) { return TacticTraining::deckIndexes.at(id); }

std::string TacticTraining::GetTextNameTeamRole(int id) { return std::string(TacticConfig::Find(DeckIndex(id))->name); }

std::string TacticTraining::Icon(int id) { return TacticConfig::PictureOf(DeckIndex(id)); }

std::string TacticTraining::Description(int id) {
    return Texts::Format("Increase player proficiency with the {0} Strategy",
                         "<color=#FFFFFF>" + Texts::Find(GetTextNameTeamRole(id)) + "</color>");
}

std::string TacticTraining::BestFormations(int id) {
    std::string lines;
    for (const std::string_view formation : TacticConfig::Find(DeckIndex(id))->bestFormations)
        (lines += lines.empty() ? "" : "\n") += formation;
    return lines;
}

// The clamp keeps the level within what PeriodText can look up.
int TacticTraining::Level(int id) { return std::clamp(CompetitionPreferences::GetLevelAllTactical().at(id), 0, topLevel); }

std::string TacticTraining::LockText(int id) {
    const int level = TacticConfig::Find(DeckIndex(id))->level;
    // The text stays empty once the player's level equals the required one.
    return ProfilePreferences::GetPlayerLevel().at(0) < level ? Texts::Format("Unlock at Level {0}", level) : "";
}

std::string TacticTraining::PeriodText(int level) {
    // The top level must leave here: the table has entries for levels 0 to 9 only. Level 0 needs 2
    // matches and level 9 needs 144.
    if (level >= topLevel) return Texts::Find("Max Level");
    return Texts::Format("Training Period {0} Match(es)", listMatchRequest.at(level));
}

// A player's styles, and a squad's sums of them, list the last two the other way round.
static std::array<int, 6> ByTacticId(std::array<int, 6> styles) {
    // Swapping the last two converts either way, so it must be done exactly once on each path.
    std::swap(styles[4], styles[5]);
    return styles;
}

std::array<int, 6> TacticTraining::Proficiencies(const Tactical& tactical) { return ByTacticId(PlayerTacticalPanel::GetStyles(tactical)); }

std::array<int, 6> TacticTraining::ValuesOf(std::array<int, 6> styleSums) {
    // Whole-number division over the squad of 23 drops the rest: a sum of 1700 gives 73.
    for (int& sum : styleSums) sum /= 23;
    return ByTacticId(styleSums);
}

std::array<int, 6> TacticTraining::SquadValues() {
    const DeckData deck = DeckPrefers::GetDeckData().value();
    // Main and substitute players are summed together, with the formation of the deck.
    return ValuesOf(TeamStyles::SumStyles(IdsOf(deck.ListMain, deck.ListSub), deck.formationIndex));
}

void TacticTraining::Open() {
    // While the club is closed, only the notice appears and the screen stays.
    if (!HubGates::IsOpen(HubGates::Club)) return Overlay::Notice(HubGates::Notice(HubGates::Club));
    // The building screen is shown before its training part is opened on it.
    ScreenManager::Instance->Show("BuildingScreen");
    BuildingScreen::OpenTrainingTactic();
}
