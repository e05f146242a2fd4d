/*
 * Announces a change of arena with a short animation: the emblem lands, Burst adds the bubble and
 * the turning rays, and closing marks the notice as shown.
 */
#include "ranking/popups/DerankPopup.h"

#include "motion/Particles.h"
#include "ranking/RankingTexts.h"
#include "ranking/rules/RankingRewards.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(DerankPopup, Component,
          FIELDS(rankImage, bubbleImage, rotateRect, ribbon, sparks, titleText, detailText, rankText) HANDLERS(OnClosePopup))

void DerankPopup::OnShowUp(const PromoteRankNotice& notice) {
    _promoteRankNotice = notice;
    object().SetActive(true);
    const std::string name = RankingTexts::NameOf(notice.NewRank);
    rankImage->SetPicture(ArenaConfig::Emblem(notice.NewRank));
    rankText->SetText(name);
    // Any state but -1 counts as a promotion, with ribbon and sparks; -1 shows the title instead.
    const bool isPromotion = notice.State != -1;
    ribbon->object().SetActive(isPromotion);
    titleText->object().SetActive(!isPromotion);
    detailText->SetText(isPromotion ? Texts::Format("Congratulation! You have promoted to {0}", name)
                                    : Texts::Find("This is your new rank"));
    bubbleImage->SetOpacity(0);
    rotateRect->SetOpacity(0);
    // The emblem shrinks from 2.5 to 1 in a quarter second, and Burst follows only then.
    landing = Tween::Scale(rankImage, 1, 0.25).From(2.5f).Then([this] { Burst(); });
}

void DerankPopup::Burst() {
    if (_promoteRankNotice.State != -1) sparks->Start();
    Tween::Scale(bubbleImage, 1.2f, 0.4).From(0.5f);
    Tween::Fade(bubbleImage, 0, 0.4).From(1);
    Tween::Fade(rotateRect, 1, 0.5).Delay(0.3);
    turn = Tween::Rotate(rotateRect, -360, 10).From(0).Ease(Ease::Linear).Repeat();
}

// The turn repeats without end and the landing calls back into this object, so both stop here.
void DerankPopup::OnDisable() {
    landing.Cancel();
    turn.Cancel();
}

void DerankPopup::OnClosePopup() {
    SoundMaster::SoundClick();
    RankingRewards::MarkAsShown(_promoteRankNotice);
    object().SetActive(false);
}
