/*
 * Finds the player that a track leads to and shows his card, or hides itself if the track or the
 * repository has none.
 */
#include "passes/shown/PlayerMonthStarPass.h"

#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "players/details/PlayerInfoPopup.h"

COMPONENT(PlayerMonthStarPass, Component, FIELDS(card, trackText, levelText) OPTIONAL(click) HANDLERS(Tap))

void PlayerMonthStarPass::Show(const PassStrip& strip, int track) {
    const std::optional<int> index = strip.tracks.at(track).LastPlayer();
    // For a player cell the amount is his ID, not a count.
    const auto player = index ? PlayerRepository::GetPlayerWithID(strip.At(track, *index).amount) : std::nullopt;
    object().SetActive(player.has_value());
    if (!player) return;
    playerId = player->ID;
    card->SetCardInfo(*player);
    trackText->SetKey(strip.tracks[track].name);
    levelText->SetText(Texts::Format("Lv {0}", strip.firstLevel + *index));
}

// A listener on click replaces the popup rather than adding to it.
void PlayerMonthStarPass::Tap() { click.IsEmpty() ? PlayerInfoPopup::ShowReward(playerId) : click.Raise(); }
