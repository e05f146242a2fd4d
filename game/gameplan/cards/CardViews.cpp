/*
 * Switches a card between its condition and energy displays and fills the chosen one with figures
 * looked up by player id. The chemistry picture is separate: it is turned on and off by its own
 * calls, whatever view is shown.
 */
#include "gameplan/cards/CardViews.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "state/common/HomeAsset.h"
#include "strength/Chemistry.h"
#include "strength/ChemistryLook.h"

COMPONENT(CardViews, Component, FIELDS(objCondition, objEnergy, imgCondition, sliderStamina, imgBarEnergy, imgChemistry))

void CardViews::Show(int view, int playerId) {
    // Any other view, such as Main, hides both.
    objCondition->SetActive(view == Condition);
    objEnergy->SetActive(view == Energy);
    if (view == Condition) {
        imgCondition->SetPicture(HomeAsset::spConditionPlayers.at(PlayerFormationAdapter::SetCondition(playerId)));
        // Without an ability record the bar takes the stamina of a default AbilityUse.
        SetSliderStamina(AbilityRepository::GetAbilityInDbByIndex(playerId).value_or(AbilityUse()).STAMINA);
    }
    if (view == Energy) SetValueEnergy(FootballerRepository::GetFootballerInDbByID(playerId).value_or(Footballer()).Param1);
}

void CardViews::SetSliderStamina(int val) {
    sliderStamina->SetFill(static_cast<float>(val) / 100);
    // 19 is red, 20 and 49 are yellow, and from 50 on the bar has the default colour.
    sliderStamina->SetColor(val < 20 ? Color{255, 0, 0} : val < 50 ? Color{255, 235, 4} : Color());
}

void CardViews::SetValueEnergy(int energy) {
    imgBarEnergy->SetLook(energy < 30 ? "barRed" : energy < 75 ? "barSun" : "barLime");
    imgBarEnergy->SetFill(static_cast<float>(energy) / 100);
}

void CardViews::ActiveChemistry(int type, int id, int playerId) {
    const auto player = PlayerRepository::GetPlayerByIdx(playerId);
    const bool belongs = player && Chemistry::Belongs(*player, type, id);
    // An unknown player counts as not belonging.
    imgChemistry->object().SetActive(belongs);
    if (belongs) imgChemistry->SetPicture(ChemistryLook::GetPicture(type, id));
}
