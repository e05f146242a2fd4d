/*
 * Deals four players as cards and sets out their clubs as slots in shuffled order. The drag and
 * drop itself comes from the base class, which gets the check of a slot and the answer view from
 * here.
 */
#include "events/quiz/questions/SelectPlayerQuestion.h"

#include "base/Random.h"
#include "data/events/EventChristmasRepository.h"
#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/questions/CardPlayerEvent.h"
#include "events/quiz/questions/TargetCardEvent.h"

COMPONENT(SelectPlayerQuestion, DragDropQuestion)

void SelectPlayerQuestion::InitializeSelectPlayer(int progressIndex) {
    const SelectPlayer row = EventChristmasRepository::GetSelectPlayerById(progressIndex).value();
    listIdPlayer = {row.PlayerID1, row.PlayerID2, row.PlayerID3, row.PlayerID4};
    Deal(listIdPlayer);
    // The clubs are read from the cards, so Deal has to come first.
    for (const auto& card : listCardPlayers) listTeams.push_back(card->PLAYER_EVENT.TeamID);
    // Shuffled before the slots are filled, so that listTeams[i] stays the club of slot i;
    // ViewAnswer hands on the same order.
    Random("quiz clubs").Shuffle(listTeams);
    for (std::size_t i = 0; i < listTeams.size(); i++) listTargetCards.at(i)->SetUiAndValue(listTeams[i]);
}

bool SelectPlayerQuestion::Judge(TargetCardEvent& slot) { return slot.CheckValueSelectPlayer(); }

void SelectPlayerQuestion::ViewAnswer() { MiniGameScreen::Instance->OnOpenViewSelectPlayerAnswer(listTeams, listIdPlayer, _result); }
