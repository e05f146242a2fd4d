/*
 * Takes the session's club apart into plain integers and puts such a record back into the same
 * stores. Now reads the saved deck, the coach, the tactic levels and the tables of players;
 * TakeOver writes them in turn and saves the deck last, when the players it names have their rows.
 * Both rely on the same two orders: starters before the bench, and the fields of AbilityUse as
 * columns. A field inserted among those would shift the values of records kept earlier.
 */
#include "tests/match/KeptClub.h"

#include "coach/CoachManagerDataManager.h"
#include "data/lineup/LineUpIds.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "strength/Chemistry.h"
#include "strength/TeamStrengthLogic.h"

KeptClub KeptClub::Now() {
    const DeckData deck = DeckPrefers::GetDeckData().value();
    const ManagerStyleModelSaveLoad& coach = CoachManagerDataManager::Instance->MANAGER_STYLE_MODEL_SAVE_LOAD;
    const int captain = CaptainOf(deck.ListRole);
    // The chemistry of the eleven is taken out again, so 1,050 points with 50 of chemistry are
    // kept as 1,000.
    KeptClub club{.strength = TeamStrengthLogic::CalculatorCollectiveStrength() - Chemistry::GetSum(IdsOf(deck.ListMain)),
                  .formation = deck.formationIndex,
                  .tactic = deck.tacticIndex,
                  .strategy = deck.listStrategy,
                  .tacticLevels = CompetitionPreferences::GetLevelAllTactical(),
                  .coachStyle = coach.SelectedType,
                  .captainsRole = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(captain).value().TEAMROLEID,
                  .coachLevels = CoachManagerDataManager::Instance->GetListLevelTactic(coach.SelectedType),
                  .players = {}};
    for (const int id : IdsOf(deck.ListMain, deck.ListSub)) {
        const AbilityUse skills = AbilityRepository::GetAbilityInDbByIndex(id).value();
        Ints& row = club.players.emplace_back();
        for (int column = 0; column < std::ssize(AbilityUse::Description().fields); column++)
            row.push_back(static_cast<int>(Fields::Integer(skills, column)));
        // A player with an id above the catalogue's is kept under the one he stems from, since
        // TakeOver looks him up by column 0.
        if (id > FootballerRepository::LastCatalogueId) row[0] = FootballerRepository::GetFootballerInDbByID(id).value().IDORIGIN;
    }
    return club;
}

void KeptClub::TakeOver() const {
    CoachManagerDataManager::Instance->MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType = coachStyle;
    CoachManagerDataManager::Instance->UpdateListLevelTactic(coachLevels);
    CompetitionPreferences::SetLevelAllTactical(tacticLevels);
    DeckData deck;
    deck.formationIndex = formation;
    deck.tacticIndex = tactic;
    deck.listStrategy = strategy;
    for (const Ints& row : players) {
        AbilityUse skills;
        for (std::size_t column = 0; column < row.size(); column++)
            Fields::Set(skills, static_cast<int>(column), std::int64_t{row[column]});
        // A man the table lacks has to be added first, because the position attributes and the
        // deck are both made from his row there.
        if (!FootballerRepository::IsFootballerIDExist(skills.ID))
            FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerUseWithID(skills.ID).value(), 0, false);
        AbilityRepository::UpdateAbility(skills);
        PositionAttributeRepository::UpgradePositionAttribute(FootballerRepository::GetFootballerInDbByID(skills.ID).value(), skills, -1);
        (deck.ListMain.size() < 11 ? deck.ListMain : deck.ListSub)
            .push_back(PlayerFormationAdapter::ConvertToPlayerFormation(FootballerRepository::GetFootballerInDbByID(skills.ID).value()));
    }
    // The first starter gets each of the five roles, whoever was captain in Now, and the kept
    // TEAMROLEID goes to his row.
    deck.ListRole.assign(5, deck.ListMain.at(0));
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TEAMROLEID = ? WHERE ID = ?", captainsRole, deck.ListMain[0]->_id);
    DeckPrefers::SaveDeckData(deck);
}
