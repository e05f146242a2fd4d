/*
 * Lists the squad's players who can be compared with the one shown in PlayerInformationSquadPanel,
 * and passes the chosen one to AttributeOverviewPanel. That panel has to exist and hold its player
 * before a list is filled.
 */
#include "players/details/ComparePlayerPanel.h"

#include "data/players/FootballerRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/details/AttributeOverviewPanel.h"
#include "players/details/PlayerInformationSquadPanel.h"
#include "players/squad/SquadSort.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ComparePlayerPanel, Component, FIELDS(objRoot, pbPlayer) HANDLERS(FillPlayerCompare, ClickCard))

void ComparePlayerPanel::DeleteAll() { objRoot->DestroyChildren(); }

void ComparePlayerPanel::FillPlayerCompare(int idx) {
    // Kept so that FillAgain can repeat the list in the same order.
    order = idx;
    DeleteAll();
    const PlayerInformationSquadPanel& shown = *PlayerInformationSquadPanel::Instance;
    std::vector<Footballer> candidates = FootballerRepository::GetListFootballer();
    // Drops the shown player himself and those of the other kind: if a keeper is shown, only other
    // keepers remain.
    std::erase_if(candidates, [&](const Footballer& player) { return player.ID == shown.id || (player.POSITION == "GK") != shown.isGk; });
    for (const Footballer& player : SquadSort::Sorted(std::move(candidates), idx, SquadSort::SavedLineUpIds()))
        pbPlayer.Instantiate(objRoot.Get())->FindBelow<PlayerCardPitchHome>()->SetDataPlayer(player);
}

void ComparePlayerPanel::ClickCard(Ref<Object> card) { card->FindBelow<PlayerCardPitchHome>()->ClickToCompare(); }

void ComparePlayerPanel::Choose(const Footballer& footballer, bool isGk) {
    AttributeOverviewPanel::Instance->ComparePlayer(footballer, isGk);
    SoundMaster::SoundClick();
    // Closes the list last, when the comparison is already in place.
    object().SetActive(false);
}
