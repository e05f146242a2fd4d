/*
 * Fills the tiles around a card with a player's data and lets them out. SetPlayer only writes
 * texts and pictures; Tease then shows tiles one at a time while the card is closed, and ShowAll
 * ends that and brings whatever is left, with the name's ribbon. ShowTile skips tiles that are out
 * already, so ShowAll can cut in at any point.
 */
#include "shop/reveal/RevealFacts.h"

#include "base/Texts.h"
#include "data/competitions/TeamRepository.h"
#include "data/players/AbilityRepository.h"
#include "data/players/InformationRepository.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "ui/layout/Theme.h"

COMPONENT(RevealFacts, Component, FIELDS(tiles, ribbon, imgNation, imgClub, tmpName, tmpRole, txtNation, txtClub, txtStamila, listTxtTitle))

void RevealFacts::SetPlayer(const PlayersUse& player) {
    const std::string nation = InformationRepository::GetInformationByID(player.ID).value_or(Information()).NATIONAL;
    tmpName->SetText(player.DISPLAYNAME);
    tmpRole->SetText(player.POSITION);
    txtNation->SetText(Texts::Find(nation));
    imgNation->SetPicture(ResourceLoadUtils::LoadFlagOf(nation));
    const auto club = TeamRepository::GetTeamInDbByIndex(player.TEAMID);
    // Without a club row he is an event player; a club name without a text of its own is shown as
    // it stands.
    txtClub->SetText(!club ? Texts::Find("Event Player") : Texts::Has(club->NAME) ? Texts::Find(club->NAME) : club->NAME);
    imgClub->SetPicture(ResourceLoadUtils::LoadTeamImageByID(player.TEAMID));
    txtStamila->SetText(AbilityRepository::GetAbilityInDbByIndex(player.ID).value_or(AbilityUse()).STAMINA);
}

// It slides out from behind the card.
void RevealFacts::ShowTile(std::size_t index) {
    const Ref<Object>& tile = tiles.at(index);
    if (tile->IsActive()) return;
    tile->SetActive(true);
    // The present x is where the tile will rest: one at 400 starts at 120. The check above keeps
    // this from being read in mid-slide.
    const float x = tile->rect.Position().x;
    Tween::MoveX(tile, x, 0.35).From(x * 0.3f).Ease(Ease::OutBack);
    Tween::Scale(tile, 1, 0.35).From(0.4f).Ease(Ease::OutBack);
}

Routine RevealFacts::Tease() {
    // The last tile is kept for ShowAll. Written as i + 1 < size, the test also holds for an empty
    // list, where size - 1 would wrap around.
    for (std::size_t i = 0; i + 1 < tiles.size(); i++) {
        co_await Seconds{0.45};
        SoundMaster::SoundClick(UiSound::QuizStep);
        ShowTile(i);
    }
}

void RevealFacts::ShowAll() {
    // Otherwise a Tease still waiting would go on with its sounds after the card is open.
    StopRoutines();
    for (std::size_t i = 0; i < tiles.size(); i++) ShowTile(i);
    ribbon->SetActive(true);
    Tween::Scale(ribbon, {1, 1}, 0.35).From(Vec2{0, 1}).Ease(Ease::OutBack);
}

void RevealFacts::SetColor(int id) {
    static constexpr std::pair<const char*, const char*> colors[] = {
        {"#857858", "#3b3833"}, {"#957d9c", "#554859"}, {"#6e89aa", "#3e5268"}, {"#6c6f75", "#3f444e"}};
    const auto [caption, value] = colors[id >= 1 && id <= 3 ? id : 0];
    for (const auto& text : listTxtTitle) text->SetColor(Theme::ReadColor(caption));
    for (const auto& text : {tmpRole, txtNation, txtClub, txtStamila}) text->SetColor(Theme::ReadColor(value));
}
