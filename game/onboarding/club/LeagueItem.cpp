/*
 * Fills the buttons for a league and a club with logo and name. The league's name is set as a text
 * key, the club's as plain text.
 */
#include "onboarding/club/LeagueItem.h"

#include "data/competitions/TeamRepository.h"
#include "onboarding/club/PriorityLeague.h"
#include "state/common/ResourceLoadUtils.h"
#include "ui/Image.h"

COMPONENT(LeagueItem, ButtonSelect, FIELDS(leagueLogo, leagueName) OPTIONAL(NationImage))
COMPONENT(TeamItem, ButtonSelect, FIELDS(teamLogo, teamName))

void LeagueItem::SetData(const League& league) {
    leagueLogo->SetPicture(ResourceLoadUtils::LoadLeagueImageByID(league.ID));
    leagueName->SetKey(league.NAME);
    // NationImage is optional, and a country may have no flag number, so both are tested before
    // the picture is set.
    if (const auto flag = PriorityLeague::FlagOf(league.COUNTRY); flag && NationImage)
        NationImage->SetPicture(ResourceLoadUtils::LoadFlagNational(std::to_string(*flag)));
}

void TeamItem::SetData(const Teams& team) {
    teamLogo->SetPicture(ResourceLoadUtils::LoadTeamImageByID(team.ID));
    teamName->SetText(team.NAME);
}
