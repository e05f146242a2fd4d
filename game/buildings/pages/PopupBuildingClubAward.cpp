/*
 * Lists the leagues with IDs 1 to 11 each time the page is enabled. A league the campaign has
 * reached shows its beaten clubs against all its clubs; the others show the lock.
 */
#include "buildings/pages/PopupBuildingClubAward.h"

#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "shell/frames/CountBar.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/CompetitionPreferences.h"
#include "ui/lists/LongList.h"

COMPONENT(ItemClubAward, Component, FIELDS(txtNameLeague, imgLeague, txtProgress, objNotForLock, objComplete, icCup, objLock))
COMPONENT(PopupBuildingClubAward, Component)

void ItemClubAward::SetInfoLeague(int leagueId, bool isUnLock) {
    // The ID must exist in the league table, as value() throws on an empty result.
    txtNameLeague->SetKey(LeagueRepository::GetLeagueInDbById(leagueId).value().NAME);
    imgLeague->SetPicture(ResourceLoadUtils::LoadLeagueImageByID(leagueId));
    objNotForLock->SetActive(isUnLock);
    objLock->SetActive(!isUnLock);
    // A locked row keeps whatever progress and cup were set before.
    if (!isUnLock) return;

    const auto beaten = std::ssize(CampaignResultRepository::GetListCampaignResultsByLeague(leagueId));
    const auto total = std::ssize(TeamRepository::GetListTeamsByLeague(leagueId));
    txtProgress->Set(beaten, total);
    objComplete->SetActive(beaten == total);
    icCup->SetActive(beaten == total);
}

void PopupBuildingClubAward::OnEnable() {
    constexpr int leagues = 11;
    const int reached = CompetitionPreferences::GetLeagueCampaign();
    // Rows count from 0 and league IDs from 1: with 3 reached, rows 0 to 2 open leagues 1 to 3.
    Find<LongList>()->Show<ItemClubAward>(leagues, [reached](ItemClubAward& row, int i) { row.SetInfoLeague(i + 1, i < reached); });
}
