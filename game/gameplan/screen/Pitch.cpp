/*
 * Turns a line-up into cards on the slots of its formation. The public fillers differ in where the
 * line-up comes from: the saved deck, the home cache, a trial copy or somebody else's list. Apart
 * from the ranking, they meet in Fill, which matches the cards with the players, has PlaceSlots
 * lay out the slots, and then sets the data and the captain's mark. OnUpdate keeps the cards with
 * their places.
 */
#include "gameplan/screen/Pitch.h"

#include "data/tables/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/cards/PlayerPrefabSlot.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(Pitch, Component, FIELDS(rootPlayers, rootplayerPos, pbPlayer, pbPlayerPos) OPTIONAL(txtNameFormation))

int Pitch::GetIndexFormation() { return DeckPrefers::GetDeckData(1).value_or(DeckData()).formationIndex; }
int Pitch::GetIndexTactic() { return DeckPrefers::GetDeckData(1).value_or(DeckData()).tacticIndex; }

void Pitch::FillDeck1Ver2() {
    DeckData deck = DeckPrefers::GetDeckData(1).value_or(DeckData());
    // A deck without exactly eleven starters is shown as bare slots, and the home cache is emptied
    // along with it.
    if (deck.ListMain.size() != 11) {
        IPitchFormationHandleImpl::FillDeck2To5Empty();
        return Fill(deck.formationIndex, {});
    }
    LineUpLogic::Seat(deck);
    IPitchFormationHandleImpl::FillDeck2To5(deck);
    Fill(deck.formationIndex, deck.ListMain);
}

void Pitch::FillWorking() {
    DeckData deck = LineUpLogic::Working();
    LineUpLogic::Seat(deck);
    Fill(deck.formationIndex, deck.ListMain);
}

void Pitch::FillPlayerDontSave(int formation) {
    // The formation is changed on a local copy, so the preview can be taken back by FillWorking.
    DeckData trial = LineUpLogic::Trial();
    LineUpLogic::ChangeFormation(trial, formation);
    Fill(formation, trial.ListMain);
}

void Pitch::FillRanking(int formation, const DeckPlayers& listMain) {
    // The formation comes with somebody else's data, so an index outside the table falls back on 0
    // instead of failing in names.at.
    PlaceSlots(formation >= 0 && formation < std::ssize(FormationConfig::names) ? formation : 0);
    for (std::size_t i = 0; i < cards.size(); i++)
        i < listMain.size() && listMain[i] ? cards[i]->SetDataRanking(*listMain[i]) : cards[i]->SetDataRole(listFormation[i]._role);
}

void Pitch::ChangeFormation(int formationIndex) {
    // The pitch is read from the saved deck here, so a formation that wasn't saved before this
    // call wouldn't show.
    FillDeck1Ver2();
    LocalCachingHome::FormationPicked = formationIndex;
}

void Pitch::Fill(int formation, const DeckPlayers& players) {
    // Has to be read before PlaceSlots, which makes the cards. It decides between SetData for new
    // cards and SetData1 for those already there.
    const bool isFirst = cards.empty();
    KeepCards(cards, players, [](const PlayerFormationScript& card) { return card._playerFormation ? card._playerFormation->_id : 0; });
    PlaceSlots(formation);
    for (std::size_t i = 0; i < cards.size(); i++) {
        if (i >= players.size())
            cards[i]->SetDataRole(listFormation[i]._role);
        else
            isFirst ? cards[i]->SetData(players[i]) : cards[i]->SetData1(players[i]);
    }
    MarkCaptain();
}

void Pitch::MarkCaptain() {
    const DeckPlayers& roles = LocalCachingHome::ListRoleFootballer;
    // The first entry of the role list is the captain. Cards without a player, or an empty list,
    // give no mark.
    for (const Card& card : cards)
        card->SetCaptain(card->_playerFormation && !roles.empty() && card->_playerFormation->_id == roles[0]->_id);
}

void Pitch::PlaceSlots(int formation) {
    // Taken before the loop below adds cards, so the first layout doesn't glide.
    const bool glides = !cards.empty();
    listFormation = SlotPick::InOrder(FormationLogic::GetFormation(formation));
    if (txtNameFormation) txtNameFormation->SetText(std::string(FormationConfig::names.at(formation)));
    // Cards are made only while there are too few, each with its place marker, and later fills use
    // them again.
    while (cards.size() < listFormation.size()) {
        cards.push_back(pbPlayer.Make<PlayerFormationScript>(rootPlayers.Get()));
        cards.back()->eTypePlayer = EnumManager::EPlayer::PITCH;
        pbPlayerPos.Instantiate(rootplayerPos.Get());
    }
    for (int i = 0; const auto& slot : listFormation) rootplayerPos->Child(i++)->Find<PlayerPrefabSlot>()->SetDataSlot(slot._role);
    places.Arrange(*rootPlayers, *rootplayerPos, cards, listFormation, glides);
}

void Pitch::OnUpdate() { places.Follow(*rootPlayers, *rootplayerPos, cards, listFormation); }
