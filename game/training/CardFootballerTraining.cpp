/*
 * Fills the training card, with the player either as he is or one star higher, and plays the light
 * of an upgrade.
 */
#include "training/CardFootballerTraining.h"

#include "motion/Tween.h"
#include "training/TrainedPlayer.h"
#include "ui/Group.h"

COMPONENT(CardFootballerTraining, Component, FIELDS(card, fxUpgrade))

void CardFootballerTraining::Show(const Footballer& footballer) {
    card->SetCardInfo(footballer, false);
    Tween::Fade(Find<Group>(), 1, 0.5).From(0);
}

void CardFootballerTraining::SetDataCard(const Footballer& footballer) {
    _footballer = footballer;
    Show(footballer);
}

void CardFootballerTraining::SetDataCardNextStar(const Footballer& footballer) {
    Show(footballer);
    const int next = TrainedPlayer::Star(footballer.ID) + 1;
    SetUiCard(next);
    SetStars(next);
}

// Card pictures count down from the highest rank: star 3 is frame 2 and asks for picture 4. Frames
// above 6 stay at 0.
void CardFootballerTraining::SetCardRare(int frame) {
    constexpr int highest = 6;
    card->SetCardSpriteAndFx(std::max(highest - frame, 0));
}

void CardFootballerTraining::RunAnim() {
    fxUpgrade->SetActive(true);
    Tween::Scale(fxUpgrade, 1, 0.5).From(0.5f).Ease(Ease::OutBack);
    Tween::Rotate(fxUpgrade, -30, 1).From(0);
}
