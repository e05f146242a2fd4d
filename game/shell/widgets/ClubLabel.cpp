#include "shell/widgets/ClubLabel.h"

#include "data/competitions/TeamRepository.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"

void ClubLabel::Show(int club, const Ref<Image>& crest, const Ref<Text>& name) {
    const bool isUser = club == user;
    crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(isUser ? ProfilePreferences::LoadTeamIDPrefers() : club));
    name->SetText(isUser ? ProfilePreferences::GetTeamName() : TeamRepository::instance->GetTeamInDbByIndex(club).value_or(Teams()).NAME);
}
