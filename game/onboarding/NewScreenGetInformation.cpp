#include "onboarding/NewScreenGetInformation.h"

#include "base/Pending.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/competitions/TeamRepository.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfig.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"

COMPONENT(NewScreenGetInformation, BaseScreen)

void NewScreenGetInformation::OnShow() {
    PENDING(TakeDefaults(), "onboarding");
    LocalCachingHome::Instance->PrepareData();
    HideScreen();
    ScreenManager::Instance->ShowScreenByEnum(EnumManager::EHomeScreen::NewHomeScreen);
}

void NewScreenGetInformation::TakeDefaults() {
    constexpr int usual = 37;  // none of the campaign's first opponents
    const int chosen = PlayerPreferConfig::SaveTeamIDKey.Has() ? PlayerPreferConfig::LoadTeamIDPrefers() : usual;
    const Teams club = TeamRepository::instance->GetTeamInDbByIndex(chosen).value();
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
