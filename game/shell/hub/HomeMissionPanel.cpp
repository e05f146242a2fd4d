#include "shell/hub/HomeMissionPanel.h"

#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(HomeMissionPanel, Component, FIELDS(tmpPoints, pointsBar, pbMission, listMissions) HANDLERS(OpenMissions))
COMPONENT(HomeMissionRow, Component, FIELDS(tmpCaption, bar))

void HomeMissionPanel::SetHomeMissions() {
    ResetMissionDay();
    ShowMissions();
}

void HomeMissionPanel::ResetMissionDay() {
    if (!CustomTimeManager::IsSynchronised() || !CustomTimeManager::IsNewDay(DatetimePreferConfig::GetMissionDay())) return;
    RewardPreferences::SetPointDailyMission(0);
    RewardPreferences::SetRewardDailyMissionKey.Delete();
    MarketPreferences::SetNumberTimeOffer(6);
    DatetimePreferConfig::SetMissionDay(CustomTimeManager::GetCurrentTime());
    DailyMissionRepository::Instance->ResetAllMissions();
    MainMissionRepository::Instance->UpdateListMissionsByType(9, 1);
}

// In the player's language. The columns are in the order of the languages.
static const std::string& Caption(const DailyMission& mission) {
    static constexpr std::string DailyMission::*captions[] = {&DailyMission::ARABIC,     &DailyMission::ENGLISH,  &DailyMission::FRENCH,
                                                              &DailyMission::PORTUGUES,  &DailyMission::SPAINISH, &DailyMission::TURKISH,
                                                              &DailyMission::VIETNAMESE, &DailyMission::JAPAN,    &DailyMission::KOREA};
    return mission.*captions[static_cast<std::size_t>(ProfilePreferences::GetLanguageGame())];
}

void HomeMissionPanel::ShowMissions() {
    const int points = RewardPreferences::GetPointDailyMission();
    tmpPoints->SetText(std::to_string(points) + "/100");
    pointsBar->SetShare(float(points) / 100);

    std::vector<DailyMission> missions = DailyMissionRepository::Instance->GetListDailyMissions();
    // Those to be claimed first, then those that are nearly done.
    const auto done = [](const DailyMission& mission) { return mission.TARGET > 0 ? float(mission.COMPLETED) / float(mission.TARGET) : 0; };
    std::ranges::stable_sort(missions, std::greater(), done);
    listMissions->DestroyChildren();
    // As many as there is room for.
    constexpr float rowHeight = 96;
    missions.resize(std::min(missions.size(), static_cast<std::size_t>(listMissions->rect.Height() / rowHeight)));
    for (const DailyMission& mission : missions)
        pbMission.Make<HomeMissionRow>(listMissions.Get())
            ->SetData(Caption(mission), std::min(mission.COMPLETED, mission.TARGET), mission.TARGET, mission.STATUS == 1);
}

void HomeMissionPanel::OpenMissions() {
    SoundMaster::SoundClick(3);
    LocalCachingHome::MissionType = 1;  // the tab of these
    ScreenManager::Instance->ShowScreenByEnum(EnumManager::EHomeScreen::MISSION);
}

void HomeMissionRow::SetData(const std::string& caption, int completed, int target, bool isReady) {
    tmpCaption->SetText(caption);
    bar->Set(completed, target);
    bar->SetLook(isReady ? "barSun" : "barLime");
}
