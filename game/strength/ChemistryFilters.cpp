#include "strength/ChemistryFilters.h"

#include "data/competitions/TeamRepository.h"
#include "shell/sound/SoundMaster.h"
#include "strength/ChemistryConfig.h"
#include "strength/ChemistryManagement.h"

COMPONENT(FilterChemistryClub, Component, FIELDS(menu, listImgBtnFilter, pbUsed, objUsed) HANDLERS(ClickFilter))
COMPONENT(FilterChemistryNational, FilterChemistryClub, )

namespace {
constexpr int LegendGroup = 12;
int ContinentOf(int nation) { return ChemistryConfig::listContinent.at(static_cast<std::size_t>(nation)); }
}  // namespace

void FilterChemistryClub::OnCreate() {
    for (const auto& option : listImgBtnFilter) listObjUsed.push_back(pbUsed.Instantiate(option.Get()));
}

void FilterChemistryClub::SetDefalut() {
    SetUsed();
    Choose(0);
}

void FilterChemistryClub::Choose(int group) {
    menu->Select(group);
    objUsed->SetActive(listObjUsed.at(static_cast<std::size_t>(group))->IsActive());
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
    Choose(menu->Chosen());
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
