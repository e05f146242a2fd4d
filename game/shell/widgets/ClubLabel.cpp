/*
 * Turns a stored club id into a crest and a name. The id `user` reads the player's own club and
 * team name; other ids pass through AsRival in both lookups, so that crest and name belong
 * together.
 */
#include "shell/widgets/ClubLabel.h"

#include "data/competitions/TeamRepository.h"
#include "data/tables/CampaignClubs.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"

int ClubLabel::AsRival(int club) {
    const int own = ProfilePreferences::LoadTeamIDPrefers();
    // Compared by Base, so different ids with the same base as the user's club are replaced too.
    return CampaignClubs::Base(club) == CampaignClubs::Base(own) ? CampaignClubs::standIn : club;
}

int ClubLabel::CrestOf(int club) { return club == user ? ProfilePreferences::LoadTeamIDPrefers() : AsRival(club); }

std::string ClubLabel::NameOf(int club) {
    return club == user ? ProfilePreferences::GetTeamName() : TeamRepository::ClubOrBlank(AsRival(club)).NAME;
}

void ClubLabel::Show(int club, const Ref<Image>& crest, const Ref<Text>& name) {
    crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(CrestOf(club)));
    name->SetText(NameOf(club));
}
