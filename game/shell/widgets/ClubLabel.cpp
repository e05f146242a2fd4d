#include "shell/widgets/ClubLabel.h"

#include "data/competitions/TeamRepository.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"

int ClubLabel::CrestOf(int club) { return club == user ? ProfilePreferences::LoadTeamIDPrefers() : club; }

std::string ClubLabel::NameOf(int club) {
    return club == user ? ProfilePreferences::GetTeamName() : TeamRepository::instance->ClubOrBlank(club).NAME;
}

void ClubLabel::Show(int club, const Ref<Image>& crest, const Ref<Text>& name) {
    crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(CrestOf(club)));
    name->SetText(NameOf(club));
}
