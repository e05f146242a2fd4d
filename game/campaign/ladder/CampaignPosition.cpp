#include "campaign/ladder/CampaignPosition.h"

#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/LeagueRepository.h"
#include "state/preferences/CompetitionPreferences.h"

CampaignPosition CampaignPosition::Now() {
    const int league = CompetitionPreferences::GetLeagueCampaign();
    const std::vector<Teams> clubs = CampaignLogic::OpponentsOf(league);
    return {LeagueRepository::instance->GetLeagueInDbById(league).value(), clubs.at(CompetitionPreferences::GetIndexInLeague() - 1),
            static_cast<int>(clubs.size()), CampaignLogic::IsFinished()};
}
