// The small popups and notices of the screens before a match.
#pragma once
#include "base/Texts.h"
#include "shell/widgets/Overlay.h"

class PopupEffectPanel;

class PopupPrepareController : public Component {
public:
    static inline Ref<PopupPrepareController> Instance;

    void TweeningIn(Ref<Object> popup);  // with a click
    void DeActivePopup(Ref<Object> popup);
    void ShowEffect(int id, const Object& beside);  // what the squad's team roles bring: 0 money, 1 condition, 2 team spirit

    void NotEnoughEnergy();  // offers the day's refill while there is one
    void NoiticeNotEnough() { Overlay::Notice(Texts::Find("Your line-up doesn't meet today's condition.")); }
    void NoiticeOneMatchOneDay() { Overlay::Notice(Texts::Find("You have won today's match. Come back tomorrow!")); }

private:
    Ref<PopupEffectPanel> objEffect;
    Ref<Object> notEnough;
    REFLECTED
};
