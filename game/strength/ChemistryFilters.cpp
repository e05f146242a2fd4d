#include "strength/ChemistryFilters.h"

#include "data/competitions/TeamRepository.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "strength/ChemistryConfig.h"
#include "strength/ChemistryManagement.h"

COMPONENT(FilterChemistryClub, Component,
          FIELDS(tmpFilter, listImgBtnFilter, listObjUsed, recItem, objOffFilter, objUsed) HANDLERS(OpenFilter, ClickFilter))
COMPONENT(FilterChemistryNational, FilterChemistryClub, )

namespace {
constexpr int LegendGroup = 12;
int ContinentOf(int nation) { return ChemistryConfig::listContinent.at(static_cast<std::size_t>(nation)); }
}  // namespace

void FilterChemistryClub::SetDefalut() {
    isExpanded = false;
    objOffFilter->SetActive(false);
    SetUsed();
    Choose(0);
    recItem->rect.SetHeight(0);
}

void FilterChemistryClub::OpenFilter() {
    SoundMaster::SoundClick(3);
    isExpanded = !isExpanded;
    Tween::Height(recItem, isExpanded ? 500 : 0, 0.5);
    objOffFilter->SetActive(isExpanded);
}

void FilterChemistryClub::SetUiButtonClick(int indexButton) {
    for (int i = 0; i < std::ssize(listImgBtnFilter); i++)
        listImgBtnFilter[static_cast<std::size_t>(i)]->SetLook(i == indexButton ? "filterChosen" : "filter");
}

void FilterChemistryClub::Choose(int group) {
    indexFilter = group;
    const auto place = static_cast<std::size_t>(group);
    tmpFilter->SetText(listImgBtnFilter.at(place)->Label()->GetText());
    SetUiButtonClick(group);
    objUsed->SetActive(listObjUsed.at(place)->IsActive());
}

void FilterChemistryClub::ClickFilter(int group) {
    SoundMaster::SoundClick(3);
    Choose(group);
    std::vector<int> ids;
    if (group != 0)
        for (const Teams& club : TeamRepository::instance->GetListTeamsByLeague(group == LegendGroup ? Chemistry::legend : group))
            ids.push_back(club.ID);
    ChemistryManagement::Instance->FilterLeague(ids);
}

void FilterChemistryClub::ShowUsed(int type, const std::function<int(int id)>& groupOf) {
    for (const auto& mark : listObjUsed) mark->SetActive(false);
    for (const int id : Chemistry::GetChosen(type)) {
        if (id == 0) continue;
        listObjUsed.at(0)->SetActive(true);
        listObjUsed.at(static_cast<std::size_t>(groupOf(id)))->SetActive(true);
    }
    objUsed->SetActive(listObjUsed.at(static_cast<std::size_t>(indexFilter))->IsActive());
}

void FilterChemistryClub::SetUsed() {
    ShowUsed(Chemistry::Club, [](int id) {
        const int league = TeamRepository::instance->GetTeamInDbByIndex(id).value().LEAGUEID;
        return league == Chemistry::legend ? LegendGroup : league;
    });
}

void FilterChemistryNational::ClickFilter(int group) {
    SoundMaster::SoundClick(3);
    Choose(group);
    std::vector<int> ids;
    for (int nation = 0; group != 0 && nation < std::ssize(ChemistryConfig::listContinent); nation++)
        if (ContinentOf(nation) == group) ids.push_back(nation);
    ChemistryManagement::Instance->FilterNational(ids);
}

void FilterChemistryNational::SetUsed() { ShowUsed(Chemistry::National, ContinentOf); }
