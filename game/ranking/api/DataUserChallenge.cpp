#include "ranking/api/DataUserChallenge.h"

#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "gameplan/deck/LineUpLogic.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"

DataUser DataUserChallenge::CreateDataUser() {
    DataUser user;
    user.UserId = ProfilePreferences::GetUserIdPlayer();
    user.nameUser = ProfilePreferences::GetPlayerName();
    user.national = ProfilePreferences::GetTeamName();
    user.idNation = ProfilePreferences::GetNationFlag();
    user.idclub = ProfilePreferences::LoadTeamIDPrefers();
    user.collectiveStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    return user;
}

DeckData DataUserChallenge::GetDataSave() {
    DeckData deck = DeckPrefers::GetDeckData(1).value();
    LineUpLogic::Seat(deck);
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub})
        for (const auto& player : *list) {
            if (const auto card = FootballerRepository::GetFootballerInDbByID(player->_id)) player->level = card->LEVEL;
            if (const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(player->_id)) {
                player->type = role->TYPE;
                player->point = role->POINT;
                player->roleID = role->TEAMROLEID;
            }
        }
    return deck;
}

DeckDataRanking DataUserChallenge::CreateDataUserRankingChallenge() {
    const DeckData deck = GetDataSave();
    const DataUser user = CreateDataUser();
    return {.ListMain = deck.ListMain,
            .ListSub = deck.ListSub,
            .spirit = TeamStrengthLogic::TotalsOf(deck).spirit,
            .collectiveStrength = user.collectiveStrength,
            .tactics = deck.tacticIndex,
            .formation = deck.formationIndex,
            .nameUser = user.nameUser,
            .national = user.national,
            .idNation = user.idNation,
            .idclub = user.idclub};
}
