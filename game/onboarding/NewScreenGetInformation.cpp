#include "onboarding/NewScreenGetInformation.h"

#include "base/Pending.h"
#include "data/LeagueRepository.h"
#include "data/PlayerBuildingRepository.h"
#include "data/TeamRepository.h"
#include "shell/ScreenManager.h"
#include "state/DatetimePreferConfig.h"
#include "state/FinancePreferConfig.h"
#include "state/LocalCachingHome.h"
#include "state/PlayerPreferConfig.h"

COMPONENT(NewScreenGetInformation, BaseScreen)

void NewScreenGetInformation::OnShow() {
    PENDING(TakeDefaults(), "onboarding");
    LocalCachingHome::Instance->PrepareData();
    HideScreen();
    ScreenManager::Instance->ShowScreenByEnum(EnumManager::EHomeScreen::NewHomeScreen);
}

void NewScreenGetInformation::TakeDefaults() {
    const std::vector<League> leagues = LeagueRepository::instance->GetListLeagues();
    const auto first = std::ranges::find(leagues, "England League", &League::NAME);
    const Teams club = TeamRepository::instance->GetListTeamsByLeague(first == leagues.end() ? 1 : first->ID).at(0);
    PlayerPreferConfig::SetTeamName(club.NAME);
    PlayerPreferConfig::SaveTeamID(club.ID);
    PlayerPreferConfig::SaveLeagueID(club.LEAGUEID);
    PlayerPreferConfig::SetCampaignDefault();
    DatetimePreferConfig::SetMatchDayCurrent(1);
    DatetimePreferConfig::SetFirstSelectTeam(std::to_string(DateTime::Now().ToBinary()));
    DatetimePreferConfig::SetMissionDay(DateTime::Now());
    PlayerBuildingRepository::Instance->SetNewData();
    if (!FinancePreferConfig::StoreCoinsKey.Has() || !FinancePreferConfig::StoreGemsKey.Has()) FinancePreferConfig::SetNewData();
    PlayerPreferConfig::SetTutorial(0);
    PlayerPreferConfig::SetFirstTime(3);
}
