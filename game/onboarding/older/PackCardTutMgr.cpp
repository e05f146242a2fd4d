/*
 * Lets a pack bob until it is tapped, then bursts it and brings in the cards. Burst and BringCards
 * run side by side and both wait 0.5 s first, so the pack vanishes just as the first card appears.
 * The popup that is shown gets its continue button without waiting for either.
 */
#include "onboarding/older/PackCardTutMgr.h"

#include "motion/Tween.h"
#include "onboarding/older/OpenCardTut.h"
#include "rewards/older/OpenClaimCard.h"
#include "rewards/shown/CardRewardItem.h"

COMPONENT(PackCardTutMgr, Component,
          FIELDS(packCard, openCard, tmpTapOpen, openCardPack, Container, vfxLightGlow) HANDLERS(ActiveOpenCard, CreateAnimationRewardItem))

void PackCardTutMgr::OnStart() {
    openCardPack->SetResponsive(true);
    tmpTapOpen->SetActive(true);
    Bob();
}

Routine PackCardTutMgr::Bob() {
    Tween::MoveY(packCard, 0, 0.75).Ease(Ease::Linear);
    // The first move takes 0.75 s, so it is over before the bobbing starts.
    co_await Seconds{1};
    Tween::MoveY(packCard, 30, 1.25).BackAndForth();
}

void PackCardTutMgr::ActiveOpenCard() {
    // Comes first, so that a second tap can't start the burst and the cards again.
    openCardPack->SetResponsive(false);
    tmpTapOpen->SetActive(false);
    Burst();
    BringCards();
    // One that was closed, but is still there, must not take the button from the one in hand.
    const auto isShown = [](const auto& popup) { return popup && popup->IsActive(); };
    if (isShown(OpenRewardTut::Instance))
        OpenRewardTut::Instance->SetActiveBtnContinue();
    else if (isShown(OpenCardTut::Instance))
        OpenCardTut::Instance->SetActiveBtnContinue();
    else if (isShown(OpenClaimCard::Instance))
        OpenClaimCard::Instance->SetActiveBtnContinue();
}

Routine PackCardTutMgr::Burst() {
    vfxLightGlow->SetActive(true);
    co_await Seconds{0.5};
    packCard->SetActive(false);
    Tween::Fade(openCard, 1, 0.1);
}

static Ref<Object> FaceOf(const Object& item) {
    if (const auto player = item.Find<CardItemRewardPlayer>()) return player->AnimObj;
    const auto reward = item.Find<CardRewardItem>();
    return reward ? reward->AnimObj : nullptr;
}

Routine PackCardTutMgr::BringCards() {
    // Without this the faces would be visible during the wait below.
    for (const auto& item : Container->Children())
        if (const auto face = FaceOf(*item)) face->Find<Group>()->SetOpacity(0);
    co_await Seconds{0.5};
    // Card i starts at 0.5 + 0.2 x i seconds and moves for 0.5 s, so the third starts at 0.9 and
    // rests at 1.4. The count is read anew each round, because children may change during the
    // waits.
    for (int i = 0; i < Container->ChildCount(); i++) {
        if (const auto face = FaceOf(*Container->Child(i))) {
            face->rect.SetWorldPosition(face->rect.WorldPosition() + Vec2{-5, 5});
            Tween::Fade(face, 1, 0.3).From(0);
            Tween::Move(face, {0, 0}, 0.5).Ease(Ease::OutCubic);
        }
        co_await Seconds{0.2};
    }
}
