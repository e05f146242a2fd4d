#include "shell/hub/HomePanel.h"

#include "base/Texts.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/ERole.h"
#include "gameplan/deck/DeckFigures.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "shell/hub/HubLock.h"
#include "shell/widgets/StrengthStars.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(HomePanel, Component,
          OPTIONAL(logoMyTeam, tmpTeamName, homeStarsDaily, homeStarsCampaign, homeStarsInformation, homeStarsLeague, awayStarsDaily,
                   awayStarsCampaign, awayStarsLeague)
              FIELDS(tmpPlayerName, tmpCampaignProgress, tmpCampaignLeague, tmpCampaignOpponent, tmpLeagueOpponent, tmpDailyOpponent,
                     logoCampaignOpponent, logoDailyOpponent, logoLeagueOpponent, imgDF, imgMF, imgFW, listTxt, dotDaily, dotExhibition,
                     panelLockLeague))

void HomePanel::OnStart() {
    ShowLock(panelLockLeague, ProfilePreferences::GetPlayerLevel().at(0) < 15);
    CheckDotDaily();
}

void HomePanel::CheckDotDaily() { dotDaily->SetActive(LocalCachingHome::DailyMatch.Played == 0); }

void HomePanel::LoadData() {
    tmpPlayerName->SetText(ProfilePreferences::GetPlayerName());
    for (const auto& name : tmpTeamName) name->SetText(ProfilePreferences::GetTeamName());
    const Picture crest = ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers());
    for (const auto& logo : logoMyTeam) logo->SetPicture(crest);
    logoDailyOpponent->SetPicture(ResourceLoadUtils::LoadTeamImageByID(LocalCachingHome::DailyMatch.TeamId));
    tmpDailyOpponent->SetText(TeamRepository::instance->ClubOrBlank(LocalCachingHome::DailyMatch.TeamId).NAME);

    const int strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    for (const Stars* stars : {&homeStarsDaily, &homeStarsCampaign, &homeStarsInformation, &homeStarsLeague})
        StrengthStars::Show(*stars, strength);
    StrengthStars::Show(awayStarsDaily, static_cast<int>(0.75 * strength));
    dotExhibition->SetActive(ExhibitionLogic::HasReward());
    ShowCampaign();
    ShowLeague();
    ShowLines();
}

void HomePanel::ShowCampaign() {
    const int league = CompetitionPreferences::GetLeagueCampaign(), index = CompetitionPreferences::GetIndexInLeague();
    const std::vector<Teams> clubs = CampaignLogic::OpponentsOf(league);
    const Teams& opponent = clubs.at(index - 1);
    tmpCampaignProgress->SetText(Texts::Format("Match {0}/{1}", index, clubs.size()));
    tmpCampaignLeague->SetKey(LeagueRepository::instance->GetLeagueInDbById(league).value().NAME);
    tmpCampaignOpponent->SetText(opponent.NAME);
    logoCampaignOpponent->SetPicture(ResourceLoadUtils::LoadTeamImageByID(opponent.ID));
    StrengthStars::Show(awayStarsCampaign, CampaignLogic::StrengthOf(opponent));
}

// The first of the user's three matches of the day.
void HomePanel::ShowLeague() {
    const int day = std::min(CompetitionPreferences::GetMatchDayInLeague(), 6);
    const auto match = NewLeagueReporitory::Instance->GetMatchForPlayer(day * 15 - 14);
    if (!match) return;
    const auto opponent = TeamRepository::instance->GetTeamInDbByIndex(match->IDAWAY == 0 ? match->IDHOME : match->IDAWAY);
    if (!opponent) return;  // the league hasn't been drawn yet
    logoLeagueOpponent->SetPicture(ResourceLoadUtils::LoadTeamImageByID(opponent->ID));
    tmpLeagueOpponent->SetText(opponent->NAME);
    StrengthStars::Show(awayStarsLeague, CheckNewDayLeague::StrengthOf(*opponent));
}

std::array<int, 3> HomePanel::CaculatorFWMFDF() {
    const auto [attack, midfield, defence] = DeckFigures::SavedLineRatings();
    return {static_cast<int>(defence), static_cast<int>(midfield), static_cast<int>(attack)};
}

void HomePanel::ShowLines() {
    const auto means = CaculatorFWMFDF();
    const std::array bars{imgDF, imgMF, imgFW};
    for (std::size_t line = 0; line < means.size(); line++) {
        bars[line]->SetFill(static_cast<float>(means[line]) / 100);
        listTxt.at(line)->SetText(means[line]);
    }
}
