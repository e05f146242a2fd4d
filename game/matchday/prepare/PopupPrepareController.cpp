/*
 * Opens and closes the small popups before a match, with a click sound either way. TweeningIn is
 * the common way in, and the energy refill is built from a template instead.
 */
#include "matchday/prepare/PopupPrepareController.h"

#include "players/notices/PopupEffectPanel.h"
#include "shell/sound/SoundMaster.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/ads/RecoveryPopup.h"
#include "state/session/LocalCachingHome.h"
#include "ui/Layout.h"

COMPONENT(PopupPrepareController, Component, FIELDS(objEffect, notEnough) HANDLERS(DeActivePopup))

void PopupPrepareController::TweeningIn(Ref<Object> popup) {
    SoundMaster::SoundClick();
    popup->SetActive(true);
}

void PopupPrepareController::DeActivePopup(Ref<Object> popup) {
    SoundMaster::SoundClick();
    popup->SetActive(false);
}

void PopupPrepareController::ShowEffect(int id, const Object& beside) {
    // Placed 48 past the row's right edge: a row 200 wide at x 300 gives 300 + 100 + 48 = 448.
    const Vec2 corner = beside.rect.WorldPosition() + Vec2{beside.rect.Width() / 2 + 48, -108};
    TweeningIn(objEffect->object());
    // The level comes from the home cache under the same id, so the cached effects must be up to
    // date.
    objEffect->SetInfoPrepare(id, LocalCachingHome::EffectTeamRole.at(id), corner.x, corner.y, 0);
}

void PopupPrepareController::NotEnoughEnergy() {
    if (!AdmobAdsScript::HasEnergyRefill()) return TweeningIn(notEnough);
    // TweeningIn clicks by itself, so this path needs its own click.
    SoundMaster::SoundClick();
    Template::Load("shop/ads/RecoveryPopup").Make<RecoveryPopup>(&object())->SetUi();
}
