/*
 * Completes the onboarding without asking anything. Showing the screen stores a club with its own
 * name and league, resets campaign and dates, and marks the onboarding as done. Only then is the
 * session data prepared and the home screen opened, so both come after the stored choice.
 */
#include "onboarding/NewScreenGetInformation.h"

#include "base/Pending.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/competitions/TeamRepository.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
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
    // A club that was stored earlier is kept; the usual one serves only when the key is absent.
    const int chosen = ProfilePreferences::SaveTeamIDKey.Has() ? ProfilePreferences::LoadTeamIDPrefers() : usual;
    const Teams club = TeamRepository::instance->GetTeamInDbByIndex(chosen).value();
    ProfilePreferences::SetTeamName(club.NAME);
    ProfilePreferences::SaveTeamID(club.ID);
    ProfilePreferences::SaveLeagueID(club.LEAGUEID);
    CompetitionPreferences::SetCampaignDefault();
    DatetimePreferConfig::SetMatchDayCurrent(1);
    DatetimePreferConfig::SetFirstSelectTeam(std::to_string(DateTime::Now().ToBinary()));
    DatetimePreferConfig::SetMissionDay(DateTime::Now());
    PlayerBuildingRepository::Instance->SetNewData();
    if (!FinancePreferConfig::StoreCoinsKey.Has() || !FinancePreferConfig::StoreGemsKey.Has()) FinancePreferConfig::SetNewData();
    ProfilePreferences::SetTutorial(0);
    // 3 is FirstRun::HasCaptain, the last stage, so FirstRun treats this player as one whose
    // career is already prepared.
    ProfilePreferences::SetFirstTime(3);
}
