#include "shell/hub/PlayerTransferHome.h"

#include "data/players/InformationRepository.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PlayerTransferHome, Component, FIELDS(imgNational, imgPlayer, txtNamePlayer, txtOvrPlayer, txtPosition))

void PlayerTransferHome::SetDataPlayer(const PlayersUse& player) {
    const auto information = InformationRepository::instance->GetInformationByID(player.ID);
    const int nation = information ? PlayerInfoLogic::GetNational(information->NATIONAL) : -1;
    imgNational->SetPicture(ResourceLoadUtils::LoadNationalImageID(std::to_string(nation)));
    imgPlayer->SetPicture(ResourceLoadUtils::LoadPlayersImageID(player.IMAGEID));
    txtOvrPlayer->SetText(player.OVR);
    txtPosition->SetText(player.POSITION);
    txtNamePlayer->SetText(player.DISPLAYNAME);
}
