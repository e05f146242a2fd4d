// Four players, each to be put where his club meets his nation.
#pragma once
#include "data/events/EventRows.h"
#include "events/quiz/questions/DragDropQuestion.h"
#include "ui/Image.h"

class TicTacToeQuestion : public DragDropQuestion {
    void InitializeTicTacToe(int progressIndex) override;
    bool Judge(TargetCardEvent& slot) override;
    void ViewAnswer() override;

    std::vector<Ref<Image>> listCountryImages, listClubImages;
    TicTacToe data;
    REFLECTED
};
