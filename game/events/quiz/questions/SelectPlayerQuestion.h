// Four players, each to be put on his club.
#pragma once
#include "events/quiz/questions/DragDropQuestion.h"

class SelectPlayerQuestion : public DragDropQuestion {
    void InitializeSelectPlayer(int progressIndex) override;
    bool Judge(TargetCardEvent& slot) override;
    void ViewAnswer() override;

    std::vector<int> listTeams, listIdPlayer;  // in the order of the slots, and of the cards as they were dealt
    REFLECTED
};
