// The pack of the older tutorial and of the login calendar: it bobs until it is tapped, then its cards arrive one after another.
#pragma once
#include "scene/Routine.h"
#include "ui/Button.h"
#include "ui/Group.h"

class PackCardTutMgr : public Component {
public:
    void ActiveOpenCard();
    void CreateAnimationRewardItem() { BringCards(); }

private:
    void OnStart() override;
    Routine Bob();
    Routine Burst();
    Routine BringCards();

    Ref<Object> packCard, openCard, tmpTapOpen, Container, vfxLightGlow;
    Ref<Button> openCardPack;
    REFLECTED
};
