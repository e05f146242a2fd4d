#include "gameplan/cards/CardViews.h"

#include "data/competitions/TeamRepository.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/common/HomeAsset.h"
#include "strength/ChemistryLook.h"

COMPONENT(CardViews, Component, FIELDS(objCondition, objEnergy, imgCondition, sliderStamina, imgBarEnergy, imgChemistry))

void CardViews::Show(int view, int playerId) {
    objCondition->SetActive(view == Condition);
    objEnergy->SetActive(view == Energy);
    if (view == Condition) {
        imgCondition->SetPicture(HomeAsset::spConditionPlayers.at(PlayerFormationAdapter::SetCondition(playerId)));
        SetSliderStamina(AbilityRepository::Instance->GetAbilityInDbByIndex(playerId).value_or(AbilityUse()).STAMINA);
    }
    if (view == Energy) SetValueEnergy(FootballerRepository::instance->GetFootballerInDbByID(playerId).value_or(Footballer()).Param1);
}

void CardViews::SetSliderStamina(int val) {
    sliderStamina->SetFill(static_cast<float>(val) / 100);
    sliderStamina->SetColor(val < 20 ? Color{255, 0, 0} : val < 50 ? Color{255, 235, 4} : Color());
}

void CardViews::SetValueEnergy(int energy) {
    imgBarEnergy->SetLook(energy < 30 ? "barRed" : energy < 75 ? "barSun" : "barLime");
    imgBarEnergy->SetFill(static_cast<float>(energy) / 100);
}

static bool Belongs(int playerId, int type, int id) {
    if (type == Chemistry::National) {
        const auto information = InformationRepository::instance->GetInformationByID(playerId);
        return information && information->NATIONAL == PlayerInfoLogic::GetNameNational(id);
    }
    const auto player = PlayerRepository::instance->GetPlayerByIdx(playerId);
    if (!player) return false;
    if (type == Chemistry::Club) return player->TEAMID == id && id != 0 && id != -1;
    const auto club = TeamRepository::instance->GetTeamInDbByIndex(player->TEAMID);
    return club && club->LEAGUEID == id;
}

void CardViews::ActiveChemistry(int type, int id, int playerId) {
    const bool belongs = Belongs(playerId, type, id);
    imgChemistry->object().SetActive(belongs);
    if (belongs) imgChemistry->SetPicture(ChemistryLook::GetPicture(type, id));
}
