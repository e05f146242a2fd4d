// Asks before a personality is written. Its logo flies onto the player's card.
#pragma once
#include "data/players/PlayerRows.h"
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PopupConfirmUpgrade : public Component {
public:
    void SetData(const Footballer& footballer, int option);
    void PlayAnim();  // from its start, each time

private:
    void ShowLanded(bool hasLanded);

    Ref<class CardFootballerTraining> card;
    Ref<Image> imgLogoTrain;
    Ref<Text> txtTraining;
    Ref<Object> objStart, objTarget, objAnim;  // children of one parent
    Tween flight;
    REFLECTED
};
