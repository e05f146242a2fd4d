/*
 * Reads the user's place in the campaign from the save and the tables, as a snapshot that doesn't
 * follow later changes.
 */
#include "campaign/ladder/CampaignPosition.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/LeagueRepository.h"
#include "state/preferences/CompetitionPreferences.h"

CampaignPosition CampaignPosition::Now() {
    const int league = CompetitionPreferences::GetLeagueCampaign();
    const std::vector<Teams> clubs = CampaignLogic::OpponentsOf(league);
    // The saved index counts from 1. A league or an index that doesn't exist throws here, so
    // PassBeatenOpponents has to mend such a place beforehand.
    return {LeagueRepository::GetLeagueInDbById(league).value(), clubs.at(CompetitionPreferences::GetIndexInLeague() - 1),
            static_cast<int>(clubs.size()), CampaignLogic::IsFinished()};
}

std::string CampaignPosition::Progress() const {
    return isFinished ? Texts::Find("Campaign complete") : Texts::Format("Match {0}/{1}", opponent.INDEX, clubs);
}

bool CampaignPosition::CountsAsNew(MatchKind kind) {
    return kind == MatchKind::Campaign || (kind == MatchKind::Replay && CampaignLogic::IsFinished());
}
