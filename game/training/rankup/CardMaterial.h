// A slot for one card that a rank-up uses up.
#pragma once
#include "training/CardFootballerTraining.h"

class CardMaterial : public Component {
public:
    void SetDataNone(const Footballer& footballer);  // empty, with the face of the one who is trained
    void SetDatAddPlayer(const Footballer& footballer);
    bool IsDone() const { return isDone; }
    int GetIdCardFillDone() const { return card->GetFootbalerInCard().ID; }
    void CLickChoosePlayer();

private:
    void ShowDone(bool value);

    Ref<Image> imageFacePlayer;
    Ref<CardFootballerTraining> card;
    Ref<Text> txtDoEnough;
    Ref<Object> objCard;
    bool isDone = false;
    REFLECTED
};
