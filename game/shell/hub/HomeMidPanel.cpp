#include "shell/hub/HomeMidPanel.h"

#include "base/Random.h"
#include "campaign/cups/CheckNewDayExhibition.h"
#include "campaign/cups/ExhibitionScreen.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/players/FootballerRepository.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/daily/LeagueScreen.h"
#include "media/Window.h"
#include "shell/hub/HubLock.h"
#include "shell/hub/NewHomeScreen.h"
#include "shop/packs/OfferKeys.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "transfer/live/LiveTransferLogic.h"

COMPONENT(HomeMidPanel, Component,
          FIELDS(bgHome, bgCampaign, imgBgHome, imgBgCampaign, panelLockEvent, dotMissionDone) OPTIONAL(bgCampaignTablet))

static constexpr int lastLeagueOfType3 = 33, lastClubOfType3 = 673;

void HomeMidPanel::LoadData() {
    const auto& results = CampaignResultRepository::Instance;
    if (CompetitionPreferences::GetLeagueCampaign() == lastLeagueOfType3 && results->CheckFinalCampaign(lastClubOfType3)) {
        CompetitionPreferences::SetLeagueCampaign(lastLeagueOfType3 + 1);
        CompetitionPreferences::SetIndexInLeague(1);
    }
    CheckNewDay();
    ShowLock(panelLockEvent, ProfilePreferences::GetPlayerLevel().at(0) < 25);
    imgBgHome->SetPicture(Random("hub").Pick(bgHome));
    Pictures::Spare(imgBgHome->GetPicture());
    const bool isTall = Window::IsTablet() && !bgCampaignTablet.empty();
    imgBgCampaign->SetPicture(Random("hub").Pick(isTall ? bgCampaignTablet : bgCampaign));
    ReLoadDataLocal();
    MainMissionRepository::Instance->UpdateListMissionsByType(MainMissions::SquadSize,
                                                              static_cast<int>(FootballerRepository::instance->GetListIDInTeam().size()));
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->ShowMissionNotices();
    PreLoadTransfer();
    CheckTimeLoadTransfer();
    if (!LeagueScreen::IsCovered()) Guard("daily league", [] { CheckNewDayLeague::CheckNewDay(); });
    // While their screen is there it sees to that itself, and never in the middle of a tie.
    if (!ExhibitionScreen::Instance) Guard("exhibition cups", [] { CheckNewDayExhibition::CheckNewDay(); });
}

void HomeMidPanel::CheckNewDay() {
    // A date from before the server's first answer would make the save look like a new one.
    if (!CustomTimeManager::IsSynchronised() || !CustomTimeManager::IsNewDay(DatetimePreferConfig::GetDailyMatch())) return;
    DatetimePreferConfig::SetDailyMatch(CustomTimeManager::GetCurrentTime());
    LocalCachingHome::Instance->RandomDailyMatch();
    PlayerPreferBuildingConfig::ResetNewDay();
    PlayerPreferConfigNew::ResetNewDayEvent();
    RewardPreferences::ResetOnlineReward();
    OfferKeys::ElitePack.Set(0);
}

void HomeMidPanel::ReLoadDataLocal() {
    CampaignLogic::LoadCampaign();
    LocalCachingHome::MissionType = 0;
    LocalCachingHome::Instance->LoadFeatureBuildings();
    LocalCachingHome::CardDaily = -1;
}

void HomeMidPanel::PreLoadTransfer() {
    if (MarketPreferences::GetResetTransferLive() == 0) RandomPlayerForLiveTransfer();
}

void HomeMidPanel::CheckTimeLoadTransfer() {
    if (!CustomTimeManager::IsSynchronised()) return;
    const DateTime next = LiveTransferLogic::GetNextTimeToReset(CustomTimeManager::GetCurrentTime());
    if (LiveTransferLogic::NextReset() != next) RandomPlayerForLiveTransfer();
}

void HomeMidPanel::RandomPlayerForLiveTransfer() {
    LiveTransferLogic::Redraw();
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->LoadCardTransferHome();
}
