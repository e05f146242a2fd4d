// Five coins that fly from a claim to the wallet. They only show; nothing is credited.
//
//     <Include slot="over" src="rewards/missions/FlyingCoins" field="coins"/>
//     coins->ShowAnimClaim(cell->object(), *target);
#pragma once
#include "motion/Tween.h"
#include "scene/Routine.h"

class AnimClaimCoins : public Component {
public:
    void ShowAnimClaim(const Object& begin, const Object& target);  // a flight that is under way is given up

private:
    Routine Wait();

    std::vector<Ref<Object>> coins;
    Event<> onLanded;  // the layout's; a moment after the last coin, if they are still shown
    Tween flight;
    REFLECTED
};
