/*
 * Fills a small player card from a line-up entry and chooses its frame by the player's rating.
 */
#include "gameplan/older/PreparePlayerFormation.h"

#include "data/players/PlayerRepository.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PreparePlayerFormation, Component, FIELDS(lblName, lblAtt, imgPlayer, imgOvr, ltImgOvr))
COMPONENT(DeckItemAutoPick, Component, FIELDS(imgDefault, imgDeActive) HANDLERS(ActiveImgDeck, DeActiveImgDeck))

void PreparePlayerFormation::SetData(const PlayerFormation& player) {
    const auto row = PlayerRepository::GetPlayerUseWithID(player._id);
    lblName->SetText(player._displayName);
    lblAtt->SetText(player._attribute);
    imgPlayer->SetPicture(ResourceLoadUtils::LoadPlayersImageID(row ? row->IMAGEID : player.imageId));
    // 65 still takes picture 0, 66 to 75 take picture 1 and 76 takes picture 2; with fewer than
    // three pictures at() throws.
    imgOvr->SetPicture(ltImgOvr.at(player._attribute <= 65 ? 0 : player._attribute <= 75 ? 1 : 2));
}
