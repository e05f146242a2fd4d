/*
 * Fills one card from the player's row and takes the nationality for the flag from a second table,
 * by id.
 */
#include "shell/hub/PlayerTransferHome.h"

#include "data/players/InformationRepository.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PlayerTransferHome, Component, FIELDS(imgNational, imgPlayer, txtNamePlayer, txtOvrPlayer, txtPosition))

void PlayerTransferHome::SetDataPlayer(const PlayersUse& player) {
    // A player without an entry gets an empty Information, so the rest of the card is still
    // filled.
    const Information information = InformationRepository::GetInformationByID(player.ID).value_or(Information());
    imgNational->SetPicture(ResourceLoadUtils::LoadFlagOf(information.NATIONAL));
    imgPlayer->SetPicture(ResourceLoadUtils::LoadPlayersImageID(player.IMAGEID));
    txtOvrPlayer->SetText(player.OVR);
    txtPosition->SetText(player.POSITION);
    txtNamePlayer->SetText(player.DISPLAYNAME);
}
