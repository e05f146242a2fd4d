/*
 * Sets up a grid of two clubs by two nations and deals the four players to be placed in it.
 * QuizGrid gives both the heads and the expected values of the cells, so the two agree. The row is
 * kept in data for the answer view.
 */
#include "events/quiz/questions/TicTacToeQuestion.h"

#include "data/events/EventChristmasRepository.h"
#include "events/quiz/MiniGameScreen.h"
#include "events/quiz/questions/QuizGrid.h"
#include "events/quiz/questions/TargetCardEvent.h"

COMPONENT(TicTacToeQuestion, DragDropQuestion, FIELDS(listCountryImages, listClubImages))

void TicTacToeQuestion::InitializeTicTacToe(int progressIndex) {
    data = EventChristmasRepository::GetTicTacToeById(progressIndex).value();
    QuizGrid::ShowHeads(data, listCountryImages, listClubImages);
    // With the cells counted row by row, cell 2 expects TeamID2 and Country1, and cell 3 TeamID2
    // and Country2.
    for (std::size_t cell = 0; cell < listTargetCards.size(); cell++)
        listTargetCards[cell]->SetValue(QuizGrid::ClubOf(data, cell), QuizGrid::NationOf(data, cell));
    Deal(QuizGrid::Players(data));
}

bool TicTacToeQuestion::Judge(TargetCardEvent& slot) { return slot.CheckValue(); }

void TicTacToeQuestion::ViewAnswer() { MiniGameScreen::Instance->OnOpenViewTicTacToeAnswer(data, _result); }
