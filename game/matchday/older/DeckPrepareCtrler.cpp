/*
 * Lays out a saved deck on the earlier screen before a match: the captain on a card of his own,
 * the rest by falling rating. It hands the captain to PrepareMatchScreen and has that screen
 * refresh its team role texts, so the screen's Instance must exist before LoadData runs.
 */
#include "matchday/older/DeckPrepareCtrler.h"

#include "base/Numbers.h"
#include "data/players/PlayerRepository.h"
#include "matchday/older/PrepareMatchScreen.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(DeckPrepareCtrler, Component, FIELDS(playerCaptain, listPlayer, tmpPower) OPTIONAL(deckIndex) HANDLERS(ClickBtnEdit))

static void Show(PlayerCardPitchHome& card, const std::shared_ptr<PlayerFormation>& player) {
    // An empty slot and an id without a footballer end alike, with the card hidden.
    const auto footballer = player ? PlayerRepository::GetPlayerByIdx(player->_id) : std::nullopt;
    card.object().SetActive(footballer.has_value());
    if (footballer) card.SetDataPlayer(*footballer);
}

void DeckPrepareCtrler::LoadData(int index) {
    auto deck = DeckPrefers::GetDeckData(index);
    if (!deck) return;
    PrepareMatchScreen& screen = *PrepareMatchScreen::Instance;
    DeckPlayers& eleven = deck->ListMain;
    // Sorted before the captain is looked up, as sorting would leave the iterator on another
    // player. deck is a local value, so this order isn't saved.
    std::ranges::stable_sort(eleven, std::greater(), &PlayerFormation::_attribute);
    const auto captain =
        deck->ListRole.empty() ? eleven.end() : std::ranges::find(eleven, deck->ListRole.front()->_id, &PlayerFormation::_id);
    if (captain != eleven.end()) {
        // Copied before the erase, which invalidates the iterator. With no captain found, the
        // screen keeps the one it had.
        screen.captainPlayer = *captain;
        eleven.erase(captain);
    }
    Show(*playerCaptain, screen.captainPlayer);
    // Eleven players less the captain fill ten cards. Cards beyond the list are hidden, and
    // players beyond the cards are left out.
    for (std::size_t i = 0; i < listPlayer.size(); i++) Show(*listPlayer[i], i < eleven.size() ? eleven[i] : nullptr);
    screen.SetDataTeamRole();
    tmpPower->SetText(N0(TeamStrengthLogic::CalculatorCollectiveStrength()));
}

void DeckPrepareCtrler::ClickBtnEdit() {
    SoundMaster::SoundClick(UiSound::Reward);
    ScreenManager::Instance->Show("GamePlanScreen");
}
