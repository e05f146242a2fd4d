/*
 * Gives the reveal screens their way out: a continue button that pops up a second after it is
 * asked for, and a close with a click sound.
 */
#include "shop/reveal/RevealScreen.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(RevealScreen, BaseScreen, FIELDS(tmpClickToOpenCard, btnContinue) HANDLERS(SetActiveBtnContinue))

void RevealScreen::TweeningClick() { Tween::Scale(tmpClickToOpenCard, 1.12f, 1.25).Delay(0.5).Ease(Ease::Linear).BackAndForth(); }

Routine RevealScreen::ActiveButtonContinue() {
    co_await Seconds{1};
    // Checked after the wait, so several calls within that second pop it up once.
    if (btnContinue->IsActive()) co_return;
    btnContinue->SetActive(true);
    Tween::Scale(btnContinue, 1, 0.22).From(0.6f).Ease(Ease::OutBack);
}

void RevealScreen::Close() {
    SoundMaster::SoundClick();
    HideScreen();
}
