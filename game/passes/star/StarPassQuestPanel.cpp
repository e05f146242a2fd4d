/*
 * Lists the weekly or the season missions of the star pass, depending on the chosen tab, and
 * claims them. RowsOf turns the manager's missions into rows with a state and a target screen.
 * ReInitMissionPanel draws from fresh data, and a claim goes to the logic of the tab that is open,
 * then shows the experience gained and raises onClaimed.
 */
#include "passes/star/StarPassQuestPanel.h"

#include "passes/StarPassDataManager.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "passes/shown/StarPassMissionHolder.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"

COMPONENT(StarPassQuestPanel, Component,
          FIELDS(popup, weekDot, seasonDot, tabs, missionHolder, weekTimeText, seasonTimeText) OPTIONAL(onClaimed)
              HANDLERS(SelectTab, Claim))

namespace {
std::string GetEnumTargetScreen(StarPassMissionEnum kind) {
    using enum StarPassMissionEnum;
    switch (kind) {
        case ExhibitionEasy:
        case ExhibitionNormal:
        case ExhibitionHard:
        case PlayMatch:
            return "CareerScreen";
        case PlayRankMatch:
            return "RankingModeScreen";
        case LevelUpPlayer:
        case RankUpPlayer:
        case UpgradeTeamRole:
            return "SquadListScreen";
        case LevelUpTactical:
        case UpgradeBuilding:
            return "BuildingScreen";
        case ContactPlayers:
            return "TransferMarketScreen";
        case ClaimDaily:
            return "DailyRewardScreen";
        // A kind without a screen gives an empty name, and its row then shows a mark instead of a
        // button.
        default:
            return {};
    }
}

std::string GetEnumTargetScreen(StarPassMissionSeasonEnum kind) {
    // This goes by the order of the enum: kinds up to Login20Day lead nowhere, all later ones to
    // the transfer market. A new kind's place in the enum thus decides where it leads.
    if (kind <= StarPassMissionSeasonEnum::Login20Day) return {};
    return "TransferMarketScreen";
}

template <class Kind>
std::vector<PassMission> RowsOf(const std::vector<MissionStarPassData>& missions) {
    std::vector<PassMission> rows;
    for (const MissionStarPassData& mission : missions) {
        const int target = mission.ListTarget.at(0);
        // Ready is asked first. With a target of 5, a mission at 3 is open, while one at 5 that
        // isn't ready counts as finished. The list of targets must have a first entry.
        const auto state = mission.IsReady() ? PassMission::Ready : mission.Current < target ? PassMission::Open : PassMission::Finished;
        rows.push_back({mission.TypeMission, mission.NameMission, mission.Current, target, mission.ExpClaim, state,
                        GetEnumTargetScreen(static_cast<Kind>(mission.TypeMission))});
    }
    return rows;
}
}  // namespace

void StarPassQuestPanel::OnOpenUi() {
    // The popup has to be active first, as ReInitMissionPanel returns early while it is hidden.
    popup->SetActive(true);
    tabs->Select(Weekly);
    SelectTab(Weekly);
}

// The argument isn't used: what is drawn follows tabs->Chosen(), so the tab must be chosen before
// this runs.
void StarPassQuestPanel::SelectTab(int) {
    SoundMaster::SoundClick();
    ReInitMissionPanel();
    missionHolder->ScrollToTop();
}

void StarPassQuestPanel::ReInitMissionPanel() {
    if (!popup->IsActive()) return;
    const auto [weekly, season] = StarPassDataManager::STAR_PASS_MISSION();
    missionHolder->Show(tabs->Chosen() == Weekly ? RowsOf<StarPassMissionEnum>(weekly) : RowsOf<StarPassMissionSeasonEnum>(season));
    // Both dots are set whichever tab is open, so the other tab can show that something waits
    // there.
    weekDot->SetActive(std::ranges::any_of(weekly, &MissionStarPassData::IsReady));
    seasonDot->SetActive(std::ranges::any_of(season, &MissionStarPassData::IsReady));
    const DateChecker& dates = *StarPassDataManager::Instance->dateChecker;
    weekTimeText->StartIn(dates.REMAIN_TIME_WEEK());
    seasonTimeText->StartIn(dates.REMAIN_TIME_SEASON());
}

void StarPassQuestPanel::Claim(int type) {
    // The same number can stand for a mission in either enum; the open tab tells which is meant.
    const int exp = tabs->Chosen() == Weekly ? StarPassMissionClaimLogic::ClaimWeeklyMission(static_cast<StarPassMissionEnum>(type))
                                             : StarPassMissionClaimLogic::ClaimSeasonMission(static_cast<StarPassMissionSeasonEnum>(type));
    Reward{.passExp = exp}.Show();
    // The rows aren't redrawn here. Whoever hears this has to bring about ReInitMissionPanel, as
    // StarPassScreen::Refresh does.
    onClaimed.Raise();
}
